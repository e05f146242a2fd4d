/*
 * Fills the hub from the stored state and opens what is due on it. Load is the full pass: it
 * blocks touches, fills the parts through LoadData, then sees to music, level-up, locks and
 * tutorial. OnStart runs it once and Reload again, so its steps must bear repetition; flags keep
 * popups from coming back. Delays and waits live in routines that go on after their caller has
 * returned.
 */
#include "shell/hub/NewHomeScreen.h"

#include "account/LoadDataFromServerProgress.h"
#include "account/PrepareAndPushDataToServer.h"
#include "account/screens/AccountSetting.h"
#include "base/Texts.h"
#include "campaign/ladder/CampaignLogic.h"
#include "campaign/ladder/CampaignPosition.h"
#include "gameplan/PitchHomePanel.h"
#include "motion/Tween.h"
#include "onboarding/overlay/TutorialController.h"
#include "passes/battle/BattlePassLogic.h"
#include "rewards/missions/MissionLogic.h"
#include "rewards/missions/NoticeMissionPanel.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "services/Services.h"
#include "services/Settings.h"
#include "shell/hub/HomeBanners.h"
#include "shell/hub/HomeMidPanel.h"
#include "shell/hub/HomeMissionPanel.h"
#include "shell/hub/MusicPlate.h"
#include "shell/hub/PlayerTransferHome.h"
#include "shell/levelup/PopupLevelUpController.h"
#include "shell/screens/ScreenManager.h"
#include "shell/topbar/HomeTopPanel.h"
#include "shell/widgets/ClubLabel.h"
#include "shell/widgets/StrengthStars.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/monthly/PopupNewHomeController.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"
#include "transfer/live/LiveTransferLogic.h"
#include "ui/Button.h"

COMPONENT(NewHomeScreen, BaseScreen,
          FIELDS(homeTopPanel, pitchHomePanel, noticePanel, objDelay, btnRanking, cloudFailure, objSaved, musicPlat, tutorial, lockTransfer,
                 lockSquadlist, lockClub, lockRanking, tmpLockRanking, lockOnlineReward, quantityAdsRemainText, logoMyTeam,
                 logoOpponentTeamCampaign, homeStarsCampaign, awayStarsCampaign, nameMyTeam, nameOpponentCampaign, leagueCampaign,
                 progressCampaign, btnPlay, listPlayerTransfer, reward7DaysButton, popupOpenGacha, popupBannerMonthlyPass, levelUpPopup)
              OPTIONAL(rateUserPanel) HANDLERS(OnOpenLeaderBoardScreen, UpLv, Add10000GemAndCoin, AddXp, LevelUpTest))

void NewHomeScreen::OnCreate() {
    ProfilePreferences::SetTutorialHome(1);
    using Loader = LoadDataFromServerProgress;
    // The ranking needs a user id, and the loader's static flag keeps a second hub from starting
    // the same download again.
    if (!ProfilePreferences::GetUserIdPlayer().empty() && !Loader::isStartLoadingLeaderboard) Loader::LoadingLeaderBoard();
    // Texts set from code have to be set again in the new language. LoadData is enough for that;
    // Load would also go through the level-up and the tutorial.
    Texts::onChange.Add(*this, [this] {
        LoadData();
        CheckStateClocksButtons();
    });
    AccountSetting::onSaved.Add(*this, [this] { ActivePopupSaved(); });
}

void NewHomeScreen::OnStart() {
    // Load comes before the two waiting routines and the event, so the hub is filled when they
    // begin.
    Load();
    CheckLoadCompleted();
    TellLateFailure();
    Analytics::Get().Send("game_start");
}

void NewHomeScreen::Load() {
    // Comes first, so that the cover is up before any part changes.
    BlockTouches();
    LoadData();
    musicPlat->Show();
    CheckLevelUp();
    CheckStateClocksButtons();
    SetProgressTutorial();
}

bool NewHomeScreen::Reload() {
    Load();
    return true;
}

// Swallows what was tapped while everything changes.
Routine NewHomeScreen::BlockTouches() {
    objDelay->SetActive(true);
    co_await Seconds{0};
    objDelay->SetActive(false);
}

void NewHomeScreen::LoadData() {
    // One part that fails doesn't keep the others from being shown.
    const auto load = [](const char* what, auto work) { Guard(what, work); };
    load("monthly pass", [&] { CheckShowRewardMonthlyPass(); });
    load("hub", [] { HomeMidPanel::Instance->LoadData(); });
    load("line-up", [&] { LoadPitch(); });
    load("top bar", [&] { LoadTopUi(); });
    load("next opponent", [&] { SetDataCampaign(); });
    // Counted before the mission panel is filled two lines on, so that the panel can show the new
    // count.
    load("missions of the squad", MissionLogic::CountSquad);
    load("missions", [] { HomeMissionPanel::Instance->SetHomeMissions(); });
    load("market strip", [&] { LoadCardTransferHome(); });
    SetAdsRemainQuantityText();
    CheckCompleted7DaysEvent();
    load("battle pass", BattlePassLogic::AddMissionBonuses);
}

void NewHomeScreen::LoadTopUi() { homeTopPanel->LoadData(); }

void NewHomeScreen::LoadPitch() { pitchHomePanel->LoadPitchForHome(false); }

void NewHomeScreen::SetDataCampaign() {
    // Taken once, so that opponent, league, progress and the button's text all describe the same
    // position.
    const auto now = CampaignPosition::Now();
    logoMyTeam->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers()));
    nameMyTeam->SetText(ProfilePreferences::GetTeamName());
    ClubLabel::Show(now.opponent.ID, logoOpponentTeamCampaign, nameOpponentCampaign);
    leagueCampaign->SetKey(now.league.NAME);
    progressCampaign->SetText(now.Progress());
    btnPlay->Label()->SetKey(now.PlayKey());
    const int strength = TeamStrengthLogic::CalculatorCollectiveStrength();
    // Both clubs' strengths go through the same function, which keeps the two rows of stars
    // comparable.
    StrengthStars::Show(homeStarsCampaign, strength);
    StrengthStars::Show(awayStarsCampaign, CampaignLogic::StrengthOf(now.opponent));
}

void NewHomeScreen::LoadCardTransferHome() {
    const std::vector<PlayersUse> players = LiveTransferLogic::ForSale();
    // The shorter list decides. With five cards and three players, the last two cards stay as they
    // were.
    for (std::size_t i = 0; i < std::min(players.size(), listPlayerTransfer.size()); i++) listPlayerTransfer[i]->SetDataPlayer(players[i]);
}

Routine NewHomeScreen::MissionNotices() {
    co_await Seconds{1};
    noticePanel->CheckNoticeMission();
}

// ---- Levels, passes, events.

void NewHomeScreen::CheckLevelUp() {
    // Reading the flag also clears it, so one level-up is celebrated once however often the hub
    // loads.
    if (!std::exchange(LocalCachingHome::CheckUpLv, false)) return;
    PopupLevelUpController::SetDue();
    ProfilePreferences::SetHasLevelUp(0);
    ShowLevelUp(LocalCachingHome::PlayerLevel.at(0));
}

// The popup is filled before its animation starts. The rating panel is made in between, since it
// takes its place from the popup.
Routine NewHomeScreen::ShowLevelUp(int level) {
    co_await Seconds{0.25};
    levelUpPopup->object().SetActive(true);
    levelUpPopup->SetDataReward2(level);
    // Levels without an entry send nothing: 10 sends two events, 12 none.
    static const std::map<int, std::vector<const char*>> events{{5, {"Reach_Level_5"}},   {10, {"Unlock_League", "Reach_Level_10"}},
                                                                {20, {"Reach_Level_20"}}, {25, {"Unlock_Event_Zavo"}},
                                                                {30, {"Reach_Level_30"}}, {50, {"Reach_Level_50"}}};
    if (const auto reached = events.find(level); reached != events.end())
        for (const char* event : reached->second) Analytics::Get().Send(event);
    // Asks at round levels, such as 20 but not 25, while the rating state is still 0 and a store
    // page is set.
    if (ProfilePreferences::GetRatingState() == 0 && level % 10 == 0 && !Settings::Get("storePage").empty()) SpawnRatingPanel();
    levelUpPopup->PlayerAnimation();
}

void NewHomeScreen::SpawnRatingPanel() {
    // The template is optional in the layout, and without it nobody is asked.
    if (!rateUserPanel) return;
    const auto panel = rateUserPanel.Instantiate(&object());
    panel->rect.Stretch();
    panel->SetIndex(levelUpPopup->object().Index());  // it waits below the celebration
}

void NewHomeScreen::CheckShowRewardMonthlyPass() { PopupNewHomeController::Instance->ShowNextReward(); }

void NewHomeScreen::CheckCompleted7DaysEvent() { reward7DaysButton->SetActive(SevenDaysLogic::IsOffered()); }

// ---- The tutorial.

void NewHomeScreen::StartTutorial(int part, int message) {
    // The overlay is switched on first, then the part gets its message, and then the part starts.
    tutorial->object().SetActive(true);
    tutorial->Part(part).SetMessage(message);
    tutorial->InitTutorialOnStart(part);
}

// Opens the first part that isn't done yet. The order of the tests is the order of the tutorial:
// with MatchStep_1 at 1 and GamePlanStep_1 at 0, part 2 starts and nothing below is looked at.
void NewHomeScreen::SetProgressTutorial() {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    if (steps.MatchStep_1 == 0) return StartTutorial(0);
    if (steps.GamePlanStep_1 == 0) return StartTutorial(2);
    // The second match step is the one case here with a message other than 0.
    if (steps.MatchStep_2 == 0) return StartTutorial(3, 1);
    if (steps.Gacha_1 == 0) return StartTutorial(4);
    if (steps.GamePlanStep_2 == 0) return StartTutorial(5);
    // At 1 nothing starts, yet the branch is taken all the same, which holds back the later steps
    // and the popup. At 2 part 6 starts.
    if (steps.SquadlistStep_1 == 1 || steps.SquadlistStep_1 == 2) {
        if (steps.SquadlistStep_1 == 2) StartTutorial(6);
    } else if (steps.Transfer_1 == 1) {
        tutorial->object().SetActive(false);
        // Moved on to 2 and saved, because steps is a local copy. The next load then gets past
        // this branch.
        steps.Transfer_1 = 2;
        TutorialPlayerPrefef::SaveTutorialData(steps);
    } else if (steps.ClubStep_1 == 1 || steps.ClubStep_1 == 2) {
        // Works like the squad list: 1 waits, 2 starts part 7.
        if (steps.ClubStep_1 == 2) StartTutorial(7);
    } else {
        tutorial->object().SetActive(false);
        // Once the tutorial has nothing left to show, the popup opens a single time for this
        // screen object; later loads stop here.
        if (std::exchange(isOpenPopupGacha, true)) return;
        popupOpenGacha->object().SetActive(true);
        popupOpenGacha->OnOpenPopup();
        // The banner is decided at this moment, and isn't looked at again while the same hub
        // lives.
        popupBannerMonthlyPass->SetActive(MonthlyPass::IsOffered());
    }
}

// ---- For developers.

void NewHomeScreen::UpLv(int n) { homeTopPanel->UpLv(n); }
void NewHomeScreen::Add10000GemAndCoin() { homeTopPanel->Add10000GemAndCoin(); }
void NewHomeScreen::AddXp() { homeTopPanel->AddXp(); }

void NewHomeScreen::LevelUpTest() { LocalCachingHome::Instance->UpLevel(50, false); }

// ---- Waiting and notices.

Routine NewHomeScreen::CheckLoadCompleted() {
    // The button stands here just while the ranking is being downloaded. Its "condition" child
    // shows when there is no user id.
    btnRanking->SetActive(true);
    btnRanking->FindChild("condition")->SetActive(ProfilePreferences::GetUserIdPlayer().empty());
    while (!LoadDataFromServerProgress::isCompletedDownloadRanking) co_await NextFrame{};
    btnRanking->SetActive(false);
}

// He has come here while a slow line was still busy with his save.
Routine NewHomeScreen::TellLateFailure() {
    const Ref<PrepareAndPushDataToServer> cloud = PrepareAndPushDataToServer::Instance;
    // The notice waits until no tutorial is open and the play button can be pressed, so it doesn't
    // land on top of something else.
    const auto isCalm = [this] { return !tutorial->object().IsActive() && Touches::CanPress(btnPlay->object()); };
    while (!cloud || !cloud->HasFailedUnheard() || !isCalm()) co_await NextFrame{};
    cloud->unattended.reset();
    cloudFailure->SetActive(true);
}

Routine NewHomeScreen::ActivePopupSaved() {
    objSaved->object().SetActive(true);
    objSaved->SetOpacity(0);
    Tween::Fade(objSaved, 1, 0.5);
    // Includes the half second of fading in, so the note is fully visible for about 2.5 seconds.
    co_await Seconds{3};
    objSaved->SetOpacity(1);
    Tween::Fade(objSaved, 0, 0.5);
    // Longer than the fade of half a second, so the object isn't switched off while it can still
    // be seen.
    co_await Seconds{1};
    objSaved->object().SetActive(false);
}

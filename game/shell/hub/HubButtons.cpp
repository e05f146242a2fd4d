// The hub's badges, locks and buttons.
#include "account/LoadDataFromServerProgress.h"
#include "base/Texts.h"
#include "motion/Tween.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "shell/hub/HomeButtonPanel.h"
#include "shell/hub/HubBadges.h"
#include "shell/hub/HubLock.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/motion/PopupAnimCS.h"
#include "shop/starter/StarterPackScreen.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/HubGates.h"
#include "state/wallet/AdQuotas.h"

using Screen = EnumManager::EHomeScreen;

// ---- Badges, locks and gates.

// A badge whose data can't be read stays off.
template <class Badge>
static void Show(const Ref<Object>& dot, Badge isOn) {
    bool shown = false;
    Guard(dot->name, [&] { shown = isOn(); });
    if (shown && !dot->IsActive()) Tween::Scale(dot, 1, 0.22).From(0).Ease(Ease::OutBack);
    dot->SetActive(shown);
}
void NewHomeScreen::CheckDotMisionNotClaim() { Show(dotMissionCLaim, HubBadges::Missions); }
void NewHomeScreen::CheckDotMailBox() { Show(dotMailBox, HubBadges::MailBox); }
void NewHomeScreen::CheckDotCLub() { Show(dotCLub, HubBadges::Club); }
void NewHomeScreen::CheckDotDaily() { Show(dotDaily, HubBadges::DailyLogin); }
void NewHomeScreen::CheckDotSquadlist() { Show(dotSquadlist, HubBadges::SquadList); }
void NewHomeScreen::CheckDotStore() { Show(dotStore, HubBadges::Store); }
void NewHomeScreen::CheckDot7Days() { Show(dot7Days, HubBadges::SevenDays); }
void NewHomeScreen::CheckDotManager() { Show(dotManager, HubBadges::Manager); }
void NewHomeScreen::CheckDotRankingMode() { Show(dotRankingMode, HubBadges::RankingMode); }
void NewHomeScreen::CheckDotStarPass() { Show(dotStarPass, HubBadges::StarPass); }
void NewHomeScreen::CheckDotTransfer() {
    for (const auto& dot : dotTransfer) Show(dot, HubBadges::Transfer);
}
void NewHomeScreen::CheckDotOnlineReward() {
    const bool isOpen = HubGates::IsOpen(HubGates::OnlineReward);
    ShowLock(lockOnlineReward, !isOpen);
    lockOnlineReward->FindBelow<Text>()->SetText(Texts::Format("Lv {0}", HubGates::onlineRewardLevel));
    if (isOpen) Show(dotOnlineReward, HubBadges::OnlineReward);
}

void NewHomeScreen::SetAdsRemainQuantityText() { quantityAdsRemainText->SetText(AdQuotas::LeftToday()); }

void NewHomeScreen::CheckStateClocksButtons() {
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    ShowLock(lockSquadlist, steps.SquadlistStep_1 < 3);
    for (const auto& lock : lockTransfer) ShowLock(lock, steps.Transfer_1 < 1);
    ShowLock(lockClub, steps.ClubStep_1 < 3);
    ShowLock(lockRanking, !HubGates::IsOpen(HubGates::RankingMode));
    tmpLockRanking->SetText(HubGates::RankingCondition());
    CheckDotOnlineReward();
}

bool NewHomeScreen::CheckClickButtonOpenScreen(Ref<HomeDirectionComponent> button) {
    const auto gate = HubGates::Of(button->eHomeScreenButtonPanel);
    if (HubGates::IsOpen(gate)) return true;
    ShowNotice(HubGates::Notice(gate));
    return false;
}

void NewHomeScreen::ShowNotice(const std::string& text) { popupAnimCS->ShowAnimCommon(text); }
void NewHomeScreen::ShowLevelNeeded(int level) {
    SoundMaster::SoundClick();
    ShowNotice(Texts::Format("Unlock Condition: Level {0}", level));
}

// ---- Buttons.

static void Open(Screen screen) {
    SoundMaster::SoundClick();
    ScreenManager::Instance->ShowScreenByEnum(screen);
}

void NewHomeScreen::OnOpenLeaderBoardScreen() {
    const std::string missing = LoadDataFromServerProgress::WhyNoLeaderboard();
    if (missing.empty()) return Open(Screen::LEADERBOARD_SCREEN);
    LoadDataFromServerProgress::LoadingLeaderBoard();  // again, if it has failed
    SoundMaster::SoundClick();
    ShowNotice(missing);
}

void NewHomeScreen::OnOpenRankModeScreen() {
    if (HubGates::IsOpen(HubGates::RankingMode)) return Open(Screen::RANKINGMODE_SCREEN);
    SoundMaster::SoundClick();
    ShowNotice(HubGates::Notice(HubGates::RankingMode));
}

void NewHomeScreen::OnOpenGachaScreen(int index) {
    GachaPlayerScreen::currentGachaIndex = index;
    Open(Screen::GACHA_SCREEN);
}

void NewHomeScreen::AOnOpenMiniGame(int) { Open(Screen::MINI_GAME_EVENT_SCREEN); }
void NewHomeScreen::OpenEventScreen() { Open(Screen::EventNewScreen); }
void NewHomeScreen::OnOpenCoachManager() { Open(Screen::COACH_MANAGER_SCREEN); }
void NewHomeScreen::OnOpenStarPassScreen() { Open(Screen::STAR_PASS_SCREEN); }
void NewHomeScreen::OpenSeasonLeagueScreen() { ScreenManager::Instance->ShowScreenByEnum(Screen::SEASON_LEAGUE_SCREEN); }

void NewHomeScreen::OpenByDate(const std::string& screen) {
    SoundMaster::SoundClick();
    if (!CustomTimeManager::IsSynchronised()) return ShowNotice(Texts::Find("Loading"));
    ScreenManager::Instance->ShowScreen(screen);
}
void NewHomeScreen::OnOpenDailyRewardScreen() { OpenByDate("DailyRewardScreen"); }
void NewHomeScreen::OnOpenReward7DaysSpecial() { OpenByDate("Reward7DaysScreen"); }

void NewHomeScreen::CLickStarter(int pack) { StarterPackScreen::Open(pack); }

void NewHomeScreen::OnOpenMailBox() {
    SoundMaster::SoundClick();
    ScreenManager::Instance->ShowScreen("MailBoxScreen");
}

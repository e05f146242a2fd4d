// The hub's badges, locks and buttons.
#include "account/LoadDataFromServerProgress.h"
#include "base/Texts.h"
#include "motion/Tween.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "shell/hub/HubBadges.h"
#include "shell/hub/HubLock.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/motion/PopupAnimCS.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/HubGates.h"
#include "state/wallet/AdQuotas.h"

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

void NewHomeScreen::Refuse(const std::string& why) { popupAnimCS->ShowAnimCommon(why); }
void NewHomeScreen::ShowLevelNeeded(int level) {
    SoundMaster::SoundClick();
    Refuse(Texts::Format("Unlock Condition: Level {0}", level));
}

// ---- Buttons that do more than a ScreenButton.

static void Open(const char* screen) {
    SoundMaster::SoundClick();
    ScreenManager::Instance->Show(screen);
}

void NewHomeScreen::OnOpenLeaderBoardScreen() {
    const std::string missing = LoadDataFromServerProgress::WhyNoLeaderboard();
    if (missing.empty()) return Open("LeaderBoardScreen");
    LoadDataFromServerProgress::LoadingLeaderBoard();  // again, if it has failed
    SoundMaster::SoundClick();
    Refuse(missing);
}

void NewHomeScreen::OnOpenGachaScreen(int index) {
    GachaPlayerScreen::currentGachaIndex = index;
    Open("GachaScreen");
}

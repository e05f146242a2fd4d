// The hub's locks and buttons.
#include "account/LoadDataFromServerProgress.h"
#include "base/Texts.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "shell/hub/HubLock.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/ads/AdmobAdsScript.h"
#include "state/session/HubGates.h"

// ---- Locks and gates.

void NewHomeScreen::CheckLockOnlineReward() {
    ShowLock(lockOnlineReward, !HubGates::IsOpen(HubGates::OnlineReward));
    // The level is written even when the lock is hidden, so lockOnlineReward must always have a
    // Text below it.
    lockOnlineReward->FindBelow<Text>()->SetText(Texts::Format("Lv {0}", HubGates::levels[HubGates::OnlineReward]));
}

void NewHomeScreen::SetAdsRemainQuantityText() {
    // A waiting energy refill counts as one more: 3 gifts and a refill show 4.
    quantityAdsRemainText->SetText(AdmobAdsScript::GiftsLeft() + AdmobAdsScript::HasEnergyRefill());
}

void NewHomeScreen::CheckStateClocksButtons() {
    ShowLock(lockSquadlist, !HubGates::IsOpen(HubGates::SquadList));
    // Transfers have several locks on the hub, and all of them follow the same gate.
    for (const auto& lock : lockTransfer) ShowLock(lock, !HubGates::IsOpen(HubGates::Transfers));
    ShowLock(lockClub, !HubGates::IsOpen(HubGates::Club));
    ShowLock(lockRanking, !HubGates::IsOpen(HubGates::RankingMode));
    tmpLockRanking->SetText(HubGates::RankingCondition());
    CheckLockOnlineReward();
}

// ---- Buttons that do more than a ScreenButton.

static void Open(const char* screen) {
    SoundMaster::SoundClick();
    ScreenManager::Instance->Show(screen);
}

void NewHomeScreen::OnOpenLeaderBoardScreen() {
    // An empty answer means that nothing stands in the way. Otherwise the text is the reason,
    // taken before loading is started again, and the player sees it instead of the screen.
    const std::string missing = LoadDataFromServerProgress::WhyNoLeaderboard();
    if (missing.empty()) return Open("LeaderBoardScreen");
    LoadDataFromServerProgress::LoadingLeaderBoard();  // again, if it has failed
    SoundMaster::SoundClick();
    Overlay::Notice(missing);
}

void NewHomeScreen::OnOpenGachaScreen(int index) {
    // The index is set before the screen is shown, so that the screen can open on that banner. The
    // scouting popup passes 4 or 3 here and leaves the click sound to Open.
    GachaPlayerScreen::currentGachaIndex = index;
    Open("GachaScreen");
}

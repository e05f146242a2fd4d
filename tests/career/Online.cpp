// What needs an account, and so the back end, which answers inside the game.
#include "rewards/shown/ClaimRewardAnimCtrl.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/Dots.h"
#include "state/session/HubGates.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"

using namespace Hands;

static bool IsSignedIn() { return !ProfilePreferences::GetUserIdPlayer().empty(); }

// He tries the game for a day as a guest.
void Errands::SignIn() {
    if (IsSignedIn() || Diary::Open().Today() == 1) return;
    const int level = ManagerLevel();
    Tap("OpenSettings");
    Tap("Account");
    Tap("LoginAgain");
    Tap("Sign in");
    Tap("Tap to play");
    Expect("NewHomeScreen");
    if (!IsSignedIn() || ManagerLevel() != level) throw Stuck("he isn't signed in with the club that he had");
    Diary::Did("sign-in");
}

void Errands::Leaderboard() {
    if (!IsSignedIn() || Diary::DidToday("leaderboard")) return;
    Enter("OnOpenLeaderBoardScreen", "LeaderBoardScreen");
    Wait(1);
    Diary::Did("leaderboard");
}

// Rewards and notices come one after another, each when the back end has answered and the last reward has flown to the top bar.
static void TakeRankingNews() {
    for (bool hasNews = true; hasNews;) {
        WaitUntil([] { return All("loadingMarker").empty() && !ClaimRewardAnimCtrl::Shared()->IsPlaying(); });
        Wait(1);
        hasNews = TapIfThere("OnClaimReward");
        if (hasNews) Diary::Did("ranking reward");
        Dismiss();
    }
}

void Errands::Ranking() {
    if (!HubGates::IsOpen(HubGates::RankingMode) || !Dots::IsLit("RankingModeScreen") || Diary::DidToday("ranking match")) return;
    Enter("RankingModeScreen");
    TakeRankingNews();
    const Thing arena = Find("nameRankText");
    if (!arena) return;  // between two seasons
    Diary::Did("arena: " + TextOf(arena));
    while (Held(RewardKind::RankingTickets) > 0) {
        if (!Find("OnClickKickOffButton")) Tap("OnOpenChooseOpponentPopup");
        Tap("OnClickKickOffButton");
        if (PlayMatch() == Played::Refused) throw Stuck("the ranked match doesn't begin");
        TakeRankingNews();
    }
}

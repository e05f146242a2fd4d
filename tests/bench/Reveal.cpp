// A pack of ten players, from the closed pack to the list.
#include "data/pools/TransferPool8Repository.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "shop/reveal/PackCardRewardMgr.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"

// Looks the component up at each call, so it can only be used once the screen's Instance exists.
static PackCardRewardMgr& Pack() { return *OpenCardBattlePassScreen::Instance->Find<PackCardRewardMgr>(); }

static const Subject reveal("Reveal", [] {
    OpenWindow();
    StartWith(0, Play);
    LongestFrame("Showing a pack of ten", [] {
        Reward bundle{.coins = 1000};
        // Ratings 68, 70 and so on up to 86 make ten players. at(0) throws if a rating has no
        // player, which ends the subject as failed.
        for (int ovr = 68; ovr < 88; ovr += 2) bundle.players.push_back(TransferPool8Repository::GetListPlayerByOVR(ovr).at(0).ID);
        OpenCardBattlePassScreen::Open(bundle);
    });
    // Three seconds of frames pass untimed, so the opening's movement isn't counted in the
    // tearing.
    Play(3);
    LongestFrame("  tearing it", [] { Pack().ActiveOpenCardTab1(); });
    Play(3);
    LongestFrame("  the first card", [] { Pack().ActiveOpenCardTab2(); });
    LongestFrame("  the list", [] { Pack().ActiveOpenCardFinal(); });
    PrintTextures("  it has");
});

/*
 * Tests the two screens that show footballers as cards being turned over: one for a whole bundle,
 * one for a single card. A static Open puts the content on the screen, which is then driven by a
 * journey, by raw input or by the random player. What was shown is read back from the screen's
 * objects. Coins and the number of cards are compared before and after, because showing a reward
 * must not also pay it.
 */
#include "base/Numbers.h"
#include "data/pools/TransferPool8Repository.h"
#include "shell/screens/ScreenManager.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "shop/reveal/OpenCardScreen.h"
#include "shop/reveal/PackCardRewardMgr.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/random/RandomPlayer.h"

namespace {
// Footballers are picked by rating, so the tests name no ids. The second argument tells apart
// those of equal rating, and at() throws if there are too few.
int Rated(int ovr, std::size_t which = 0) { return TransferPool8Repository::GetListPlayerByOVR(ovr).at(which).ID; }
std::string NameOf(int id) { return PlayerRepository::GetPlayerWithID(id)->DISPLAYNAME; }

// One comparison of two such pairs finds both a payout in coins and a card that joined the team.
// Gems and the other kinds aren't looked at.
std::pair<int, std::size_t> CoinsAndCards() { return {Wallet::Held(RewardKind::Coins), FootballerRepository::GetListIDInTeam().size()}; }

// Names and amounts of the final list.
std::vector<std::string> Listed(const Component& screen) {
    std::vector<std::string> all;
    for (const auto& item : screen.object().FindChild("Container")->Children()) {
        // A footballer's item has a tmpName. An item without one is an amount, whose text stands
        // in tmpCountCoinOrGem.
        const auto name = item->FindChild("tmpName");
        all.push_back((name ? name : item->FindChild("tmpCountCoinOrGem"))->Find<Text>()->GetText());
    }
    return all;
}
}  // namespace

TEST_CASE("Reveal: a closed card's colour changes at its ratings") {
    using enum Rarity;
    struct Case {
        int ovr;
        Rarity inBundle, alone;
    };
    // The ratings stand on both sides of each change. The two scales part in places: 72 is Green
    // in a bundle but Blue alone, and 83 is Yellow in a bundle but Purple alone.
    for (const Case& c : {Case{69, Grey, Grey},
                          {70, Green, Blue},
                          {72, Green, Blue},
                          {73, Blue, Blue},
                          {79, Blue, Blue},
                          {80, Purple, Purple},
                          {82, Purple, Purple},
                          {83, Yellow, Purple},
                          {89, Yellow, Purple},
                          {90, Yellow, Yellow}}) {
        CHECK(Rarities::InBundle(c.ovr) == c.inBundle);
        CHECK(Rarities::Alone(c.ovr) == c.alone);
    }
}

TEST_CASE("Reveal: a bundle is opened card by card, and pays nothing") {
    StartOnTheHub();
    const auto before = CoinsAndCards();
    // Two share the rating 84 and the lowest stands in the middle, which shows the order of the
    // list: 84b, 70, 84a must come out as 70, 84b, 84a. So it goes up by rating, and equals stay
    // as they were given.
    const Reward bundle{.coins = 1234567, .gems = 50, .mf = 800, .gold = 2, .players = {Rated(84, 1), Rated(70), Rated(84)}};
    std::vector<std::string> listed;
    // The list is copied while the screen hides, as the journey ends with the screen gone.
    OpenCardBattlePassScreen::Open(bundle)->onHide.Add([&](BaseScreen& screen) { listed = Listed(screen); });
    CHECK(PlayJourney("shop/bundle") == "");
    CHECK(listed ==
          std::vector<std::string>{NameOf(Rated(70)), NameOf(Rated(84, 1)), NameOf(Rated(84)), "x" + N0(1234567), "x50", "x800", "x2"});
    CHECK(CoinsAndCards() == before);
}

TEST_CASE("Reveal: hammering, or the back key alone, leads through any bundle to its list and out") {
    StartOnTheHub();
    const std::vector<int> many(13, Rated(80));
    // Thirteen cards and the coins make 14 items. The id 987654 belongs to nobody, so of the
    // second bundle the gem alone is listed, and the empty bundle has to close with an empty list.
    for (const bool byKey : {false, true})
        for (const auto& [bundle, items] :
             {std::pair{Reward{.coins = 5, .players = many}, 14}, {{.gems = 1, .players = {987654}}, 1}, {{}, 0}}) {
            int closings = 0;
            OpenCardBattlePassScreen::Open(bundle)->onHide.Add([&, items](BaseScreen& screen) {
                closings++;
                CHECK(std::ssize(Listed(screen)) == items);
            });
            // At most 400 inputs, 0.05 seconds apart, are 20 seconds. A screen that never closes
            // thus ends in a failed check and not in an endless loop.
            for (int i = 0; i < 400 && closings == 0; i++) {
                if (byKey)
                    Touches::Back();
                else
                    Swipe({0, -460});
                Pass(0.05);
            }
            // Half a second more gives a second closing the time to happen, which would make the
            // count 2.
            Pass(0.5);
            CHECK(closings == 1);
            CHECK(CurrentScreen() == "NewHomeScreen");
        }
}

TEST_CASE("Reveal: one card comes out of its pack, and joins nobody") {
    StartOnTheHub();
    const auto before = CoinsAndCards();
    // A daily card is waiting too. The card given to Open is the one that shows, and the waiting
    // one is cleared to -1 by the end.
    LocalCachingHome::CardDaily = Rated(70);
    const auto screen = OpenCardScreen::Open(Rated(90));
    CHECK(screen->object().FindChild("tmpName")->Find<Text>()->GetText() == NameOf(Rated(90)));
    CHECK(PlayJourney("shop/one-card") == "");
    CHECK(CoinsAndCards() == before);
    CHECK(LocalCachingHome::CardDaily == -1);
}

TEST_CASE("Reveal: with nothing to show neither screen stays") {
    StartOnTheHub();
    CHECK_FALSE(OpenCardScreen::Open(987654));
    // Shown by name the screens get no content, and they have to be gone within a second.
    for (const char* name : {"OpenCardScreen", "OpenCardBattlePassScreen"}) {
        ScreenManager::Instance->Show(name);
        Pass(1);
        CHECK(CurrentScreen() == "NewHomeScreen");
    }
    // With a daily card waiting, the same way of showing the screen finds something to open, and
    // it stays until the player goes on.
    LocalCachingHome::CardDaily = Rated(75);
    ScreenManager::Instance->Show("OpenCardScreen");
    Pass(1);
    OpenCardScreen::Instance->OpenCardPackScreen();
    Pass(1.1);
    CHECK(OpenCardScreen::Instance->object().FindChild("btnContinue")->IsActive());
}

TEST_CASE("Reveal: the random player finds his way out of both") {
    const auto enter = [] {
        // One screen is opened right after the other, so the player has to get out of both.
        OpenCardScreen::Open(Rated(81));
        OpenCardBattlePassScreen::Open({.coins = 100, .players = {Rated(70), Rated(85)}});
    };
    CHECK(RandomPlayer::Play({.steps = 60, .enter = enter}) == "");
}

/*
 * Exercises the stored preferences through their own setters and getters, with no screen involved.
 * The tests look at what a getter returns when the stored value is absent, too short, empty or
 * unreadable, and at which setters tell a listener or move a mission forward. Listeners are added
 * to a hub before the change they count. Several tests build on the value left by their previous
 * step, so their lines can't be reordered.
 */
#include <doctest/doctest.h>

#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/DeckPrefers.h"
#include "state/session/EventHubs.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/GameData.h"

// Puts the hub on a new object below the root, so that a test can attach its listener before it
// changes anything.
template <class T>
static Ref<T> Add() {
    return Object::Create("hub", &Object::Root())->Add<T>();
}

TEST_CASE("Energy tells the top bars and never drops through a new cap") {
    const auto hub = Add<TeamInfoEvenManager>();
    int told = 0;
    hub->OnChangeEnergy.Add([&] { told++; });
    // 20 is less than the 30 already held, so the energy stays at 30, yet the listener is told
    // because of the true.
    ProfilePreferences::SetNewEnergy(20, true);
    CHECK(ProfilePreferences::GetEnergy() == 30);
    CHECK(told == 1);
    // 30 - 10 leaves 20, which the next call raises to 25. Both calls pass false, so the count
    // stays at 1.
    ProfilePreferences::AddEnergy(-10, false);
    ProfilePreferences::SetNewEnergy(25, false);
    CHECK(ProfilePreferences::GetEnergy() == 25);
    CHECK(told == 1);
}

TEST_CASE("Training pools start anew from their default until something is stored") {
    ProfilePreferences::GetTrainingXp().at(0) = 9;  // a copy
    // The third pool starts with 50, so adding 10 at index 2 makes 60.
    ProfilePreferences::AddTrainingXp(2, 10);
    CHECK(ProfilePreferences::GetTrainingXp() == Ints{0, 0, 60, 0});
    // An empty list counts as nothing stored and brings the default back.
    ProfilePreferences::SetTrainingXp({});
    CHECK(ProfilePreferences::GetTrainingXp() == Ints{0, 0, 50, 0});
    // Places missing from a short list are filled from the same places of the default, hence the
    // 50 at index 2.
    ProfilePreferences::SetTrainingXp({7});  // from a damaged save
    CHECK(ProfilePreferences::GetTrainingXp() == Ints{7, 0, 50, 0});
}

TEST_CASE("A language the game has no texts in reads as English") {
    ProfilePreferences::SetLanguageGame(9);
    // With false an unsupported number is replaced by 1; with true the stored number comes back
    // unchanged.
    CHECK(ProfilePreferences::GetLanguageGame(false) == 1);
    CHECK(ProfilePreferences::GetLanguageGame(true) == 9);
}

TEST_CASE("Money spent counts for missions and every change reaches the top bars") {
    GameData data;
    const auto hub = Add<FinanceEventManager>();
    int told = 0;
    hub->OnChangeFinance.Add([&] { told++; });
    struct Case {
        // Holds one change and its results: the balances afterwards, the growth of both spending
        // missions and the number of calls to the finance listener.
        const char* what;
        void (*change)();
        int coins, gems, reportedCoins, reportedGems, told;
    };
    // Both balances start at 1000. Setting coins to 400 with true reports the difference of 600 as
    // spent but doesn't call the listener. Functions with similar names differ: SubtractGemsBudget
    // reports its 300 and AddSubGemsBudget doesn't, while AddSubCoinBudget2 neither reports nor
    // tells.
    const Case cases[] = {
        {"earn coins", [] { FinancePreferConfig::AddSubCoinBudget(500); }, 1500, 1000, 0, 0, 1},
        {"spend coins", [] { FinancePreferConfig::AddSubCoinBudget(-300); }, 700, 1000, 300, 0, 1},
        {"subtract coins", [] { FinancePreferConfig::SubtractCoinBudget(300); }, 700, 1000, 300, 0, 1},
        {"set coins", [] { FinancePreferConfig::SetCoinBudget(400, true); }, 400, 1000, 600, 0, 0},
        {"set coins quietly", [] { FinancePreferConfig::SetCoinBudget(400, false); }, 400, 1000, 0, 0, 0},
        {"spend gems", [] { FinancePreferConfig::AddSubGemsBudget(-300); }, 1000, 700, 0, 0, 1},
        {"subtract gems", [] { FinancePreferConfig::SubtractGemsBudget(300); }, 1000, 700, 0, 300, 1},
        {"set gems", [] { FinancePreferConfig::SetGemBudget(400, true); }, 1000, 400, 0, 600, 0},
        {"after a match", [] { FinancePreferConfig::AddSubCoinBudget2(-300); }, 700, 1000, 0, 0, 0},
    };
    const auto reported = [](int id) { return MainMissionRepository::GetMainMissionByID(id)->COMPLETED; };
    for (const Case& c : cases) {
        CAPTURE(c.what);
        FinancePreferConfig::StoreCoins(1000);
        FinancePreferConfig::StoreGems(1000);
        // Mission progress adds up over the cases, so its growth is compared and not its total.
        const int coinsBefore = reported(MainMissions::CoinsSpent), gemsBefore = reported(MainMissions::GemsSpent);
        // Reset after the balances are prepared, so that just the change under test is counted.
        told = 0;
        c.change();
        CHECK(FinancePreferConfig::LoadCoinBuget() == c.coins);
        CHECK(FinancePreferConfig::LoadGemBudget() == c.gems);
        CHECK(reported(MainMissions::CoinsSpent) - coinsBefore == c.reportedCoins);
        CHECK(reported(MainMissions::GemsSpent) - gemsBefore == c.reportedGems);
        CHECK(told == c.told);
    }
}

TEST_CASE("Prices follow the rating and end with their tables") {
    struct Case {
        int rating, price;
        const char *text, *negotiated;
    };
    // Ratings outside 50 to 120 have price 0 and empty texts. The negotiated price is 90 percent
    // for the lower rows, with halves rounded up: 2025 * 0.9 = 1822.5 gives 1,823. At 99 it is 22
    // percent, and from 100 on it is empty.
    for (const Case& c : {Case{49, 0, "", ""},
                          {50, 600, "600", "540"},
                          {64, 2025, "2,025", "1,823"},
                          {99, 1480000, "1,480,000", "325,600"},
                          {100, 1600000, "1,600,000", ""},
                          {110, 2800000, "2,800,000", ""},
                          {120, 4000000, "4,000,000", ""},
                          {121, 0, "", ""}}) {
        CAPTURE(c.rating);
        CHECK(FinancePreferConfig::GetIntPricePlayerByOvr(c.rating) == c.price);
        CHECK(FinancePreferConfig::GetPricePlayerByOvr(c.rating) == c.text);
        CHECK(FinancePreferConfig::GetPricePlayerByOvrForNegotiate(c.rating) == c.negotiated);
    }
}

TEST_CASE("An emptied league pack stays empty and knows its league") {
    // An empty list reads back as {-1}, which tells an emptied pack from one that was never
    // stored.
    MarketPreferences::SetPlayerPackLimit(2, {});
    MarketPreferences::SetPlayerPackLimit(4, {1});
    CHECK(MarketPreferences::GetPlayerPackLimit(2) == Ints{-1});
    CHECK(MarketPreferences::GetPlayerPackLimit(1).front() == 6480);
    CHECK(MarketPreferences::GetPlayerPackLimit(4).front() == 5943);
    MarketPreferences::SetListCardSpainPack({});  // every card was drawn
    CHECK(MarketPreferences::GetListCardSpainPack().empty());
}

TEST_CASE("Online time and its rewards start anew together") {
    RewardPreferences::SetTimeOnlineReward(1200);
    // Storing 0 leaves the 1200 in place; going back to zero takes ResetOnlineReward, which clears
    // the claims too.
    RewardPreferences::SetTimeOnlineReward(0);
    CHECK(RewardPreferences::GetTimeOnlineReward() == 1200);
    // A short list of claims is padded with zeros to six.
    RewardPreferences::SetOnlineRewardClaim({1, 1, 0});
    CHECK(RewardPreferences::GetOnlineRewardClaim() == Ints{1, 1, 0, 0, 0, 0});
    RewardPreferences::ResetOnlineReward();
    CHECK(RewardPreferences::GetTimeOnlineReward() == 0);
    CHECK(RewardPreferences::GetOnlineRewardClaim() == Zeros(6));
    // The number is an index from zero, so 3 marks the fourth entry.
    RewardPreferences::ClaimReward(3);
    CHECK(RewardPreferences::GetDailyReward() == Ints{0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0});
}

TEST_CASE("The tutorial record keeps its text and outlives a damaged one") {
    const std::string fresh =
        R"({"MatchStep_1":0,"GamePlanStep_1":0,"MatchStep_2":0,"Gacha_1":0,"GamePlanStep_2":0,"MatchStep_3":0,"SquadlistStep_1":0,)"
        R"("TrainingStep_1":0,"ClubStep_1":0,"Exhibition_1":0,"Transfer_1":0})";
    // This first read also stores the fresh record, which the next check finds as text.
    CHECK(TutorialPlayerPrefef::GetTutorialData().ClubStep_1 == 0);
    CHECK(Preferences::GetText("TutorialDataSaveLoad") == fresh);
    // The space and the unknown key must survive in the text, although the parsed record has no
    // field for Later_1.
    const std::string newer = R"({"ClubStep_1":3, "Later_1":1})";
    TutorialPlayerPrefef::SetTutorialString(newer);
    CHECK(TutorialPlayerPrefef::GetTutorialString() == newer);
    CHECK(TutorialPlayerPrefef::GetTutorialData().ClubStep_1 == 3);
    TutorialPlayerPrefef::SetTutorialString("{");
    CHECK(TutorialPlayerPrefef::GetTutorialData().ClubStep_1 == 0);
    // Empty text is replaced by the fresh record, while the broken "{" above merely reads as
    // zeros.
    TutorialPlayerPrefef::SetTutorialString("");
    CHECK(TutorialPlayerPrefef::GetTutorialString() == fresh);
}

TEST_CASE("Restored text that holds nothing usable reads as if it were absent") {
    // The list is parsed and written again, which removes the spaces.
    PlayerPreferConfigNew::SaveUnlockQuickExhibitionByString("[1, 1, 0, 0, 0, 0]");
    CHECK(PlayerPreferConfigNew::GetListUnlockQuickExhibitionSave() == "[1,1,0,0,0,0]");
    PlayerPreferConfigNew::SaveUnlockQuickExhibitionByString("no list");
    CHECK(PlayerPreferConfigNew::GetListUnlockQuickExhibition() == Zeros(6));
    // The text breaks off in the middle, so there is no deck to return.
    Preferences::SetText("Deck", R"({"ListMain":)");
    CHECK_FALSE(DeckPrefers::GetDeckData());
    // Neither call has a deck to work on, and both must get through without throwing. The deck
    // read afterwards has formation 6, not the 3 passed here.
    DeckPrefers::UpdateFootballer(1, 90);
    DeckPrefers::SaveDeckData({}, 3);
    CHECK(DeckPrefers::GetDeckData(1)->formationIndex == 6);
}

// Whoever leaves a screen for the store and comes back finds what he would find if he opened it then, on the page that he had chosen.
#include <doctest/doctest.h>

#include "base/Log.h"
#include "buildings/UpgradeBuilding.h"
#include "data/tables/TypeBuilding.h"
#include "shell/hub/NewHomeScreen.h"
#include "state/session/DeckPrefers.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/Purchase.h"
#include "tests/fixtures/RichClub.h"
#include "tests/tour/LookAround.h"
#include "tests/tour/Tour.h"

namespace {

// No button leads from there to another screen.
const std::set<std::string> closed{
    "MatchScreen",
    "OpenCardScreen",
    "OpenCardBattlePassScreen",
    "MiniGameScreen",
    "CoachManagerScreen, style",
    "CoachManagerScreen, chemistries",
    "PrepareScreen",  // under its summary
};

// The first is where the line-up is made; the other's room keeps the one with which it was joined.
const std::set<std::string> haveTheirLineUp{"GamePlanScreen", "RankingModeScreen"};

// Not the ones on which their screens open.
const std::vector<Tour::Way> chosenPages{
    {"NewHomeScreen", {"OpenSettings", "Display"}, "display"},
    {"MissionScreen", {"OpenMissions", "Daily missions"}, "daily"},
    {"StarPassScreen", {"StarPassScreen", "OnOpenStarPassQuest"}, "missions"},
    {"DailyRewardScreen", {"DailyRewardScreen", "SwitchMonth"}, "next month"},
    {"Reward7DaysScreen", {"reward7DaysButton", "Day 3"}, "a day"},
    {"LeaderBoardScreen", {"OnOpenLeaderBoardScreen", "Country"}, "country"},
    {"SeasonLeagueScreen", {"SeasonLeagueScreen", "Tables", "Top scorers"}, "scorers"},
    {"EventNewScreen", {"EventNewScreen", "OpenCampaignQuest"}, "missions"},
    {"EventNewScreen", {"EventNewScreen", "Gifts"}, "gifts"},
    {"GamePlanScreen", {"tileGamePlan", "Roles"}, "roles"},
    {"SquadListScreen", {"tileSquad", "GK"}, "goalkeepers"},
    {"TrainingScreen", {"tileSquad", "CLickTraining", "Max"}, "experience"},
    {"TrainingScreen", {"tileSquad", "CLickTraining", "Rank up"}, "stars"},
    {"TrainingScreen", {"tileSquad", "CLickTraining", "Personality", "Cheerful"}, "a personality"},
    {"TrainingScreen", {"tileSquad", "CLickTraining", "Tactics", "Out Wide"}, "a tactic"},
    {"TransferMarketScreen", {"TransferMarketScreen", "Agents"}, "agents"},
    {"TransferMarketScreen", {"TransferMarketScreen", "Offers"}, "offers"},
    {"GachaScreen", {"tileScouting", "tabGold"}, "gold"},
    {"CoachManagerScreen", {"CoachManagerScreen", "Negotiation", "Goalkeeper"}, "negotiation"},
    {"CoachManagerScreen", {"CoachManagerScreen", "Tactics", "Out Wide"}, "a tactic"},
    {"CoachManagerScreen", {"CoachManagerScreen", "Chemistry", "Nation"}, "nations"},
    {"StoreScreen", {"Store", "Daily"}, "daily"},
    {"StarterScreen", {"Store", "ShowStarters", "3"}, "third"},
    {"TeamOfTheSeasonScreen", {"Store", "ClickAllStars", "Spain"}, "Spain"},
    {"ExhibitionScreen", {"Career", "ExhibitionScreen", "Normal Mode"}, "a cup"},
    {"LeagueScreen", {"Career", "btnLeague", "ClickRight"}, "next match"},
    {"LeagueScreen", {"Career", "btnLeague", "ActiveSchedule"}, "schedule"},
};

// Gathers the ways for the visit to the store: three of its own, which go one step further than
// the tour's, and those of the tour that aren't closed.
std::vector<Tour::Way> OpenWays() {
    std::vector<Tour::Way> ways{
        {"BuildingScreen", {"tileClub", [] { UpgradeBuilding::Instance->OpenPage(TypeBuilding::Stadium, 1); }}, "upgrade"},
        {"EventScreen", {"EventNewScreen", "Chapter event", "btnOpen"}, "chapter"},
        {"PrepareScreen", {"Career", "PlayDailyMatch", "ClosePanel"}, "without the summary"},
    };
    // Both names are asked for: "MatchScreen" rules out all its pages, while "CoachManagerScreen,
    // style" rules out that page alone. PrepareScreen is closed here too, and comes in only
    // through the way above that closes its summary.
    std::ranges::copy_if(Tour::Ways(), std::back_inserter(ways),
                         [](const Tour::Way& way) { return !closed.contains(way.screen) && !closed.contains(way.Name()); });
    return ways;
}

// So that next to nothing can be bought any more.
void Spend() {
    using enum RewardKind;
    // Buys nothing for all but 15 of each kind: who holds 500 pays 485. The wallet has to be
    // filled beforehand, or the price could fall below zero.
    for (const RewardKind kind : {Coins, Gems, Energy, GK, DF, MF, FW, Standard, Silver, Gold, Platinum, TacticBooks, Bond, WinterExchange})
        REQUIRE(Buy({.price = {kind, Held(kind) - 15}}));
    while (AdQuotas::Allow()) AdQuotas::Spend();
}

void LetSubstitutePlay() {
    // Throws if there is no line-up yet.
    DeckData deck = DeckPrefers::GetDeckData().value();
    // Exchanges the last of the eleven with the last substitute, so neither list may be empty. A
    // second call on the same line-up puts them back.
    std::swap(deck.ListMain.back(), deck.ListSub.back());
    DeckPrefers::SaveDeckData(deck);
}

// Changes the wallet, the ads and the line-up while another screen lies on top, and then compares
// the uncovered screen with the same one opened afresh.
void LeaveForTheStore(const std::vector<Tour::Way>& ways, std::size_t part, std::size_t parts) {
    WakeAt({2024, 12, 3, 20});
    StartRich();
    Tour::OpenAllModes();
    ProfilePreferences::SetCountTransferTut(1);
    for (const Tour::Way& way : Tour::PartOf(ways, part, parts)) {
        CAPTURE(way.Name());
        // The way before has spent nearly everything. Wallet and ads are filled again, and then
        // the hub is loaded to show it, so that each way begins alike.
        FillWallet();
        AdQuotas::Renew();
        NewHomeScreen::Instance->Load();
        Tour::Approach(way)();
        Tour::Arrive(way);
        // Fixed once for both looks, so that countdowns read the same in each.
        const DateTime moment = CustomTimeManager::GetCurrentTime().AddMinutes(1);
        // The store can't cover itself, so another screen does it there.
        const char* const above = way.screen == "StoreScreen" ? "StarPassScreen" : "StoreScreen";
        // Called directly, so that the cover comes on the chosen page without any tap that might
        // change it.
        ScreenManager::Instance->Show(above);
        // Makes sure that the cover is on top, because HideCurrent below takes away whatever is
        // current.
        Hands::Expect(above);
        // From here to HideCurrent the screen is covered. What changes now is what it has to catch
        // up with.
        Spend();
        if (!haveTheirLineUp.contains(way.screen)) LetSubstitutePlay();
        ScreenManager::Instance->HideCurrent();
        Hands::Expect(way.screen);
        // Looked at before leaving, while it is still the visit that was interrupted.
        const std::vector<std::string> kept = LookAround(moment);
        Tour::Return();
        Tour::Approach(way)();
        Tour::Arrive(way);
        const std::vector<std::string> fresh = LookAround(moment);
        CHECK(Difference(kept, fresh) == "");
        // Checked both ways, since each difference shows only what the other list lacks.
        CHECK(Difference(fresh, kept) == "");
        Tour::Return();
    }
    // An error that was logged on any of these ways makes the test fail, even if both looks
    // agreed.
    CHECK(Log::FirstError() == "");
}

}  // namespace

// The list is made for this call and lives until it returns, so the part that is taken of it stays
// valid throughout the walk.
TEST_CASE("Uncovered: the first third of the screens is up to date after a visit to the store") { LeaveForTheStore(OpenWays(), 0, 3); }
TEST_CASE("Uncovered: the second third of the screens is up to date after a visit to the store") { LeaveForTheStore(OpenWays(), 1, 3); }
TEST_CASE("Uncovered: the last third of the screens is up to date after a visit to the store") { LeaveForTheStore(OpenWays(), 2, 3); }
// These pages are used as they are, without the filter for closed screens. The 27 of them are
// split into 13 and 14.
TEST_CASE("Uncovered: the first half of the chosen pages stay open during a visit to the store") { LeaveForTheStore(chosenPages, 0, 2); }
TEST_CASE("Uncovered: the second half of the chosen pages stay open during a visit to the store") { LeaveForTheStore(chosenPages, 1, 2); }

// A phone keeps the game open over midnight. Whatever screen that meets shows what it would show if it were opened then.
#include <doctest/doctest.h>

#include "base/Log.h"
#include "buildings/UpgradeBuilding.h"
#include "data/tables/TypeBuilding.h"
#include "shell/hub/NewHomeScreen.h"
#include "shop/packs/OfferKeys.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "tests/fixtures/RichClub.h"
#include "tests/tour/LookAround.h"
#include "tests/tour/Tour.h"

namespace {

// These stay as they are until they are left.
const std::map<std::string, std::string> settledBefore{
    {"MiniGameScreen", "the quiz of the day on which it was opened goes on"},
    {"PrepareScreen", "the match belongs to the day on which it was chosen"},
    {"MatchScreen", "the same"},
    {"OpenCardScreen", "a card is turned"},
    {"OpenCardBattlePassScreen", "cards are turned"},
};

// Brings the counters of a day to where an evening leaves them, so that a screen which misses
// midnight differs from one that is opened afterwards. The clock must already stand on that
// evening, since the ads are stored with the current day of the year.
void UseUpTheDay() {
    RewardPreferences::SetAdsDailyQuantity(std::make_shared<QuantityDailyAds>(CustomTimeManager::GetCurrentTime().DayOfYear()));
    RewardPreferences::SetNumberAds(0);
    RewardPreferences::SetEnergyAds(1);
    RewardPreferences::SetOnlineRewardClaim(Ints(6, 1));
    RewardPreferences::SetPointDailyMission(100);
    RewardPreferences::SetRewardDailyMission(Ints(5, 1));
    Database::Execute("UPDATE DAILYMISSION SET COMPLETED = TARGET, STATUS = 1");
    MarketPreferences::SetNumberTimeOffer(0);
    PlayerPreferBuildingConfig::SetnumberQuick(0);
    PlayerPreferBuildingConfig::SetnumberQuickAds(0);
    PlayerPreferConfigNew::SetLimitFree_Event(Zeros(3));
    PlayerPreferConfigNew::SetLimitWinterPoint_Exchange_Event(Zeros(2));
    OfferKeys::ElitePack.Set(1);
    LocalCachingHome::DailyMatch.Played = LocalCachingHome::DailyMatch.Qualified = 1;
    CompetitionPreferences::SetTicketRankingMode(0);
}

// Visits each screen twice: once across midnight, and once afresh on the morning after. Both looks
// have to give the same lines.
void SleepOnScreens(std::size_t part, std::size_t parts) {
    WakeAt({2024, 12, 3, 20});
    StartRich();
    Tour::OpenAllModes();
    ProfilePreferences::SetCountTransferTut(1);
    for (const Tour::Way& way : Tour::PartOf(Tour::Ways(), part, parts)) {
        // Pages are left out, and a screen in the table is left out by its screen name.
        if (!way.page.empty() || settledBefore.contains(way.screen)) continue;
        CAPTURE(way.Name());
        // 23.9 hours are 23:54, and nine more lead to 08:54 of the next day. As the date comes
        // from the running clock, the next way sleeps through the following night.
        const DateTime evening = CustomTimeManager::GetCurrentTime().Date().AddHours(23.9), morning = evening.AddHours(9);
        WakeAt(evening);
        UseUpTheDay();
        // The hub was loaded before the day was used up, and has to take in the new counters
        // before the taps start from it.
        NewHomeScreen::Instance->Load();
        Tour::Approach(way)();
        Tour::Arrive(way);
        Hands::Wait(1);
        WakeAt(morning);
        // Both looks wake at 08:55, so that countdowns agree although the second visit comes
        // later.
        const std::vector<std::string> kept = LookAround(morning.AddMinutes(1));
        Tour::Return();
        Tour::Approach(way)();
        Tour::Arrive(way);
        const std::vector<std::string> fresh = LookAround(morning.AddMinutes(1));
        CHECK(Difference(kept, fresh) == "");
        // A difference names only the lines that its first list has over the second, so one
        // direction finds stale lines and the other finds missing ones.
        CHECK(Difference(fresh, kept) == "");
        Tour::Return();
    }
    CHECK(Log::FirstError() == "");
}

// What a player may be in the middle of: the taps that lead there, and the popup.
struct Middle {
    Tour::Way way;
    const char* popup;
    // Whether the popup is still there after midnight. Only a case that expects it to close says
    // so.
    bool stays = true;
};
const std::vector<Middle> popups{
    {{"GachaScreen", {"tileScouting", "tabGold", "OnScoutX10"}}, "exchangeGoldToContactPanel"},
    {{"GachaScreen", {"tileScouting", "tabSilver", "OnScoutX10"}}, "exchangeGoldToContactPanel", false},  // it would find others
    {{"FreeRewardScreen", {"FreeRewardScreen", "ShowEnergyMain"}}, "objEnergyMain"},
    {{"StarPassScreen", {"StarPassScreen", "OnOpenExchangePopup"}}, "exchangeGoldToExpStarPassPanel"},
    {{"BuildingScreen", {"tileClub", [] { UpgradeBuilding::Instance->OpenPage(TypeBuilding::Stadium, 1); }}}, "popupIforBuildingCtrl"},
    {{"EventNewScreen", {"EventNewScreen", "node1"}}, "popupKickOffTimeLine"},
};

}  // namespace

TEST_CASE("Midnight: a purchase or a match that is being looked at stays open") {
    WakeAt({2024, 12, 3, 20});
    StartRich();
    Tour::OpenAllModes();
    // Without contacts, scouting ten at once leads to the popup that exchanges gold for them,
    // which two of the cases wait for.
    FinancePreferConfig::StoreGoldContact(0);
    FinancePreferConfig::SetSilverContact(0);
    for (const auto& [way, popup, stays] : popups) {
        CAPTURE(popup);
        // Worked out anew for each case, because the one before has moved the clock past its own
        // midnight. The popup is opened from 23:55 on, and the clock then jumps to 00:01.
        const DateTime midnight = CustomTimeManager::GetCurrentTime().Date().AddDays(1);
        WakeAt(midnight.AddMinutes(-5));
        Tour::Approach(way)();
        Tour::Arrive(way);
        Hands::Wait(1);
        // Without this a case that expects the popup to close would pass if it had never opened.
        CHECK(Hands::Find(popup));
        WakeAt(midnight.AddMinutes(1));
        Hands::Wait(2);
        // Compares two truths: a popup that stays must be found, and one that doesn't must be
        // gone.
        CHECK((Hands::Find(popup) != nullptr) == stays);
        Tour::Return();
    }
    CHECK(Log::FirstError() == "");
}

// Each third starts its own club on the same evening, so it can be run alone.
TEST_CASE("Midnight: the first third of the screens shows the new day") { SleepOnScreens(0, 3); }
TEST_CASE("Midnight: the second third of the screens shows the new day") { SleepOnScreens(1, 3); }
TEST_CASE("Midnight: the last third of the screens shows the new day") { SleepOnScreens(2, 3); }

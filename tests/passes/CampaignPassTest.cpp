/*
 * Checks when a row of the campaign pass can be claimed, what it pays, and where the store opens
 * the pass. Campaign results unlock rows and claims are stored per tab, so each test first writes
 * results or claims and then reads the states or the screen. States condenses the first seven rows
 * into a string, which makes the effect of a win or a claim visible at once. Claims are made
 * through CampaignPassLogic, except in the journeys, which tap through the store.
 */
#include "passes/campaign/CampaignPassLogic.h"
#include "passes/campaign/CampaignPassPanel.h"
#include "shell/frames/TabStrip.h"
#include "shop/packs/PassTiers.h"
#include "shop/store/StoreScreen.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Journey.h"
#include "tests/passes/StarPass.h"
#include "ui/lists/ScrollView.h"

namespace {
const CampaignPass& Row(int index, int type = 0) { return StoreConfig::ListCampaignPasses(type).at(index); }

// Of the first tab's first rows: locked, ready, claimed.
std::string States() {
    std::string states;
    // StateOf gives -1, 0 or 1, and adding 1 makes it an index into these three characters: -1
    // becomes '-', 0 becomes 'r' and 1 becomes 'c'.
    for (int index = 0; index < 7; index++) states += "-rc"[CampaignPassLogic::StateOf(Row(index)) + 1];
    return states;
}
}  // namespace

TEST_CASE("Passes: a row of the campaign pass needs its win and the pay rows before it") {
    StartInMay();
    CHECK(States() == "-------");
    CHECK(CampaignPassLogic::OnlyLacksWin(Row(0)));
    // Row 2 lacks more than its win: row 1, a pay row, must be claimed before it.
    CHECK_FALSE(CampaignPassLogic::OnlyLacksWin(Row(2)));
    BeatUpTo(2, 1);
    CHECK(States() == "rr-----");
    CHECK_FALSE(CampaignPassLogic::Claim(Row(2)));
    const Gains gains;
    REQUIRE(CampaignPassLogic::Claim(Row(1)));
    CHECK_FALSE(CampaignPassLogic::Claim(Row(1)));
    CHECK(gains.Amounts() == Reward{.coins = 1500, .df = 75, .silver = 2, .gold = 1});
    // Claiming row 1 opens rows 2 to 4, whose wins were already there. Row 0 is still unclaimed
    // and holds nothing up, so a row that isn't a pay row may be skipped.
    CHECK(States() == "rcrrr--");
    CHECK(CampaignPassLogic::OnlyLacksWin(Row(5)));
    CHECK_FALSE(CampaignPassLogic::OnlyLacksWin(Row(6)));
    CHECK(CampaignPassLogic::Claim(Row(4)).reward == Reward{.coins = 1500, .gk = 75});
    CHECK(States() == "rcrrc--");
}

TEST_CASE("Passes: a finished campaign pays every row of its pass") {
    StartInMay();
    CampaignResultRepository::AddDataToTable(0, 2, 55, 1133, "S", 2, 1);
    // Coins, experience, silver and gold tickets, players.
    const std::array<int, 5> totals[]{{75000, 5950, 40, 25, 1},
                                      {120000, 9750, 60, 40, 1},
                                      {240000, 14625, 60, 60, 1},
                                      {300000, 15900, 80, 80, 2},
                                      {400000, 21600, 100, 100, 2}};
    for (int type = 0; type < StoreConfig::types; type++) {
        const Gains gains;
        for (const CampaignPass& row : StoreConfig::ListCampaignPasses(type)) {
            CHECK(TeamRepository::GetTeamInDbByIndex(row.idMatch));
            // Rows are claimed in list order, because a pay row that is still open would block
            // those after it. A refused claim isn't noticed here but leaves the totals too low.
            CampaignPassLogic::Claim(row);
        }
        const Reward paid = gains.Amounts();
        // The experience of all four kinds is added up for the second column. Gains is made anew
        // for each type, so a total doesn't include the tabs before it.
        CHECK(std::array{paid.coins, paid.gk + paid.df + paid.mf + paid.fw, paid.silver, paid.gold, gains.Cards()} == totals[type]);
    }
}

TEST_CASE("Passes: the campaign pass glides to its first open row") {
    StartInMay();
    Ints claims(StoreConfig::rows);
    // Marks the first 24 rows as claimed, so row 24 is the first open one. The position falls from
    // 1 at the top, hence the expected 1 - 24 / rows, and the value read after 0.2 seconds must
    // still be above it.
    std::fill_n(claims.begin(), 24, 1);
    PassTiers::TrackOf(0).claims.Set(claims);
    StoreScreen::Open(StoreScreen::CampaignPass);
    Pass(0.2);
    const auto view = AllOf<CampaignPassPanel>().at(0)->object().FindBelow<ScrollView>();
    const float onTheWay = view->Position();
    Pass(1);
    CHECK(view->Position() < onTheWay);
    CHECK(view->Position() == doctest::Approx(1 - 24.0 / StoreConfig::rows).epsilon(0.05));
}

TEST_CASE("Passes: the campaign pass opens where the campaign stands, or where a reward waits") {
    StartInMay();
    const auto open = [] {
        StoreScreen::Open(StoreScreen::CampaignPass);
        Pass(0.2);
        return AllOf<CampaignPassPanel>().at(0)->object().FindBelow<TabStrip>()->Chosen();
    };
    BeatUpTo(22, 99);
    // Rewards wait in the first tab, so it comes first. Once the rows of tabs 0 and 1 are claimed,
    // the pass opens at tab 2.
    CHECK(open() == 0);
    for (const int type : {0, 1})
        for (const CampaignPass& row : StoreConfig::ListCampaignPasses(type)) CampaignPassLogic::Claim(row);
    // The lambda reads the first panel it finds, so the old screen is hidden and given time to go
    // before the pass is opened again.
    StoreScreen::Instance->HideScreen();
    Pass(0.5);
    CHECK(open() == 2);
    // ResultCount serves as the new row's ID, which puts it after the results already stored.
    CampaignResultRepository::AddDataToTable(CampaignResultRepository::ResultCount(), 2, 55, 1133, "S", 2, 1);
    StoreScreen::Instance->HideScreen();
    Pass(0.5);
    open();
    CHECK(PlayJourney("passes/campaign-pass-won") == "");
}

TEST_CASE("Passes: the campaign pass is claimed in the store") {
    StartInMay();
    BeatUpTo(2, 1);
    StoreScreen::Open(StoreScreen::CampaignPass);
    REQUIRE(PlayJourney("passes/campaign-pass") == "");
    // The journey claims the pay row too, so rows 3 and 4 are ready, while rows 5 and 6 stay
    // locked.
    CHECK(States() == "cccrr--");
}

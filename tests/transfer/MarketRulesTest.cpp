/*
 * Checks the rules of the transfer market against stored state alone, with no page open: prices,
 * the live list, scouting runs, agents, bids, older formulas and what survives a kill. A case
 * first builds a club with a known purse, then asks a logic class for an offer and hands it to
 * Buy, whose result tells success or carries a refusal. Purse, squad, pools and preferences are
 * shared state, so the lines of a case depend on their order. The expected sums are worked out
 * from the starting purse.
 */
#include <doctest/doctest.h>

#include <set>

#include "buildings/house/TrainingHouseLogic.h"
#include "data/pools/AgentPoolStandRepository.h"
#include "gameplan/DeckDataSaveLoad.h"
#include "state/clock/StoredMoments.h"
#include "state/session/DeckPrefers.h"
#include "tests/fixtures/GameData.h"
#include "tests/storage/KillTest.h"
#include "tests/transfer/Market.h"
#include "transfer/MarketLogic.h"
#include "transfer/agents/AgentLogic.h"
#include "transfer/live/LiveTransferLogic.h"
#include "transfer/offers/BidLogic.h"
#include "transfer/older/ScoutBandLogic.h"
#include "transfer/older/TransferLogic.h"
#include "transfer/pack/TransferPackLogic.h"

namespace {
using Refusal = Purchase::Refusal;
using State = ScoutRunLogic::State;

// Needs an open GameData. The purse becomes 50,000,000 coins and 100,000 gems, the figures from
// which the checks below subtract.
void MakeClub() {
    FootballerRepository::PickUpOriginal();
    DeckDataSaveLoad::AutoPickFirstTime();
    SetPurse(50'000'000, 100'000);
}

// Pays the first pool player of that rating as a reward, so he joins without a coin leaving the
// purse, and returns his ID. Throws if the pool holds nobody of that rating.
int SignReserve(int ovr) { return Reward{.players = {TransferPool8Repository::GetListPlayerByOVR(ovr).at(0).ID}}.Pay().at(0); }

// Writes the record directly, three numbers for a bid: {{8, 5, 90}, {9, 6, 100}} is stored as 8,
// 5, 90, 9, 6, 100. It takes the place of what was stored, so a case has to pass all the bids it
// wants pending.
void StoreBids(const std::vector<Bid>& bids) {
    Ints record;
    for (const Bid& bid : bids) record.insert(record.end(), {bid.player, bid.club, bid.price});
    MarketPreferences::SetInformationNegotiate(record);
}
}  // namespace

TEST_CASE("Market: a price follows rating and condition, and a bought player is whole") {
    GameData data;
    MakeClub();
    const int id = TransferPool8Repository::GetListPlayerByOVR(77).at(0).ID;
    // Around the 30000 of grade C the others stand at 80, 90, 110 and 124 percent. A has to come
    // last, because the player keeps that grade and is bought for 37200 below.
    const std::pair<const char*, int> prices[]{{"E", 24000}, {"D", 27000}, {"C", 30000}, {"B", 33000}, {"A", 37200}};
    for (const auto& [grade, price] : prices) {
        // The grade changes behind the back of the logic, so a price remembered from the round
        // before would fail the check.
        Database::Execute("UPDATE Information SET CONDITION = ? WHERE ID = ?", std::string(grade), id);
        CHECK(MarketLogic::GetMarketValue(id, 77) == price);
    }
    // The rating is an argument of its own, not read from the player: 4,000,000 for 126, times
    // 1.24 for grade A.
    CHECK(MarketLogic::GetMarketValue(id, 126) == 4'960'000);  // training takes the best beyond the table of prices

    // With one ID on the list, the first player for sale is surely the one whose price was just
    // checked.
    MarketPreferences::SetTransferLiveCanBuy({id});
    const PlayersUse player = LiveTransferLogic::ForSale().at(0);
    REQUIRE(Buy(LiveTransferLogic::OfferOf(player)));
    CHECK(Coins() == 50'000'000 - 37200);
    // The number and role shown in the offer must be the ones he gets in the squad, not ones drawn
    // anew on signing.
    CHECK(FootballerRepository::GetFootballerInDbByID(id)->NUMBER == player.NUMBER);
    CHECK(FootballerTeamRoleRepository::GetFootballerTeamRoleByID(id)->TEAMROLEID == player.TEAMROLEID);
    CHECK(DeckPrefers::GetDeckData(1)->ListReserves.back()->_id == id);
    CHECK(MarketPreferences::GetTransferLiveDeActive() == Ints{id});
    CHECK(LiveTransferLogic::ForSale().empty());
    // The player here is a copy from before the sale, as a page might still hold it. The refusal
    // has to come from the stored state.
    CHECK(Buy(LiveTransferLogic::OfferOf(player)).refusal == Refusal::SoldOut);
}

TEST_CASE("Market: before the clock is set nothing begins or runs out") {
    GameData data;
    MakeClub();
    // The list is filled even without a date, but no next reset is stored, and so none can be due.
    LiveTransferLogic::Redraw();
    CHECK(!Preferences::Has("TimeNextReset"));
    CHECK(!LiveTransferLogic::IsDue());
    CHECK(!ScoutRunLogic::Start(anyDefender));
    CHECK(Buy(LiveTransferLogic::RedrawOffer()).refusal == Purchase::Refusal::NoDate);
    BidLogic::CheckTimeOffer();
    // A check made without a date must not use up one of the day's six attempts.
    CHECK(MarketPreferences::GetNumberTimeOffer() == 6);

    // What is left of the finds moves to the first slots, the best first.
    const std::vector<PlayersUse> list = LiveTransferLogic::ForSale();
    // The 0 is an empty slot and 987654 an ID that has to be dropped. Two of the four entries
    // remain, and zeros fill the record up to ten.
    MarketPreferences::SetPlayerScoutingWaitTime({list.back().ID, 0, list.front().ID, 987654});
    Preferences::SetText("StateScoutingShop", "1");
    Preferences::SetText("DateQuit", "638501544000000000");
    ScoutRunLogic::CatchUp();
    CHECK(MarketPreferences::GetPlayerScoutingWaitTime() == Ints{list.front().ID, list.back().ID, 0, 0, 0, 0, 0, 0, 0, 0});
    // The old moment stays as it was, since without a clock nobody can tell whether it has run
    // out.
    CHECK(Preferences::GetText("DateQuit", "") == "638501544000000000");
}

TEST_CASE("Market: the scout's conditions and the team's spirit decide whom he finds") {
    // Pairs on both sides of an edge pin it down: 60 is still band 0 and 61 is band 1, while 84 is
    // band 5 and everything from 85 to 100 tested here is band 6.
    const std::pair<float, int> bands[]{{60, 0}, {61, 1}, {74, 2}, {75, 3}, {81, 4}, {84, 5}, {85, 6}, {100, 6}};
    for (const auto& [spirit, band] : bands) CHECK(ScoutDrawLogic::BandOf(spirit) == band);

    using Positions = ScoutDrawLogic::Positions;
    // A specific position counts only within its group: 7 gives GK in group 1 but nothing in group
    // 2, while 14 gives group 2 all three of its positions. An empty list is valid input for the
    // draw, which still returns nine players below.
    const std::tuple<int, int, Positions> wishes[]{
        {1, 7, {"GK"}}, {2, 14, {"LB", "CB", "RB"}}, {2, 7, {}}, {3, 8, {"RMF"}}, {4, 13, {"SS"}}, {5, 14, {}}, {-1, -1, {}}};
    for (const auto& [group, specific, positions] : wishes) CHECK(ScoutConditions{{group, specific, 1, 1}}.GetPosCodition() == positions);

    GameData data;
    const std::vector<PlayersUse> pool = ScoutDrawLogic::GetAllPlayer();
    CHECK(pool.size() == TransferPool8Repository::GetAllId().size());
    CHECK(ScoutDrawLogic::AllListPlayersScounting(pool, 1, {}).size() == 9);
    const auto found = ScoutDrawLogic::AllListPlayersScounting(pool, 6, anyDefender.GetPosCodition());
    const Ints ids = MarketLogic::IdsOf(found);
    CHECK(found.size() >= 5);
    // A set drops duplicates, so equal sizes prove that nobody was found twice.
    CHECK(std::set(ids.begin(), ids.end()).size() == found.size());
    for (const PlayersUse& player : found) CHECK((MarketLogic::GroupOf(player.POSITION) == 2 && player.OVR >= 82 && player.OVR <= 84));
}

TEST_CASE("Market: a scouting run keeps its time, and ends with its last player or after four hours") {
    StartForTheMarket();
    const DateTime start = CustomTimeManager::GetCurrentTime();
    REQUIRE(ScoutRunLogic::Start({{5, 14, 12, 2}}));
    CHECK(!ScoutRunLogic::Start(anyDefender));
    CHECK(ScoutRunLogic::FinishPrice().amount == 100);
    ScoutRunLogic::Minus4h();
    ScoutRunLogic::Minus4h();
    // The end after both cuts; the sleep below aims at one second before it.
    CHECK(ScoutRunLogic::RunEnd() == start.AddHours(12));
    SleepUntil(start.AddHours(12).AddSeconds(-1));
    ScoutRunLogic::CatchUp();
    CHECK(ScoutRunLogic::GetState() == State::Souting);
    Frame::Step(2);
    ScoutRunLogic::CatchUp();
    const std::vector<PlayersUse> finds = ScoutRunLogic::Finds();
    REQUIRE(finds.size() >= 9);
    // Catching up again after the end must not draw a second set of finds in place of the first.
    ScoutRunLogic::CatchUp();
    CHECK(MarketLogic::IdsOf(ScoutRunLogic::Finds()) == MarketLogic::IdsOf(finds));

    int sum = 0;
    for (const PlayersUse& player : finds) {
        // Checked before each purchase, so the run has to stay open until the last find is signed;
        // only then is the state Shop.
        CHECK(ScoutRunLogic::GetState() == State::OpenCard);
        CHECK(Buy(ScoutRunLogic::OfferOf(player)));
        // A find is priced by rating alone, unlike a player on the live list, whose condition
        // counts too.
        sum += FinancePreferConfig::GetIntPricePlayerByOvr(player.OVR);
    }
    CHECK(Coins() == 2'000'000 - sum);
    CHECK(Preferences::GetText("StateScoutingShop", "") == "Shop");
    CHECK(MarketPreferences::GetSawAdsScout() == 0);

    // A start in the future, after a flight to the west, counts as now.
    REQUIRE(ScoutRunLogic::Start(anyDefender));
    const DateTime now = CustomTimeManager::GetCurrentTime();
    // Puts the stored start six hours ahead. This run takes eight hours, so left alone it would
    // end after fourteen; pulled back to now, it ends after eight.
    MarketLogic::SetMoment("ScoutQuit", now.AddHours(6));
    StoredMoments::CheckAll();
    CHECK(ScoutRunLogic::RunEnd() == now.AddHours(8));
    const Offer finish = ScoutRunLogic::FinishOffer(ScoutRunLogic::FinishPrice());
    CHECK(Buy(finish));
    // The same offer used again is refused, so 50 of the 5000 gems are gone and not 100.
    CHECK(!Buy(finish));
    CHECK(Gems() == 4950);
    Frame::Step(4 * 3600 + 1);
    // The four hours are over but CatchUp has not yet cleared the finds. The offer has to check
    // the time itself, or a late purchase would slip through.
    CHECK(Buy(ScoutRunLogic::OfferOf(ScoutRunLogic::Finds().at(0))).refusal == Refusal::SoldOut);
    ScoutRunLogic::CatchUp();
    CHECK(ScoutRunLogic::GetState() == State::Shop);
}

TEST_CASE("Market: an agent brings five players of his ratings, and takes nothing without one") {
    // The draw runs from 0 to 1 and picks a rating from 75 to 79 for this agent, both ends
    // included.
    const std::pair<float, int> draws[]{{0, 75}, {0.4f, 76}, {0.7f, 76}, {0.85f, 78}, {0.95f, 78}, {1, 79}};
    for (const auto& [draw, ovr] : draws) CHECK(AgentLogic::RatioPlayer(0, draw) == ovr);

    GameData data;
    MakeClub();
    // Leaves the first agent nobody to bring, and the second nobody below 84.
    Database::Execute("DELETE FROM AgentPoolStandard WHERE OVR BETWEEN 75 AND 83");
    CHECK(Buy(AgentLogic::OfferOf(0)).refusal == Refusal::NothingToGive);
    std::set<int> sold;
    for (int i = 0; i < 5; i++) {
        const int id = Buy(AgentLogic::OfferOf(1)).reward.players.at(0);
        CHECK(PlayerRepository::GetPlayerWithID(id)->OVR == 84);
        // A signed player leaves the pool at once, so the next purchase cannot bring him again.
        CHECK(!AgentPoolStandRepository::GetTeamRoleInDbByIndex(id));
        sold.insert(id);
    }
    CHECK(Buy(AgentLogic::OfferOf(1)).refusal == Refusal::SoldOut);
    // The refused purchase from the first agent has not cost him one of his five.
    CHECK(MarketPreferences::GetLimitPackAgent() == Ints{5, 0, 5});
    CHECK(Gems() == 100'000 - 5 * 100);

    Database::ReplaceAll(DatabaseManager::ShippedFile());  // as an update and a cloud save do
    // The shipped file brings back the rows that were sold, so the exclusion has to come from
    // something other than the rows of the pool.
    const auto offered = AgentPoolStandRepository::GetListPlayerByOVR(83, 85);
    CHECK_FALSE(offered.empty());
    for (const AgentPoolStandard& player : offered) CHECK_FALSE(sold.contains(player.ID));
}

TEST_CASE("Market: offers come one at a time, six attempts a day, for groups that can spare a player") {
    CHECK(BidLogic::GetPricePlayerOffer(64, 97) == 1768);
    CHECK(BidLogic::GetPricePlayerOffer(104, 100) == 325600);

    StartForTheMarket();
    BidLogic::CheckTimeOffer();
    REQUIRE(BidLogic::Pending().size() == 1);
    // The next attempt is a minute away, so this check must leave the count at five.
    MarketPreferences::SetRandomTimeOffer(CustomTimeManager::GetCurrentTime().AddMinutes(1).ToText());
    BidLogic::CheckTimeOffer();
    CHECK(MarketPreferences::GetNumberTimeOffer() == 5);
    for (int i = 0; i < 7; i++) {
        // Text that is no date counts as due. Seven rounds meet five remaining attempts, and the
        // count stops at 0 rather than going below it.
        MarketPreferences::SetRandomTimeOffer("no date");
        BidLogic::CheckTimeOffer();
    }
    CHECK(MarketPreferences::GetNumberTimeOffer() == 0);
    const std::vector<Bid> bids = BidLogic::Pending();
    // Six attempts still leave no more than three offers, each for a different player.
    REQUIRE(bids.size() == 3);
    CHECK(std::set{bids[0].player, bids[1].player, bids[2].player}.size() == 3);

    // One blank bid replaces the three real ones, so that none of those players is still under
    // offer in the draws below.
    StoreBids({{}});
    Database::Execute("UPDATE Footballer SET POSITION = 'CB'");
    // Two keepers are too few to spare one. The draw is random, hence the 600 rounds to catch a
    // rare slip.
    Database::Execute("UPDATE Footballer SET POSITION = 'GK' WHERE ID IN (SELECT ID FROM Footballer LIMIT 2)");
    for (int i = 0; i < 600; i++) {
        const Bid bid = BidLogic::OfferPlayer().value();
        REQUIRE(FootballerRepository::GetFootballerInDbByID(bid.player)->POSITION == "CB");
        REQUIRE(bid.club != ProfilePreferences::LoadTeamIDPrefers());
    }
    // A squad of 21 gets no offers at all, and the result is then an empty optional.
    Database::Execute("DELETE FROM Footballer WHERE ID NOT IN (SELECT ID FROM Footballer LIMIT 21)");
    CHECK(!BidLogic::OfferPlayer());
}

TEST_CASE("Market: an offer pays once, and neither for a starter nor for one who has left") {
    GameData data;
    MakeClub();
    // The prices 100, 200 and 400 add up differently in each combination, so the final purse tells
    // exactly which bids were paid.
    const Bid starter{DeckPrefers::GetDeckData(1)->ListMain.at(0)->_id, 5, 100}, reserve{SignReserve(75), 6, 200},
        gone{SignReserve(76), 7, 400};
    StoreBids({starter, reserve, gone});
    // He leaves after the bids are stored, so his bid is still on record when it is accepted.
    FootballerRepository::RemoveFootballer(gone.player);
    const int squad = SquadSize();
    CHECK(BidLogic::Accept(starter) == BidLogic::Answer::InGamePlan);
    CHECK(BidLogic::Accept(gone) == BidLogic::Answer::Gone);
    CHECK(BidLogic::Accept(reserve) == BidLogic::Answer::Sold);
    CHECK(BidLogic::Accept(reserve) == BidLogic::Answer::Gone);
    CHECK(Coins() == 50'000'200);
    CHECK(SquadSize() == squad - 1);
    // A refusal because of the game plan keeps the bid, so it can be accepted once the player is
    // no longer in it. The bid for the one who left is dropped.
    CHECK(BidLogic::Pending() == std::vector{starter});
    CHECK(DailyEventMissionRepository::GetDailyMissionById(DailyEventMissions::Sales)->COMPLETED == 1);
    CHECK(MainMissionRepository::GetMainMissionByID(MainMissions::LeaderboardRank)->STATUS == 0);
}

TEST_CASE("Market: a player who is signed again has neither his old offer nor his old training") {
    GameData data;
    MakeClub();
    const int player = SignReserve(75), other = SignReserve(76);
    StoreBids({{player, 5, 90'000}, {other, 6, 100}});
    TrainingHouseLogic::Start(player, 0);
    REQUIRE(TrainingHouseLogic::Running().size() == 1);
    FootballerRepository::RemoveFootballer(player);
    // The same ID returns to the squad. A bid or training still stored under it would apply to him
    // again.
    REQUIRE(Reward{.players = {player}}.Pay().at(0) == player);
    CHECK(BidLogic::Pending() == std::vector{Bid{other, 6, 100}});
    CHECK(TrainingHouseLogic::Running().empty());
}

TEST_CASE("Market: after a kill each deal has happened wholly or not at all") {
    Storage::SetFolder(".");
    Ints scouted;
    int squad = 0;
    {
        GameData data;
        MakeClub();
        LiveTransferLogic::Redraw();
        scouted = MarketLogic::IdsOf(ScoutDrawLogic::AllListPlayersScounting(ScoutDrawLogic::GetAllPlayer(), 0, {}));
        // Stores finds and their state directly, so the scout has players to sell without a run
        // first.
        MarketPreferences::SetPlayerScoutingWaitTime(scouted);
        Preferences::SetText("StateScoutingShop", "OpenCard");
        StoreBids({{SignReserve(75), 1, 1000}, {SignReserve(76), 2, 1000}, {SignReserve(77), 3, 1000}});
        squad = SquadSize();
        // The start has to be committed before the storage closes, because the rounds below open
        // it anew and reckon from it.
        Storage::CommitFrame();
        Storage::Close();
    }
    KillAndCheck(
        8, 15,
        [](const std::function<void()>& begin) {
            GameData data;
            const std::function<void()> deals[]{[] { BidLogic::Accept(BidLogic::Pending().at(0)); },
                                                [] { Buy(LiveTransferLogic::OfferOf(LiveTransferLogic::ForSale().at(0))); },
                                                [] { Buy(ScoutRunLogic::OfferOf(ScoutRunLogic::Finds().at(0))); },
                                                [] { Buy(AgentLogic::OfferOf(0)); }, [] { Buy(TransferPackLogic::PackOffer()); }};
            // Starts at 1 when no bid is left, as at(0) on an empty list would throw.
            for (std::size_t i = BidLogic::Pending().empty(); i < std::size(deals); i++) {
                deals[i]();
                // The live list shrinks with each purchase, which moves the starting point from
                // round to round: 32 left gives deal 1, 33 gives deal 2. It comes before the
                // commit, so a kill can also fall between a deal and its storing.
                if (i == LiveTransferLogic::ForSale().size() % 4 + 1) begin();  // so that some deals are done, however slow the machine
                Storage::CommitFrame();
            }
        },
        [&] {
            GameData data;
            // Each count comes from what is left, not from a log, so it holds wherever the kill
            // fell.
            const int sold = 3 - static_cast<int>(BidLogic::Pending().size()), byAgent = 5 - AgentLogic::PurchasesLeft(0);
            const int packs = 10 - static_cast<int>(TransferPackLogic::PlayersLeft().size());
            int coins = 50'000'000 + 1000 * sold, signings = byAgent + packs;
            for (const PlayersUse& player : MarketLogic::BestFirst(MarketPreferences::GetTransferLiveDeActive())) {
                coins -= MarketLogic::GetMarketValue(player.ID, player.OVR);
                signings++;
            }
            // A find that is no longer in the slots must have been bought, so his price is due and
            // he must be in the squad.
            for (const PlayersUse& player : MarketLogic::BestFirst(scouted))
                if (std::ranges::count(MarketPreferences::GetPlayerScoutingWaitTime(), player.ID) == 0) {
                    coins -= FinancePreferConfig::GetIntPricePlayerByOvr(player.OVR);
                    signings++;
                }
            // Coins, gems and squad are rebuilt from the counts. Half a deal, such as a player
            // without his payment, would break one of the three sums.
            CHECK(Coins() == coins);
            CHECK(Gems() == 100'000 - 50 * byAgent - 999 * packs);
            CHECK(SquadSize() == squad + signings - sold);
            Storage::Close();
        });
    GameData data;
    // Some deal must have been kept, or the checks above would have passed on an untouched club.
    CHECK(Coins() != 50'000'000);
}

TEST_CASE("Market: the formulas of fees, salaries and scouting figures") {
    const std::tuple<ERole, int, int, int> fees[]{
        {ERole::CF, 80, 25, 38838292}, {ERole::CF, 90, 28, 271026304}, {ERole::GK, 64, 20, 4044879}, {ERole::CB, 65, 18, 4038226}};
    for (const auto& [role, ovr, age, fee] : fees) CHECK(TransferLogic::CalculatorTransferFee(role, ovr, age) == fee);
    // Low ratings share one fee: 12 costs as much as 41.
    CHECK(TransferLogic::CalculatorTransferFee(ERole::AMF, 12, 30) == TransferLogic::CalculatorTransferFee(ERole::AMF, 41, 30));
    // A role outside the known ones must throw rather than yield a fee.
    CHECK_THROWS(TransferLogic::CalculatorTransferFee(static_cast<ERole>(13), 70, 20));
    CHECK(TransferLogic::GetAnnualSalary(3) == 2);
    CHECK(TransferLogic::GetMarketValue(3) == 4);
    CHECK(TransferLogic::GetCurrentSalary(900) == 700);
    CHECK(NegotiationLogic::GetTransferFeeByLevel(10, 1) == 2);
    CHECK(NegotiationLogic::GetSalaryByLevel(1000000, 3) == 750000);
    // The chance is not capped at 100.
    CHECK(NegotiationLogic::GetChanceOfSingingPlayer(9) == 112.5f);
    CHECK(ScoutingLogic::PercentAVR(80, 70, 25) == doctest::Approx(77));
    CHECK(ScoutingLogic::PercentAVR(50, 60, 30) == doctest::Approx(62));
    // The mean of 50, 50, 70 and 90 is 65. The last argument limits the count to two of each list,
    // so the nines stay out.
    CHECK(ScoutingLogic::GetWeakSpot({50, 50, 9}, {70, 90, 9}, 2) == 65);
}

TEST_CASE("Market: the older draws by bands of ratings") {
    using enum ScoutBandLogic::Range;
    // Each row holds range, band, pack, draw and expected rating. In the first range, band 0 and
    // pack 1 turn a draw of 0 into 70 and one of 61 into 74.
    const std::tuple<ScoutBandLogic::Range, int, int, float, int> picks[]{{From70to74, 0, 0, 50, 70}, {From70to74, 0, 1, 0, 70},
                                                                          {From70to74, 0, 1, 61, 74}, {From75to80, 0, 0, 1, 80},
                                                                          {From75to80, 5, 1, 45, 78}, {From81to85, 5, 1, 91, 85}};
    for (const auto& [range, band, pack, draw, ovr] : picks) CHECK(ScoutBandLogic::GetOvrRandom(range, band, pack, draw) == ovr);
    CHECK(ScoutBandLogic::BandOf(80) == 2);
    // The counts add up to ten players, all in the last three places.
    CHECK(ScoutBandLogic::NumberPlayerforOVrBaseonSpirit(96) == std::array{0, 0, 0, 0, 0, 0, 1, 3, 6});

    GameData data;
    const auto found = ScoutBandLogic::GetListPlayerRange(From75to80, 1, 0, 4, {"CB"});
    CHECK((!found.empty() && found.size() <= 4));  // a slot stays empty when its six attempts miss
    for (const PlayersUse& player : found) CHECK((player.POSITION == "CB" && (player.OVR == 75 || player.OVR == 76)));
    ProfilePreferences::SetHoursScouting(7);
    ScoutBandLogic::Load();
    CHECK(ProfilePreferences::GetHoursScouting() == 7);
    // 99 is no hour of the day, so the check passes only if Save has written over it.
    ProfilePreferences::SetHours(99);
    ScoutBandLogic::Save();
    CHECK(ProfilePreferences::GetHours() == CustomTimeManager::GetCurrentTime().Hour());
}

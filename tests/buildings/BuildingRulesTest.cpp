/*
 * Checks the rules of the club's buildings: upgrades, energy, camps, quick earns, tactic slots and
 * player training. Each case sets up a club of its own, writes money or levels straight into the
 * save, and moves time with ComeBackAfter instead of waiting. Where time matters, Synchronise has
 * to come first, since without a known date an upgrade is refused. The refusals are checked one
 * step short of each limit, and the balances afterwards show that refused calls took nothing.
 */
#include <doctest/doctest.h>

#include "buildings/BuildingLogic.h"
#include "buildings/camps/Camp.h"
#include "buildings/house/TrainingHouseLogic.h"
#include "buildings/tactics/TacticSlots.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/Dots.h"
#include "state/wallet/EnergyRecovery.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "storage/Storage.h"
#include "tests/buildings/Club.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/storage/KillTest.h"

namespace {
using Logic = BuildingLogic;
using Finance = FinancePreferConfig;
using enum BuildingLogic::Refusal;
constexpr int Stadium = TypeBuilding::Stadium, Energy = TypeBuilding::Energy;
constexpr double hour = 3600;

// Sets the zone and 10:00 UTC on the 15th of the month, adds the time manager only if there is
// none, and then lets the game return at that moment. The month chooses winter or summer time.
void Synchronise(const char* zone = "+00:00", int month = 5) {
    Clock::SetZone(zone);
    Clock::Set(DateTime(2025, month, 15, 10, 0, 0, DateTime::Kind::Utc));
    if (!CustomTimeManager::Instance) Object::Create("clock", &Object::Root())->Add<CustomTimeManager>();
    ComeBackAfter(0);
}
int MainProgress(int id) { return Database::Scalar<int>("SELECT COMPLETED FROM MAINMISSION WHERE ID = ?", id); }
}  // namespace

TEST_CASE("Club: prices and times follow the building and the level that it leaves") {
    const struct {
        int id, level, coins, gems;
        const char* time;
    } cases[]{{0, 0, 3000, 5, "5m"},
              {2, 1, 2000, 5, "10m"},
              {4, 4, 18000, 45, "1h 30m"},
              {4, 29, 125000, 870, "29h"},
              {14, 30, 13750, 435, "14h 30m"}};
    // The time is stored in minutes and shown without empty parts: 90 gives "1h 30m", while 1740
    // gives "29h".
    for (const auto& c : cases) {
        CHECK(BuildingConfig::listCost(c.id, c.level) == c.coins);
        CHECK(BuildingConfig::listCostSpeed(c.id, c.level) == c.gems);
        CHECK(Logic::ConvertFromTime(TimeSpan::FromMinutes(BuildingConfig::listTime(c.id, c.level))) == c.time);
    }
}

TEST_CASE("Club: a building shows what it gives, and nothing where nothing reads its level") {
    PlayingClub club;
    const std::tuple<int, int, const char*> cases[]{
        {TypeBuilding::Stadium, 0, "5,000"},        {TypeBuilding::TrainingHouse, 1, "1 / 2"},
        {TypeBuilding::TrainingHouse, 30, "4 / 6"}, {TypeBuilding::DefenderMaterialCenter, 0, "4"},
        {TypeBuilding::Management, 9, "125"},       {TypeBuilding::Hospital, 3, "None"},
        {TypeBuilding::LockerRoom, 3, "None"}};
    for (const auto& [id, level, figure] : cases) CHECK(Logic::GetNumeralBuilding(id, level) == figure);
    // With the building's row gone, the squad limit falls back to 80 instead of failing.
    Database::Execute("DELETE FROM PlayerBuilding WHERE ID = ?", int{TypeBuilding::Management});
    CHECK(Logic::SquadCount(56) == "56/80");
}

TEST_CASE("Club: an upgrade needs the clock, the Stadium, the coins and its whole time") {
    PlayingClub club;
    Finance::StoreCoins(3000);
    // The coins would be enough, so the missing date is the only reason left.
    CHECK(Logic::Start(Stadium) == NoDate);
    Synchronise("Europe/Dublin", 1);
    // Both buildings are at level 0, and level 1 would put this one above the Stadium.
    CHECK(Logic::Start(Energy) == AboveStadium);
    Finance::StoreCoins(2999);
    CHECK(Logic::Start(Stadium) == TooDear);
    Finance::StoreCoins(3000);
    REQUIRE(Logic::Start(Stadium) == None);
    CHECK(Finance::LoadCoinBuget() == 0);

    // Enough coins for another upgrade, so the refusal comes from the one that is running, which
    // also blocks the other building.
    Finance::StoreCoins(9000);
    CHECK(Logic::Start(Stadium) == Busy);
    CHECK(Logic::StatusOf(Energy) == Logic::Status::Blocked);
    // Setting the clock back a day doesn't lengthen the wait: the whole five minutes are left, no
    // more.
    ComeBackAfter(-24 * hour);
    CHECK(Logic::Left(Logic::Length(Stadium)) == TimeSpan::FromMinutes(5));
    ComeBackAfter(298);  // it counts from there
    // 298 of 300 seconds have passed, so it isn't due; the next two complete it.
    CHECK_FALSE(Logic::FinishIfDue(Stadium));
    ComeBackAfter(2);
    // Asking for a building that isn't being upgraded gives false and leaves the Stadium's
    // finished upgrade to be collected.
    CHECK_FALSE(Logic::FinishIfDue(Energy));
    CHECK(Logic::FinishIfDue(Stadium));
    // The same upgrade can't finish a second time, so the level stays at 1.
    ComeBackAfter(hour);
    CHECK_FALSE(Logic::FinishIfDue(Stadium));
    CHECK(Logic::Level(Stadium) == 1);

    Finance::StoreGems(2);
    // Nothing is running, which is also reported as Busy.
    CHECK(Logic::SpeedUp(Stadium) == Busy);
    REQUIRE(Logic::Start(Energy) == None);
    CHECK(Logic::SpeedUp(Energy) == TooDear);
    // Of 6 gems 3 remain: speeding up costs 3, and the second call takes nothing.
    Finance::StoreGems(6);
    CHECK(Logic::SpeedUp(Energy) == None);
    CHECK(Logic::SpeedUp(Energy) == Busy);
    CHECK(Finance::LoadGemBudget() == 3);
    CHECK(EnergyRecovery::Cap() == 32);
    CHECK(Logic::Start(Energy) == AboveStadium);
    // 9000 less the 1500 for the energy building; the refused start just before was free.
    CHECK(Finance::LoadCoinBuget() == 7500);

    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 30");
    Finance::StoreCoins(999999);
    // At level 30 there is no further upgrade, whatever the money.
    CHECK(Logic::Start(Stadium) == Busy);
}

TEST_CASE("Club: under a higher energy cap a new point begins, and what came back stays") {
    PlayingClub club;
    Synchronise();
    Finance::StoreCoins(99999);
    Finance::StoreGems(99);
    // The Stadium must be a level ahead, or the energy building couldn't be upgraded.
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 1 WHERE ID = 0");
    EnergyRecovery::Settle();
    ProfilePreferences::SetEnergy(20, false);
    // Settles again after the energy was lowered, so that recovery counts from this moment.
    EnergyRecovery::Settle();
    // Two full periods bring 20 to 22, and 300 seconds of a third have begun. The cap then rises
    // to 32, and the full 10 periods left show that the begun one starts over.
    ComeBackAfter(2 * EnergyRecovery::period + 300);
    REQUIRE(Logic::Start(Energy) == None);
    REQUIRE(Logic::SpeedUp(Energy) == None);
    CHECK(ProfilePreferences::GetEnergy() == 22);
    CHECK(EnergyRecovery::TimeToFull() == doctest::Approx(10 * EnergyRecovery::period).epsilon(0.001));
}

TEST_CASE("Club: the start of an upgrade reports the new level to the building's own mission") {
    PlayingClub club;
    Synchronise();
    Finance::StoreCoins(999999);
    Finance::StoreGems(9999);
    // Gives the buildings different levels, so the progress tells which one reported: the Stadium
    // goes from 20 to 21, the energy building from 18 to 19.
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 20 - ID");
    const struct {
        int id;
        Ints progress;
    } cases[]{{TypeBuilding::Hospital, {0, 0, 0}},
              {Energy, {0, 19, 0}},
              {TypeBuilding::EntertaimentCenter, {0, 19, 14}},
              {Stadium, {21, 19, 14}}};
    for (const auto& [id, progress] : cases) {
        REQUIRE(Logic::Start(id) == None);
        // Checked before the upgrade is finished, because the report comes with the start. The
        // expected values add up over the cases, and the Hospital changes none of the three.
        CHECK(Ints{MainProgress(4), MainProgress(14), MainProgress(19)} == progress);
        // Finishes this upgrade, as the next building can't start while one is running.
        REQUIRE(Logic::SpeedUp(id) == None);
    }
}

TEST_CASE("Club: a kill during upgrades leaves every level paid, once") {
    constexpr int coins = 999999, gems = 99999;
    {
        PlayingClub club;
        Finance::StoreCoins(coins);
        Finance::StoreGems(gems);
        // The prepared save is closed before the run that is to be killed opens it.
        Storage::Close();
    }
    KillAndCheck(
        5, 15,
        [](const std::function<void()>& begin) {
            Storage::SetFolder(".");
            PlayingClub club;
            Synchronise();
            for (int level = 0; level < 5; level++) {
                Logic::Start(Stadium);
                // Each payment is committed by itself, so a kill can fall between the coins of a
                // level and its gems.
                Storage::CommitFrame();
                // Called once the first start is committed, so the check below can count on at
                // least one begun level.
                if (level == 0) begin();
                Logic::SpeedUp(Stadium);
                Storage::CommitFrame();
            }
        },
        [] {
            GameData data;
            // Coins are paid at the start and gems at the finish. With two levels done and a third
            // running, begun is 3: coins for levels 0, 1 and 2 are gone, but gems only for 0 and
            // 1.
            const int done = Logic::Level(Stadium), begun = done + (Logic::StatusOf(Stadium) == Logic::Status::Running);
            int coinsPaid = 0, gemsPaid = 0;
            for (int level = 0; level < begun; level++) coinsPaid += BuildingConfig::listCost(Stadium, level);
            for (int level = 0; level < done; level++) gemsPaid += BuildingConfig::listCostSpeed(Stadium, level);
            CHECK(begun > 0);
            CHECK(MainProgress(4) == begun);
            CHECK(Finance::LoadCoinBuget() == coins - coinsPaid);
            CHECK(Finance::LoadGemBudget() == gems - gemsPaid);
            Storage::Close();
        });
}

TEST_CASE("Club: a camp pays each whole hour once, in any zone") {
    PlayingClub club;
    const Camp& camp = *Camp::Find(TypeBuilding::DefenderMaterialCenter);
    // Without a known time nothing is paid.
    CHECK(camp.Claim(false) == 0);
    for (const auto& [zone, month] : {std::pair("Europe/Dublin", 1), {"Europe/Paris", 7}}) {
        CAPTURE(zone);
        Synchronise(zone, month);
        // Both rounds count their hours from the present moment of their own zone.
        DatetimePreferConfig::SetTimeforBuilding(CustomTimeManager::GetCurrentTime());
        // Taken anew in each round, as the second adds to what the first paid.
        const int before = Wallet::Held(RewardKind::DF);
        ComeBackAfter(hour - 5);
        CHECK_FALSE(Dots::IsLit("Camps"));
        const struct {
            double seconds;
            int paid;
        } visits[]{{0, 0}, {2 * hour + 3000, 12}, {0, 0}, {hour - 5, 0}, {10, 4}, {20 * hour, 16}, {-9 * hour, 0}, {hour, 4}};
        for (const auto& [seconds, paid] : visits) {
            ComeBackAfter(seconds);
            CHECK(camp.Claim(false) == paid);
        }
        CHECK(Wallet::Held(RewardKind::DF) == before + 36);
        CHECK(Dots::IsLit("Camps"));  // the other camps
    }
}

TEST_CASE("Club: three quick earns a day, two of them for energy") {
    PlayingClub club;
    Synchronise();
    Finance::StoreCoins(0);
    // An earn for energy costs 15. From 29 the first leaves 14, so the second fails for want of
    // energy.
    ProfilePreferences::SetEnergy(29, false);
    CHECK(QuickEarn::Take(QuickEarn::ForEnergy) == 1000);
    CHECK(QuickEarn::Take(QuickEarn::ForEnergy) == 0);
    // Now there is enough energy. One more earn succeeds and leaves 15, so the next refusal comes
    // from the limit of two a day.
    ProfilePreferences::SetEnergy(30, false);
    for (const auto way : {QuickEarn::ForEnergy, QuickEarn::Free}) {
        CHECK(QuickEarn::Take(way) == 1000);
        CHECK(QuickEarn::Take(way) == 0);
    }
    CHECK(ProfilePreferences::GetEnergy() == 15);
    CHECK(Finance::LoadCoinBuget() == 3000);
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->CashInComeModelTracking.Building == 3000);
}

TEST_CASE("Club: a tactic in a slot rises for its matches and coins") {
    PlayingClub club;
    constexpr int downMiddle = 4;  // the tactic of a new deck
    const auto play = [] {
        MatchSource::Choose(MatchKind::Campaign, 1);
        PlayMatch(0, 1);
    };
    CompetitionPreferences::SetLevelAllTactical({5, 0, 10, 0, 0, 0});
    // None of these three may take a slot, so the match after them must not count for the tactic.
    TacticSlots::Start(1, downMiddle);  // locked
    TacticSlots::Start(0, 2);           // at the top
    TacticSlots::Start(0, 1);           // the game plan has it from level 25 on
    play();
    CHECK(TacticSlots::Played(downMiddle) == 0);
    TacticSlots::Start(0, downMiddle);
    play();
    // Plenty of coins, so the refusal shows that one match isn't enough.
    Finance::StoreCoins(5000);
    CHECK_FALSE(TacticSlots::LevelUp(downMiddle));
    play();
    // After the second match only the price of 1000 counts, and one coin is missing.
    Finance::StoreCoins(999);
    CHECK(TacticSlots::LevelUp(downMiddle).refusal == Purchase::Refusal::TooDear);
    Finance::StoreCoins(1000);
    CHECK(TacticSlots::LevelUp(downMiddle));
    // Only index 4 rises, and its matches start again from 0.
    CHECK(CompetitionPreferences::GetLevelAllTactical() == Ints{5, 0, 10, 0, 1, 0});
    CHECK(TacticSlots::Played(downMiddle) == 0);
    CHECK(Finance::LoadCoinBuget() == 0);
    // The progress equals the highest level in the list, not the one just reached.
    CHECK(MainProgress(13) == 10);
    CHECK(Database::Scalar<int>("SELECT STATUS FROM DAILYMISSION WHERE TYPE = 7") == 1);
}

TEST_CASE("Club: trainings that ended meanwhile count once, and a sold player frees his slot") {
    using House = TrainingHouseLogic;
    PlayingClub club;
    Synchronise("Europe/Paris", 7);
    const auto ids = Database::Column<int>("SELECT ID FROM Footballer WHERE POSITION != 'GK' LIMIT 5");
    const auto levelOf = [](int id) { return FootballerRepository::GetFootballerInDbByID(id)->LEVEL; };
    const auto technique = [&] { return AbilityRepository::GetAbilityInDbByIndex(ids[1])->TECHNICAL; };
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 2");
    Database::Execute("UPDATE Footballer SET LEVEL = 31 WHERE ID = ?", ids[1]);
    Database::Execute("UPDATE Footballer SET LEVEL = 100 WHERE ID = ?", ids[4]);
    const int before = technique(), lateLevel = levelOf(ids[2]);
    // The player at level 100 is refused, and so is the second start of a player who is already
    // training. Two trainings run.
    for (const int id : {ids[4], ids[0], ids[1], ids[1]}) House::Start(id, 9);
    const DateTime end = House::Running().at(1).end;
    ComeBackAfter(hour);
    // Only one slot is free, so the first of these starts and the other is refused.
    for (const int id : {ids[2], ids[3]}) House::Start(id, 0);
    REQUIRE(House::Running().size() == 3);
    // The end read an hour ago is still there: later starts don't move it.
    CHECK(House::Running()[2].end == end);
    // The three in training and the one at level 100 are left out.
    CHECK(House::Candidates().size() == FootballerRepository::GetListFootballer().size() - 4);

    Database::Execute("DELETE FROM Footballer WHERE ID = ?", ids[0]);
    CHECK_FALSE(Dots::IsLit("TrainedPlayers"));
    // 12.5 hours after the first starts, the training of ids[1] is over. That of ids[2], begun an
    // hour later, has half an hour left.
    ComeBackAfter(11.5 * hour);
    CHECK(Dots::IsLit("TrainedPlayers"));
    House::Settle();
    CHECK_FALSE(Dots::IsLit("TrainedPlayers"));
    // Settling again must add nothing, so the skill rises by one and the level from 31 to 32 only.
    House::Settle();
    CHECK(technique() == before + 1);
    CHECK(levelOf(ids[1]) == 32);
    // The sold player's training is gone and the finished one settled, which leaves ids[2].
    REQUIRE(House::Running().size() == 1);
    CHECK((House::Running()[0].end - DateTime::UtcNow()).TotalMinutes() == doctest::Approx(30).epsilon(0.01));
    // Cancelled before its end, so the hour that passes it brings no level.
    House::Cancel(ids[2]);
    ComeBackAfter(hour);
    House::Settle();
    CHECK(levelOf(ids[2]) == lateLevel);
}

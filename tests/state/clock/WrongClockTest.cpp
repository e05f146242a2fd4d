// One start with a wrong date, or in another time zone, and then the right one again: from there on everything goes its way.
#include "backend/RankingRooms.h"
#include "buildings/BuildingLogic.h"
#include "buildings/camps/Camp.h"
#include "events/quiz/QuizProgress.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/season/rules/SeasonTables.h"
#include "passes/battle/BattlePassLogic.h"
#include "ranking/api/RankingRecords.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/missions/MissionLogic.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "scene/Scenes.h"
#include "shop/ads/AdmobAdsScript.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/offers/WeeklyAndMonthly.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/RewardPreferences.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/EnergyRecovery.h"
#include "storage/Storage.h"
#include "tests/campaign/Campaign.h"
#include "tests/leagues/Season.h"
#include "tests/passes/StarPass.h"
#include "tests/ranking/RankedClub.h"

namespace {
using Competitions = CompetitionPreferences;

void StartAt(DateTime utc, const char* zone = "+00:00") {
    Storage::Close();
    Clock::SetZone(zone);
    Clock::Set(utc);
    if (!CustomTimeManager::Instance) return StartOnTheHub();
    CustomTimeManager::Instance->firstLoad = false;
    CustomTimeManager::Instance->UpdateServerTime();
    Pass(0.15);
    Scenes::Load("Home");
    Pass(1);
}

SeasonLeagueDataManager& SeasonLeague() {
    SeasonLeagueDataManager::Instance->Load();
    return *SeasonLeagueDataManager::Instance;
}

// Whatever can be had today is had. Gives how much that was.
int TakeAll() {
    int taken = 0;
    for (const MonthlyPass& pass : MonthlyPass::All()) taken += bool(pass.Claim());
    taken += DailyRewardDataManager::Instance->ClaimToday().has_value();
    taken += SevenDaysLogic::Claim(SevenDaysLogic::CurrentIndex()).has_value();
    taken += bool(WeeklyAndMonthly::Buy(WeeklyAndMonthly::Weekly, 0));
    while (AdQuotas::Allow()) {
        AdQuotas::Spend();
        taken++;
    }
    while (QuickEarn::Take(QuickEarn::Free) > 0) taken++;
    AdmobAdsScript::RenewFreeAds();
    taken += RewardPreferences::GetNumberAds();
    RewardPreferences::SetNumberAds(0);
    const DateTime now = CustomTimeManager::GetCurrentTime();
    if (QuizCalendar::HasQuestions(now)) {
        QuizProgress::Open(now);
        while (QuizProgress::Book(QuizProgress::Stored()->TodayProgress, true)) taken++;
    }
    for (const Camp& camp : Camp::All()) camp.Claim(false);
    RankingTicketLogic::CheckDay();
    taken += RankingTicketLogic::Held();
    Competitions::SetTicketRankingMode(0);
    SeasonLeague();
    RankingRooms(1).Store();
    return taken;
}

std::int64_t RewardDayInRoom() {
    const std::string file = Backend::Read(1, RankingFolders::FileOf(RankingFolders::dailyReward, "anna")).value_or("{}");
    return Json::TryRead<RewardDataServer>(file).value_or(RewardDataServer()).Day;
}

const DateTime evening(2024, 12, 19, 20, 0, 0, DateTime::Kind::Utc), morning = evening.AddHours(14);

// An evening in the middle of everything.
void PlayUntilEvening() {
    StartAt(evening.AddDays(-1));
    PassMatchTutorials();
    ProfilePreferences::SetPlayerLevel({30, 0}, false);
    Reward{.coins = 1'000'000}.Pay();
    for (const MonthlyPass& pass : MonthlyPass::All()) REQUIRE(Buy(pass.GetOffer()));
    WinInRoom("anna", 3);
    for (const int fixture : NewLeagueReporitory::Instance->GetListIDforDay(1)) CheckNewDayLeague::KickOff(fixture);
    SeasonLeague();
    StartAt(evening.Date() + SeasonClock::opensAt);
    REQUIRE(SeasonLeague().PlayMatchOfToday());
    StartAt(evening);
    StarPassDataManager::AddPointToPlayer(500);
    BattlePassPreferConfig::AddExpBattlePass(200);
    TakeAll();
    REQUIRE(Competitions::GetMatchDayInLeague() == 2);
}

void MeetWrongDate(double daysAhead) {
    PlayUntilEvening();
    const int matchDay = SeasonLeague().CURRENT_MATCH_DAY();
    const int goals = SeasonTables::EntryOf(SeasonLeague().LIST_MATCH_LEAGUE().at(0), Season::userClub)->Goals();
    const int daysOfPass = BattlePassLogic::LoadDataTimerBattlePass();
    const int loginPoints = DailyRewardDataManager::Instance->LoginPoints();

    StartAt(evening.AddHours(1).AddDays(daysAhead));
    ProfilePreferences::SetEnergy(0, false);
    EnergyRecovery::Settle();
    TakeAll();
    BuildingLogic::Start(TypeBuilding::Stadium);

    StartAt(morning);
    const bool wasSlow = daysAhead < 0;
    CHECK(AdQuotas::Today().Quantity == 6);
    CHECK(DailyRewardDataManager::Instance->LoginPoints() == loginPoints);
    CHECK(MissionLogic::CountReady(MissionKind::Daily) > 0);
    for (const MonthlyPass& pass : MonthlyPass::All()) CHECK(pass.CanClaim());
    CHECK(QuizProgress::Open(morning) == morning.Date());
    CHECK(StarPass().dateChecker->REMAIN_TIME_SEASON().Days() == 11);
    CHECK(StarPass().dateChecker->REMAIN_TIME_WEEK().Days() < 7);
    CHECK(BattlePassLogic::LoadDataTimerBattlePass() <= 30);
    CHECK(BuildingLogic::Left(TimeSpan::FromHours(1)) <= TimeSpan::FromHours(1));
    CHECK(SeasonLeague().CURRENT_MATCH_DAY() == matchDay + 1);
    CHECK(SeasonTables::EntryOf(SeasonLeague().LIST_MATCH_LEAGUE().at(0), Season::userClub)->Goals() == goals);
    CHECK((SeasonLeague().PhaseEnd() - DateTime::Now()).Days() == 0);
    if (wasSlow) {
        CHECK(PassExp() == 500);
        CHECK(BattlePassPreferConfig::GetBattlePassLevel()[0] > 1);
        CHECK(BattlePassLogic::LoadDataTimerBattlePass() == daysOfPass - 1);
        CHECK(Competitions::GetMatchDayInLeague() == 3);
    }
    CHECK(TakeAll() > 20);

    // The next days come as days do.
    const int leagueDay = Competitions::GetMatchDayInLeague(), seasonDay = SeasonLeague().CURRENT_MATCH_DAY();
    const int logins = MissionOf(StarPassMissionSeasonEnum::Login7Day).Current;
    StartAt(morning.AddDays(1));
    CHECK(MissionOf(StarPassMissionSeasonEnum::Login7Day).Current == logins + 1);
    CHECK(SeasonLeague().CURRENT_MATCH_DAY() == seasonDay + 1);
    if (wasSlow) CHECK(Competitions::GetMatchDayInLeague() == leagueDay + 1);
    CHECK(EnergyRecovery::TimeToFull() == 0);
    for (const Camp& camp : Camp::All()) CHECK(camp.Hours() == camp.cap);
    CHECK(TakeAll() > 20);
    CHECK(RewardDayInRoom() == morning.AddDays(1).AddHours(7).Ticks() / TimeSpan::day);
}

}  // namespace

TEST_CASE("Wrong clock: six weeks ahead") { MeetWrongDate(42); }
TEST_CASE("Wrong clock: a year ahead") { MeetWrongDate(365); }
TEST_CASE("Wrong clock: two months behind") { MeetWrongDate(-61); }
TEST_CASE("Wrong clock: on the first of a month long ago") { MeetWrongDate((DateTime(2020, 10, 1) - evening.Date()).Days()); }

TEST_CASE("Wrong clock: one that was a day ahead has taken that day, and the next one comes") {
    PlayUntilEvening();
    StartAt(evening.AddDays(1));
    CHECK(TakeAll() > 20);
    StartAt(morning);
    CHECK(TakeAll() == 0);
    StartAt(morning.AddDays(1));
    CHECK(TakeAll() > 20);
    CHECK(Competitions::GetMatchDayInLeague() == 4);
}

TEST_CASE("Wrong clock: a day that has begun in one time zone doesn't begin again in another") {
    PlayUntilEvening();
    const int logins = MissionOf(StarPassMissionSeasonEnum::Login7Day).Current;
    for (const char* zone : {"+14:00", "-11:00", "+09:00", "-08:00", "+00:00"}) {
        CAPTURE(zone);
        StartAt(evening.AddHours(1), zone);
        const int taken = TakeAll();
        if (std::string(zone) == "+14:00")
            CHECK(taken > 20);  // there it is the next day
        else
            CHECK(taken == 0);
        CHECK(MissionOf(StarPassMissionSeasonEnum::Login7Day).Current == logins + 1);
        CHECK(Competitions::GetMatchDayInLeague() == 3);
    }
    StartAt(morning);
    CHECK(TakeAll() == 0);
    StartAt(morning.AddDays(1));
    CHECK(TakeAll() > 20);
}

TEST_CASE("Wrong clock: one that is put right while the game is open announces the next day") {
    StartAt(evening.AddDays(100));
    int days = 0;
    ClockEvents::OnNewDay.Add([&] { days++; });
    WakeAt(evening);
    CHECK(days == 1);
    WakeAt(morning);
    CHECK(days == 2);
}

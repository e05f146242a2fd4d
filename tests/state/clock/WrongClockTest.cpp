// One start with a wrong date, or in another time zone, and then the right one again: from there on everything goes its way.
#include "backend/RankingRooms.h"
#include "buildings/BuildingLogic.h"
#include "buildings/camps/Camp.h"
#include "data/competitions/MatchExhibitionRepository.h"
#include "events/quiz/QuizProgress.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/season/rules/SeasonTables.h"
#include "passes/battle/BattlePassLogic.h"
#include "ranking/api/RankingRecords.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/mailbox/MailLogic.h"
#include "rewards/missions/MissionLogic.h"
#include "scene/Scenes.h"
#include "shop/monthly/MonthlyPass.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/EnergyRecovery.h"
#include "storage/Database.h"
#include "storage/Storage.h"
#include "tests/campaign/Campaign.h"
#include "tests/leagues/Season.h"
#include "tests/passes/StarPass.h"
#include "tests/ranking/RankedClub.h"
#include "tests/state/clock/AllOfADay.h"
#include "transfer/MarketLogic.h"
#include "transfer/scouting/ScoutRunLogic.h"

namespace {
using Competitions = CompetitionPreferences;

// The first call in a process builds the whole game. Later calls imitate a restart: the storage is
// closed before the clock moves, and the home scene is loaded again under the new time.
void StartAt(DateTime utc, const char* zone = "+00:00") {
    Storage::Close();
    Clock::SetZone(zone);
    Clock::Set(utc);
    if (!CustomTimeManager::Instance) return StartOnTheHub();
    // With this flag reset, the time manager that is still alive goes through its first load again
    // and asks for the time before Home is loaded.
    CustomTimeManager::Instance->firstLoad = false;
    CustomTimeManager::Instance->UpdateServerTime();
    Pass(0.15);
    Scenes::Load("Home");
    Pass(1);
}

// Every date pays the battle pass its bonus, also a wrong one. Without it the level tells what was won.
void BeginWithoutBonus(DateTime utc) {
    StartAt(utc);
    Database::Execute("UPDATE BattlePass SET DAILYMISSIONBONUS = 0, MAINMISSIONBONUS = 0");
    // The start above may already have paid a bonus, so the level goes back to its beginning after
    // the bonuses are set to zero.
    BattlePassPreferConfig::StoreBattlePassLevel({1, 0});
}

// The game is started then, or stays open while the clock is set.
enum class Way { Start, StayOpen };
// An open game gets no call that tells it of the change. It has one second to notice the new time
// by itself.
void GoTo(DateTime utc, Way way) {
    if (way == Way::Start) return StartAt(utc);
    Clock::Set(utc);
    Pass(1);
}

// A missing or unreadable file gives the day of a default record, so a caller sees a wrong number
// instead of an exception.
std::int64_t RewardDayInRoom() {
    const std::string file = Backend::Read(1, RankingFolders::FileOf(RankingFolders::dailyReward, "anna")).value_or("{}");
    return Json::TryRead<RewardDataServer>(file).value_or(RewardDataServer()).Day;
}

// Flattens the ties to home club, away club and home goals, so that one comparison shows whether a
// cup was drawn or played anew.
Ints Names(const std::vector<MatchExhibition>& ties) {
    Ints clubs;
    for (const MatchExhibition& tie : ties) clubs.insert(clubs.end(), {tie.IDHOME, tie.IDAWAY, tie.SCROEHOME});
    return clubs;
}

// Builds the rooms anew for each call, so the value comes from what is stored under the current
// clock and not from an object made under an earlier one.
int EloInRoom() {
    RankingRooms rooms(1);
    const RoomTable table = rooms.Table("anna");
    return table.Rows().at(table.PositionOf("anna")).Elo;
}

// The evening is 20:00 on 19 December 2024, the morning 10:00 on the 20th: one midnight lies
// between them, and the month has days left.
const DateTime evening(2024, 12, 19, 20, 0, 0, DateTime::Kind::Utc), morning = evening.AddHours(14);

// An evening in the middle of everything.
void PlayUntilEvening() {
    // Starting on the 18th makes the evening the second day of the daily league, which is what the
    // last line of this function requires.
    BeginWithoutBonus(evening.AddDays(-1));
    PassMatchTutorials();
    ProfilePreferences::SetPlayerLevel({30, 0}, false);
    Reward{.coins = 1'000'000}.Pay();
    for (const MonthlyPass& pass : MonthlyPass::All()) REQUIRE(Buy(pass.GetOffer()));
    // Three wins are worth 9 Elo, the number that the tests of the ranked week expect.
    WinInRoom("anna", 3);
    for (const int fixture : NewLeagueReporitory::GetListIDforDay(1)) CheckNewDayLeague::KickOff(fixture);
    SeasonLeague();
    // The season's match is played at the opening hour, so this stop comes before the evening
    // itself.
    StartAt(evening.Date() + SeasonClock::opensAt);
    REQUIRE(SeasonLeague().PlayMatchOfToday());
    StartAt(evening);
    StarPassDataManager::AddPointToPlayer(500);
    BattlePassPreferConfig::AddExpBattlePass(200);
    TakeAll();
    PlayerPreferConfigNew::SetLeagueExhibition(2);
    REQUIRE(Competitions::GetMatchDayInLeague() == 2);
}

// Notes the state of the evening, acts under a wrong date, and then expects the next morning to
// look as if only one night had passed. The numbers below rest on what PlayUntilEvening has won.
void MeetWrongDate(double daysAhead, Way way = Way::Start) {
    PlayUntilEvening();
    const int matchDay = SeasonLeague().CURRENT_MATCH_DAY();
    const int goals = SeasonTables::EntryOf(SeasonLeague().LIST_MATCH_LEAGUE().at(0), Season::userClub)->Goals();
    const int daysOfPass = BattlePassLogic::LoadDataTimerBattlePass();
    const int loginPoints = DailyRewardDataManager::Instance->LoginPoints(), elo = EloInRoom();
    const Ints ties = Names(MatchExhibitionRepository::GetMatchByModeAndIndex(2, 0));
    const Ints levelOfPass = BattlePassPreferConfig::GetBattlePassLevel();

    GoTo(evening.AddHours(1).AddDays(daysAhead), way);
    // Spending energy, taking rewards and starting an upgrade leave moments of the wrong date in
    // the save. These could block recovery or building once the date is right again.
    ProfilePreferences::SetEnergy(0, false);
    EnergyRecovery::Settle();
    TakeAll();
    BuildingLogic::Start(TypeBuilding::Stadium);

    GoTo(morning, way);
    CHECK(PassExp() == 500);
    CHECK(BattlePassPreferConfig::GetBattlePassLevel() == levelOfPass);
    // One midnight has passed, so exactly one day is gone from the pass, however far away the
    // wrong date was.
    CHECK(BattlePassLogic::LoadDataTimerBattlePass() == daysOfPass - 1);
    CHECK(EloInRoom() == elo);
    CHECK(PlayerPreferConfigNew::GetLeagueExhibition() == 2);
    CHECK(Names(MatchExhibitionRepository::GetMatchByModeAndIndex(2, 0)) == ties);
    CHECK(AdQuotas::Today().Quantity == 6);
    CHECK(DailyRewardDataManager::Instance->LoginPoints() == loginPoints);
    CHECK(MissionLogic::CountReady(MissionKind::Daily) > 0);
    for (const MonthlyPass& pass : MonthlyPass::All()) CHECK(pass.CanClaim());
    CHECK(QuizProgress::Open(morning) == morning.Date());
    // The star pass ends with the month: from 10:00 on 20 December to 1 January there are 11 full
    // days.
    CHECK(StarPass().dateChecker->REMAIN_TIME_SEASON().Days() == 11);
    CHECK(StarPass().dateChecker->REMAIN_TIME_WEEK().Days() < 7);
    // An upgrade of one hour can't have more than that hour left, even if it was started under a
    // date far ahead.
    CHECK(BuildingLogic::Left(TimeSpan::FromHours(1)) <= TimeSpan::FromHours(1));
    CHECK(SeasonLeague().CURRENT_MATCH_DAY() == matchDay + 1);
    CHECK(SeasonTables::EntryOf(SeasonLeague().LIST_MATCH_LEAGUE().at(0), Season::userClub)->Goals() == goals);
    CHECK((SeasonLeague().PhaseEnd() - DateTime::Now()).Days() == 0);
    CHECK(Competitions::GetMatchDayInLeague() == 3);
    // Two match days of 15 fixtures each make 30; the walk further down counts with the same 15.
    CHECK(Competitions::GetIDInLeague() == 30);
    // What was taken under the wrong date must not use up the rewards of this morning.
    CHECK(TakeAll() > 20);

    // The next days come as days do.
    const int leagueDay = Competitions::GetMatchDayInLeague(), seasonDay = SeasonLeague().CURRENT_MATCH_DAY();
    const int logins = MissionOf(StarPassMissionSeasonEnum::Login7Day).Current;
    GoTo(morning.AddDays(1), way);
    CHECK(MissionOf(StarPassMissionSeasonEnum::Login7Day).Current == logins + 1);
    CHECK(SeasonLeague().CURRENT_MATCH_DAY() == seasonDay + 1);
    CHECK(Competitions::GetMatchDayInLeague() == leagueDay + 1);
    // A whole day is enough to fill the energy that was set to zero under the wrong date. A start
    // moment left in the future would hold it back.
    CHECK(EnergyRecovery::TimeToFull() == 0);
    for (const Camp& camp : Camp::All()) CHECK(camp.Hours() == camp.cap);
    CHECK(TakeAll() > 20);
    // The expected day number is taken seven hours ahead of UTC, so it would change at 17:00 UTC.
    // At 10:00 on 21 December the shift still leaves it on the 21st.
    CHECK(RewardDayInRoom() == morning.AddDays(1).AddHours(7).Ticks() / TimeSpan::day);
}

// What a right clock has seen, and a wrong one must not cost.
std::string Won() {
    // Everything goes into one text, so a single comparison covers it all and a failure prints
    // both states side by side.
    const auto fixtures = NewLeagueReporitory::GetAllLeague();
    std::ostringstream text;
    text << "star pass " << PassExp() << ", battle pass " << Json::Write(BattlePassPreferConfig::GetBattlePassLevel())
         << Json::Write(BattlePassPreferConfig::GetBattlePassItemStateFree()) << ", days " << BattlePassLogic::LoadDataTimerBattlePass()
         << ", daily league " << Competitions::GetNumberExponentLeague() << "/" << Competitions::GetMatchDayInLeague() << "/"
         << Competitions::GetIDInLeague() << "/" << std::ranges::count(fixtures, 1, &NewLeague::KICKED) << ", cup "
         << PlayerPreferConfigNew::GetLeagueExhibition() << Json::Write(Names(MatchExhibitionRepository::GetMatchByModeAndIndex(2, 0)))
         << ", season " << SeasonLeague().CURRENT_MATCH_DAY() << "/"
         << SeasonTables::EntryOf(SeasonLeague().LIST_MATCH_LEAGUE().at(0), Season::userClub)->Goals();
    return text.str();
}

// Starts with each wrong date, and then the right one again.
void LoseNothing(DateTime right, const Ints& wrongDays) {
    // The state is noted after a start at the right time. Each later comparison is made at that
    // same moment, so time itself adds no difference.
    StartAt(right);
    const std::string won = Won();
    for (const int day : wrongDays) {
        CAPTURE(day);
        StartAt(right.AddDays(day));
        // Called only for its effect: the season has to be loaded under the wrong date too, or it
        // wouldn't be put to the test.
        SeasonLeague();
        StartAt(right);
        CHECK(Won() == won);
    }
}

// He comes back after weeks, and wins something in all that has begun since.
void PlayAfterAbsence(DateTime back) {
    PlayUntilEvening();
    StartAt(back);
    // The match day is read after the return, so the fixtures belong to the league as it stands
    // then.
    for (const int fixture : NewLeagueReporitory::GetListIDforDay(Competitions::GetMatchDayInLeague())) CheckNewDayLeague::KickOff(fixture);
    StarPassDataManager::AddPointToPlayer(300);
    BattlePassPreferConfig::AddExpBattlePass(150);
    PlayerPreferConfigNew::SetLeagueExhibition(3);
}

// Days pass at random, and he plays. The expectations know nothing of what is kept for wrong dates.
class RightClock {
public:
    // Each step plays, moves the clock forward, brings the expectations up to date and compares
    // them with the game. That order matters: Expect needs the date before the move, and Check
    // needs the expectations after it.
    void Walk(int steps) {
        BeginWithoutBonus(now.AddDays(-1));
        PassMatchTutorials();
        ProfilePreferences::SetPlayerLevel({30, 0}, false);
        StartAt(now);
        SeasonLeague();
        // The ends of the seasons are read from the game once. From then on Expect moves them by
        // its own rules, so a later mistake in the game can't slip into the expectation.
        firstOfSeason = SeasonClock::NextStart(now).Date();
        endOfBattlePass = now.Date().AddDays(BattlePassLogic::LoadDataTimerBattlePass());
        endOfCups = PlayerPreferConfigNew::GetTimeExhibition();
        for (int step = 0; step < steps; step++) {
            Play();
            const DateTime before = now;
            now = Next();
            CAPTURE(before.ToText());
            CAPTURE(now.ToText());
            // About three steps in ten leave the game open, so both ways of meeting a new day are
            // walked in one save.
            GoTo(now, random.Chance(0.3) ? Way::StayOpen : Way::Start);
            Expect(before);
            Check();
        }
    }

private:
    void Play() {
        const int day = Competitions::GetMatchDayInLeague();
        for (const int fixture : NewLeagueReporitory::GetListIDforDay(day)) {
            // Kicks off about 70 percent of the fixtures, and none once the league has counted
            // past the 15 of this day.
            if (Competitions::GetIDInLeague() >= 15 * day || random.Chance(0.3)) continue;
            CheckNewDayLeague::KickOff(fixture);
            // Only the first kick-off of a league sets its beginning; the match day and the end
            // are counted from that date.
            if (!kickOff) kickOff = now.Date();
        }
        StarPassDataManager::AddPointToPlayer(10);
        BattlePassPreferConfig::AddExpBattlePass(1);
        starPoints += 10;
        battlePoints++;
        if (cup < 4) PlayerPreferConfigNew::SetLeagueExhibition(++cup);
        SeasonLeague().PlayMatchOfToday();
        goals = Goals();
    }
    // Six absences in ten last one day, three a few days, and one 20 to 120 days, long enough to
    // miss whole seasons. The date moves on by at least a day, so this clock doesn't run
    // backwards.
    DateTime Next() {
        const double absence = random.Fraction();
        const int days = absence < 0.6 ? 1 : absence < 0.9 ? random.Between(2, 8) : random.Between(20, 120);
        // Half of the arrivals fall exactly on the opening hour of the season's matches, the
        // others on any minute of the day.
        const TimeSpan hour = random.Chance(0.5) ? SeasonClock::opensAt : TimeSpan::FromMinutes(random.Below(1440));
        return DateTime((now.Date().AddDays(days) + hour).Ticks(), DateTime::Kind::Utc);
    }
    void Expect(DateTime before) {
        const DateTime today = now.Date();
        if (today.Month() != before.Month() || today.Year() != before.Year()) starPoints = 0;
        // A new battle pass runs 30 days from the day of the return and not from the old end, so a
        // long absence costs one reset and not several.
        if (today >= endOfBattlePass) {
            endOfBattlePass = today.AddDays(30);
            battlePoints = 0;
        }
        // The cups are compared by moment and not by date: at exactly the end they still stand.
        if (now > endOfCups) {
            endOfCups = today.AddDays(5);
            cup = 0;
        }
        // A league ends when more than its match days have passed since the kick-off. However long
        // the absence, it raises the tier once and sends one mail, because the next league has no
        // beginning until a fixture is kicked off.
        if (kickOff && (today - *kickOff).Days() > CheckNewDayLeague::matchDays) {
            kickOff.reset();
            tier = std::min(tier + 1, CheckNewDayLeague::lastTier);
            mails++;
        }
    }
    void Check() {
        CHECK(PassExp() == starPoints);
        // One point per step is expected to stay within level 1, so the second number alone counts
        // the steps since the last reset.
        CHECK(BattlePassPreferConfig::GetBattlePassLevel() == Ints{1, battlePoints});
        CHECK(BattlePassLogic::LoadDataTimerBattlePass() == (endOfBattlePass - now.Date()).Days());
        CHECK(PlayerPreferConfigNew::GetLeagueExhibition() == cup);
        CHECK(PlayerPreferConfigNew::GetTimeExhibition() == endOfCups);
        CHECK(Competitions::GetNumberExponentLeague() == tier);
        // Without a kick-off the league waits on day 1, whatever the date. After one, the day of
        // the kick-off is day 1 and the next date day 2.
        CHECK(Competitions::GetMatchDayInLeague() == (kickOff ? (now.Date() - *kickOff).Days() + 1 : 1));
        CHECK(std::ranges::count(MailLogic::List(), "League Reward ", &MailBox::NAME) == mails);
        const std::map<int, int> scored = Goals();
        // While the season runs, results may be added for days that were missed, but those already
        // known must stay. After its last match day, fewer results than a full season mean that a
        // new one has begun, and its start is noted.
        if (SeasonClock::MatchDayOfDate(now, firstOfSeason) <= Season::matchDayCount)
            CHECK(std::ranges::includes(scored, goals));
        else if (std::ssize(scored) < Season::matchDayCount)
            firstOfSeason = SeasonClock::NextStart(now).Date();
    }
    // The user's, by match day.
    static std::map<int, int> Goals() {
        // The match day is the position in the list, counted from 1. Days without a result for the
        // user are left out but still counted.
        std::map<int, int> goals;
        int day = 0;
        for (const Season::DayResults& results : SeasonLeague().LIST_MATCH_LEAGUE()) {
            day++;
            if (const auto* own = SeasonTables::EntryOf(results, Season::userClub)) goals[day] = own->Goals();
        }
        return goals;
    }

    RandomStream& random = Random("right clock");
    DateTime now = evening, endOfBattlePass, endOfCups, firstOfSeason;
    int starPoints = 0, battlePoints = 0, cup = 0, tier = 0, mails = 0;
    // Empty while no fixture of the current league has been kicked off.
    std::optional<DateTime> kickOff;
    std::map<int, int> goals;
};
}  // namespace

TEST_CASE("Wrong clock: one start with it skips no day") {
    PlayUntilEvening();
    // Some dates stay within December, as 24 December does; others reach another month, as 29
    // November and 23 January do, and so touch the seasons as well.
    LoseNothing(evening, {-1, -2, -5, -20, 5, 35, 42, 365});
}

// The return is on 7 February, and the right date from then on is the 8th. Going back 50 days from
// there leads to 20 December, just after the old evening, and 60 days to before anything was
// played.
TEST_CASE("Wrong clock: one that is slow costs nothing of what was won since a long absence") {
    const DateTime back = evening.AddDays(50);
    PlayAfterAbsence(back);
    SeasonLeague();
    StartAt(back.Date().AddDays(1) + SeasonClock::opensAt);
    REQUIRE(SeasonLeague().PlayMatchOfToday());
    LoseNothing(back.AddDays(1), {-1, -3, -20, -40, -50, -60, -1500, 60});
}

// On 1 February two days back is already the month before, so a slow clock crosses the border of
// the season at once.
TEST_CASE("Wrong clock: one that is slow costs nothing of what was won on a season's first day") {
    const DateTime first(2025, 2, 1, 20, 0, 0, DateTime::Kind::Utc);
    PlayAfterAbsence(first);
    LoseNothing(first, {-2, -20, -42, 35});
}

TEST_CASE("Wrong clock: what was won while it was slow counts") {
    PlayAfterAbsence(evening.AddDays(50));
    const int level = BattlePassPreferConfig::GetBattlePassLevel()[0];
    // The second turn shows that another visit to the wrong date adds to what the first one won
    // and doesn't replace it.
    for (int turn = 1; turn <= 2; turn++) {
        StartAt(evening.AddDays(3));
        StarPassDataManager::AddPointToPlayer(100);
        BattlePassPreferConfig::AddExpBattlePass(200);
        StartAt(evening.AddDays(50));
        // 300 points come from the return in February, and each visit to 22 December adds 100 that
        // must count here: 400, then 500.
        CHECK(PassExp() == 300 + 100 * turn);
        CHECK(BattlePassPreferConfig::GetBattlePassLevel()[0] > level);
    }
}

TEST_CASE("Wrong clock: one that is ahead when a season's match begins ends no season") {
    PlayUntilEvening();
    const std::string won = Won();
    for (int turn = 0; turn < 2; turn++) {
        StartAt(evening.Date().AddDays(60 + turn) + SeasonClock::opensAt);
        // The match under the wrong date has to be playable in both turns, otherwise the
        // comparison below would prove nothing.
        CHECK(SeasonLeague().PlayMatchOfToday());
        StartAt(evening.AddHours(1));
        CHECK(Won() == won);
    }
}

TEST_CASE("Wrong clock: five days ahead") { MeetWrongDate(5); }
TEST_CASE("Wrong clock: six weeks ahead") { MeetWrongDate(42); }
TEST_CASE("Wrong clock: a year ahead") { MeetWrongDate(365); }
TEST_CASE("Wrong clock: six weeks ahead while the game is open") { MeetWrongDate(42, Way::StayOpen); }
TEST_CASE("Wrong clock: two months behind while the game is open") { MeetWrongDate(-61, Way::StayOpen); }
TEST_CASE("Wrong clock: two months behind") { MeetWrongDate(-61); }
// The difference is a whole number of days below zero, so the wrong start falls on 1 October 2020
// at 21:00.
TEST_CASE("Wrong clock: on the first of a month long ago") { MeetWrongDate((DateTime(2020, 10, 1) - evening.Date()).Days()); }

TEST_CASE("Wrong clock: a pass's season that it ended goes on, and each reward that was taken early is taken") {
    const DateTime february = evening.AddDays(50);
    PlayUntilEvening();
    // Collects from both passes and returns the sum, so an empty result means that neither had
    // anything left.
    const auto claimAll = [] {
        Reward all = StarPass().ClaimAll().reward;
        return all += BattlePassLogic::ClaimAllCollect().reward;
    };
    CHECK(claimAll().coins > 0);
    for (int turn = 0; turn < 3; turn++) {
        CAPTURE(turn);
        StartAt(february);
        // February keeps what was won there on earlier visits: 0, 125 and then 250 points. The 500
        // of December don't show up in it.
        CHECK(PassExp() == 125 * turn);
        CHECK((BattlePassPreferConfig::GetBattlePassLevel() == Ints{1, 0}) == (turn == 0));
        // Only the first visit finds something to take, because each one claims again after
        // winning its points.
        CHECK(claimAll().IsEmpty() == (turn > 0));
        StarPassDataManager::AddPointToPlayer(125);
        BattlePassPreferConfig::AddExpBattlePass(100);
        claimAll();
        StartAt(morning);
        // Points won in February count in December too, so the 500 grow to 625, 750 and 875.
        CHECK(PassExp() == 500 + 125 * (turn + 1));
        // 18, 19 and 20 December are the three logins; the visits to February add none.
        CHECK(MissionOf(StarPassMissionSeasonEnum::Login7Day).Current == 3);
    }
    CHECK_FALSE(claimAll().IsEmpty());
    // The real end of the month still ends the season: the points are gone, and 29 full days
    // remain until 1 February.
    StartAt(DateTime(2025, 1, 2, 10));
    CHECK(PassExp() == 0);
    CHECK(StarPass().dateChecker->REMAIN_TIME_SEASON().Days() == 29);
}

TEST_CASE("Wrong clock: the ranked week goes on whatever dates came between") {
    PlayUntilEvening();
    const std::vector<std::vector<double>> wrongDays{{42}, {5}, {-20, -40}, {-1500, -30}};
    for (const auto& days : wrongDays) {
        CAPTURE(days.front());
        for (const double day : days) {
            Clock::Set(evening.AddDays(day));
            // Storing under the wrong date is what could close the week or begin another, so it is
            // done for each date before the right one returns.
            RankingRooms(1).Store();
        }
        Clock::Set(morning);
        RankingRooms(1).Store();
        CHECK(EloInRoom() == 9);
    }
    // A week after the evening the ranked week is really over, and its Elo with it.
    Clock::Set(evening.AddDays(7));
    CHECK(EloInRoom() == 0);
}

TEST_CASE("Wrong clock: one that goes back to the last ranked week takes nothing from the new one") {
    PlayUntilEvening();
    Clock::Set(evening.AddDays(6));
    WinInRoom("anna", 2);
    for (int turn = 0; turn < 2; turn++) {
        Clock::Set(evening.AddDays(3));
        RankingRooms(1).Store();
        // Back in the old week its 9 Elo stand again, and the 6 won since are added. The new week
        // below still counts only its own 6.
        CHECK(EloInRoom() == 9 + 6);
        Clock::Set(evening.AddDays(7));
        RankingRooms(1).Store();
        CHECK(EloInRoom() == 6);
    }
}

// The start a day ahead takes the rewards of 20 December. The true morning of that date therefore
// finds none, and the 21st brings new ones.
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
    // At 21:00 UTC on 19 December it is already the 20th at +14:00, and also at +09:00. The first
    // zone takes that day, so the later ones find nothing, whether their date is the 19th or the
    // 20th.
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
    // The date is now the 20th in UTC as well, but its rewards were taken at +14:00.
    CHECK(TakeAll() == 0);
    StartAt(morning.AddDays(1));
    CHECK(TakeAll() > 20);
}

TEST_CASE("Wrong clock: one that is put right while the game is open announces the next day") {
    StartAt(evening.AddDays(100));
    int days = 0;
    ClockEvents::OnNewDay.Add([&] { days++; });
    // The clock goes back from 29 March to 19 December. Even so this counts as one new day, and
    // the following morning as the second.
    WakeAt(evening);
    CHECK(days == 1);
    WakeAt(morning);
    CHECK(days == 2);
}

TEST_CASE("Wrong clock: one that was some hours fast stops neither energy nor the market's scout once it is put right") {
    StartAt(evening.AddHours(3));
    ProfilePreferences::SetEnergy(0, false);
    EnergyRecovery::Settle();
    // The scout's moment and the settled energy both stand at 23:00, three hours ahead of the time
    // that follows.
    MarketLogic::SetMoment(ScoutRunLogic::foundKey, CustomTimeManager::GetCurrentTime());
    GoTo(evening, Way::StayOpen);
    CHECK(MarketLogic::GetMoment(ScoutRunLogic::foundKey) <= CustomTimeManager::GetCurrentTime());
    GoTo(evening.AddMinutes(13), Way::StayOpen);
    EnergyRecovery::Settle();
    // Thirteen minutes after the correction two points are back. Waiting for 23:00 would have left
    // the energy at zero.
    CHECK(ProfilePreferences::GetEnergy() == 2);
}

TEST_CASE("Wrong clock: the game follows a device that sleeps, or is set, without losing the focus") {
    StartAt(evening);
    for (const DateTime time : {morning, evening.AddDays(-40), morning.AddDays(1)}) {
        Clock::Set(time);
        // Half a second without any call to wake the game has to be enough, forwards and backwards
        // alike.
        Pass(0.5);
        CHECK(std::abs((CustomTimeManager::GetCurrentTime() - time).TotalSeconds()) < 1);
    }
}

TEST_CASE("Wrong clock: a league that it ended can still be won") {
    PlayUntilEvening();
    StartAt(evening.AddDays(50));
    // Fifty days on, the league that began on 18 December has ended and raised the tier. Back on
    // the evening it has to be running again, with nothing marked as claimed.
    CHECK(Competitions::GetNumberExponentLeague() == 1);
    StartAt(evening);
    CHECK(Competitions::GetNumberExponentLeague() == 0);
    CHECK(Competitions::GetClaimedLeague() == 0);
}

// Whoever has set the clock ahead once may stay away afterwards: the date that it showed then is no better than his own.
TEST_CASE("Wrong clock: one that was ahead takes nothing of what is won afterwards") {
    PlayUntilEvening();
    StartAt(evening.AddDays(10));
    // The clock is right on these four days, although they lie before the date that was shown
    // once.
    for (int day = 1; day <= 4; day++) StartAt(evening.AddDays(day));
    REQUIRE(DailyRewardDataManager::Instance->ClaimToday());
    const int points = DailyRewardDataManager::Instance->LoginPoints();
    // 30 December is later than the wrong date of the 29th, so the points must outlast the moment
    // when the clock catches up with it.
    StartAt(evening.AddDays(11));
    CHECK(DailyRewardDataManager::Instance->LoginPoints() == points);
}

TEST_CASE("Wrong clock: one that was ahead once gives the next seasons nothing that was won in others") {
    PlayUntilEvening();
    StartAt(evening.AddDays(42));
    // The wrong date was 30 January. The star pass changes with the month, so 2 January and 18
    // February begin at zero; the battle pass runs 30 days, so the two 18ths begin a new one.
    for (const DateTime day : {morning, DateTime(2025, 1, 2, 10), DateTime(2025, 1, 18, 10), DateTime(2025, 2, 18, 10)}) {
        CAPTURE(day.ToText());
        StartAt(day);
        if (day.Day() == 2 || day.Month() == 2) CHECK(PassExp() == 0);
        if (day.Day() == 18) CHECK(BattlePassPreferConfig::GetBattlePassLevel() == Ints{1, 0});
        StarPassDataManager::AddPointToPlayer(400);
        BattlePassPreferConfig::AddExpBattlePass(60);
    }
}

TEST_CASE("Wrong clock: one that is always right changes nothing") { RightClock().Walk(40); }
// The long walk is skipped unless the runner is told to include skipped tests.
TEST_CASE("Wrong clock: one that is always right changes nothing in years" * doctest::skip()) { RightClock().Walk(1000); }

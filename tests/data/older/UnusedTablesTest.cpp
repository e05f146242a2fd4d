// Tables and questions that no feature needs any more.
#include <doctest/doctest.h>

#include "data/club/ExpManagerRepository.h"
#include "data/competitions/CommentRepository.h"
#include "data/competitions/PlayerSeasonLeagueRepository.h"
#include "data/events/EventNewReporitory.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/missions/BattlePassRepository.h"
#include "data/older/CoachRepository.h"
#include "data/older/ScheduleRepository.h"
#include "data/players/FootballerAdapter.h"
#include "data/players/PlayersAdapter.h"
#include "data/players/TeamRoleAdapter.h"
#include "data/pools/PoolDailyRepository.h"
#include "data/pools/PoolExhibitionRepository.h"
#include "data/pools/PoolScoutingRepository.h"
#include "data/store/SqlQueryUtils.h"
#include "gameplan/older/TacticsRepository.h"
#include "tests/fixtures/GameData.h"
#include "transfer/MarketLogic.h"

// Keeps the order of the rows, so comparing the result with a list checks the sequence as well as
// the members. It works for any row type with an ID.
template <class Row>
static std::vector<int> IdsOfRows(const std::vector<Row>& rows) {
    std::vector<int> ids;
    for (const Row& row : rows) ids.push_back(row.ID);
    return ids;
}

TEST_CASE("Unused tables: a schedule gives its places to twenty clubs, and finds their matches") {
    GameData data;
    // The matches pair 0 with 19, 1 with 18 and so on to 9 with 10, so the first matchday uses
    // each of the twenty places once. These are places, not clubs, until RandomSchedule has run.
    for (int i = 0; i < 10; i++) ScheduleRepository::AddDataToTable({i + 1, 1, i, 19 - i, "08/12/2023", "", 1});
    // The second matchday turns the first match around, which shows below that a place goes to the
    // same club on both days.
    ScheduleRepository::AddDataToTable({11, 2, 19, 0, "01/02/2024", "", 1});
    ScheduleRepository::RandomSchedule();

    std::set<int> clubs;
    for (const Schedule& match : ScheduleRepository::GetSchedulesByMatchDayID({1})) clubs.insert({match.HOME, match.AWAY});
    // Twenty different numbers between 1 and 20 can only be all of them, so no club is missing or
    // used twice.
    CHECK(std::tuple(clubs.size(), *clubs.begin(), *clubs.rbegin()) == std::tuple(20u, 1, 20));
    const Schedule first = ScheduleRepository::GetAllSchedules().at(0);
    // The matches were added with status 1, so drawing the schedule also set it back.
    CHECK(first.STATUS == 0);
    // The club at place 0 plays in matches 1 and 11 and in no other.
    CHECK(IdsOfRows(ScheduleRepository::GetSchedulesByTeamID(first.HOME)) == std::vector{1, 11});
    Schedule back = ScheduleRepository::GetScheduleMyTeamByMatchDay(2, first.HOME).value();
    CHECK(back.HOME == first.AWAY);
    back.MATCHDATE = "01/03/2024";
    ScheduleRepository::UpdateSchedule(back);
    // The count includes both ends: 20 days of August, 30, 31, 30 and 31 for the months up to
    // December, and 3 in January make 145. The last day is the one just moved from the second to
    // the third of January.
    CHECK(ScheduleRepository::NumberOfDayinSession(ScheduleRepository::GetLastDay()) == 145);
    // 2100 and 2000 cover the century rule: a year divisible by 100 is a leap year only if 400
    // divides it too.
    for (const auto& [year, isLeap] : {std::pair{2024, true}, {2023, false}, {2100, false}, {2000, true}})
        CHECK(ScheduleRepository::IsLeapYear(year) == isLeap);
}

TEST_CASE("Unused tables: match results make a table of standings") {
    GameData data;
    // Club 1 loses to club 2, clubs 2 and 3 draw, and club 2 then loses to club 1. The last two
    // numbers of each result are the points for home and away.
    for (const MatchResult& result : {MatchResult{1, "", 1, 1, 2, 1, 3, 0, 3}, {2, "", 2, 2, 3, 2, 2, 1, 1}, {3, "", 3, 2, 1, 0, 1, 0, 3}})
        Database::Insert(result);
    // Wraps the query as a subselect and picks one column by its name, so a check does not depend
    // on the order of the query's columns.
    const auto column = [](const std::string& name, const std::string& query) {
        return Database::Column<int>("SELECT " + name + " FROM (" + query + ")");
    };
    // The clubs come by points, best first. Club 2 leads with 3 + 1 + 0 = 4 points from three
    // matches, club 1 has 0 + 3 = 3 from two, and club 3 has 1 from one.
    const std::pair<const char*, std::vector<int>> standings[] = {{"ID", {2, 1, 3}},   {"Points", {4, 3, 1}},   {"PLAYED", {3, 2, 1}},
                                                                  {"LOSE", {1, 1, 0}}, {"SCOREWIN", {5, 1, 2}}, {"SCORELOSE", {4, 3, 2}}};
    for (const auto& [name, values] : standings) CHECK_MESSAGE(column(name, SqlQueryUtils::GetAllResultPoint()) == values, name);
    // The points of all three matches together: 3 + 2 + 3 = 8.
    CHECK(column("SUM(TeamPoint)", SqlQueryUtils::GetMatchResultWithUnionPoint()) == std::vector{8});
    // DISTINCT folds the rows of the squad into one value, the three matches that club 2 has
    // played.
    CHECK(column("DISTINCT MATCHCOUNT", SqlQueryUtils::GetFootballerEventByTeamId(2)) == std::vector{3});
    CHECK(column("ID", SqlQueryUtils::GetFootballerIsNotMatchByTeamId(2)) == IdsOfRows(PlayerRepository::GetListPlayerByTeamId(2)));
    // The next query needs a footballer to report on. This one belongs to club 1, which has played
    // two matches.
    FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetListPlayerByTeamId(1).at(0), 1, false);
    CHECK(column("MATCHCOUNT", SqlQueryUtils::GetAllOVRPlayer()) == std::vector{2});
    // A scalar takes the first value of the result, so one row of club 2 is enough for the
    // comparison.
    CHECK(Database::Scalar<std::string>("SELECT TEAMNAME FROM (" + SqlQueryUtils::GetAllInfomationAdvanceSearchItems() +
                                        ") WHERE TEAMID = 2") == TeamRepository::ClubOrBlank(2).NAME);
}

TEST_CASE("Unused tables: coaches, tactic slots and pools keep their rows") {
    GameData data;
    CoachRepository::AddDataToTable({1, 7, "Club", "Coach", "", "", "", ""});
    CHECK(CoachRepository::GetCoachByID(7).value().ID == CoachRepository::GetListCoaches().at(0).ID);
    // A coach is found by the second value of his row, 7, and not by the leading 1.
    CHECK_FALSE(CoachRepository::GetCoachByID(1));

    TacticsRepository::SaveTactics({2, "Press", "4-3-3", 5});
    // The same ID is used again, so the update has to replace the saved row's formation index 5
    // with 9.
    TacticsRepository::UpdateTactics({2, "Wait", "5-4-1", 9});
    CHECK(TacticsRepository::GetAllTactics().at(0).FORMATIONINDEX == 9);
    CHECK(std::pair(TacticsRepository::CheckTacticIsExist(1), TacticsRepository::CheckTacticIsExist(2)) == std::pair(false, true));

    // The rows are written into the shipped table by naming it, although their type is that of the
    // working copy. The lists below read the working copy, so they need the reload that follows.
    for (const PoolExhibitionUse& row : {PoolExhibitionUse{1, "", "CF", 70, 1}, {2, "", "CB", 75, 1}, {3, "", "GK", 75, 2}})
        Database::Insert(row, "PoolExhibition");
    HandleTableAfterLoad::ReLoadPoolExhibiton();
    CHECK(IdsOfRows(PoolExhibitionRepository::GetListPoolExhibitonByType(1)) == std::vector{1, 2});
    // Type and rating both have to match: row 3 also has 75 but is of type 2, and row 1 is of type
    // 1 but has 70.
    CHECK(IdsOfRows(PoolExhibitionRepository::GetListPoolExhibitonByTypeandOVR(1, 75)) == std::vector{2});
    CHECK(PoolExhibitionRepository::GetPlayerInDbByIndex(3).value().TYPE == 2);
    // The IDs come out of order and 99 does not exist, yet both rows that do exist have to go.
    PoolExhibitionRepository::DeleteListPlayers({2, 99, 1});
    CHECK(IdsOfRows(PoolExhibitionRepository::GetListPoolExhibiton()) == std::vector{3});

    PoolScoutingRepository::AddDataToTable({9990, "Scouted", "CF", 70});
    // The new player is the last entry of the list, and that entry is itself what the lookup
    // takes.
    CHECK(PoolScoutingRepository::GetPlayerByID(PoolScoutingRepository::GetListPoolScouting().back()).value().NAME == "Scouted");
    PoolScoutingRepository::RemovePlayer(9990);
    CHECK_FALSE(PoolScoutingRepository::GetPlayerByID(9990));

    // Noted before anything is added, to compare with the pool after its reload.
    const std::vector<int> shipped = TransferPool8Repository::GetAllId();
    const PlayersUse starter = PlayerRepository::GetListPlayerByTeamId(-1).at(0);
    TransferPool8Repository::AddListPlayers({TransferPool8Repository::ConvertPlayerToTransferPool8(starter)});
    const PlayersUse drawn = PlayersAdapter::ConvertToPlayers(TransferPool8Repository::GetPlayerInDbByIndex(starter.ID).value());
    // A pool row carries the display name, so that is what comes back as NAME.
    CHECK(std::tuple(drawn.NAME, drawn.OVR, drawn.IDORIGIN) == std::tuple(starter.DISPLAYNAME, starter.OVR, starter.IDORIGIN));
    TransferPool8Repository::AddListPlayers({{9991, "", "CF", 75, 90}, {9992, "", "CF", 80, 91}, {9993, "", "CF", 81, 91}});
    // Both ends of the rating range count, so 75 and 80 are in and 81 is out. The league may be
    // either of the two given.
    CHECK(IdsOfRows(TransferPool8Repository::GetListPlayerByOvrAndLeague(75, 80, 90, 91)) == std::vector{9991, 9992});
    // With one league only 9992 is left: 9991 is in league 90, and 9993 is rated too high.
    CHECK(IdsOfRows(TransferPool8Repository::GetListPlayerByOvrAndLeague(75, 80, 91)) == std::vector{9992});
    HandleTableAfterLoad::ReLoadTransferPool8();
    // The reload drops the added rows and brings back just the shipped ones.
    CHECK(TransferPool8Repository::GetAllId() == shipped);
}

TEST_CASE("Unused tables: narrower questions to the shipped tables") {
    GameData data;
    // The rows come in the order of their IDs, not in the order asked for, and an unknown ID gives
    // no row.
    CHECK(IdsOfRows(TeamRepository::GetListTeamsByIds({9, 4, -7})) == std::vector{4, 9});
    CHECK(TeamRepository::GetListTeamsByLeagueIds({1, 2}).size() ==
          TeamRepository::GetListTeamsByLeague(1).size() + TeamRepository::GetListTeamsByLeague(2).size());
    // Chapter 1 holds five times as many leagues as it has of type 1.
    CHECK(LeagueRepository::GetListLeagueByChapter(1).size() == 5 * LeagueRepository::GetListLeagueByTypeAndChapter(1, 1).size());
    const NewLeague fixture = NewLeagueReporitory::GetMatchForPlayer(20).value();
    // The matchday and the place within the day are taken from a known match, so asking with both
    // has to return that match, and only once.
    CHECK(std::ranges::count(IdsOfRows(NewLeagueReporitory::GetMatch(fixture.MATCHDAY, fixture.MATCHINDAY)), 20) == 1);
    const EventNew node = EventNewReporitory::GetListEventByPhase(1).at(0);
    CHECK(EventNewReporitory::GetListEventByPhaseAndType(1, node.TYPE).at(0).ID == node.ID);
    const Comment line = CommentRepository::GetListComments().back();
    CHECK(CommentRepository::GeCommentByID(line.ID).value().ENGLISH == line.ENGLISH);
    // The two types add up to the whole table, so no mission is left out or counted under both.
    CHECK(StarPassMissionRepository::GetListMissionByTypeStarPass(1).size() +
              StarPassMissionRepository::GetListMissionByTypeStarPass(2).size() ==
          StarPassMissionRepository::GetAllMission().size());

    CampaignResultRepository::AddDataToTable(0, 1, 2, 30, "S", 4, 0);
    // ID 0 is a valid result and has to be found like any other.
    CHECK(CampaignResultRepository::GetCampaignResultByID(0).value().OPPONENTID == 30);
    CHECK(CampaignResultRepository::GetCampaignResultByOpponentIDAndLeagueID(30, 2));
    // The opponent is the same but the league is not, so both have to match.
    CHECK_FALSE(CampaignResultRepository::GetCampaignResultByOpponentIDAndLeagueID(30, 1));
}

TEST_CASE("Unused tables: the event's missions begin anew with only the login done") {
    GameData data;
    // Every mission is made complete and claimed first, so a reset that missed a row or a column
    // would show.
    Database::Execute("UPDATE DAILYEVENTMISSION SET COMPLETED = TARGET, STATUS = 1, CLAIM = 1");
    DailyEventMissionRepository::ResetAllMissions();
    const auto missions = DailyEventMissionRepository::GetAllDailyMissions();
    REQUIRE(missions.size() > 1);
    for (const DailyEventMission& mission : missions) {
        // Type 1 is the login, which starts with progress 1 and status 1, while the others start
        // at 0. The reward is unclaimed in either case.
        const int done = mission.TYPE == 1;
        CHECK(std::array{mission.COMPLETED, mission.STATUS, mission.CLAIM} == std::array{done, done, 0});
    }
}

TEST_CASE("Unused tables: a card stays the same player through all its forms") {
    GameData data;
    // Brings in the original squad, from which the card is then taken by its place in the team.
    FootballerRepository::PickUpOriginal();
    const int id = FootballerRepository::GetListIDInTeam().at(3);
    const std::vector<Footballer> cards = FootballerRepository::GetFootballerByIDS({id});
    const DeckPlayers deck = PlayerFormationAdapter::ConvertListFootballerToListPlayerFormationNotTeamRole(cards);
    // The card goes from the deck into the form used in a match and back, and then to a table row
    // again. Each step has to carry the ID, position, rating and display name.
    const DeckPlayers afterMatch = FootballerAdapter::GetListPlayerFormation(FootballerAdapter::GetListPlayerMatch(deck, 0));
    const Footballer back = FootballerAdapter::ConvertListPlayerFormationToListFootballer(afterMatch).at(0);
    CHECK(std::tie(back.ID, back.POSITION, back.OVR, back.DISPLAYNAME) ==
          std::tie(cards[0].ID, cards[0].POSITION, cards[0].OVR, cards[0].DISPLAYNAME));
    CHECK(std::ranges::count(FootballerRepository::GetListRolesInTeam(), "GK") == 1);
    const FootballerTeamRole role = TeamRoleAdapter::ConvertToTeamRoleForReset(PlayerRepository::GetPlayerWithID(id).value(), 40);
    CHECK(std::pair(role.ID, role.LEVEL) == std::pair(id, 40));

    // A squad from before the duplicate cards gets its column once.
    Database::Execute("ALTER TABLE Footballer DROP COLUMN IDORIGIN");
    // SQLite refuses to add a column that exists, so the second call has to notice it and do
    // nothing.
    for (int time = 0; time < 2; time++) FootballerRepository::AddNewIDOrigin();
    CHECK(FootballerRepository::CheckIDOriginColumnExists());
    // The rows have to survive the change of the table, not only its columns.
    CHECK(FootballerRepository::GetFootballerInDbByID(id).value().OVR == back.OVR);
}

TEST_CASE("Unused tables: whole tables and single rows are read from the right one") {
    GameData data;
    // Each pair holds the IDs that a repository returned and the rest of a SELECT for the same
    // rows. A repository that reads another table gives a different list.
    const std::pair<std::vector<int>, std::string> cases[] = {
        {IdsOfRows(TeamRepository::GetListTeams()), "Teams"},
        {IdsOfRows(InformationRepository::GetAllInfos()), "Information"},
        {IdsOfRows(ExpManagerRepository::GetAllCampaignQuests()), "ExpCoachManager"},
        {IdsOfRows(PlayerRepository::GetPlayerByID(20)), "PlayersUse WHERE ID = 20"},
        {{PoolDailyRepository::GetPlayerByID(2).value().ID}, "POOLDAILY WHERE ID = 2"},
        {{TeamRoleRepository::GetTeamRoleInDbByPersonality("0110").value().ID}, "TeamRole WHERE PERSONALITY = '0110' LIMIT 1"}};
    for (const auto& [ids, rows] : cases) {
        CAPTURE(rows);
        // Two empty lists would be equal, so an empty one is ruled out before the comparison.
        CHECK_FALSE(ids.empty());
        // PoolDaily serves as the row type for all these tables, since only the ID of each row is
        // used.
        CHECK(ids == IdsOfRows(Database::Query<PoolDaily>("SELECT * FROM " + rows)));
    }

    // A rating is read from the working copy, and is 0 for nobody.
    Database::Execute("UPDATE PositionAttributeUse SET DMF = 111 WHERE ID = 20");
    // The change was made in PositionAttributeUse alone, so 111 cannot come from the shipped
    // table. The unknown -5 must not keep player 20 from being read.
    PositionAttributeRepository::UpdateListPlayers({-5, 20});
    CHECK(PositionAttributeRepository::GetPositionAttributeByID(20, ERole::DMF) == 111);
    CHECK(PositionAttributeRepository::GetPositionAttributeByID(-5, ERole::DMF) == 0);

    // A name is only ever a name.
    Database::Execute("UPDATE Players SET NAME = ? WHERE ID = 20", "O'Neil");
    // The second name would close the list of names and add a condition that holds for every row.
    // Only player 20 may come back, and his own name contains a quote.
    const std::vector<std::string> names{"O'Neil", "x') OR ('1'='1"};
    CHECK(IdsOfRows(Database::Query<PlayersUse>(SqlQueryUtils::SelectTableWithIds("Players", "NAME", names))) == std::vector{20});

    // Two questions are for tables that a tool has to bring.
    FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerWithID(20).value(), 1, false);
    // The stamina is the ID plus 50. The table has rows for players 20 and 21, but only 20 is in
    // the squad, so the answer is 70 alone.
    Database::Execute("CREATE TABLE Metrics AS SELECT ID, ID + 50 AS STAMINA FROM Players WHERE ID IN (20, 21)");
    Database::Execute("CREATE TABLE MatchResultGoalPlayer AS SELECT 21 AS ID");
    CHECK(Database::Column<int>("SELECT STAMINA FROM (" + SqlQueryUtils::GetStaminaPlayer() + ")") == std::vector{70});
    CHECK(Database::Column<int>(SqlQueryUtils::GetAllResultGoalPlayer()) == std::vector{21});
}

TEST_CASE("Unused tables: rows are added into the right columns and overwrite nobody") {
    GameData data;
    // The values differ from each other, so two swapped columns could not go unnoticed.
    NewLeagueReporitory::AddDataToTable(91, 7, 2, 30, 40, 5, 3);
    const NewLeague fixture = NewLeagueReporitory::GetMatchForPlayer(91).value();
    CHECK(std::array{fixture.MATCHDAY, fixture.MATCHINDAY, fixture.IDHOME, fixture.IDAWAY, fixture.RESULTHOME, fixture.RESULTAWAY} ==
          std::array{7, 2, 30, 40, 5, 3});

    const PlayerSeasonLeague known = PlayerSeasonLeagueRepository::GetListPlayerSeasonLeague().at(0);
    // The first row has an ID that is already stored, and its changed INDEX must be ignored. The
    // second is new and has to be added.
    PlayerSeasonLeagueRepository::SetTableData({{known.ID, known.INDEX + 1, 9, "GK"}, {9990, 20, 9, "CF"}});
    CHECK(PlayerSeasonLeagueRepository::GetPlayerSeasonLeagueByID(known.ID)->INDEX == known.INDEX);
    const PlayerSeasonLeague added = PlayerSeasonLeagueRepository::GetPlayerSeasonLeagueByID(9990).value();
    CHECK(std::tuple(added.INDEX, added.LEVEL, added.ROLE) == std::tuple(20, 9, "CF"));

    AbilityUse old = AbilityRepository::GetAbilityInDbByIndex(20).value();
    // One skill is changed in both rows: old must not replace the stored player 20, while fresh
    // must arrive with this value.
    old.CURL = 1;
    AbilityUse fresh = old;
    fresh.ID = 9990;
    AbilityRepository::SetTableData({old, fresh});
    CHECK(AbilityRepository::GetAbilityInDbByIndex(20)->CURL == AbilityRepository::GetAbilityInFromAbility(20)->CURL);
    CHECK(AbilityRepository::GetAbilityInDbByIndex(9990).value().CURL == 1);
    // The new row goes into the working copy only, never into the shipped table.
    CHECK_FALSE(AbilityRepository::GetAbilityInFromAbility(9990));

    PlayersUse copy = PlayerRepository::GetPlayerWithID(20).value();
    PlayerRepository::AddPlayerToTable(copy);
    CHECK(PlayerRepository::GetIDJustAdd() == copy.ID);

    // Here -1 is a level like any other, not "one more".
    const int id = FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerWithID(21).value(), 1, false);
    for (const int level : {12, -1}) {
        FootballerRepository::UpdateOvrFootballerForLoadData(id, 90, level);
        CHECK(std::pair(FootballerRepository::GetFootballerInDbByID(id)->OVR, FootballerRepository::GetFootballerInDbByID(id)->LEVEL) ==
              std::pair(90, level));
    }
}

// Makes a row with its default values and nothing set but the ID, which is enough to find it again
// by counting.
template <class Row>
static Row RowOf(int id) {
    Row row;
    row.ID = id;
    return row;
}

TEST_CASE("Unused tables: rows come and go in the table that each operation is for") {
    GameData data;
    // One operation and its visible effect: rows is what follows FROM in the count, and left is
    // the count expected after change has run. A plain function pointer is enough because the
    // lambdas capture nothing.
    struct Case {
        std::string rows;
        void (*change)();
        int left;
    };
    // The order matters, since all entries work on the same database. A deletion finds the row
    // that an earlier entry added, and the battle pass update finds its row by LEVEL and moves it
    // from 7 to 8 points, so none is left with 7. PlayersUse is dropped last, and its name then
    // has to be gone from SQLite's own list of tables.
    const Case cases[] = {
        {"Teams WHERE ID = 9990", [] { TeamRepository::AddTeamToTable(RowOf<Teams>(9990)); }, 1},
        {"League WHERE ID = 9990", [] { LeagueRepository::AddTeamToTable(RowOf<League>(9990)); }, 1},
        {"EventMatch WHERE ID = 9990", [] { EventReponsitory::AddTeamToTable(RowOf<EventMatch>(9990)); }, 1},
        {"AbilityUse WHERE ID = 9990", [] { AbilityRepository::SetTableDataNew({RowOf<AbilityUse>(9990)}); }, 1},
        {"AgentPoolStandard WHERE ID = 9990", [] { AgentPoolStandRepository::AddToTeamRoleTable(RowOf<AgentPoolStandard>(9990)); }, 1},
        {"AgentPoolStandard WHERE ID = 9990", [] { AgentPoolStandRepository::DeleteTeamRoleFromTable(RowOf<AgentPoolStandard>(9990)); }, 0},
        {"BattlePass WHERE POINT = 7", [] { BattlePassRepository::SaveBattlePass({.LEVEL = 9990, .POINT = 7}); }, 1},
        {"BattlePass WHERE POINT = 7", [] { BattlePassRepository::UpdateTactics({.LEVEL = 9990, .POINT = 8}); }, 0},
        {"Footballer WHERE ID = 9990", [] { Database::Insert(RowOf<Footballer>(9990)); }, 1},
        {"Footballer WHERE ID = 9990", [] { FootballerRepository::DeleteFootballerFromTable(RowOf<Footballer>(9990)); }, 0},
        {"MAINMISSION", MainMissionRepository::init2, 0},
        {"DAILYMISSION", DailyMissionRepository::init2, 0},
        {"MailBox", MailBoxRepository::CreateTable, 0},
        {"sqlite_master WHERE name = 'PlayersUse'", PlayerRepository::DropTable, 0}};
    for (const Case& c : cases) {
        CAPTURE(c.rows);
        c.change();
        CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM " + c.rows) == c.left);
    }
}

TEST_CASE("Unused tables: through pool rows the market's players come out as it shows them") {
    GameData data;
    std::vector<int> ids = TransferPool8Repository::GetAllId();
    // Forty players are enough for the comparison. The pool has to hold at least that many,
    // because resize would fill a shorter list with zeros.
    ids.resize(40);
    const std::vector<PlayersUse> shown = MarketLogic::BestFirst(ids);
    std::vector<TransferPool8Use> rows = PlayersAdapter::ConvertPlayertoTransferPool8(shown);
    // The extra row is put second, so leaving it out must also keep the order of the players
    // around it.
    rows.insert(rows.begin() + 1, {9990, "Unknown", "CF", 80, 1});  // not of the catalogue, so left out
    const std::vector<PlayersUse> converted = PlayersAdapter::GetListFootballer(rows);
    REQUIRE(converted.size() == ids.size());
    // Returns references into the player, which is sound here because both lists outlive the
    // comparison. Only these six fields have to agree, place by place.
    const auto card = [](const PlayersUse& p) { return std::tie(p.ID, p.OVR, p.POSITION, p.DISPLAYNAME, p.IMAGEID, p.IDORIGIN); };
    CHECK(std::ranges::equal(converted, shown, {}, card, card));
}

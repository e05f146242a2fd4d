/*
 * These cases run the repositories of the cups, the daily league, the campaign, the mailbox and
 * the schedule against real tables, and check the outcome by reading it back. A case that needs
 * the game's tables declares a GameData before it calls a repository. The repository functions are
 * static, so the calls of one case share state only through the database and the preferences.
 * Creation therefore has to come before the reading that checks it.
 */
#include <doctest/doctest.h>

#include "data/older/ScheduleRepository.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "tests/fixtures/GameData.h"

TEST_CASE("The user wins every drawn match of a new cup") {
    GameData data;
    NewExhibitionRepository::SetNewExhibition();
    for (int mode = 0; mode < 5; mode++) {
        CAPTURE(mode);
        const auto entrants = NewExhibitionRepository::GetListExhibitionByMode(mode);
        REQUIRE(entrants.size() == 32);
        // A set drops duplicates, so a size of 32 proves that no club was drawn twice into one
        // cup.
        std::set<int> clubs, winners;
        for (const NewExhibition& entrant : entrants) clubs.insert(entrant.TEAMID);
        CHECK(clubs.size() == 32);
        // Round 0 is checked against all entrants, and each later round against the winners of the
        // round before.
        winners = clubs;
        for (int round = 0; round < 5; round++) {
            const auto matches = MatchExhibitionRepository::GetMatchByModeAndIndex(mode, round);
            // The shift halves the number of matches: 16, 8, 4, 2, 1, which makes 31 for one cup.
            REQUIRE(matches.size() == 16u >> round);
            std::set<int> next;
            for (const MatchExhibition& match : matches) {
                // A draw would be counted as an away win by the choice of winner below, so it has
                // to be ruled out.
                CHECK(match.SCROEHOME != match.SCOREAWAY);
                CHECK(winners.contains(match.IDHOME));
                CHECK(winners.contains(match.IDAWAY));
                next.insert(match.SCROEHOME > match.SCOREAWAY ? match.IDHOME : match.IDAWAY);
            }
            winners = next;
        }
        // Five rounds leave one club out of 32, and it has to be club 0.
        CHECK(winners == std::set{0});
        // Three is as many matches as the last two rounds hold together, 2 + 1.
        CHECK(MatchExhibitionRepository::GetMatchByModeAndIndexFinal(mode, 3).size() == 3);
    }
    CHECK(PlayerPreferConfigNew::GetTimeExhibition() == CustomTimeManager::GetCurrentTime().Date().AddDays(5));
}

TEST_CASE("A cup whose matches could not be stored gets them when they are read") {
    GameData data;
    // Just one match of cup 2 is refused, and only in its fourth round, so the rounds before it
    // could already have been written.
    Database::Execute(
        "CREATE TRIGGER refuse BEFORE INSERT ON MatchExhibition WHEN NEW.MODE = 2 AND NEW.INDEXSCHEDULE = 3 "
        "BEGIN SELECT RAISE(ABORT, 'no'); END");
    // The entrants have to be stored first, because CreateMode draws its matches from the list
    // read back here.
    NewExhibitionRepository::SetExhibition();
    for (int mode = 0; mode < 5; mode++) MatchExhibitionRepository::CreateMode(NewExhibitionRepository::GetListExhibitionByMode(mode));
    // 124 matches are four whole cups. Cup 2 has none at all, so a cup is stored completely or not
    // at all.
    CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM MatchExhibition") == 4 * 31);
    // The trigger has to go before the next read, since that read writes the missing matches and
    // would be refused again.
    Database::Execute("DROP TRIGGER refuse");
    CHECK(MatchExhibitionRepository::GetMatchByModeAndIndex(2, 0).size() == 16);
    // Asking for round 0 alone brought back all 31 matches of cup 2, which makes 155.
    CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM MatchExhibition") == 5 * 31);
}

TEST_CASE("Three matches of an older cup open one after the other") {
    GameData data;
    ExhibitionRepository::SetNew9Exhibition();
    // The states are sorted, so the checks depend on how many matches have each state and not on
    // the order of the rows.
    const auto states = [&] {
        std::vector<int> all;
        for (const Exhibition& match : ExhibitionRepository::GetExhibition()) all.push_back(match.STATUS);
        std::sort(all.begin(), all.end());
        return all;
    };
    CHECK(ExhibitionRepository::GetExhibition().size() == 9);
    CHECK(states() == std::vector{0, 0, 0, 1, 1, 1, 1, 1, 1});
    for (const Exhibition& match : ExhibitionRepository::GetExhibitionByID(1)) ExhibitionRepository::UpdateScore(match.OPPONENTID, 2, 1);
    // The three scored matches went from 0 to -1, two of the six waiting ones went from 1 to 0,
    // and four still wait.
    CHECK(states() == std::vector{-1, -1, -1, 0, 0, 1, 1, 1, 1});
    ExhibitionRepository::UpdateCLaimTo1(1);
    for (const Exhibition& match : ExhibitionRepository::GetExhibitionByID(1)) CHECK(match.CLAIM == 1);
    // The claim belongs to group 1 alone. Group 2 has to keep its -1.
    for (const Exhibition& match : ExhibitionRepository::GetExhibitionByID(2)) CHECK(match.CLAIM == -1);
}

TEST_CASE("A new daily league puts its clubs into the layout of its level") {
    GameData data;
    CHECK(TeamRepository::FindTeamInLeague().empty());
    // All six levels run on the same tables, so each new league also has to replace the one before
    // it.
    for (int level = 1; level <= 6; level++) {
        CAPTURE(level);
        CompetitionPreferences::SetNumberExponentLeague(level);
        std::vector<int> clubs = TeamRepository::FindTeamInLeague();
        REQUIRE(clubs.size() == 9);
        // The search returns nine clubs without club 0, which is put in front to fill the ten
        // slots 0 to 9.
        clubs.insert(clubs.begin(), 0);
        for (int slot = 0; slot < 10; slot++) NewLeagueReporitory::SetNewID(level, slot, clubs[slot]);
        RankLeagueRepository::AddNew10Team();
        std::vector<int> ranked;
        for (const RankLeague& row : RankLeagueRepository::GetAll()) {
            ranked.push_back(row.ID);
            CHECK(row.PTS == 0);
        }
        std::sort(ranked.begin(), ranked.end());
        std::sort(clubs.begin(), clubs.end());
        // Both lists are sorted and may hold duplicates, so equality means that each of the ten
        // clubs is ranked exactly once.
        CHECK(ranked == clubs);
        for (int day = 1; day <= 6; day++) CHECK(NewLeagueReporitory::GetListIDforDay(day).size() == 3);
        // This is the whole league: six days with three matches each.
        CHECK(NewLeagueReporitory::GetMatchIDToMatchday(0, 91).size() == 18);
    }
    CHECK(NewLeagueReporitory::GetListIDforDay(7).empty());

    auto saved = NewLeagueReporitory::GetAllLeague();
    // Index 3 holds the row that is looked up as 4, because the IDs count from 1 here.
    saved[3].KICKED = 1;
    NewLeagueReporitory::SetTableData(saved);
    CHECK(NewLeagueReporitory::GetMatchForPlayer(4)->KICKED == 1);
    NewLeagueReporitory::SetNewKICKED();
    CHECK(NewLeagueReporitory::GetMatchForPlayer(4)->KICKED == 0);
}

TEST_CASE("Campaign results are numbered on even after a save with gaps") {
    GameData data;
    CHECK(CampaignResultRepository::ResultCount() == 0);
    CampaignResultRepository::SetTableDataNew({{0, 1, 1, 1, "B", 1, 0}, {7, 1, 1, 2, "A", 2, 0}});
    // Two rows give 8 and not 2: the count is the highest ID plus one. The next result gets ID 8
    // and cannot collide with the stored 7.
    CHECK(CampaignResultRepository::ResultCount() == 8);
    CampaignResultRepository::AddDataToTable(CampaignResultRepository::ResultCount(), 1, 1, 3, "S", 5, 0);
    // The first argument is the opponent, so this changes the row with ID 7, whose rank was "A".
    CampaignResultRepository::UpdateResult(2, "S", 4, 1);
    CHECK(CampaignResultRepository::GetCampaignResultByOpponentID(2)->RANKED == "S");
    CHECK(CampaignResultRepository::GetListCampaignResultsByType(0).size() == 3);
    CHECK(CampaignResultRepository::GetListCampaignResultsByType(4).empty());
    CHECK(CampaignResultRepository::CheckFinalCampaign(3));
    CHECK_FALSE(CampaignResultRepository::CheckFinalCampaign(1133));
}

TEST_CASE("Bond of passed campaign clubs adds up") {
    GameData data;
    const auto league = TeamRepository::GetListTeamsByLeague(2);
    int before = 0;
    for (const Teams& team : TeamRepository::GetListTeamsByLeague(1)) before += team.RWBOND;
    CHECK(before > 0);
    CHECK(TeamRepository::GetTotalBondForLowLeagues(2) == before);
    CHECK(TeamRepository::GetTotalBondinLeague(2, 1) == 0);
    // The second argument is the first club that is not passed yet, counted from 1. With 1 nothing
    // is summed, with 3 the first two clubs are.
    CHECK(TeamRepository::GetTotalBondinLeague(2, 3) == league.at(0).RWBOND + league.at(1).RWBOND);
}

TEST_CASE("Text from outside is only ever a value") {
    GameData data;
    // Pasted into a statement, the quote and bracket would end the value and the DROP would run.
    // Two stored mails with this exact name show that it was bound as text.
    const std::string hostile = "x'); DROP TABLE MailBox; --";
    MailBox mail;
    mail.NAME = hostile;
    MailBoxRepository::AddDataToTable(mail);
    MailBoxRepository::AddDataToTable(mail);
    auto mails = MailBoxRepository::GetAll();
    REQUIRE(mails.size() == 2);
    CHECK(mails[1].NAME == hostile);
    CHECK(mails[1].ID == mails[0].ID + 1);
    MailBoxRepository::DeleteMailBoxById(mails[0].ID);
    CHECK(MailBoxRepository::GetAll().at(0).ID == mails[1].ID);
    CHECK_FALSE(TeamRoleRepository::GetListTeamRolesByTypeAndPersonality(2, hostile));
}

TEST_CASE("A mail with missing parts can still be claimed") {
    GameData data;
    MailBox mail;
    mail.EXP = "5,,7";
    mail.TICKET = "1,2,3,4";
    mail.LISTPLAYER = "7412,99999,x";
    // An empty part counts as 0 and so does a missing fourth one, while a surplus fourth ticket is
    // dropped.
    CHECK(MailBoxRepository::GetExp(mail) == std::array{5, 0, 7, 0});
    CHECK(MailBoxRepository::GetTickets(mail) == std::array{1, 2, 3});
    // Only 7412 is a known player. The unknown number and the part that is no number are left out,
    // not returned as blanks.
    REQUIRE(MailBoxRepository::GetPlayers(mail).size() == 1);
    CHECK(MailBoxRepository::GetPlayers(mail)[0].ID == 7412);
    CHECK(MailBoxRepository::GetPlayers({}).empty());
}

TEST_CASE("Schedule dates count days of a plain year") {
    // 31 + 28 + 1 = 60, although 2024 is a leap year: February has 28 days here.
    CHECK(ScheduleRepository::ConvertDayToNumber("03/01/2024") == 60);
    // Both ends are counted, so a day is at distance 1 from itself.
    CHECK(ScheduleRepository::Distance("05/07/2023", "05/07/2023") == 1);
    CHECK(ScheduleRepository::Distance("12/31/2023", "01/01/2024") == 2);
    // Without a GameData in this case, the table has to be created here.
    Database::CreateTable<Schedule>();
    ScheduleRepository::AddDataToTable({1, 1, 0, 1, "12/30/2023", "", 0});
    CHECK(ScheduleRepository::ConvertNumberToDay(1) == "12/30/2023");
    CHECK(ScheduleRepository::ConvertNumberToDay(3) == "01/01/2024");
    // Day 1 is the date of the stored match. Two days remain in December, and 60 more lead to the
    // first of March: 2 + 60 = 62.
    CHECK(ScheduleRepository::ConvertNumberToDay(62) == "03/01/2024");
}

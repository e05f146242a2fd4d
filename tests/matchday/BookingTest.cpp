/*
 * Books match results straight into the managers, without playing on a screen, and checks what
 * they leave in the database, the preferences and the sent events. Book is the short way in, for
 * the score and rank alone; other tests call one stage directly, such as the points, the team
 * roles, the players' experience or the coach's division. Most tests open with a PlayingClub and
 * then set the rows they depend on, so that the expected sums can be worked out by hand. Within a
 * test the bookings build on each other, so their order matters.
 */
#include <doctest/doctest.h>

#include "coach/CoachManagerDataManager.h"
#include "match/rules/MatchDeck.h"
#include "services/Services.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/FormationPreferConfig.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/PlayerPreferFireBaseConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/fixtures/SentEvents.h"

namespace {
using Progress = PlayerPreferConfigNew;

// Quest and Mission use the row without a test, so the id has to exist.
int Quest(int id) { return CampaignQuestRepository::GetCampaignQuestByID(id)->COMPLETED; }
int Mission(int id) { return MainMissionRepository::GetMainMissionByID(id)->COMPLETED; }
// The defaults are a 2-1 win with an A, so a test names only what matters to it.
void Book(MatchKind kind, int clubId, int myScore = 2, int opponentScore = 1, const char* rank = "A") {
    MatchResultManager::AddResult({kind, clubId, myScore, opponentScore, rank});
}
}  // namespace

TEST_CASE("Match day: points and ranks come out to the unit") {
    using Side = MatchRecord::Side;
    const Side winner{{.shots = 10, .cornerKicks = 4, .successfulPasses = 200, .interceptions = 8, .tackles = 12, .saves = 3}, 3, 1};
    const Side loser{{.shots = 5, .cornerKicks = 2, .successfulPasses = 150, .interceptions = 5, .tackles = 6, .saves = 4}, 2, 0};
    CHECK(MatchPoints::Of(winner, 2, true).CalculatorMatchTier() == 3845);
    CHECK(MatchPoints::Of(loser, 0, false).CalculatorMatchTier() == 1425);
    // Each border is tested from both sides: the rank changes at exactly 800, 3000 and 6000
    // points.
    const std::pair<int, std::string> ranks[]{{799, ""}, {800, "B"}, {2999, "B"}, {3000, "A"}, {5999, "A"}, {6000, "S"}};
    for (const auto& [points, rank] : ranks) CHECK(MatchPoints::RankOf(points) == rank);
}

TEST_CASE("Match day: the squad's best team roles raise the coins") {
    PlayingClub club;
    // Each digit of EFFECT is an effect of its own. Footballer 7541 gets role 1 with 3, 1 and 0,
    // footballer 7542 gets role 2 with 1, 2 and 2, and the other roles give nothing.
    Database::Execute("UPDATE TeamRole SET EFFECT = CASE ID WHEN 1 THEN '310' WHEN 2 THEN '122' ELSE '000' END");
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TEAMROLEID = ID - 7540 WHERE ID IN (7541, 7542)");
    // Both halves of RWCOIN are the same, so the coins don't depend on how the match ends.
    Database::Execute("UPDATE Teams SET RWCOIN = '1000-1000', RWXPUSERS = 30");
    DeckData deck = DeckPrefers::GetDeckData().value();
    // The first two effects are the best in the squad, not the sum: 3 of 3 and 1, 2 of 1 and 2.
    // The third is the captain's own, so it is 2 with 7542 as captain and 0 with 7541, although
    // 7542 is still in the squad.
    for (const auto& [captain, spirit] : {std::pair{7542, 2}, {7541, 0}}) {
        deck.ListRole.at(0)->_id = captain;
        // LoadTeamRoleEffects is handed no deck, so the new captain has to be saved first.
        DeckPrefers::SaveDeckData(deck);
        MatchPreparation::Effects effects{};
        MatchPreparation::LoadTeamRoleEffects(effects);
        CHECK(effects == MatchPreparation::Effects{3, 2, spirit});
    }
    CHECK(LocalCachingHome::FbIdCondition == 7542);
    MatchSource::Choose(MatchKind::Replay, 1);
    const int coins = FinancePreferConfig::LoadCoinBuget();
    CHECK(PlayMatch(0, 1).reward.amounts[MatchReward::UserExp] == 30);
    // The 1000 coins of the club grow by 300, with the first effect at 3; the 30 points of
    // experience stay as they are.
    CHECK(FinancePreferConfig::LoadCoinBuget() - coins == 1300);
}

// The bookings of this test are one history: each check counts on all the matches booked above it.
TEST_CASE("Match day: a first win counts for quests and missions, and the best win is kept") {
    PlayingClub club;
    Analytics::Use(std::make_unique<SentEvents>());
    CompetitionPreferences::SetIndexInLeague(5);
    DeckData deck = DeckPrefers::GetDeckData().value();
    deck.tacticIndex = 7;
    DeckPrefers::SaveDeckData(deck);
    PlayerPreferBuildingConfig::SetDataSlotTrainingTactic({-1, 2, -1, -1});
    MatchPreparation::SetPreDataMatch();

    Book(MatchKind::Campaign, 5, 4, 1, "S");
    CHECK(SentEvents::Last() == "Progress_1_5_Total_Match");
    // Quest 1 goes up by the goals, 4 for this 4-1, while quests 0, 8, 4 and 11 go up by one and
    // quest 12 stays at 0.
    CHECK(std::array{Quest(0), Quest(1), Quest(8), Quest(4), Quest(11), Quest(12), Mission(5)} == std::array{1, 4, 1, 1, 1, 0, 5});
    // There are six counters, and the deck's tactic index 7 lies past them. The match is counted
    // at place 2, the value that the training slots were given above.
    CHECK(CompetitionPreferences::GetNumberMatchAllTactical() == Ints{0, 0, 1, 0, 0, 0});

    const auto goals = [] { return CampaignResultRepository::GetCampaignResultByOpponentID(5)->MYSCORE; };
    // An A doesn't replace the S of the 4-1, so the goals stay at 4; the 5-1 with an S that
    // follows does replace it.
    Book(MatchKind::Replay, 5, 2, 0, "A");
    CHECK(goals() == 4);
    Book(MatchKind::Replay, 5, 5, 1, "S");
    CHECK(goals() == 5);
    // Replays count for the streak as well, even the 2-0 that didn't become the best win.
    CHECK(ProfilePreferences::GetWinningStreakKey() == 3);

    // A save whose campaign points at a beaten club goes on, without a second row.
    CompetitionPreferences::SetIndexInLeague(5);
    Book(MatchKind::Campaign, 5);
    CHECK(CampaignResultRepository::ResultCount() == 1);
    CHECK(CompetitionPreferences::GetIndexInLeague() == 6);
    CHECK(ProfilePreferences::GetWinningStreakKey() == 0);

    Book(MatchKind::Replay, 5, 0, 1, "");
    Book(MatchKind::Replay, 5, 1, 1, "");
    using Counters = PlayerPreferFireBaseConfig;
    // Four wins, 4-1, 2-0, 5-1 and 2-1, and one defeat, 0-1. The 1-1 counts for neither, and the
    // second league is untouched.
    CHECK(std::array{Counters::GetNumberWinLeague1(), Counters::GetNumberLoseLeague1(), Counters::GetNumberWinLeague2()} ==
          std::array{4, 1, 0});
    const int formation = DeckPrefers::GetDeckMatch()->formation;
    CHECK(FormationPreferConfig::GetFormationLast() == formation);
    // Wins, defeat and draw all count for the formation: 4 + 1 + 1 = 6.
    CHECK(FormationPreferConfig::GetFormationStatics().at(formation) == 6);

    const std::pair<int, int> clubQuests[]{{48 + 490, 28}, {64, 43}, {214 + 260, 102}, {5 + 720, 137}, {183 + 950, 202}};
    for (const auto& [clubId, quest] : clubQuests) {
        // Called directly with a club's id, since these quests hang on the club that was met and
        // not on the campaign's position.
        MatchResultManager::CheckCampaignQuest(0, 1, clubId);
        CHECK(Quest(quest) == 1);
    }
}

// Each case is measured against the best win so far, so the rows can't be reordered. After the
// 4-0, the 4-1 loses by 3 goals' margin against 4. The 5-1 has the same margin of 4 but more goals
// and is kept, the 5-0 then beats it on margin, the 9-0 fails on its B alone, and the 2-1 wins on
// its S.
TEST_CASE("Match day: of two wins the better rank is kept, then the higher win, then the more goals") {
    PlayingClub club;
    Book(MatchKind::Campaign, 5, 4, 0, "A");
    struct Case {
        const char* rank;
        int scored, conceded;
        bool isBetter;
    };
    for (const Case& c :
         {Case{"A", 2, 1, false}, {"A", 4, 1, false}, {"A", 5, 1, true}, {"B", 9, 0, false}, {"A", 5, 0, true}, {"S", 2, 1, true}}) {
        CAPTURE(std::tuple(std::string(c.rank), c.scored, c.conceded));
        Book(MatchKind::Replay, 5, c.scored, c.conceded, c.rank);
        const CampaignResult kept = CampaignResultRepository::GetCampaignResultByOpponentID(5).value();
        // The stored row must equal the case just booked if it is better and must differ from it
        // otherwise, so one comparison serves both.
        CHECK((std::tuple(kept.RANKED, kept.MYSCORE, kept.OPPONENTSCORE) == std::tuple(std::string(c.rank), c.scored, c.conceded)) ==
              c.isBetter);
    }
    // The count doesn't fall when the 2-1 with an S takes the place of the 5-0.
    CHECK(Quest(1) == 5);  // the goals of the best wins
}

TEST_CASE("Match day: the last club of a league opens the next one, and every chapter's mission can be finished") {
    PlayingClub club;
    std::vector<int> finishedAfter;
    for (int league = 1; league <= 55; league++) {
        const int clubs = static_cast<int>(TeamRepository::GetListTeamsByLeague(league).size());
        MatchResultManager::NextMatch(league, clubs - 1);
        // The win over the last club is what moves the campaign on. In league 55 there is nothing
        // to move to, so the league and the index stay where they are.
        MatchResultManager::NextMatch(league, clubs);
        CHECK(CompetitionPreferences::GetLeagueCampaign() == std::min(league + 1, 55));
        CHECK(CompetitionPreferences::GetIndexInLeague() == (league < 55 ? 1 : clubs));
        if (league == 7) CHECK(std::pair(Quest(42), Quest(97)) == std::pair(1, 0));
        const MainMission mission = MainMissionRepository::GetMainMissionByID(MainMissions::ChaptersFinished).value();
        // Leagues 2 to 7 are passed without a claim, so the first step is claimed only after
        // league 8. Progress isn't lost by the wait: the second step can be claimed right after
        // league 9.
        if (mission.STATUS == 0 || mission.CLAIM == 1 || (league > 1 && league < 8)) continue;  // the first step is claimed late
        finishedAfter.push_back(league);
        MainMissionRepository::UpdateMission(MainMissions::ChaptersFinished);
    }
    // Nine claims in all; the 22 leagues after the 33rd finish no further step.
    CHECK(finishedAfter == std::vector{8, 9, 11, 13, 18, 22, 24, 29, 33});
}

// Books five wins in cup 4 and follows the round's index, the stored ties and what the last win
// opens.
TEST_CASE("Match day: a cup is won round by round") {
    PlayingClub club;
    Analytics::Use(std::make_unique<SentEvents>());
    NewExhibitionRepository::SetNewExhibition();
    Progress::SetLeagueExhibition(4);
    for (int round = 0; round < 5; round++) {
        CHECK(Progress::GetIndexMatchExhibition() == round);
        // The user's club is the home side with id 0, so the opponent of a round is read from the
        // schedule and not assumed.
        const int opponent =
            Database::Scalar<int>("SELECT IDAWAY FROM MatchExhibition WHERE IDHOME = 0 AND MODE = 4 AND INDEXSCHEDULE = ?", round);
        // The scores run from 9-0 to 9-4, all wins and all different, so a score stored with
        // another round's tie would show.
        Book(MatchKind::Cup, opponent, 9, round);
        const MatchExhibition tie = MatchExhibitionRepository::GetMatchByIDHomeAndIdAway(0, opponent).value();
        CHECK(std::pair(tie.SCROEHOME, tie.SCOREAWAY) == std::pair(9, round));
    }
    CHECK(SentEvents::Last() == "Win_R2_Insane");
    // After the fifth win the cup moves from 4 to 5 and the round goes back to 0.
    CHECK(std::array{Progress::GetLeagueExhibition(), Progress::GetIndexMatchExhibition(), Mission(6)} == std::array{5, 0, 5});
    CHECK(Progress::GetListUnlockQuickExhibition() == Ints{0, 0, 0, 0, 1, 0});
}

// Book gives the score from the user's side, 2-1. In fixture 6 the user, id 0, is the away side,
// so the row must hold 1 for the host and 2 for the guest.
TEST_CASE("Match day: a league match away is stored from the host's side") {
    PlayingClub club;
    LocalCachingHome::IdLeagueMatch = 6;
    Book(MatchKind::DailyLeague, 12);
    const NewLeague fixture = NewLeagueReporitory::GetMatchForPlayer(6).value();
    CHECK(std::array{fixture.IDAWAY, fixture.RESULTHOME, fixture.RESULTAWAY} == std::array{0, 1, 2});
}

// The node's phase and type choose the road. With phase 1, type -1 moves the first Christmas side
// road and type 2 the second; with phase 0, type 1 moves the easy road, 2 the hard one and -1 the
// side road. Type 0 stands at index 20, where it depends on how far both main roads have come.
TEST_CASE("Match day: the timeline event's roads") {
    PlayingClub club;
    Analytics::Use(std::make_unique<SentEvents>());
    using Steps = std::array<int, 6>;
    const struct {
        int phase, type;
        bool win;
        int easy, hard;  // the New Year roads before; the side roads stand at 3, like the node
        // In the order of the check below: Christmas main road and its two sides, then New Year
        // easy, hard and side. The Christmas main road is not set by the loop and is expected at 1
        // throughout.
        Steps after;
        // A win costs the 5 points set as WINTERPOINT. A defeat costs 2 in phase 0 and nothing in
        // phase 1, and a win that moves no road is free.
        int cost;
        const char* event;
    } cases[]{
        {1, -1, true, 1, 1, {1, 4, 3, 1, 1, 3}, 5, "Win_Upper_Side_Match_3"},
        {1, 2, true, 1, 1, {1, 3, 4, 1, 1, 3}, 5, "Win_Bottom_Side_Match_3"},
        {0, 1, true, 3, 1, {1, 3, 3, 4, 1, 3}, 5, "Win_Easy_Road_Match_3"},
        {0, -1, true, 1, 1, {1, 3, 3, 1, 1, 4}, 5, "Win_Side_Match_3"},
        {0, 2, true, 1, 3, {1, 3, 3, 1, 4, 3}, 5, "Win_Hard_Road_Match_3"},
        {0, 2, false, 1, 3, {1, 3, 3, 1, 3, 3}, 2, "Lose_Hard_Road_Match_3"},
        {0, 0, true, 20, 3, {1, 3, 3, 21, 3, 3}, 5, "Win_Easy_Road_Match_20"},
        {0, 0, true, 20, 20, {1, 3, 3, 22, 22, 3}, 5, "Win_Hard_Road_Match_20"},
        {0, 0, true, 3, 3, {1, 3, 3, 3, 3, 3}, 0, ""},
        {0, 1, true, 4, 1, {1, 3, 3, 4, 1, 3}, 0, ""},  // won before
        {1, 2, false, 1, 1, {1, 3, 3, 1, 1, 3}, 0, ""},
    };
    for (const auto& c : cases) {
        const Transaction undone;
        // Without this, a case that sends nothing would be compared with the event of the case
        // before it.
        SentEvents::all.clear();
        // Type 0 gets index 20, the other types 3. At 20, an easy road that has arrived alone goes
        // to 21, and when both have arrived they go to 22 together; two roads still at 3 don't
        // move.
        Database::Execute("UPDATE EventNew SET PHASE = ?, TYPE = ?, \"INDEX\" = ?, WINTERPOINT = 5", c.phase, c.type, c.type == 0 ? 20 : 3);
        for (const auto set : {Progress::SetChrismasSIDE1, Progress::SetChrismasSIDE2, Progress::SetNewYearSIDE}) set(3);
        Progress::StoreNewYearMAIN1(c.easy);
        Progress::StoreNewYearMAIN2(c.hard);
        FinancePreferConfig::SetWinterPoint(10);
        Book(MatchKind::TimelineEvent, 196, c.win ? 2 : 0);
        CHECK(Steps{Progress::GetChrismasMAIN(), Progress::GetChrismasSIDE1(), Progress::GetChrismasSIDE2(), Progress::GetNewYearMAIN1(),
                    Progress::GetNewYearMAIN2(), Progress::GetNewYearSIDE()} == c.after);
        CHECK(FinancePreferConfig::GetWinterPoint() == 10 - c.cost);
        CHECK(SentEvents::Last() == c.event);
    }
}

// Covers every way to be in the squad: a full match, off, on from the bench, on from the reserves,
// unused, and swapped in and out again at once.
TEST_CASE("Match day: the eleven, the whole bench and a reserve who has played learn from it and grow into the team") {
    PlayingClub club;
    MatchSource::Choose(MatchKind::Campaign, 2);
    MatchPreparation::SetPreDataMatch();
    MatchDeck::Change([](DeckDataMatch& deck) {  // a second reserve
        // The last substitute becomes a reserve who doesn't play, to compare with the first
        // reserve, who does.
        deck.listReserves.push_back(deck.listSub.back());
        deck.listSub.pop_back();
    });
    LocalCachingMatch::InMatch = 3;
    MatchDeck::KickOff();
    const DeckDataMatch before = MatchDeck::Get();
    // The ids are read before the swaps, as the places in the lists hold other players afterwards.
    const int reserve = before.listReserves.at(0)->id, forReserve = before.listMain[4]->id;
    const int substitute = before.listSub[0]->id, forSubstitute = before.listMain[5]->id, unused = before.listSub[1]->id;
    const int tried = (*std::ranges::max_element(before.listSub, {}, &PlayerMatch::role))->id, keeper = before.listMain[0]->id;
    // Both swaps happen in minute 20, so the second undoes the first and the keeper is back in his
    // place.
    for (int change = 0; change < 2; change++) REQUIRE(MatchDeck::Swap(tried, keeper, 20));  // and taken back
    REQUIRE(MatchDeck::Swap(reserve, forReserve, 60));
    REQUIRE(MatchDeck::Swap(substitute, forSubstitute, 30));
    MatchDeck::EndChanges();
    LocalCachingMatch::scoreMatch = {1, 0};
    const MatchOutcome outcome = MatchLogicManager::AddResultsMatch(UsualFigures());

    std::map<int, int> gains;
    for (const PlayerLevelUpInformation& player : outcome.ListPlayerLevelUpInformation) gains[player.Id] = player.BonusExp;
    // Everyone in the eleven and on the bench is listed, and one of the two reserves: the one who
    // came on.
    CHECK(gains.size() == before.listMain.size() + before.listSub.size() + 1);
    // The gain follows the minutes: 7 for the two who played 60, 5 for the two who played 30, and
    // 3 for the one who sat out.
    CHECK(std::array{gains[reserve], gains[forReserve], gains[substitute], gains[forSubstitute], gains[unused]} ==
          std::array{5, 7, 7, 5, 3});
    const auto spiritOf = [](int id) { return FootballerRepository::GetFootballerInDbByID(id)->TEAMSPIRIT; };
    // Team spirit starts at 5 and rises by 0.08 also for a substitute who wasn't used; the reserve
    // who stayed out keeps his 5.
    for (const int id : {forReserve, unused, tried}) CHECK(spiritOf(id) == doctest::Approx(5.08f));
    CHECK(spiritOf(before.listReserves.at(1)->id) == 5);
}

TEST_CASE("Match day: players learn by their minutes and rise up to their cap") {
    PlayingClub club;
    MatchPreparation::SetPreDataMatch();
    DeckDataMatch deck = DeckPrefers::GetDeckMatch().value();
    // The expected gains fit 3 points and one more per 15 minutes, rounded. The full 90 give 9; on
    // from minute 52 means 38 minutes, 3 + 2.53, so 6; on from 60 means 30 minutes, so 5. Off at
    // 52 gives 3 + 3.47, also 6, and coming on and off in the same minute leaves 3.
    deck.listMain[1]->timeIn = 52;
    deck.listMain[2]->timeIn = 60;
    deck.listSub[0]->timeOut = 52;
    deck.listSub[1]->timeIn = deck.listSub[1]->timeOut = 70;
    DeckPrefers::SaveDeckMatch(deck);
    const auto need = &MatchExperience::GetRequirement;
    const struct {
        // The player under test plays the whole match and gains 9. Ten points short therefore ends
        // one short, and seven short ends at the next level with 2 over. Enough for two levels
        // gives both and leaves 9. The seven-star player at 99 rises once, to 100, and keeps the
        // rest.
        int stars, level, exp, levelAfter, expAfter, mark;
    } cases[]{{1, 3, need(3) - 10, 3, need(3) - 1, 0},
              {1, 3, need(3) - 7, 4, 2, 1},
              {1, 15, need(15), 15, 0, 0},
              {1, 14, need(14) + need(15), 16, 9, 1},
              {7, 99, 3 * need(99), 100, 2 * need(99) + 9, 1}};
    const int id = deck.listMain[0]->id;
    for (const auto& c : cases) {
        const Transaction undone;
        Database::Execute("UPDATE Footballer SET LEVEL = ? WHERE ID = ?", c.level, id);
        // In this table LEVEL holds the experience and TYPE the stars; the player's level itself
        // is in Footballer.
        Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TYPE = ?, LEVEL = ? WHERE ID = ?", c.stars, c.exp, id);
        const auto list = MatchExperience::UpdateLevelTeamRole();
        // The list has the eleven first and then the bench, so 11 and 12 are the first two
        // substitutes.
        CHECK(std::array{list[0].BonusExp, list[1].BonusExp, list[2].BonusExp, list[11].BonusExp, list[12].BonusExp} ==
              std::array{9, 6, 5, 6, 3});
        CHECK(list[0].IsLevelUp == c.mark);
        CHECK(FootballerRepository::GetFootballerInDbByID(id)->LEVEL == c.levelAfter);
        CHECK(FootballerTeamRoleRepository::GetFootballerTeamRoleByID(id)->LEVEL == c.expAfter);
    }
}

TEST_CASE("Match day: the coach gains at most a level and a division a match") {
    PlayingClub club;
    // Every level now needs 100 points, and its reward in tomes equals its number, so the tomes
    // show which level was paid.
    Database::Execute("UPDATE ExpCoachManager SET EXP = 100, TOME = ID");
    const struct {
        CoachManagerDivision before;
        bool win;
        // Division, level, wins and experience. Each match gives 30 points, won or lost: 80 + 30
        // makes one level and leaves 10. At level 25 the division rises with the 75th win but not
        // with 74. With 530 points only one level is taken and 430 stay, and 501 wins still give a
        // single division. At the top the points just pile up, 90 to 120.
        std::array<int, 4> after;
    } cases[]{{{1, 1, 0, 0}, false, {1, 1, 0, 30}},
              {{1, 24, 74, 80}, true, {2, 25, 75, 10}},
              {{1, 24, 74, 80}, false, {1, 25, 74, 10}},
              {{1, 99, 500, 500}, true, {2, 100, 501, 430}},
              {{10, 300, 900, 90}, true, {10, 300, 901, 120}}};
    for (const auto& c : cases) {
        RewardPreferences::SetExpCoachManager(std::make_shared<CoachManagerDivision>(c.before));
        FinancePreferConfig::SetTome(0);
        CoachDivision::LevelUpDivision(c.win);
        const CoachManagerDivision coach = CoachManagerDataManager::GetDataExpManagerDivision();
        CHECK(std::array{coach.Division, coach.Level, coach.TotalWin, coach.Exp} == c.after);
        // A new level pays its own number, for example 25, and a match without one pays nothing.
        CHECK(FinancePreferConfig::GetTome() == (coach.Level > c.before.Level ? coach.Level : 0));
    }
    CHECK_THROWS_AS(CoachDivision::GetDivisionNameString(11), std::out_of_range);
}

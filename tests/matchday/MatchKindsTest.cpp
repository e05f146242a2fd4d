/*
 * Plays matches of each MatchKind through the game's own code and compares what is stored before
 * and after. SetUpModes gives the modes a match to play, Choose selects one, and PlayMatch or
 * MatchPreparation carries it out; Owned and Books then read back the user's wealth and the
 * records of the modes. State is shared through the database, the preferences and statics such as
 * Home::DailyMatch, so a PlayingClub comes first in each case, and SetUpModes must precede Choose,
 * which looks up the cup's schedule. The last case runs matches in a loop that only a kill ends,
 * and checks the books against the purse.
 */
#include <doctest/doctest.h>

#include <numeric>

#include "campaign/ladder/CampaignPosition.h"
#include "data/tables/CampaignClubs.h"
#include "match/rules/MatchSides.h"
#include "matchday/daily/DailyMatchConfig.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "players/details/PlayerInfoLogic.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/storage/KillTest.h"

namespace {
using enum MatchKind;
using Refusal = MatchPreparation::Refusal;
using Home = LocalCachingHome;
using Profile = ProfilePreferences;
constexpr int EventClub = 231, NodeClub = 196;

// What the user owns: energy, coins, experience, training experience, pass experience, winter exchange, tactic books, bond.
using Wealth = std::array<int, 8>;
// The order of the entries is the order of the numbers in the `gained` column further down, so a
// new entry has to be added in both places.
Wealth Owned() {
    using Wallet = FinancePreferConfig;
    const Ints pools = Profile::GetTrainingXp(), level = Profile::GetPlayerLevel();
    // Experience is counted from the very start, so that a level gained in a match does not look
    // like a loss. At level 3 with 40 points it is Exp[1] + Exp[2] + 40; at level 1 the range is
    // empty and only the points count.
    const int experience = std::accumulate(Home::Exp.begin() + 1, Home::Exp.begin() + level[0], level[1]);
    return {Profile::GetEnergy(),
            Wallet::LoadCoinBuget(),
            experience,
            std::accumulate(pools.begin(), pools.end(), 0),
            BattlePassPreferConfig::GetBattlePassLevel()[1],
            Wallet::GetWinterExchange(),
            Wallet::GetTacticBook(),
            Wallet::GetBondChemistry()};
}

// Makes the first card of the main list the only one of its nation, unless that is Peru, since all
// other cards become Peruvian. A condition on the nation then depends on this one card. The role
// is changed for this card alone.
void SetStarter(const char* nation, int teamRole) {
    const int id = DeckPrefers::GetDeckData()->ListMain.front()->_id;
    Database::Execute("UPDATE Information SET NATIONAL = CASE ID WHEN ? THEN ? ELSE 'Peru' END", id, std::string(nation));
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TEAMROLEID = ? WHERE ID = ?", teamRole, id);
}

// Finds the user's tie, the row with IDHOME 0, in the current round. The draw must have been made
// by SetNewExhibition before.
int CupOpponent() {
    return Database::Scalar<int>("SELECT IDAWAY FROM MatchExhibition WHERE IDHOME = 0 AND MODE = ? AND INDEXSCHEDULE = ?",
                                 PlayerPreferConfigNew::GetLeagueExhibition(), PlayerPreferConfigNew::GetIndexMatchExhibition());
}

// The numbers set here are the base of the expected books: one stored campaign result makes a
// first win "rows 2", index 2 makes it "next 3", and 100 winter points leave 83 after the timeline
// match.
void SetUpModes() {
    FixRewards();
    SetStarter("Brazil", 0);
    NewExhibitionRepository::SetNewExhibition();
    RankLeagueRepository::AddNew10Team();
    // Gives Replay an earlier result against club 1 to improve: a 2:1 win turns its rank B into "A
    // 2 1".
    CampaignResultRepository::AddDataToTable(0, 0, 1, 1, "B", 1, 0);
    CompetitionPreferences::SetIndexInLeague(2);
    CompetitionPreferences::SetIDInLeague(5);
    FinancePreferConfig::SetWinterPoint(100);
    // Books reads the league match with ID 1, so this has to name the same row.
    Home::IdLeagueMatch = 1;
}

void Choose(MatchKind kind) {
    // The daily record is a static, so it is written afresh; otherwise a match played in one row
    // would count in the next.
    Home::DailyMatch = {.TeamId = 7, .Condition = 1};
    const std::map<MatchKind, int> clubs{
        {Replay, 1}, {Campaign, 2}, {Cup, CupOpponent()}, {DailyLeague, 18}, {ChapterEvent, EventClub}, {TimelineEvent, NodeClub}};
    // Daily and Ranking are not in the map and pass 0. The map is built whole on each call, so the
    // cup's schedule is queried whatever the kind.
    MatchSource::Choose(kind, clubs.contains(kind) ? clubs.at(kind) : 0);
}

// What each mode keeps of a match.
std::map<MatchKind, std::string> Books() {
    // Takes the first row of the answer, so each of these queries needs a row even when another
    // mode is being played.
    const auto text = [](const char* sql) { return Database::Column<std::string>(sql).at(0); };
    const auto number = [](int value) { return " " + std::to_string(value); };
    // A daily match won 2:1 reads "played 1 2 1 rank 2": day[6] is 1, day[1] and day[2] are the
    // score and day[3] is the rank.
    const Ints day = CompetitionPreferences::GetDailyMatch();
    return {
        {Daily, "played" + number(day[6]) + number(day[1]) + number(day[2]) + " rank" + number(day[3])},
        {Replay, text("SELECT RANKED || ' ' || MYSCORE || ' ' || OPPONENTSCORE FROM CampaignResult WHERE OPPONENTID = 1")},
        {Campaign, text("SELECT 'rows ' || COUNT(*) FROM CampaignResult") + " next" + number(CompetitionPreferences::GetIndexInLeague())},
        {Cup, "round" + number(PlayerPreferConfigNew::GetIndexMatchExhibition())},
        {DailyLeague, text("SELECT RESULTHOME || ' ' || RESULTAWAY || ' kicked ' || KICKED FROM NewLeague WHERE ID = 1") +
                          text("SELECT ' points ' || PTS FROM RankLeague WHERE ID = 0")},
        {ChapterEvent, text("SELECT MYSCORE || ' ' || OPPONENDSCORE || ' won ' || STATUS FROM EventMatch WHERE ID = 1") +
                           number(CompetitionPreferences::GetEventMatch())},
        {Ranking, text("SELECT 'played ' || COMPLETED FROM DAILYMISSION WHERE TYPE = 1")},
        {TimelineEvent, "step" + number(PlayerPreferConfigNew::GetChrismasMAIN()) + number(FinancePreferConfig::GetWinterPoint())},
    };
}
}  // namespace

TEST_CASE("Match day: what each kind takes, books and pays") {
    PlayingClub club;
    SetUpModes();
    // The first three values are indexes into `scores`, so Won is 2:1, Drawn 1:1 and Lost 0:3.
    // Abandoned has no score and must stay behind them.
    enum End { Won, Drawn, Lost, Abandoned };
    const std::pair<int, int> scores[]{{2, 1}, {1, 1}, {0, 3}};
    const struct {
        MatchKind kind;
        End end;
        // Entries left out are zero: {-5} means five energy spent and the other seven entries
        // unchanged.
        Wealth gained;
        const char* booked = nullptr;  // no mode's books change without it, and no other mode's with it
    } cases[]{
        {Daily, Won, {-5, 2010, 10, 0, 10}, "played 1 2 1 rank 2"},
        {Daily, Drawn, {-5, 10, 10, 0, 2}},
        {Daily, Lost, {-5, 10, 10, 0, 2}},
        {Daily, Abandoned, {-5}},
        {Replay, Won, {-8, 500, 15, 20, 10}, "A 2 1"},
        {Replay, Drawn, {-8, 500, 15, 0, 2}},
        {Replay, Lost, {-8, 500, 15, 0, 2}},
        {Replay, Abandoned, {-8}},
        {Campaign, Won, {-5, 800, 15, 20, 10, 0, 2, 5}, "rows 2 next 3"},
        {Campaign, Drawn, {-5, 500, 15, 0, 2}},
        {Campaign, Lost, {-5, 500, 15, 0, 2}},
        {Campaign, Abandoned, {-5}},
        {Cup, Won, {-5, 300, 10}, "round 1"},
        {Cup, Drawn, {-5, 0, 10}},
        {Cup, Lost, {-5, 0, 10}},
        {Cup, Abandoned, {-5}},
        {DailyLeague, Won, {0, 100, 10}, "2 1 kicked 1 points 3"},
        {DailyLeague, Drawn, {0, 100, 10}, "1 1 kicked 1 points 1"},
        {DailyLeague, Lost, {0, 100, 10}, "0 3 kicked 1 points 0"},
        {DailyLeague, Abandoned, {}},
        {ChapterEvent, Won, {-5, 800, 15, 20, 10, 0, 2, 5}, "2 1 won 1 3"},
        {ChapterEvent, Drawn, {-5, 500, 15, 0, 2}},
        {ChapterEvent, Lost, {-5, 500, 15, 0, 2}},
        {ChapterEvent, Abandoned, {-5}},
        {Ranking, Won, {}, "played 1"},
        {Ranking, Drawn, {}, "played 1"},
        {Ranking, Lost, {}, "played 1"},
        {Ranking, Abandoned, {}},
        {TimelineEvent, Won, {0, 650, 0, 200, 0, 120}, "step 2 83"},
        {TimelineEvent, Drawn, {}},
        {TimelineEvent, Lost, {}},
        {TimelineEvent, Abandoned, {}},
    };
    for (const auto& c : cases) {
        INFO("kind ", static_cast<int>(c.kind), ", end ", static_cast<int>(c.end));
        // Each row must start from the state SetUpModes left. Ranking expects "played 1" after a
        // win, a draw and a defeat alike, which would fail if the rows added up.
        const Transaction undone;
        // The level is also held in memory, apart from the stored one, so it is read again;
        // experience credited in the row before would otherwise carry over.
        Home::PlayerLevel = Profile::GetPlayerLevel();
        Choose(c.kind);
        // Taken after the choice and before the kick-off, so that the energy the kick-off costs is
        // part of the difference.
        const Wealth before = Owned();
        auto books = Books();
        if (c.end == Abandoned) {
            // An abandoned match gets as far as the kick-off and no result is ever added. The
            // energy is gone by then, and nothing else may have changed.
            MatchPreparation::SetPreDataMatch();
            REQUIRE(MatchPreparation::GotoMatchAfterAds() == Refusal::None);
        } else {
            REQUIRE(PlayMatch(scores[c.end].first, scores[c.end].second).isBooked);
        }
        for (std::size_t i = 0; i < before.size(); i++) CHECK_MESSAGE(Owned()[i] - before[i] == c.gained[i], "entry ", i);
        // Only the text of the played kind is replaced, and the others keep what they said before.
        // A campaign win that also touched the replay's row would therefore fail.
        if (c.booked) books[c.kind] = c.booked;
        for (const auto& [kind, text] : Books()) CHECK(text == books[kind]);
        // The mission counts a win of any kind, friendly to the purse or not: 1 after Won, and 0
        // after the other three ends.
        CHECK(MainMissionRepository::GetMainMissionByID(MainMissions::MatchesWon)->COMPLETED == (c.end == Won));
    }
}

TEST_CASE("Match day: a kick-off needs the energy of its kind") {
    PlayingClub club;
    SetUpModes();
    const struct {
        MatchKind kind;
        int energy;
        bool starts;
    } cases[]{{Campaign, 5, true}, {Campaign, 4, false},   {Replay, 8, true},  {Replay, 7, false},
              {Daily, 4, false},   {DailyLeague, 0, true}, {Ranking, 0, true}, {TimelineEvent, 0, true}};
    for (const auto& c : cases) {
        Choose(c.kind);
        // Energy is set outright for each row because the rows share their state. A start is given
        // exactly its price, so it must end at 0; a replay tried with 7 instead of 8 must keep all
        // 7.
        Profile::SetEnergy(c.energy, false);
        CHECK(MatchPreparation::GotoMatchAfterAds() == (c.starts ? Refusal::None : Refusal::Energy));
        CHECK(Profile::GetEnergy() == (c.starts ? 0 : c.energy));
    }
}

TEST_CASE("Match day: the daily match asks for its condition, until it is won") {
    PlayingClub club;
    const struct {
        const char* nation;
        int teamRole, condition;
        bool qualified;
    } cases[]{{"Brazil", 0, 0, true}, {"England", 0, 0, true}, {"Brazil", 0, 2, false}, {"Peru", 1, 5, true}, {"Brazil", 2, 5, false}};
    for (const auto& c : cases) {
        SetStarter(c.nation, c.teamRole);
        CHECK(DailyMatchLogic::CheckCondition(c.condition) == c.qualified);
    }
    // The starter still has role 2 from the last row. Giving role 1 to a substitute must not meet
    // condition 5, so only the main list counts.
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TEAMROLEID = 1 WHERE ID = ?", DeckPrefers::GetDeckData()->ListSub.front()->_id);
    CHECK_FALSE(DailyMatchLogic::CheckCondition(5));

    // Chosen directly, because the helper Choose would write a daily record, and here Today has to
    // make one itself.
    MatchSource::Choose(Daily);
    CHECK(DailyMatchLogic::Today().TeamId > 0);  // there was no record
    // The starter is still Brazilian, which condition 3 refuses; the Spanish one set next meets
    // it.
    Home::DailyMatch.Condition = 3;
    CHECK(MatchPreparation::GotoMatchAfterAds() == Refusal::Condition);
    SetStarter("Spain", 0);
    // A draw leaves the day open, so the second match can start, and the win closes it.
    PlayMatch(1, 1);
    PlayMatch(1, 0);
    CHECK(MatchPreparation::GotoMatchAfterAds() == Refusal::PlayedToday);
    // Two kick-offs at 5 each bring 30 down to 20; the two refusals cost nothing.
    CHECK(Profile::GetEnergy() == 20);

    // The pairs 5 and 6, and 13 and 14, sit on either side of a step in the reward. Levels 0 and
    // 101 get the same 7500 as level 19.
    const std::pair<int, int> rankA[]{{0, 7500}, {5, 1500}, {6, 3000}, {11, 4440}, {13, 4440}, {14, 6000}, {19, 7500}, {101, 7500}};
    for (const auto& [level, cash] : rankA) CHECK(DailyMatchConfig::GetReward(level).A == cash);
}

TEST_CASE("Match day: the opponent is shown by the rule of the kind") {
    PlayingClub club;
    SetUpModes();
    Home::Instance->PrepareData();
    // The odd strength shows that fractions are dropped: 1001 * 0.5 = 500.5 is shown as 500, and
    // 1001 * 1.5 = 1501.5 as 1501. The league's factor of 2 gives 2002.
    Database::Execute("UPDATE Teams SET COLLECTIVESTRENGTH = 1001, COEFFICIENTCS = 0.5, COEFFICIENTCSEX = 1.5");
    Database::Execute("UPDATE Teams SET COEFFICIENTCSLEA = 2");
    DeckDataRanking rival;
    rival.collectiveStrength = 1234;
    DeckPrefers::SaveDeckDataRanking(rival);
    Database::Execute("UPDATE EventNew SET COEFFICIENTCS = 1.5");
    const struct {
        MatchKind kind;
        int strength;
        const char* place;
        int firstWin;
    } cases[]{{Replay, 500, "1/20", 0},     {Campaign, 500, "2/20", 300}, {Cup, 1501, "Round of 32", 0}, {DailyLeague, 2002, "", 0},
              {ChapterEvent, 500, "", 300}, {Ranking, 1234, "", 0},       {TimelineEvent, 1501, "", 0}};
    for (const auto& c : cases) {
        Choose(c.kind);
        const MatchPreview preview = MatchPreview::OfNextMatch();
        // A preview without a first-win bonus counts as 0. The 300 of a campaign match is what a
        // win pays above a draw in the first case, 800 - 500.
        CHECK(std::tuple(preview.strength, preview.place, preview.firstWin.value_or(RankBonus()).amounts.back()) ==
              std::tuple(c.strength, std::string(c.place), c.firstWin));
        CHECK(preview.league.empty() == preview.place.empty());
    }
    // Daily stands apart because its strength follows the user's own instead of a fixed figure.
    // Multiplying before dividing matters in whole numbers: 1001 * 3 / 4 is 750.
    Choose(Daily);
    const MatchPreview daily = MatchPreview::OfNextMatch();
    CHECK(daily.strength == daily.userStrength * 3 / 4);
    CHECK(daily.firstWin.value().amounts.back() == 2000);
}

TEST_CASE("Match day: none of the game's clubs has the user's crest, and another manager his own, whichever club the user leads") {
    PlayingClub club;
    for (int own = 1; own <= CampaignClubs::count; own++) {
        INFO("leading club ", own);
        Profile::SaveTeamID(own);
        LocalCachingMatch::NewMatch = static_cast<int>(Campaign);
        for (const int offset : CampaignClubs::offsets) {
            // Each offset yields another id of the user's own club, the one opponent that would
            // share his crest. MatchSides has to put a different club in its place, in name as
            // well as in id.
            LocalCachingMatch::otherTeamId = own + offset;
            const MatchSide met = MatchSides::Opponent();
            CHECK(MatchSides::User().id == own);
            CHECK(CampaignClubs::Base(met.id) != own);
            CHECK(met.name != TeamRepository::ClubOrBlank(own).NAME);
        }
        DeckDataRanking manager;
        // Another manager may lead the same club as the user, and here the id must come through
        // unchanged.
        manager.idclub = own;
        DeckPrefers::SaveDeckDataRanking(manager);
        LocalCachingMatch::NewMatch = static_cast<int>(Ranking);
        CHECK(MatchSides::Opponent().id == own);

        for (const std::vector<int>& opponents : TeamRepository::FindTeamInExhibition()) {
            // The club must be missing from the pool as well as from the list drawn out of it,
            // since either could bring it back.
            CHECK(std::ranges::count(opponents, own) == 0);
            CHECK(std::ranges::count(NewExhibitionRepository::GenerateRandomList(opponents), own) == 0);
        }
        // The draw is random, so it is repeated for each club.
        for (int day = 0; day < 10; day++) {
            Home::Instance->RandomDailyMatch();
            CHECK(Home::DailyMatch.TeamId != own);
        }
    }
}

TEST_CASE("Match day: the strength at a ground counts the chemistry, as the one beside it does") {
    PlayingClub club;
    // With one nation for all cards, the chemistry set below has cards to act on, whoever is in
    // the team.
    Database::Execute("UPDATE Information SET NATIONAL = 'Brazil'");
    MatchSource::Choose(Replay, 1);
    const MatchPreview without = MatchPreview::OfNextMatch();
    PlayerPreferConfigNew::SetNationalChemistryUse({PlayerInfoLogic::GetNational("Brazil"), 0, 0, 0});
    const MatchPreview with = MatchPreview::OfNextMatch();
    const int chemistry = with.userStrength - without.userStrength;
    CHECK(chemistry > 0);
    // The bonus has to arrive whole in both figures: if the user's strength rises from 1000 to
    // 1030, the strength at the ground must rise by 30 too.
    CHECK(with.userStrengthThere - without.userStrengthThere == chemistry);
}

TEST_CASE("Match day: a missing row skips its own step, and a failure stores nothing") {
    PlayingClub club;
    SetUpModes();
    for (const MatchKind kind : {Replay, Campaign, Cup, DailyLeague, ChapterEvent, TimelineEvent}) {
        // The kinds are played one after another without being undone, so the energy is filled up
        // each time and cannot be the reason for a refusal.
        Profile::SetEnergy(30, false);
        Home::IdLeagueMatch = 999;
        // Neither club 99999 nor league match 999 has a row. The match still counts as booked;
        // only the daily league pays, as its 100 coins do not hang on the missing row.
        MatchSource::Choose(kind, 99999);
        CHECK(MatchPreview::OfNextMatch().name.empty());
        const MatchOutcome outcome = PlayMatch(1, 0);
        CHECK(outcome.isBooked);
        CHECK(outcome.reward.amounts[MatchReward::Coins] == (kind == DailyLeague ? 100 : 0));
    }

    Choose(Daily);
    Wealth before = Owned();
    // The kick-off is paid before the result is credited, so its 5 energy stay spent even when the
    // crediting fails.
    before[0] -= 5;
    const Ints level = Home::PlayerLevel;
    Database::Execute("DROP TABLE BattlePass");  // fails near the end of the crediting
    CHECK_FALSE(PlayMatch(1, 0).isBooked);
    CHECK(Owned() == before);
    // The copies in memory must fall back together with the database, or the game would go on with
    // a level and a daily match that were never stored.
    CHECK(Home::PlayerLevel == level);
    CHECK(Home::DailyMatch.Played == 0);
}

TEST_CASE("Match day: after a kill a match is booked and paid, or neither") {
    {
        PlayingClub club;
        FixRewards();
        Profile::SetEnergy(100000, false);
        // Starting from no coins lets the check below derive the whole purse from the number of
        // wins.
        FinancePreferConfig::StoreCoins(0);
        // The parent lets go of the storage before the work opens the same folder.
        Storage::Close();
    }
    int wins = 0;
    KillAndCheck(
        8, 400,
        [](const std::function<void()>& begin) {
            Storage::SetFolder(".");
            PlayingClub club;
            for (int played = 0;; played++) {
                if (played == 1) begin();  // every life books one match at least, however slow the machine
                // The opponent is asked for anew each time, so every win is a first win against
                // the next club and pays the full 800.
                MatchSource::Choose(Campaign, CampaignPosition::Now().opponent.ID);
                MatchPreparation::SetPreDataMatch();
                MatchPreparation::GotoMatchAfterAds();
                // The kick-off is committed apart from the result, so a kill in between leaves the
                // energy spent and no match booked.
                Storage::CommitFrame();
                EndMatchAt(2, 1);
                MatchLogicManager::AddResultsMatch(UsualFigures());
                Storage::CommitFrame();
            }
        },
        [&] {
            GameData data;
            wins = CampaignResultRepository::ResultCount();
            CHECK(FinancePreferConfig::LoadCoinBuget() == wins * 800);
            CHECK(FinancePreferConfig::GetBondChemistry() == wins * 5);
            // Not an equality, because of kick-offs whose match was never booked: after 10 wins at
            // most 99950 is left, and each such kick-off takes 5 more.
            CHECK(Profile::GetEnergy() <= 100000 - wins * 5);
            // The position and the results must move together: a result already stored for the
            // next opponent would mean that only one of them had survived.
            CHECK_FALSE(CampaignResultRepository::GetCampaignResultByOpponentID(CampaignPosition::Now().opponent.ID));
            Storage::Close();
        });
    CHECK(wins >= 8);
}

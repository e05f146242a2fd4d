/*
 * Moves a clock by hand and checks what the season league makes of it: match days, forfeits,
 * tables, experience and promotions. Plain rules are called directly with made-up values; the rest
 * goes through OpenAt, which destroys the running season, sets the clock and loads a new one, so
 * no reference to an earlier season may be used after it. A day whose own match is still to come
 * holds 18 entries and a settled one 20, and many checks read the season's state from these sizes.
 */
#include <doctest/doctest.h>

#include "data/competitions/PlayerSeasonLeagueRepository.h"
#include "data/players/PlayerRepository.h"
#include "leagues/season/rules/ExternalConditionLogic.h"
#include "leagues/season/rules/GenerateResuiltMatchSeasonLeague.h"
#include "leagues/season/rules/MacthDaySeasonLeagueLogic.h"
#include "leagues/season/rules/SeasonLeagueCoeffiction.h"
#include "leagues/season/rules/SeasonTables.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/Storage.h"
#include "tests/fixtures/Ratings.h"
#include "tests/leagues/Season.h"
#include "tests/storage/KillTest.h"

namespace {

using Simulation = GenerateResuiltMatchSeasonLeague;

std::vector<int> Sizes(const SeasonLeagueDataManager& season) {
    std::vector<int> sizes;
    for (const auto& day : season.LIST_MATCH_LEAGUE()) sizes.push_back(static_cast<int>(day.size()));
    return sizes;
}

// The day must be settled, since the result of EntryOf is dereferenced unchecked and a day with 18
// entries has none for the user. The reference ends with the season.
const Season::HistoryInMatchDay& OwnEntry(const SeasonLeagueDataManager& season, int matchDay) {
    return *SeasonTables::EntryOf(season.LIST_MATCH_LEAGUE().at(matchDay - 1), Season::userClub);
}

// With fewer than 20 clubs the lowest numbers are left out: 18 starts at 21 - 18 = 3. The maps are
// taken by value because operator[] adds clubs that the caller did not name, with no goals and 0
// points.
Season::DayResults DayWith(std::map<int, std::vector<int>> scorersByClub, std::map<int, int> points = {}, int clubs = 20) {
    Season::DayResults day;
    for (int club = 21 - clubs; club <= 20; club++) {
        day.push_back({club, "", {}, points[club]});
        for (const int scorer : scorersByClub[club]) day.back().ScoreInformations.push_back({10, scorer});
    }
    return day;
}

// Plays the season whose first day that is, but for one day a week. Gives the points that count for the division.
int PlaySeason(SeasonClub& club, int first, int restartsEvery) {
    int earned = 0;
    for (int day = 1; day <= 38; day++) {
        // Passes over days 3, 10, 17, 24, 31 and 38. With the last one's forfeit, 32 + 1 = 33 days
        // enter the sum; the other five forfeits do not.
        if (day % 7 == 3) continue;
        const bool isSetBack = day == 20;
        if (isSetBack) CHECK_FALSE(club.OpenAt(OnDay(first + 16, 14, 10)).PlayMatchOfToday());  // to a day that he missed
        SetDeviceTo(OnDay(first + day - 1, 14, 10));
        // With restartsEvery = 20 the season is loaded on days 1 and 20 only; on the others the
        // running one must notice the new date by itself, in the frame stepped below.
        if (day == 1 || isSetBack || day % restartsEvery == 0) club.OpenAt(DateTime::UtcNow());
        Frame::Step(0.05);
        SeasonLeagueDataManager& season = *SeasonLeagueDataManager::Instance;
        REQUIRE(season.CURRENT_MATCH_DAY() == day);
        REQUIRE(season.PlayMatchOfToday());
        CHECK_FALSE(season.PlayMatchOfToday());
        earned += OwnEntry(season, day).Resuilt;
    }
    // The last day is missed too. It was never begun, but its forfeit is settled by itself that evening.
    const SeasonLeagueDataManager& season = club.OpenAt(OnDay(first + 37, 20));
    earned += OwnEntry(season, 38).Resuilt;
    CHECK(Sizes(season) == std::vector(38, 20));
    CHECK(season.LIST_STATISTIC_MATCH_SEASON_LEAGUES().size() == 38);

    int wins = 0, losses = 0;
    for (const ClubPointMatch& row : SeasonTables::Clubs(season.LIST_MATCH_LEAGUE())) {
        CHECK(row.Mp == 38);
        wins += row.Win;
        losses += row.Loss;
    }
    CHECK(wins == losses);
    const auto scorers = SeasonTables::GetListTopScorer(season.LIST_MATCH_LEAGUE());
    REQUIRE(scorers.size() == 50);
    for (const ScorerInformationRanking& scorer : scorers) {
        int goals = 0;
        for (const auto& day : season.LIST_MATCH_LEAGUE())
            for (const auto& goal : SeasonTables::EntryOf(day, scorer.IdClub)->ScoreInformations) goals += goal.Id == scorer.Id;
        CHECK(goals == scorer.Goals);
        CHECK(season.Scorer(scorer.Id, scorer.IdClub).has_value());
    }
    return earned;
}

}  // namespace

TEST_CASE("Season: the clock") {
    struct Case {
        DateTime now;
        bool isSettled;
        int matchDay, nextToPlay;
        int daysLeft;
        bool isOpen;
        int seconds;
    };
    // The window runs from 14:00 to 14:30. A settled match moves on at once: 14:10 on day 6 gives
    // day 7, with 24 h less 600 s to wait. The minute under way is given whole, so 14:12:40 leaves
    // 30 - 12 = 18 minutes, 1080 s and not 1040. After the first and the last window matchDay
    // stays while nextToPlay goes on, to 2 and to the next season's 1.
    const Case cases[]{{OnDay(0, 20), false, 1, 1, 37, false, 18 * 3600},   {OnDay(1, 13), false, 1, 1, 37, false, 3600},
                       {OnDay(1, 15), false, 1, 2, 37, false, 23 * 3600},   {OnDay(2, 13), false, 2, 2, 36, false, 3600},
                       {OnDay(6, 10), false, 6, 6, 32, false, 4 * 3600},    {OnDay(6, 14), false, 6, 6, 32, true, 1800},
                       {OnDay(6, 14, 12, 40), false, 6, 6, 32, true, 1080}, {OnDay(6, 14, 10), true, 7, 7, 31, false, 24 * 3600 - 600},
                       {OnDay(6, 14, 30), false, 7, 7, 31, false, 84600},   {OnDay(6, 10), true, 7, 7, 31, false, 28 * 3600},
                       {OnDay(37, 15), false, 38, 38, 0, false, 23 * 3600}, {OnDay(38, 13), false, 38, 38, 0, false, 3600},
                       {OnDay(38, 15), false, 38, 1, 0, false, 23 * 3600},  {OnDay(40, 10), false, 38, 1, 0, false, 4 * 3600}};
    for (const Case& c : cases) {
        CAPTURE(c.now.ToText());
        const SeasonClock clock = SeasonClock::At(c.now, OnDay(1, 14), c.isSettled);
        CHECK(std::tuple{clock.matchDay, clock.nextToPlay, clock.DaysLeft(), clock.isOpen, (clock.phaseEnd - c.now).TotalSeconds()} ==
              std::tuple{c.matchDay, c.nextToPlay, c.daysLeft, c.isOpen, double(c.seconds)});
    }
}

TEST_CASE("Season: divisions and conditions") {
    using enum EDivision;
    SetRandomSeed(1);
    // 54, 144 and 1512 are the first values of their divisions, so each is tried with its lower
    // neighbour. 1512 is also the highest that is accepted.
    for (const auto& [experience, division] :
         {std::pair{0, Beginner}, {53, Beginner}, {54, Amatuer}, {143, Debutant}, {144, SemiPro}, {1511, Boss}, {1512, Legend}})
        CHECK(SeasonLeagueCoeffiction::GetDivisionForExperience(experience) == division);
    for (const int outside : {-1, 1513})
        CHECK_THROWS_WITH(SeasonLeagueCoeffiction::GetDivisionForExperience(outside), "Experience value is out of range.");

    // The sets check both the range of 300 draws and that each value in it turns up. Rounding is
    // needed because the effects are fractions: a bare cast would cut 4.9999 to 4.
    std::set<int> weathers, attacking, crowd;
    for (int i = 0; i < 300; i++) {
        weathers.insert(ExternalConditionLogic::WeatherInMatchDay(" Cloudy, Rain;clear"));
        attacking.insert(static_cast<int>(std::lround(ExternalConditionLogic::GetAttributeAffectByTime(0)[0] * 100)));
        crowd.insert(static_cast<int>(std::lround(ExternalConditionLogic::GetAttributeAffectByAttendanceCondition(-1)[2] * 100)));
    }
    CHECK(weathers == std::set{1, 3, 4});
    CHECK(attacking == std::set{-2, -1, 0, 1, 2, 3, 4, 5});
    CHECK(crowd == std::set{4, 5});
}

TEST_CASE("Season: the gap between two strengths decides how goals fall") {
    for (const auto& [gap, first] : {std::pair{50, 20}, {51, 30}, {100, 30}, {101, 40}, {200, 40}, {201, 50}, {300, 50}, {301, 55}})
        CHECK(Simulation::GetListCs(gap)[0] == first);
    SetRandomSeed(1);
    // Goals in a match of about 11.5 situations.
    for (const auto& [homeCs, awayCs, home, away] : {std::tuple{1000, 1000, 2.3, 1.7}, {1000, 1400, 1.15, 6.3}}) {
        // The mean of 400 matches scatters little enough for a margin of 0.3. Equal strengths
        // still favour the home side, 2.3 to 1.7; a lead of 400 for the guests turns this into
        // 1.15 to 6.3.
        constexpr int matches = 400;
        double homeGoals = 0, awayGoals = 0;
        bool isSound = true;
        for (int i = 0; i < matches; i++) {
            const auto result = Simulation::CalculateAllSituationsMatchSeasonLeague(homeCs, awayCs);
            homeGoals += static_cast<double>(result.ListHomeScore.size());
            awayGoals += static_cast<double>(result.ListAwayScore.size());
            isSound = isSound && result.MinutesMatch > 90 && result.MinutesMatch <= 100 && result.SecondsMatch < 60;
            for (const auto& goal : result.ListAwayScore) isSound = isSound && goal.Minutes >= 7 && goal.Minutes <= result.MinutesMatch;
        }
        CHECK(isSound);
        CHECK(std::abs(homeGoals / matches - home) < 0.3);
        CHECK(std::abs(awayGoals / matches - away) < 0.3);
    }
}

TEST_CASE("Season: tables count complete days and break ties") {
    // Clubs 1, 2 and 3 all reach 3 points. Club 3 leads with its one win, and club 1 stands before
    // club 2 although club 2 has four goals and club 1 none. The last day has only 18 entries and
    // does not count, so club 4 keeps 0 points.
    const std::vector days{DayWith({{2, {7, 8, 8}}, {3, {7}}}, {{2, 1}, {3, 3}, {1, 1}}),
                           DayWith({{2, {7}}, {3, {9, 9}}}, {{2, 1}, {1, 1}}), DayWith({}, {{2, 1}, {1, 1}}),
                           DayWith({{3, {7, 7, 7}}}, {{4, 3}}, 18)};
    const auto table = SeasonTables::Clubs(days);
    CHECK(std::tuple{table[0].Id, table[1].Id, table[2].Id, table[3].Id} == std::tuple{3, 1, 2, 4});
    CHECK(std::tuple{table[0].Mp, table[0].Win, table[0].Loss, table[0].Points, table[3].Points} == std::tuple{3, 1, 2, 3, 0});
    // Among equal goals fewer matches come first: 8 and 9 needed one match for two, 7 needed two.
    // Goals count per player and club, so 7 is listed twice.
    std::vector<std::array<int, 4>> scorers;
    for (const auto& s : SeasonTables::GetListTopScorer(days)) scorers.push_back({s.Id, s.IdClub, s.Matches, s.Goals});
    CHECK(scorers == std::vector<std::array<int, 4>>{{8, 2, 1, 2}, {9, 3, 1, 2}, {7, 2, 2, 2}, {7, 3, 1, 1}});
}

TEST_CASE_FIXTURE(SeasonClub, "Season: a double round between clubs of 23, whose levels count") {
    const SeasonLeagueDataManager& season = OpenAt(OnDay(1, 10));
    // Pairs are home and away in that order, so 20 clubs allow 20 * 19 = 380. Reaching it means
    // that any two clubs meet once on each ground.
    std::set<std::pair<int, int>> pairs;
    for (const auto& [day, matches] : season.DICTIONARY_MATCH_DAY()) {
        std::set<int> playing;
        for (const auto& match : matches) {
            pairs.insert({match.Home, match.Away});
            playing.insert({match.Home, match.Away});
        }
        CHECK(playing.size() == 20);
    }
    CHECK(pairs.size() == 380);

    Season::FormationClubModel club = season.LIST_FORMATION_CLUB_SEASON_LEAGUE().at(0);
    const auto side = MacthDaySeasonLeagueLogic::SelectPlayerSeasonLeagueForTeam(club);
    CHECK(std::pair{side.ListMain.size(), side.ListSub.size()} == std::pair<std::size_t, std::size_t>{11, 12});
    CHECK(side.ListMain[0]->_position == "GK");
    const int member = club.ListPlayerInClubs.back().Id;
    const PlayersUse novice = *MacthDaySeasonLeagueLogic::RaisedPlayer({member, 10}),
                     veteran = *MacthDaySeasonLeagueLogic::RaisedPlayer({member, 19});
    CHECK(std::pair{novice.TEAMROLEID, veteran.TEAMROLEID} == std::pair{0, 1});
    CHECK(veteran.OVR > novice.OVR);
    for (auto& player : club.ListPlayerInClubs) player.Level = 19;
    CHECK(MacthDaySeasonLeagueLogic::SelectPlayerSeasonLeagueForTeam(club).Cs > side.Cs);
}

TEST_CASE_FIXTURE(SeasonClub, "Season: missed matches are forfeited, also once the clock has gone back") {
    // Days 1 to 3 went by before the first visit and leave the experience at 0.
    const int before = OpenAt(OnDay(4, 10)).DIVISION_PLAYER().CurrentExpDivision;
    CHECK(before == 0);
    const SeasonLeagueDataManager& back = OpenAt(OnDay(6, 10));
    CHECK(Sizes(back) == std::vector{20, 20, 20, 20, 20, 18});
    CHECK(back.LIST_STATISTIC_MATCH_SEASON_LEAGUES().size() == 5);
    for (int day = 1; day <= 5; day++) CHECK(OwnEntry(back, day).Goals() == 0);
    // Just day 4 adds to the experience, because it was current at the last visit; day 5 went by
    // unseen.
    CHECK(back.DIVISION_PLAYER().CurrentExpDivision == OwnEntry(back, 4).Resuilt);

    CHECK(OpenAt(OnDay(6, 14, 5)).PlayMatchOfToday());
    CHECK(OpenAt(OnDay(12, 10)).LIST_MATCH_LEAGUE().size() == 12);
    // Day 6 was played, 9 and 11 were forfeited at the visit on day 12. Setting the clock back
    // into their windows must not reopen them.
    for (const int settled : {6, 9, 11}) CHECK_FALSE(OpenAt(OnDay(settled, 14, 5)).PlayMatchOfToday());
    CHECK(OpenAt(OnDay(12, 14, 5)).PlayMatchOfToday());
}

TEST_CASE_FIXTURE(SeasonClub, "Season: the window opens and shuts by itself, and stays open for a second visit") {
    SeasonLeagueDataManager& season = OpenAt(OnDay(2, 13, 59, 58));
    CHECK_FALSE(season.PlayMatchOfToday());
    Frame::Step(3);
    CHECK(season.IN_TIME_VALID());
    Frame::Step(100);
    // The window opened at 14:00:01 with 1800 s, of which 100 are spent. Loading again must keep
    // that end and not begin the half hour anew, hence 1700.
    season.Load();
    CHECK(season.IN_TIME_VALID());
    CHECK(season.SECOND_REMAIN() == doctest::Approx(1700));
    Frame::Step(24 * 3600);  // asleep into the next one
    CHECK(std::pair{season.CURRENT_MATCH_DAY(), season.IN_TIME_VALID()} == std::pair{3, true});
    // Each call ends the phase under way, whatever the clock says: first day 3's open window, then
    // the wait for day 4, which leaves a full window of 1800 s.
    season.ResetSecondRemain();
    CHECK(std::pair{season.CURRENT_MATCH_DAY(), season.IN_TIME_VALID()} == std::pair{4, false});
    season.ResetSecondRemain();
    CHECK(season.SECOND_REMAIN() == doctest::Approx(1800));
}

TEST_CASE_FIXTURE(SeasonClub, "Season: a restart leaves the day's weather and effects as they were, and another day has its own") {
    const auto shown = [&](DateTime time) {
        const auto& [impact, condition] = OpenAt(time).EXTERNAL_CONDITION_MATCH_DAY();
        return std::tuple{condition.Weather, impact.Attacking, impact.Defending, impact.Creativity, impact.Stamina, impact.Technique};
    };
    std::set<decltype(shown(DateTime()))> days;
    for (int day = 2; day <= 10; day++) {
        const auto morning = shown(OnDay(day, 8));
        CHECK(shown(OnDay(day, 13)) == morning);
        CHECK(shown(OnDay(day, 14, 5)) == morning);
        days.insert(morning);
    }
    CHECK(days.size() > 4);
}

TEST_CASE_FIXTURE(SeasonClub, "Season: a promotion is told once, the experience stops at its top, and forwards score") {
    RateEverybody(300);
    // One point under the top: a win on day 1 would make 1514 and is cut to 1512. Later days add
    // nothing and bring no further promotion.
    SaveExperience(8, 1511);
    const DeckData deck = *DeckPrefers::GetDeckData();
    std::map<int, int> goalsByRole;
    for (int day = 1; day <= 5; day++) {
        SeasonLeagueDataManager& season = OpenAt(OnDay(day, 14, 5));
        REQUIRE(season.PlayMatchOfToday());
        CHECK(season.DIVISION_PLAYER().CurrentExpDivision == 1512);
        for (const auto& goal : OwnEntry(season, day).ScoreInformations)
            for (const auto& player : deck.ListMain)
                if (player->_id == goal.Id) goalsByRole[player->_role]++;
        // From here on season is gone. TakePromotion uses the news up, so its second call gives
        // false on day 1 too.
        SeasonLeagueDataManager& later = OpenAt(OnDay(day, 20));
        CHECK(later.TakePromotion() == (day == 1));
        CHECK_FALSE(later.TakePromotion());
    }
    // Needs a goal by someone in the line-up; on an empty map max_element gives the end, which
    // must not be dereferenced.
    const auto best = std::ranges::max_element(goalsByRole, {}, [](const auto& goals) { return goals.second; });
    CHECK(best->first == ERole::CF);
    const int scorer = OwnEntry(*SeasonLeagueDataManager::Instance, 5).ScoreInformations.at(0).Id;
    Database::Execute("UPDATE PlayersUse SET OVR = 102 WHERE ID = ?", scorer);  // trained since he was signed
    CHECK(SeasonLeagueDataManager::Instance->Scorer(scorer, Season::userClub)->OVR == 102);
    CHECK_FALSE(SeasonLeagueDataManager::Instance->Scorer(123456, Season::userClub).has_value());
}

TEST_CASE_FIXTURE(SeasonClub, "Season: a short line-up plays, and an unreadable start begins a season") {
    DeckData deck = *DeckPrefers::GetDeckData();
    deck.ListMain.resize(2);
    DeckPrefers::SaveDeckData(deck);
    RateEverybody(300);
    JsonDataManager::Instance->SaveDataJsonFileByType(Season::TimeLifeSeasonLeague{.StartDay = "soon"}, TypeJsonData::TimeLifeSeasonLeague);
    // As the start cannot be read, this day becomes the first: one recorded day and not nine.
    // 14:29 is still inside the window, so the match can be played.
    SeasonLeagueDataManager& season = OpenAt(OnDay(9, 14, 29));
    REQUIRE(season.PlayMatchOfToday());
    CHECK(Sizes(season) == std::vector{20});
    CHECK(OwnEntry(season, 1).Goals() > 0);
}

TEST_CASE("Season: a kill leaves results, statistics and the division's points together") {
    constexpr int lives = 3, daysOfLife = 3;
    int played = 0;
    {
        SeasonClub club;
        club.OpenAt(OnDay(1, 10));
        SeasonLeagueDataManager::Instance->object().Destroy();
        Storage::Close();
    }
    KillAndCheck(
        lives, 60,
        [&](const std::function<void()>& begin) {
            Storage::SetFolder(".");
            SeasonClub club;
            // Goes on after the last day that the check found. begin is called once the first day
            // is committed, so each life leaves at least one day more, on which played >= lives
            // rests.
            for (int day = played + 1; day <= played + daysOfLife; day++) {
                club.OpenAt(OnDay(day, 14, 10)).PlayMatchOfToday();
                Storage::CommitFrame();
                if (day == played + 1) begin();
            }
        },
        [&] {
            Storage::SetFolder(".");
            SeasonClub club;
            // A day that is recorded already, so that looking settles nothing.
            SeasonLeagueDataManager& season = club.OpenAt(OnDay(1, 10));
            // No day is left out, so the three grow in step: one statistic for each match, and the
            // experience, begun at 0, equals the league points.
            const auto table = SeasonTables::Clubs(season.LIST_MATCH_LEAGUE());
            const ClubPointMatch& own = *std::ranges::find(table, Season::userClub, &ClubPointMatch::Id);
            played = own.Mp;
            CHECK(std::ssize(season.LIST_STATISTIC_MATCH_SEASON_LEAGUES()) == played);
            CHECK(season.DIVISION_PLAYER().CurrentExpDivision == own.Points);
            season.object().Destroy();
            Storage::Close();
        });
    CHECK(played >= lives);
}

TEST_CASE_FIXTURE(SeasonClub, "Season: a whole one adds up, and its table stays until the next one's first window") {
    const int earned = PlaySeason(*this, 1, 20);
    for (const DateTime between : {OnDay(39, 10), OnDay(45, 20)}) {
        const SeasonLeagueDataManager& last = OpenAt(between);
        CHECK(std::tuple{last.IsOver(), last.NextToPlay(), Sizes(last)} == std::tuple{true, 1, std::vector(38, 20)});
    }
    // A season begins with the first window in which the game is open, here on day 46 and not 39.
    // Only then do the first nine results replace the old table; the experience is carried over.
    SetDeviceTo(OnDay(46, 14));
    Frame::Step(1);
    const SeasonLeagueDataManager& next = *SeasonLeagueDataManager::Instance;
    CHECK(next.IN_TIME_VALID());
    SeasonLeagueDataManager::Instance->Load();
    CHECK(std::pair{next.CURRENT_MATCH_DAY(), Sizes(next)} == std::pair{1, std::vector{18}});
    CHECK(next.LIST_STATISTIC_MATCH_SEASON_LEAGUES().empty());
    CHECK(next.DIVISION_PLAYER().CurrentExpDivision == earned);
}

TEST_CASE_FIXTURE(SeasonClub, "Season: two whole ones with a restart on every day" * doctest::skip()) {
    // The initialisers run from left to right, so the first season is over before the second
    // starts. At 3 points for each of 33 counted days, both give at most 198, far below the cap of
    // 1512 that would break the sum.
    const int first = PlaySeason(*this, 1, 1), second = PlaySeason(*this, 39, 1);
    CHECK(SeasonLeagueDataManager::Instance->DIVISION_PLAYER().CurrentExpDivision == first + second);
    MESSAGE("points: ", first, " and ", second);
}

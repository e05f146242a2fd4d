/*
 * Plays a season match on paper from two strengths. Situations of random length are strung
 * together until the clock passes 90 minutes, and the gap in strength weighs what each one brings.
 * The goals go into the two score lists, and only afterwards are the match figures stepped, once
 * for each situation. All of it draws from one stream, so the order of the draws shapes the
 * result.
 */
#include "leagues/season/rules/GenerateResuiltMatchSeasonLeague.h"

#include "base/Random.h"
#include "base/Saturate.h"

namespace {

// The repeats act as weights: of the eleven entries five are 8, three are 9, two are 10 and one is
// 3.
constexpr std::array _positionGoalPlayer{8, 9, 8, 8, 10, 8, 10, 8, 3, 9, 9};
// Minutes.
constexpr std::array _listLengthAnimation{7.54f, 8.12f, 7.95f, 8.76f, 7.63f, 9.10f, 8.34f, 7.89f, 9.48f, 8.05f,
                                          7.58f, 9.24f, 8.67f, 7.82f, 9.02f, 8.91f, 7.50f, 9.35f, 8.29f, 7.60f};

RandomStream& MatchChance() { return Random("season match"); }

}  // namespace

int GenerateResuiltMatchSeasonLeague::GetSituation(int diff) { return Situations::GetSituation(diff, MatchChance().Between(1, 100)); }

ResultSeasonLeagueOnCalculate GenerateResuiltMatchSeasonLeague::CalculateAllSituationsMatchSeasonLeague(int homeCs, int awayCs) {
    RandomStream& random = MatchChance();
    const bool homeIsGreater = homeCs >= awayCs;
    // The greater strength comes first, so the gap isn't negative; with equal strengths the home
    // side counts as the favourite.
    const int gap = SaturatedDifference(std::max(homeCs, awayCs), std::min(homeCs, awayCs));
    ResultSeasonLeagueOnCalculate result;
    int situations = 0;
    // The clock is tested before a situation, not after it, so the one that passes the 90th minute
    // still counts and its goal bears a minute above 90.
    for (int seconds = 0; result.MinutesMatch <= 90; situations++) {
        const float length = random.Pick(_listLengthAnimation), whole = std::floor(length);
        // A length of 7.54 is 7 minutes and 0.54 * 60 = 32 whole seconds, 452 seconds in all.
        seconds += 60 * static_cast<int>(whole) + static_cast<int>((length - whole) * 60);
        result.MinutesMatch = seconds / 60;
        result.SecondsMatch = seconds % 60;
        const int situation = GetSituation(gap);
        if (situation != favouriteScores && situation != underdogScores) continue;
        // Home scores when the favourite does and is at home, or when the underdog does and the
        // favourite is away.
        auto& goals = (situation == favouriteScores) == homeIsGreater ? result.ListHomeScore : result.ListAwayScore;
        goals.push_back({result.MinutesMatch, random.Pick(_positionGoalPlayer)});
    }
    while (situations-- > 0) result.StatisticMatchSeasonLeague.Step(homeIsGreater, random);
    return result;
}

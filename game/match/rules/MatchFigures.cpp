/*
 * Draws the statistics of both sides round by round, for a single set shared through Current.
 * Passes are added in each round, and most other figures are derived from them in a chain, so the
 * order of the calls in Step matters.
 */
#include "match/rules/MatchFigures.h"

#include "base/Random.h"

MatchFigures& MatchFigures::Current() {
    static MatchFigures figures;
    return figures;
}

void MatchFigures::Step(bool homeIsGreater, RandomStream& chance) {
    struct Side {
        SideFigures& own;
        const SideFigures& other;
        bool greater;
    };
    struct Range {
        float lowest, highest;
    };
    const std::array sides{Side{home, away, homeIsGreater}, Side{away, home, !homeIsGreater}};
    // Takes a random share of the base figure, without its fraction, and never lets a figure fall:
    // 100 successful passes at 0.07 give 7 shots, but 8 shown before stay 8. Both sides are done
    // before the next figure, as some bases belong to the other side.
    const auto derive = [&](int SideFigures::*figure, int (*base)(const Side&), Range greater, Range lesser) {
        for (const Side& side : sides) {
            const Range range = side.greater ? greater : lesser;
            const float drawn = static_cast<float>(base(side)) * chance.Between(range.lowest, range.highest);
            side.own.*figure = std::max(side.own.*figure, static_cast<int>(drawn));
        }
    };

    for (const Side& side : sides) side.own.passes += side.greater ? chance.Between(40, 69) : chance.Between(20, 59);
    // Possession is the share of all passes: 300 against 200 gives 60 and 40. Passes were added
    // just above, so the sum isn't 0.
    home.possession = static_cast<int>(100 * static_cast<float>(home.passes) / static_cast<float>(home.passes + away.passes));
    away.possession = 100 - home.possession;
    derive(&SideFigures::successfulPasses, [](const Side& side) { return side.own.passes; }, {0.93f, 0.98f}, {0.9f, 0.95f});
    derive(&SideFigures::shots, [](const Side& side) { return side.own.successfulPasses; }, {0.06f, 0.08f}, {0.03f, 0.07f});
    derive(&SideFigures::shotsOnTarget, [](const Side& side) { return side.own.shots; }, {0.5f, 1}, {0.5f, 1});
    // Corners have no base; a round adds one or none.
    for (const Side& side : sides) side.own.cornerKicks += chance.Below(100) <= (side.greater ? 7 : 2);
    const auto failedPasses = [](const Side& side) { return side.other.passes - side.other.successfulPasses; };
    derive(&SideFigures::interceptions, failedPasses, {0.2f, 0.4f}, {0.3f, 0.5f});
    derive(&SideFigures::tackles, [](const Side& side) { return side.own.interceptions; }, {0.4f, 0.6f}, {0.2f, 0.4f});
    derive(&SideFigures::saves, [](const Side& side) { return side.other.shotsOnTarget; }, {0.4f, 0.6f}, {0.5f, 0.7f});
}

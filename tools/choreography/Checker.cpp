/*
 * Samples the tracks of a clip at each tick up to the cut and measures the dots, then tests the
 * ball's keys and the story's events against these samples. Breaches are collected by their text
 * in a set, so one that recurs at many ticks counts once, and none ends the check early. The clip
 * must have been filmed first, since the tracks need keys.
 */
#include "Checker.h"

#include "Tactics.h"

Report Check(const Clip& clip) {
    Report report;
    const int cut = clip.story.cut;
    Motion shown(cut + 1);
    for (int t = 0; t <= cut; ++t)
        for (int i = 0; i < 24; ++i) shown[t][i] = clip.tracks[i].At(t);
    const auto nearest = [&](int t) {  // to the ball, and how near
        std::pair<double, int> best{1e9, -1};
        for (int i = 0; i < 22; ++i) best = std::min(best, {Length(shown[t][i] - shown[t][Ball]), i});
        return best;
    };
    const auto fault = [&](bool wrong, const std::string& what) {
        if (wrong) report.faults.insert(what);
    };

    for (int t = 0; t <= cut; ++t) {
        int outside = 0;
        for (int i = 0; i < 22; ++i) {
            const Vec now = shown[t][i];
            for (int j = i + 1; j < 22; ++j) report.room = std::min(report.room, Length(now - shown[t][j]));
            outside += std::abs(now.x) > goalLine || std::abs(now.y) > sideLine;
            if (t < 10) continue;
            report.speed = std::max(report.speed, Length(now - shown[t - 5][i]) / .5);
            // The second difference over steps of half a second: places 0, 10 and 30 in a row give
            // 10 / .25 = 40.
            report.effort = std::max(report.effort, Length(now - shown[t - 5][i] * 2 + shown[t - 10][i]) / .25);
        }
        fault(outside > 1, "more than the taker left the pitch");
    }
    fault(report.room < dot - 2, "dots overlap");
    fault(report.speed > 95, "somebody runs too fast");
    fault(report.effort > 95, "somebody starts too fast");

    // The ball turns and speeds up only where somebody is, or at a post, and it rolls through nobody.
    const std::vector<Key>& ball = clip.tracks[Ball].keys;
    for (size_t k = 1; k + 1 < ball.size(); ++k) {
        const int t = ball[k].at;
        const Vec in = (ball[k].value - ball[k - 1].value) * (second / (t - ball[k - 1].at));
        const Vec out = (ball[k + 1].value - ball[k].value) * (second / (ball[k + 1].at - t));
        // A change that needs nobody: a ball at 100 before the key may have just under 115 after
        // it, if it turns by less than about 22 degrees.
        const bool slows = Length(out) < 15 || (Length(out) < Length(in) * 1.1 + 5 && Dot(Unit(in), Unit(out)) > .93);
        fault(!slows && nearest(t).first > 52 && std::abs(std::abs(ball[k].value.x) - goalLine) > 8, "nobody moved the ball");
        // Only a ball on the ground can hit somebody. Two ticks at either end are left out, since
        // whoever plays or gets the ball is near it there.
        if (Length(out) > 100 && shown[t + 1][Size].x == 100)
            for (int s = t + 2; s < ball[k + 1].at - 1; ++s) fault(nearest(s).first < 30, "the ball runs through somebody");
    }

    int goals = 0, notices = 0, shot = 0;
    for (const Event& event : clip.story.events) {
        fault(event.at < 0 || event.at >= cut, "an event is never reached");
        notices += event.call == "ShowNotice";
        if (event.call == "SoundShot") shot = event.at;
        if (event.call != "SoundGoal") continue;
        ++goals;
        fault(cut - event.at < 4 * second, "no time to celebrate");
        // Film has moved an away clip's side to the dots from 11 on, so scorer 9 is dot 20 there.
        // The shot is the last one listed before this goal.
        fault(nearest(shot).second != clip.story.scorer + 11 * clip.away, "another one scored");
        for (int t = event.at; t <= cut; ++t)
            fault(shown[t][Ball].x * (clip.away ? -1 : 1) < goalLine + 5 || std::abs(shown[t][Ball].y) > post - 8,
                  "the ball isn't in the net");
    }
    fault(goals != clip.goal, "wrong number of goals");
    fault(notices != (clip.story.notice > 0), "a notice without a kind, or a kind without a notice");
    return report;
}

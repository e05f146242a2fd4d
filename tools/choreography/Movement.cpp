/*
 * Computes where the dots and the ball are at each tick up to the cut. Walk moves the men tick by
 * tick from their marks and the tactics, Roll ties the ball to them along the legs, and MakeRoom
 * pushes overlapping dots apart over the whole clip. The push moves the men the ball was tied to,
 * so Roll runs a second time, while its first run gives MakeRoom a ball to clear the way for.
 */
#include "Movement.h"

namespace {

// Everybody goes where he wants to be, as fast as people can, and is at his marks in time.
Motion Walk(const Story& story) {
    Motion motion(story.cut + 1);
    Tactics tactics(story);
    Frame at{}, speed{};
    for (int t = 0; t <= story.cut; ++t) {
        tactics.Think(t, at, speed);
        // At the first tick everybody simply stands where he wants to be, so Think has to come
        // first.
        if (t == 0) at = tactics.want;
        motion[t] = at;
        const double calm = Rise(0, 12, story.cut - t);  // all stand still when the clip is cut
        for (int i = 0; i < 22; ++i) {
            const Mark* mark = nullptr;
            for (const Mark& m : story.marks)
                if (m.player == i && m.at > t && (!mark || m.at < mark->at)) mark = &m;
            // A man who would be offside at his mark holds back until the ball is played to him;
            // 99 then stands for no hurry.
            const bool early = mark && t < mark->played && Length(tactics.Onside(i, mark->place) - mark->place) > 1;
            const double left = mark && !early ? (mark->at - t) / second : 99;
            // With 3 seconds left and 130 units to go he starts now, since (3 - 1) * 52 = 104 is
            // less.
            if (left < 1.6 || (left < 99 && Length(mark->place - at[i]) > (left - 1) * 52)) {  // time to go: a cubic ends there in time
                const double u = 1 / second / left, u2 = u * u, u3 = u2 * u;
                const Vec from = at[i], to = mark->place, v = speed[i] * left, w = mark->speed * left;
                // Worked out anew at each tick from where he is. One tick takes the share u of the
                // time left; at the last one it is 1, which puts him exactly on the mark with its
                // speed.
                at[i] = from * (2 * u3 - 3 * u2 + 1) + v * (u3 - 2 * u2 + u) + to * (3 * u2 - 2 * u3) + w * (u3 - u2);
                speed[i] = ((from - to) * (6 * u2 - 6 * u) + v * (3 * u2 - 4 * u + 1) + w * (3 * u2 - 2 * u)) * (1 / left);
                continue;
            }
            const Vec gap = tactics.want[i] - at[i];
            Vec go = Unit(gap) * (Length(gap) < 8 ? 0 : std::min(Length(gap) * 1.1, tactics.top[i]));
            for (int j = 0; j < 22; ++j) {  // around whoever stands in the way
                const Vec between = at[j] - at[i], closing = speed[i] - speed[j];
                if (j == i || Length(between) > 160) continue;
                // When the two will be closest, in seconds; the 1 avoids a division by zero if
                // they move alike.
                const double soon = std::clamp(Dot(between, closing) / (Dot(closing, closing) + 1), 0., 1.5);
                const double room = j == story.At(t).player ? 72 : 60;
                const Vec past = between - closing * soon, miss = Length(past) < 3 ? Vec{closing.y + 1, -closing.x} : past;
                go = go - Unit(miss) * (std::max(0., room - Length(miss)) * 1.4 / (soon + .7));
            }
            const Vec change = Unit(go) * std::min(Length(go), tactics.top[i]) * calm - speed[i];
            speed[i] = speed[i] + Unit(change) * std::min(Length(change), 50 / second);
            at[i] = Inside(at[i], at[i] + speed[i] * (1 / second));
        }
    }
    return motion;
}

// The ball lies a foot before its owner and turns around him from where it came to where it goes; between two it flies.
void Roll(const Story& story, Motion& motion) {
    for (Frame& frame : motion) frame[Size].x = 100;
    Vec last = story.legs[0].from, face;
    for (size_t k = 0; k < story.legs.size(); ++k) {
        const Leg &leg = story.legs[k], &next = story.legs[std::min(k + 1, story.legs.size() - 1)];
        const int end = std::min(leg.end, story.cut);
        if (leg.way == Way::Feet) {
            const Vec run = Length(leg.to - leg.from) > 5 ? Unit(leg.to - leg.from) : Vec{};
            const Vec out = Length(next.to - leg.to) > 5 ? Unit(next.to - leg.to) : run;
            if (k == 0) face = out;
            for (int t = leg.start; t <= end; ++t) {  // pushed ahead and caught up with, the more the faster he runs
                const Vec at = motion[t][leg.player], step = at - motion[std::max(0, t - 1)][leg.player];
                last = motion[t][Ball] = at + face * (foot + (1 - std::cos((t - leg.start) * .8)) * std::min(1.2 * Length(step), 7.));
                // Turns 35 percent of the way at each tick. The tiny addend helps when the ball
                // must go to the exact opposite side, where mixing alone would only shorten the
                // vector and Unit restore it.
                face = Unit(Mix(face, leg.end - t < 5 || Length(run) < .1 ? out : run, .35) + Vec{1e-3, 1e-3});
            }
            continue;
        }
        const Vec from = last, run = next.way == Way::Feet && Length(next.to - next.from) > 5 ? Unit(next.to - next.from) * 1.1 : Vec{};
        // The 1.1 outweighs the direction the ball comes from: for a man running straight away
        // from it, -1 + 1.1 leaves .1 ahead, so he takes it in front of him and the sum doesn't
        // vanish.
        face = Unit(Unit(from - leg.to) + run);
        const Vec to = leg.way == Way::Rest                    ? last
                       : leg.player < 0 || leg.end > story.cut ? leg.to
                                                               : motion[leg.end][leg.player] + face * foot;
        const Vec bend = Vec{from.y - to.y, to.x - from.x} * ((to.y > from.y) == (to.x > from.x) ? -.12 : .12);
        // The leg before has already set the tick they share, so only the first leg writes its own
        // start.
        for (int t = leg.start + (k > 0); t <= end; ++t) {
            const double s = double(t - leg.start) / (leg.end - leg.start), arc = leg.way == Way::Air ? 4 * s * (1 - s) : 0;
            // A ball on the ground slows from 1.35 to .65 times its mean speed and still arrives
            // in time, as 1.35 - .35 = 1.
            last = motion[t][Ball] = Mix(from, to, leg.way == Way::Ground ? s * (1.35 - .35 * s) : s) + bend * arc;
            motion[t][Size].x = 100 + arc * std::clamp(Length(to - from) / 6, 25., 65.);
        }
    }
    for (int t = story.legs.back().end; t <= story.cut; ++t) motion[t][Ball] = last;
}

// How far a dot steps aside so that another thing, which moves past it, has room.
Vec Aside(Vec gap, Vec motion, double room) {
    if (Length(gap) >= room) return {};
    if (Length(motion) < 1.5) return (Length(gap) < 1 ? Vec{0, 1} : Unit(gap)) * (room - Length(gap));
    const Vec way = Unit(motion), across{-way.y, way.x};
    const double along = Dot(gap, way), aside = Dot(gap, across);
    // Makes up what is missing, across the way only: with room 50, 30 along and 10 aside, that is
    // sqrt(2500 - 900) - 10 = 30 units.
    return across * ((aside < 0 ? -1 : 1) * (std::sqrt(std::max(0., room * room - along * along)) - std::abs(aside)));
}

void Soften(Motion& motion, int reach) {  // twice the mean over the neighbours in time
    const int last = int(motion.size()) - 1;
    for (int pass = 0; pass < 2; ++pass) {
        // Reads from a copy, or values already averaged would leak into the next ticks.
        const Motion raw = motion;
        for (int t = 0; t <= last; ++t)
            for (int i = 0; i < 22; ++i) {
                Vec sum;
                for (int k = -reach; k <= reach; ++k) sum = sum + raw[std::clamp(t + k, 0, last)][i];
                motion[t][i] = sum * (1. / (2 * reach + 1));
            }
    }
}

// Parts the finished ways where dots would overlap or the ball would run through one.
void MakeRoom(const Story& story, Motion& motion) {
    const int last = story.cut;
    Motion push(last + 1), freedom(last + 1);  // in x: those at the ball give way least
    for (int t = 0; t <= last; ++t) {
        freedom[t].fill({1, 0});
        for (const Mark& mark : story.marks) {
            double& free = freedom[t][mark.player].x;
            free = std::min(free, .25 + .75 * Rise(0, 10, std::abs(t - mark.at)));
        }
        if (const Leg& leg = story.At(t); leg.way == Way::Feet) freedom[t][leg.player].x = .25;
    }
    for (double worst = 9, round = 0; worst > 2 && round < 120; ++round) {
        worst = 0;
        for (int t = 0; t <= last; ++t) {
            push[t].fill({});
            const Frame &at = motion[t], &before = motion[std::max(0, t - 1)], &after = motion[std::min(last, t + 1)];
            const Leg& leg = story.At(t);
            const bool rolls = (leg.way == Way::Ground || leg.way == Way::Shot) && t < leg.end;
            for (int i = 0; i < 22; ++i) {
                for (int j = i + 1; j < 22; ++j) {
                    const double room = leg.way == Way::Feet && (i == leg.player || j == leg.player) ? 64 : 57;
                    const Vec gap = at[i] - at[j];
                    if (std::abs(gap.x) >= room || std::abs(gap.y) >= room) continue;
                    const Vec aside = Aside(gap, (after[i] - after[j] - before[i] + before[j]) * .5, room);
                    // Between a man with .25 and one with 1, the first takes .25 / 1.25 = .2 of
                    // the step. Freedom counts again when the push is applied, so he hardly moves.
                    const double share = freedom[t][i].x / (freedom[t][i].x + freedom[t][j].x);
                    push[t][i] = push[t][i] + aside * share;
                    push[t][j] = push[t][j] - aside * (1 - share);
                    worst = std::max(worst, Length(aside));
                }
                // Men at their marks are left out: they are meant to be near the ball.
                if (rolls && freedom[t][i].x > .6) push[t][i] = push[t][i] + Aside(at[i] - at[Ball], (before[Ball] - after[Ball]) * .5, 50);
            }
        }
        Soften(push, 5);
        // Applied only after all ticks are measured, so each round judges one state of the motion.
        for (int t = 0; t <= last; ++t)
            for (int i = 0; i < 22; ++i) motion[t][i] = Inside(motion[t][i], motion[t][i] + push[t][i] * freedom[t][i].x * 1.2);
    }
    Soften(motion, 4);
}

}  // namespace

Motion Act(const Story& story) {
    Motion motion = Walk(story);
    Roll(story, motion);
    MakeRoom(story, motion);
    Roll(story, motion);
    return motion;
}

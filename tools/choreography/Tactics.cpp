/*
 * Turns the story and the present places into a wanted place and a top speed for each player.
 * Think must run tick by tick from 0, because possession, the eased share, the presser and the
 * places at the goal carry over from earlier ticks. It starts from the formation and lets marking,
 * pressing, clear lanes and set pieces change it in turn, each step overriding the one before,
 * until the offside line has the last word. Tick 0 and the time after a goal take paths of their
 * own.
 */
#include "Tactics.h"

#include <functional>
#include <set>

#include "Shape.h"

// The bounds widen to where he stands: from x 600 a wish for 620 stays at 600, while 590 is
// granted. From inside, the limits are 582 and 294.
Vec Inside(Vec from, Vec to) {
    constexpr double x = goalLine - 20, y = sideLine - 24;
    return {std::clamp(to.x, std::min(from.x, -x), std::max(from.x, x)), std::clamp(to.y, std::min(from.y, -y), std::max(from.y, y))};
}

void Tactics::Think(int t, const Frame& at, const Frame& speed) {
    // Only a leg at somebody's feet changes possession, so a pass under way still belongs to the
    // side that played it.
    if (const Leg& leg = story.At(t); leg.way == Way::Feet) has = leg.player / 11;
    way = has ? -1 : 1, goal = {way * goalLine, 0}, here = story.Ball(t);
    // At most .07 a tick, so a change of possession takes 15 ticks to turn both formations round.
    share = t ? share + std::clamp(has - share, -.07, .07) : has;
    if (t == 0) return Begin();
    const Vec soon = story.Ball(t + 10), late = story.Ball(std::max(0, t - 2));  // attackers foresee, defenders follow
    for (int i = 0; i < 22; ++i) {
        const double attack = i / 11 ? share : 1 - share;
        want[i] = PlaceOf(i, Mix(late, soon, attack), attack) + story.habits[i] * (i % 11 > 0);
    }
    top.fill(t > story.over ? 38 : 72);
    if (story.goal >= 0 && t > story.goal) return Cheer(t, at);
    MarkMen(t, at, speed);
    if (story.At(t).way != Way::Rest) Press(t, at);
    KeepClear(t, at);
    if (t > story.setStart && t < story.setEnd && story.set >= Story::FreeKick) Line();
    std::array<double, 11> depth;  // the last but one of the other side, or the ball, draws the offside line
    // Measured from where they really are, keeper included. With the two deepest at 580 and 300
    // and the ball at 250, the line is 300 - 12 = 288.
    for (int i = 0; i < 11; ++i) depth[i] = at[(1 - has) * 11 + i].x * way;
    std::nth_element(depth.begin(), depth.begin() + 1, depth.end(), std::greater<>());
    line = std::max(depth[1], here.x * way) - 12;
    for (int i = 0; i < 22; ++i) want[i] = Onside(i, want[i]);
}

Vec Tactics::Onside(int i, Vec place) const {
    return i / 11 == has && i % 11 && i != story.offside ? Vec{way * std::min(place.x * way, line), place.y} : place;
}

void Tactics::Begin() {
    const bool off = story.kickOff;  // otherwise all start a little behind, so that they move at once
    for (int i = 0; i < 22; ++i) {
        const double own = i / 11 ? 1 : -1;
        want[i] = PlaceOf(i, off ? Vec{} : here - Vec{70 * way, 0}, !off && i / 11 == has) + story.habits[i] * (i % 11 > 0);
        if (off) want[i].x = own * std::max(want[i].x * own, 32.);
        if (off && i / 11) want[i] = Unit(want[i]) * std::max(130., Length(want[i]));
        want[i] = Inside({}, want[i]);
    }
    // Last, so that places the story demands at tick 0 beat the formation and the kick-off
    // distances.
    for (const Mark& mark : story.marks)
        if (mark.at == 0) want[mark.player] = mark.place;
}

void Tactics::Cheer(int t, const Frame& at) {  // to the corner flag, and the near ones after him
    // Later ticks measure from this snapshot, so who joins the scorer doesn't change while they
    // run.
    if (t == story.goal + 1) left = at;
    const Vec scorer = at[story.scorer];
    for (int i = 0; i < 22; ++i) {
        const double far = Length(left[i] - left[story.scorer]);
        const auto go = [&](Vec place, double speed) {
            want[i] = place;
            top[i] = speed;
        };
        if (i == story.scorer)
            go({522, left[i].y > 0 ? 266. : -266.}, 86);
        else if (i < 11 && i && far < 330)
            go(scorer + Unit(at[i] - scorer) * 56, 76 - far * .06);
        else if (i != 11)
            go(Mix(left[i], {i < 11 ? -120. : 160., left[i].y}, .5), 30);
    }
}

void Tactics::MarkMen(int t, const Frame& at, const Frame& speed) {  // the nearer to the goal, the closer
    std::set<int> men;
    for (int i = has * 11 + 1; i < has * 11 + 11; ++i)
        if (i != story.At(t).player) men.insert(i);
    // Only slots 1 to 6 mark. At least nine men are there to choose from and each marker removes
    // at most one, so the set never runs empty.
    for (int i = (1 - has) * 11 + 1; i < (1 - has) * 11 + 7; ++i) {
        const auto far = [&](int man) { return Length(at[man] - want[i]); };
        const auto man = std::min_element(men.begin(), men.end(), [&](int a, int b) { return far(a) < far(b); });
        if (far(*man) > 150) continue;
        const Vec there = at[*man] + speed[*man] * .7 + Unit(goal - at[*man]) * 54;
        // With the ball 125 past the middle and the man 100 away, the pull is .75 * .5 * .5, about
        // .19.
        const Vec near = Mix(want[i], there, .75 * Rise(-100, 350, here.x * way) * (1 - far(*man) / 200));
        want[i] = {i % 11 < 5 ? way * std::max(near.x * way, want[i].x * way) : near.x, near.y};  // the last line never steps up
        men.erase(man);
    }
}

void Tactics::Press(int t, const Frame& at) {  // he stands before the goal, but leaves the way that the ball will take
    const Leg& leg = story.At(t);
    const bool held = leg.way == Way::Feet;
    // In flight the receiver is pressed, and next looks one leg further, to where he will play it.
    const Vec feet = held ? story.Ball(std::min(t + 8, leg.end - 1)) : leg.to, next = story.At(held ? leg.end : story.At(leg.end).end).to;
    const Vec there = feet + Unit(Unit(goal - feet) - Unit(next - feet) * .8) * (122 - 60 * Rise(-350, 0, feet.x * way));
    // The present presser counts as 40 nearer, which keeps two men from swapping the job every
    // tick.
    const auto far = [&](int i) { return Length(at[i] - there) - (i == presser ? 40 : 0); };
    int nearest = (1 - has) * 11 + 1;
    for (int i = nearest + 1; i % 11; ++i) nearest = far(i) < far(nearest) ? i : nearest;
    want[presser = nearest] = there;
}

void Tactics::KeepClear(int t, const Frame& at) {  // nobody stands where the ball is about to go
    for (const Leg& leg : story.legs) {
        if (leg.end <= t || leg.start > t + 15 || leg.way == Way::Rest) continue;
        const bool rolls = leg.way == Way::Ground || leg.way == Way::Shot;
        const double room = rolls ? 60 : 85, done = double(t - leg.start) / (leg.end - leg.start);
        const Vec lane = leg.to - leg.from, across = Unit({-lane.y, lane.x});
        for (int i = 0; i < 22; ++i) {
            if (i == leg.player || i % 11 == 0 || (i == presser && !rolls)) continue;
            const Vec out = want[i] - leg.from;
            // A high ball only needs room where it lands. The + 1 avoids dividing by zero when a
            // leg goes nowhere.
            const double along = leg.way == Way::Air ? 1 : std::clamp(Dot(out, lane) / (Dot(lane, lane) + 1), 0., 1.);
            const Vec off = out - lane * along, side = Dot(at[i] - leg.from, across) < 0 ? across * -1 : across;
            const bool waits = rolls && done < along + .1;  // on his side, until it has passed
            // If his wish lies 20 beyond the lane, the waiting man is moved 60 + 20 = 80 and ends
            // 60 off on his own side.
            want[i] = want[i] + (waits ? side : Unit(off)) * std::max(0., room - (waits ? Dot(off, side) : Length(off)));
        }
    }
}

void Tactics::Line() {  // free kick: a wall of four; penalty: all behind the edge of the box
    const Vec aim = Unit(goal + Vec{0, here.y * .2} - here), across{-aim.y, aim.x}, wall = here + aim * 115;
    for (int i = 0; i < 22; ++i) {
        const auto keepOff = [&](Vec from, double room) { want[i] = from + Unit(want[i] - from) * std::max(room, Length(want[i] - from)); };
        if (i % 11 == 0) continue;
        if (story.set == Story::FreeKick) keepOff(wall, 165);
        if (story.set == Story::Penalty) want[i].x = std::min(want[i].x, 390.);
        keepOff(here, 115);
    }
    const double places[] = {29, -29, -86, 86};  // as they come from where they stood
    // After the loop, since keepOff would push these four out of the wall too.
    for (int i = 0; i < 4 && story.set == Story::FreeKick; ++i) want[i + 16] = wall + across * places[i];
}

// What happens in a play: where the ball goes and when, and who has to be there.
// Players 0 to 10 attack to the right, 11 to 21 to the left, each side in the order of roles: keeper first, centre forward last.
#pragma once
#include <array>
#include <string>
#include <vector>

#include "Pitch.h"

enum class Way { Feet, Ground, Air, Shot, Rest };
struct Leg {  // a stretch of the ball's journey
    Way way;
    int start, end;
    Vec from, to;  // places of the player who has it or gets it
    int player;    // or -1
};
struct Mark {  // somebody has to be there then; until the ball is played he stays onside
    int player, at;
    Vec place, speed;
    int played = 0;
};
struct Event {
    int at;
    std::string call;
    int player = -1;  // whom it is about
};
struct Story {
    std::vector<Leg> legs;
    std::vector<Mark> marks;
    std::vector<Event> events;
    std::array<Vec, 22> habits;  // nobody stands exactly where he should
    double length = 0;
    int told = 0, cut = 0, goal = -1, over = 1000;  // ticks; over: the ball is dead and all walk
    int scorer = 10, notice = 0, offside = -1;
    bool kickOff = false;
    enum Set { None, Corner, FreeKick, Penalty } set = None;
    int setStart = 0, setEnd = 0;

    const Leg& At(int t) const {
        return *std::find_if(legs.begin(), std::prev(legs.end()), [&](const Leg& leg) { return t < leg.end; });
    }
    Vec Ball(int t) const {
        const Leg& leg = At(t);
        return Mix(leg.from, leg.to, std::clamp(double(t - leg.start) / (leg.end - leg.start), 0., 1.));
    }
};

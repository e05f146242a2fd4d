// Where everybody wants to be, tick by tick.
#pragma once
#include "Story.h"

enum { Ball = 22, Size };           // the ball grows in the air: Size.x is in per cent
using Frame = std::array<Vec, 24>;  // the players, the ball, its size
using Motion = std::vector<Frame>;  // by tick

// Nobody crosses the lines; who stands outside comes back.
Vec Inside(Vec from, Vec to);

class Tactics {
public:
    explicit Tactics(const Story& story) : story(story) {}
    void Think(int t, const Frame& at, const Frame& speed);
    Vec Onside(int i, Vec place) const;

    Frame want{};
    std::array<double, 22> top{};  // how fast they go there

private:
    void Begin();
    void Cheer(int t, const Frame& at);
    void MarkMen(int t, const Frame& at, const Frame& speed);
    void Press(int t, const Frame& at);
    void KeepClear(int t, const Frame& at);
    void Line();

    const Story& story;
    int has = 0, presser = -1;
    double share = 0, way = 1, line = 0;  // of the second side in the attack; where that goes; the last defender
    Vec here, goal;
    Frame left{};  // where everybody was when the goal fell
};

// A cover with a hole that keeps to one side of the screen. Two of them light the two ends of a drag, and nothing between.
#pragma once
#include "ui/Group.h"

class SideCover : public CutOut {
public:
    Box side;  // in its own space

    void Draw(Painter& painter) override;
    bool IsOpenAt(Vec2 point) override { return side.Contains(point) && CutOut::IsOpenAt(point); }

private:
    REFLECTED
};

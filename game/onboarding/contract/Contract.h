// Where the contract is signed with a finger. After a second of writing, in as many strokes as he likes, the player may go on.
#pragma once
#include "media/Painter.h"
#include "ui/Touch.h"
#include "ui/Widget.h"

class Contract : public Widget, public TouchHandler {
public:
    Contract() { touch = true; }
    void Draw(Painter& painter) override { painter.Triangles(corners, triangles); }

private:
    bool TakesDrag() override { return true; }
    void OnPress(const Touch& finger) override;
    void OnDrag(const Touch& finger) override;
    Vec2 OnPaper(Vec2 point) const;
    void Ink(Vec2 from, Vec2 to);

    Ref<Object> objHint, objContinue;
    std::vector<Corner> corners;
    std::vector<int> triangles;
    Vec2 pen;
    double _timeSign = 0;
    REFLECTED
};

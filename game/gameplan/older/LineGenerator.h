// A pad to draw on with a finger. After the first line it offers to go on.
#pragma once
#include "ui/Layout.h"
#include "ui/Touch.h"

class Line : public Component {
public:
    std::vector<Vec2> points;
    void UpdateLine(Vec2 point);  // too near to the last one it is left out

private:
    Template stroke;
    REFLECTED
};

class LineGenerator : public Component, public TouchHandler {
    void OnPress(const Touch& touch) override;
    void OnMove(const Touch& touch) override;
    void OnRelease(const Touch& touch) override;

    Template pbLine;
    Ref<Object> objContinue;
    Ref<Line> activeLine;
    REFLECTED
};

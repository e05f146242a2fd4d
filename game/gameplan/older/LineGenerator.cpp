/*
 * Turns the path of a finger into a drawn line. A press makes a new Line, moves feed it points,
 * and the release lets go of it and shows objContinue; finished lines stay.
 */
#include "gameplan/older/LineGenerator.h"

COMPONENT(Line, Component, FIELDS(stroke))
COMPONENT(LineGenerator, Component, FIELDS(pbLine, objContinue))

void Line::UpdateLine(Vec2 point) {
    constexpr float nearest = 10;
    const Vec2 from = points.empty() ? point : points.back(), way = point - from;
    const float length = std::hypot(way.x, way.y);
    // The first point skips this test, so a mere tap leaves a dot as wide as it is high.
    if (!points.empty() && length <= nearest) return;
    points.push_back(point);

    Rectangle& piece = stroke.Instantiate(&object())->rect;
    // A way of 30 with a height of 8 gives a width of 38, so neighbouring pieces overlap at their
    // joint.
    piece.SetWidth(length + piece.Height());  // with its round ends
    piece.SetRotation(std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>);
    piece.SetWorldPosition(from + way * 0.5f);
}

void LineGenerator::OnPress(const Touch& touch) {
    activeLine = pbLine.Make<Line>(&object());
    OnMove(touch);
}

void LineGenerator::OnMove(const Touch& touch) {
    if (activeLine) activeLine->UpdateLine(touch.position);
}

void LineGenerator::OnRelease(const Touch&) {
    activeLine = nullptr;
    objContinue->SetActive(true);
}

/*
 * Turns the path of a finger into ink. Each piece of a stroke adds its own small mesh to corners
 * and triangles, which Draw paints as a whole, and pen remembers where the last piece ended so
 * that the next one joins it.
 */
#include "onboarding/contract/Contract.h"

#include "scene/Frame.h"

COMPONENT(Contract, Widget, FIELDS(objHint, objContinue))

Vec2 Contract::OnPaper(Vec2 point) const {
    // Undo brings the touch into the paper's own coordinates, and the clamp holds it at the edge
    // when the finger slides off.
    const Box paper = rect().Bounds();
    const Vec2 own = rect().World().Undo(point), far = paper.corner + paper.size;
    return {std::clamp(own.x, paper.corner.x, far.x), std::clamp(own.y, paper.corner.y, far.y)};
}

void Contract::OnPress(const Touch& finger) {
    objHint->SetActive(false);
    pen = OnPaper(finger.position);
    // With both ends equal the piece is a round dot, so a mere tap leaves ink too.
    Ink(pen, pen);
}

void Contract::OnDrag(const Touch& finger) {
    const Vec2 next = OnPaper(finger.position);
    if (next == pen) return;
    Ink(std::exchange(pen, next), next);
    // Reached just when the point has moved, so holding still doesn't count. Nothing resets the
    // sum between strokes.
    _timeSign += Frame::RealDelta();
    if (_timeSign > 1) objContinue->SetActive(true);
}

// A line with round ends and a soft rim.
void Contract::Ink(Vec2 from, Vec2 to) {
    constexpr int perEnd = 4, around = 2 * perEnd;
    constexpr std::size_t mostCorners = 60'000;  // a minute of scribbling
    constexpr float radius = 3.5f, rim = 1.5f, pi = std::numbers::pi_v<float>;
    constexpr Color ink{0x1e, 0x3f, 0x8f}, none{0x1e, 0x3f, 0x8f, 0};
    // Each piece adds 16 corners, so ink stops after about 3,750 pieces. What is drawn stays, and
    // the time in OnDrag still counts.
    if (corners.size() > mostCorners) return;

    const int first = static_cast<int>(corners.size());
    const float heading = std::atan2(to.y - from.y, to.x - from.x);
    for (int i = 0; i < around; i++) {
        const bool isAhead = i < perEnd;
        // Four points, 60 degrees apart, go round the far end from -90 to 90 degrees off the
        // heading, and four round the near end from 90 to 270. Together they are a closed outline.
        const float angle = heading + (isAhead ? -pi : pi) / 2 + pi * static_cast<float>(i % perEnd) / (perEnd - 1);
        const Vec2 end = isAhead ? to : from, outward{std::cos(angle), std::sin(angle)};
        corners.push_back({end + outward * radius, ink});
        corners.push_back({end + outward * (radius + rim), none});
        const int here = first + 2 * i, next = first + 2 * ((i + 1) % around);
        // Corners come in pairs, ink at here and clear at here + 1. The first triangle fills the
        // inside as a fan from first, the other two the rim.
        triangles.insert(triangles.end(), {first, here, next, here, here + 1, next + 1, here, next + 1, next});
    }
    Frame::Redraw();
}

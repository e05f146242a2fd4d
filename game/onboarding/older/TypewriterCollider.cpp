/*
 * Compares the body's rectangle with the typewriter's on each update and reports only the changes,
 * as one enter or one exit.
 */
#include "onboarding/older/TypewriterCollider.h"

#include "onboarding/overlay/typewriterUI_v2.h"

COMPONENT(TypewriterCollider, Component, FIELDS(typewriter, body))

// Neither of them is turned.
static bool Overlap(const Rectangle& one, const Rectangle& other) {
    const auto low = [](const Rectangle& rect) { return rect.World().Apply(rect.Bounds().corner); };
    const auto high = [](const Rectangle& rect) { return rect.World().Apply(rect.Bounds().corner + rect.Size()); };
    // Strict comparisons: rectangles that merely share an edge don't overlap.
    return low(one).x < high(other).x && low(other).x < high(one).x && low(one).y < high(other).y && low(other).y < high(one).y;
}

void TypewriterCollider::OnUpdate() {
    // A missing or hidden body counts as not touching, so hiding it during an overlap also raises
    // the exit.
    if (isTouched == (body && body->IsActiveInTree() && Overlap(body->rect, typewriter->rect()))) return;
    isTouched = !isTouched;
    isTouched ? typewriter->OnCollisionEnter() : typewriter->OnCollisionExit();
}

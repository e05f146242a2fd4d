/*
 * Fades in the rows of a list through one sequence, cancelled before each change so that it can't
 * work on rows that are gone.
 */
#include "matchday/result/FadingRows.h"

#include "ui/Group.h"

COMPONENT(FadingRows, Component, FIELDS(rows) OPTIONAL(row, wait, fade, apart))

void FadingRows::Clear() {
    mySequence.Cancel();
    rows->DestroyChildren();
}

void FadingRows::RunAnim() {
    mySequence.Cancel();
    mySequence = Tween::Sequence(*this).Wait(wait);
    // The wait is negative by default, 0.1 - 0.25, so the fades overlap: rows start at 0.75, 0.85
    // and 0.95 seconds.
    for (const auto& child : rows->Children()) mySequence.Append(Tween::Fade(child->Find<Group>(), 1, fade)).Wait(apart - fade);
}

void FadingRows::SkipAnim() {
    mySequence.Cancel();
    for (const auto& child : rows->Children()) child->Find<Group>()->SetOpacity(1);
}

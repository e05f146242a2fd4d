/*
 * Scales or highlights an object while a finger is on it. The handlers can also be called by name
 * from a layout.
 */
#include "shell/older/PressFeedback.h"

#include "ui/Widget.h"

COMPONENT(ButtonScaleOnClick, Component,
          OPTIONAL(from, to, notScale, onPointerDownEvent, onPointerUpEvent) HANDLERS(OnPointerDown, OnPointerUp))
COMPONENT(OnClickScaleCtrler, Component, HANDLERS(ClickOn, ClickOff))
COMPONENT(ClickCardInSquadlist, Component, FIELDS(imageObject) HANDLERS(ToggleImage))

void ButtonScaleOnClick::OnStart() { rect().SetScale(from); }
void ButtonScaleOnClick::OnPointerDown() {
    if (!notScale) rect().SetScale(to);
    // Raised even with notScale, which turns off the scaling alone.
    onPointerDownEvent.Raise();
}
void ButtonScaleOnClick::OnPointerUp() {
    if (!notScale) rect().SetScale(from);
    onPointerUpEvent.Raise();
}

// Flag and object are set together, since OnRelease relies on the flag to know whether there is a
// highlight to hide.
void ClickCardInSquadlist::OnStart() { imageObject->SetActive(isImageActive = false); }
void ClickCardInSquadlist::ToggleImage() { imageObject->SetActive(isImageActive = !isImageActive); }

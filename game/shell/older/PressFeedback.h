// Small answers to a finger. Each sits on an object whose widget takes touches.
#pragma once
#include "base/Event.h"
#include "scene/Component.h"
#include "ui/Touch.h"

// Grows while it is pressed.
class ButtonScaleOnClick : public Component, public TouchHandler {
public:
    void OnPointerDown();
    void OnPointerUp();

private:
    void OnStart() override;
    void OnPress(const Touch&) override { OnPointerDown(); }
    void OnRelease(const Touch&) override { OnPointerUp(); }
    Vec2 from{1, 1}, to{1.15f, 1.15f};
    bool notScale = false;  // only hand on the events
    Event<> onPointerDownEvent, onPointerUpEvent;
    REFLECTED
};

class OnClickScaleCtrler : public Component {
public:
    void ClickOn() { rect().SetScale(0.9f); }
    void ClickOff() { rect().SetScale(1); }
    REFLECTED
};

// Shows its highlight while it is pressed.
class ClickCardInSquadlist : public Component, public TouchHandler {
public:
    void ToggleImage();

private:
    void OnStart() override;
    void OnPress(const Touch&) override { ToggleImage(); }
    void OnRelease(const Touch&) override {
        if (isImageActive) ToggleImage();
    }
    Ref<Object> imageObject;
    bool isImageActive = false;
    REFLECTED
};

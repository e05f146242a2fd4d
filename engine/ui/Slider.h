// A value that a finger sets. Its children named "fill" and "handle" follow it.
//
//     <Slider class="track" min="0" max="1" change="SetVolume" width="400" height="20">
//         <Image name="fill" class="bar"/> <Image name="handle" class="handle" width="56" height="56"/>
//     </Slider>
#pragma once
#include "base/Event.h"
#include "ui/Image.h"
#include "ui/Touch.h"

class Slider : public Image, public TouchHandler {
public:
    Slider() { touch = true; }
    float Value() const { return value; }
    void SetValue(float to);  // raises the change event if it differs
    // The value is brought inside; an end below the start counts as the start.
    void SetRange(float from, float to);
    Event<float> onChange;

    void Arrange() override;
    Box TouchArea() override { return FingerSized(rect().Bounds()); }
    bool TakesDrag() override { return true; }
    void OnPress(const Touch& touch) override { Follow(touch); }
    void OnDrag(const Touch& touch) override { Follow(touch); }

private:
    REFLECTED
    void Follow(const Touch& touch);

    Event<float> change;
    float value = 0, min = 0, max = 1;
    bool whole = false;  // only whole numbers
};

// Takes taps. The layout's handlers and those of the code are two lists, so that code can clear its own.
#pragma once
#include "base/Event.h"
#include "ui/Touch.h"
#include "ui/Widget.h"

class Button : public Widget, public TouchHandler {
public:
    Button() { touch = true; }
    Event<> onClick;

    // One that isn't responsive still catches touches, and does nothing.
    void SetResponsive(bool value) { responsive = value; }
    bool IsResponsive() const { return responsive; }
    bool IsPressed() const { return pressed; }
    void Click();  // as if it was tapped
    Box TouchArea() override;

protected:
    virtual void PressChanged() {}

private:
    void OnPress(const Touch&) override;
    void OnRelease(const Touch&) override;
    void OnTap(const Touch&) override { Click(); }

    Event<> click, press, release;  // the layout's
    bool responsive = true, pressed = false;
    REFLECTED
};

// An image that takes taps. The layout's handlers and those of the code are two lists, so that code can clear its own.
// Its `text` or `key` in a layout makes its first child, a Text of the class `label`.
//
//     <Button class="yellow" text="Play" click="OnPlay"/>
//     button->onClick.Add(*this, [this] { Sell(); });
#pragma once
#include "base/Event.h"
#include "ui/Image.h"
#include "ui/Touch.h"

class Text;

class Button : public Image, public TouchHandler {
public:
    Button() { touch = true; }
    Event<> onClick;

    // One that isn't responsive still catches touches, and does nothing. With an edge it turns gray.
    void SetResponsive(bool value);
    bool IsResponsive() const { return responsive; }
    void Click();  // as if it was tapped
    Ref<Text> Label() const;
    void SetLook(std::string_view themeClass);

    void Draw(Painter& painter) override;
    Box TouchArea() override { return FingerSized(rect().Bounds()); }

private:
    void OnPress(const Touch&) override;
    void OnRelease(const Touch&) override;
    void OnTap(const Touch&) override { Click(); }
    void PressChanged();
    float Sink();
    static const ShapeStyle& Gray();

    Event<> click, press, release;  // the layout's
    bool responsive = true, pressed = false;
    double changed = -1;  // when it was pressed or let go
    REFLECTED
};

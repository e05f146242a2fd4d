// An image that takes taps. Its `text` or `key` in a layout makes its first child, a Text of the class `label`.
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
    // Listeners of the layout come first; code clears only its own.
    Event<> onClick;
    // One that doesn't respond still catches taps. Raised ones turn gray.
    void SetResponsive(bool value);
    bool IsResponsive() const { return responsive; }
    void Click();  // as a tap does
    Ref<Text> Label() const;
    void SetLook(std::string_view themeClass);

    void Draw(Painter& painter) override;
    Box TouchArea() override;
    void OnPress(const Touch& touch) override;
    void OnRelease(const Touch& touch) override;
    void OnTap(const Touch& touch) override;

private:
    REFLECTED
    float Sink();
    Event<> click, press, release;
    bool responsive = true;
    std::string label;  // the class of its text
    bool down = false;
    double changed = -1;  // when it was pressed or let go
};

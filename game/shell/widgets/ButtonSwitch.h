// The seven looks of a button whose state changes. They change its colours only: not its size, nor whether it takes taps.
//
//     <Button class="yellow" component="ButtonSwitch" field="btnClaim" key="Claim" click="Claim"/>
#pragma once
#include "ui/Button.h"
#include "ui/Text.h"

class ButtonSwitch : public Component {
public:
    void SwitchToGray() { Show("gray", false); }
    void SwitchToBlue() { Show("blue", true); }
    void SwitchToYellow() { Show("yellow", true); }
    void SwitchToGreen() { Show("green", true); }
    void SwitchToRed() { Show("red", true); }
    void SwitchToOpacity() { Show("ghost", false); }
    void SwitchtoWhite() { Show("white", false); }

    Ref<Button> GetButton() const { return Find<Button>(); }
    Ref<Text> Label() const { return tmpButton ? tmpButton : GetButton()->Label(); }

private:
    void Show(const std::string& look, bool hasEffect);

    Ref<Text> tmpButton;          // a label that isn't the button's own child
    Ref<Text> tmpAmount;          // a price beside it
    Ref<Object> objFx, objOther;  // shown with the bright looks
    REFLECTED
};

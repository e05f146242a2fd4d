/*
 * Gives the button's image a named look and copies the matching text colour to its label and
 * price.
 */
#include "shell/widgets/ButtonSwitch.h"

COMPONENT(ButtonSwitch, Component,
          OPTIONAL(tmpButton, tmpAmount, objFx, objOther)
              HANDLERS(SwitchToGray, SwitchToBlue, SwitchToYellow, SwitchToGreen, SwitchToRed, SwitchToOpacity, SwitchtoWhite))

void ButtonSwitch::Show(const std::string& look, bool hasEffect) {
    GetButton()->Image::SetLook(look);
    if (const auto label = Label()) {
        // Only the colour is taken from this temporary text, so the label keeps its other
        // properties; "yellow" reads the look "yellowLabel".
        Text sample;
        sample.SetLook(look + "Label");
        label->SetColor(sample.Color());
        if (tmpAmount) tmpAmount->SetColor(sample.Color());
    }
    for (const auto& effect : {objFx, objOther})
        if (effect) effect->SetActive(hasEffect);
}

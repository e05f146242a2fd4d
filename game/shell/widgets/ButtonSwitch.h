#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// The seven looks of a button whose state changes. They don't change whether it takes taps.
class ButtonSwitch : public Component {
public:
    void SwitchToGray();
    void SwitchToBlue();
    void SwitchToYellow();
    void SwitchToGreen();
    void SwitchToRed();
    void SwitchToOpacity();
    void SwitchtoWhite();

private:
    void Show(const Picture& button, const char* label, bool hasEffect);
    void Frame(const Picture& picture) { imgFr->SetPicture(picture); }

    Ref<Image> imgButton, imgFr;
    Ref<Text> tmpButton;
    Ref<Object> objFx, objOther;
    REFLECTED
};

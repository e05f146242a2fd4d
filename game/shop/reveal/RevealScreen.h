// What the two screens that reveal cards share. They stand over their caller and only show: whoever gives a reward has paid it before.
// A caller who wants to know when one is closed listens to its onHide.
#pragma once
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"

class RevealScreen : public BaseScreen {
public:
    RevealScreen() { isPopup = true; }
    void SetActiveBtnContinue() { ActiveButtonContinue(); }

protected:
    void OnStart() override { TweeningClick(); }
    void Close();

private:
    void TweeningClick();
    Routine ActiveButtonContinue();

    Ref<Object> tmpClickToOpenCard, btnContinue;
    REFLECTED
};

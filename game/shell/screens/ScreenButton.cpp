#include "shell/screens/ScreenButton.h"

#include "shell/screens/ScreenManager.h"

COMPONENT(ScreenButton, Button, FIELDS(screen) OPTIONAL(gate, sound))

void ScreenButton::OnCreate() {
    if (object().name == "ScreenButton") object().name = screen;
    onClick.Add(*this, [this] { Open(); });
}

void ScreenButton::Open() {
    SoundMaster::SoundClick(sound);
    if (HubGates::IsOpen(gate))
        ScreenManager::Instance->Show(screen);
    else if (HubGates::NeedsOnlySignIn(gate))
        onSignInNeeded.Raise();
    else
        object().FindAbove<BaseScreen>()->Refuse(HubGates::Notice(gate));
}

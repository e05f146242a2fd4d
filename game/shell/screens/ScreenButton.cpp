#include "shell/screens/ScreenButton.h"

#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"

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
        Overlay::Notice(HubGates::Notice(gate));
}

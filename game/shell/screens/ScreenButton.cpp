/*
 * Turns a tap into a request to ScreenManager, once the gate lets it through.
 */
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
    // Asked before IsOpen, so a missing sign-in raises the event instead of a notice. A gate that
    // goes by day requests no screen while the date is lacking.
    if (HubGates::NeedsOnlySignIn(gate))
        onSignInNeeded.Raise();
    else if (!HubGates::IsOpen(gate))
        Overlay::Notice(HubGates::Notice(gate));
    else if (!HubGates::GoesByDay(gate) || !Overlay::LacksDate())
        ScreenManager::Instance->Show(screen);
}

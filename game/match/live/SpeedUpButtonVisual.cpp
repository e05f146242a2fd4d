/*
 * Flips a flag on each tap, sets colour and caption from it, and reports the tap.
 */
#include "match/live/SpeedUpButtonVisual.h"

#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"

COMPONENT(SpeedUpButtonVisual, Component, HANDLERS(ClickSpeedButton))

void SpeedUpButtonVisual::ClickSpeedButton() {
    isDouble = !isDouble;
    const auto look = Find<ButtonSwitch>();
    isDouble ? look->SwitchToGreen() : look->SwitchtoWhite();
    look->Label()->SetKey(isDouble ? "Speed x2" : "Normal");
    SoundMaster::SoundClick();
    Analytics::Get().Send("InMatch_Speed_Up");
    // Read back from the label, so the notice has the same words as the button.
    Overlay::Notice(look->Label()->GetText());
}

/*
 * Plays the click sound and passes the closing on to the host.
 */
#include "gameplan/lists/PlanHost.h"

#include "shell/sound/SoundMaster.h"

COMPONENT(PlanPopup, Component, HANDLERS(ClosePopup))

void PlanPopup::ClosePopup() {
    SoundMaster::SoundClick();
    PlanHost::Of(*this).ClosePopup();
}

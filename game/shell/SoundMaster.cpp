/*
 * Registers the sound component and exposes SoundClick as a handler.
 */
#include "shell/SoundMaster.h"

#include "base/Pending.h"

COMPONENT(SoundMaster, Component, HANDLERS(SoundClick))

void SoundMaster::SoundClick(int) { PENDING(void(), "interface sounds"); }

/*
 * Starts the countdown from the stored time of the cups whenever the screen loads its mode list.
 */
#include "campaign/cups/LifeCountForLiveExhibition.h"

#include "shell/widgets/Countdown.h"
#include "state/preferences/PlayerPreferConfigNew.h"

COMPONENT(LifeCountForLiveExhibition, Component, FIELDS(timeCountRemaining))

void LifeCountForLiveExhibition::SetDataTimer() { timeCountRemaining->Start(PlayerPreferConfigNew::GetTimeExhibition()); }

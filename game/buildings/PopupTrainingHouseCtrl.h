#pragma once
#include "base/Pending.h"
#include "base/Ref.h"

class PlayerCardSquadlistScript;

struct PopupTrainingHouseCtrl {
    // Unmarks the others of the list and remembers this one.
    static void ClickCard(const Ref<PlayerCardSquadlistScript>& /*card*/) { PENDING(void(), "training house: the chosen player"); }
};

/*
 * Holds the component's registration only; the class is complete in its header.
 */
#include "state/session/BattlePassEventManager.h"

COMPONENT(BattlePassEventManager, Component, )

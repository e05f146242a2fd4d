/*
 * Registers GamePlanEventManager as a component, with no fields or handlers listed.
 */
#include "state/GamePlanEventManager.h"

COMPONENT(GamePlanEventManager, Component)

/*
 * Registers a component without any fields, options or handlers.
 */
#include "passes/BattlePassEventManager.h"

COMPONENT(BattlePassEventManager, Component, )

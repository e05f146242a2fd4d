/*
 * Registers the bar, which adds no fields or handlers of its own.
 */
#include "players/older/SquadListTopPanel.h"

COMPONENT(SquadListTopPanel, TopPanel)

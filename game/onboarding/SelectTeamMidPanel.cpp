/*
 * Registers the panel as a component without fields or handlers.
 */
#include "onboarding/SelectTeamMidPanel.h"

COMPONENT(SelectTeamMidPanel, Component, )

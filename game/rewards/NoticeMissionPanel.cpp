/*
 * Registers the panel as a component, without fields or handlers.
 */
#include "rewards/NoticeMissionPanel.h"

COMPONENT(NoticeMissionPanel, Component)

#include "gameplan/lists/PlanHost.h"

COMPONENT(PlanHost, Component, HANDLERS(ClosePopup))

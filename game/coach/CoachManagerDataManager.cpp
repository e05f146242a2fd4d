#include "coach/CoachManagerDataManager.h"

COMPONENT(CoachManagerDataManager, Component, )

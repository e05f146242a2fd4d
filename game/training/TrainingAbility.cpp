#include "training/TrainingAbility.h"

COMPONENT(TrainingAbility, Component, FIELDS(tmpAbility, tmpCurrent, tmpAfter))

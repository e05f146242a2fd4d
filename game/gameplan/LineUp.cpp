#include "gameplan/LineUp.h"

#include "data/PlayerRows.h"
#include "gameplan/ERole.h"

#pragma once
#include "Tactics.h"

// 22 players and the ball act a story out.
Motion Act(const Story& story);

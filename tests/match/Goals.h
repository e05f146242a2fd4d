#pragma once
#include "state/session/LocalCachingMatch.h"

// Of both sides, in the match that is being played.
inline int Goals() { return LocalCachingMatch::scoreMatch.homeScore + LocalCachingMatch::scoreMatch.awayScore; }

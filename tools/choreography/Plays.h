#pragma once
#include "Clip.h"

// The opening, home0 and on, away0 and on: named and told, but not yet filmed.
std::vector<Clip> AllPlays();

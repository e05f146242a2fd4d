#pragma once
#include "Clip.h"

// A picture (SVG) of six moments of each clip, with the ways of their last second.
void DrawSheet(std::ostream& out, const std::vector<Clip>& clips);

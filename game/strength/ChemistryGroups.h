// The clubs, nations and leagues that lists offer, and how their drop-downs group them.
#pragma once
#include <vector>

namespace ChemistryGroups {
// By Chemistry::Type. Group 0 holds all; the others are the leagues of clubs (12: the legends) and the continents of nations.
std::vector<int> Members(int type, int group = 0);
int GroupOf(int type, int id);
}  // namespace ChemistryGroups

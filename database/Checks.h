// What the game relies on in the database it ships with.
#pragma once
#include <string>
#include <vector>

// One line for each rule that the open database breaks.
std::vector<std::string> FindFaults();

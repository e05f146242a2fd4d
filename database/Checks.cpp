#include "Checks.h"
std::vector<std::string> FindFaults() { return {}; }

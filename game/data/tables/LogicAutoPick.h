#pragma once
#include <map>
#include <string>
#include <vector>

struct LogicAutoPick {
    // The positions where a player can stand in, by his own. The two best ratings there count when a line-up is picked.
    static const std::map<std::string, std::vector<std::string>, std::less<>> SubPos;
};

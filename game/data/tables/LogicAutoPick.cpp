#include "data/tables/LogicAutoPick.h"

const std::map<std::string, std::vector<std::string>, std::less<>> LogicAutoPick::SubPos{
    {"CF", {"SS", "LWF", "RWF"}},  {"SS", {"CF", "AMF"}},       {"LWF", {"LMF", "RWF", "SS"}}, {"RWF", {"RMF", "LWF", "SS"}},
    {"AMF", {"SS", "CMF"}},        {"CMF", {"AMF", "DMF"}},     {"DMF", {"CMF", "CB"}},        {"LMF", {"LWF", "RMF", "LB"}},
    {"RMF", {"RWF", "LMF", "RB"}}, {"LB", {"RB", "CB", "LMF"}}, {"RB", {"LB", "CB", "RMF"}},   {"CB", {"LB", "RB", "DMF"}},
    {"GK", {"GK", "GK"}},
};

// Items of list views.
#pragma once
#include <string>

struct ListViewFormationItemDescription {
    std::string Name;
};
struct ListViewSelectItemDescription {
    int Flag = 0;  // a club
    std::string Name;
};
struct Card {
    std::string Name, Role, Stat;
    int Number = 0, Id = 0;
};

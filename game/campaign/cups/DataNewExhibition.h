// The cups as a cloud save carries them. Their fixtures are drawn again from the entrants.
#pragma once
#include <string>
#include <vector>

#include "storage/Record.h"

struct ItemNewExhibition {
    int ID = 0, MODE = 0, TEAMID = 0, INDEXMATCH = 0;
    RECORD(ItemNewExhibition, ID, MODE, TEAMID, INDEXMATCH)
};

struct DataNewExhibition {
    int IndexMatchExhibition = 0, LeagueExhibition = 0;
    std::vector<int> IndexRewardExhibition = std::vector<int>(5);
    std::string TimeExhibition;  // as it is stored
    std::vector<ItemNewExhibition> listNewExhibition;
    RECORD(DataNewExhibition, IndexMatchExhibition, LeagueExhibition, IndexRewardExhibition, TimeExhibition, listNewExhibition)
};

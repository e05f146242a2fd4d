// The campaign pass: five tabs of 39 rows, each for one opponent of the campaign.
#pragma once
#include "state/wallet/Reward.h"

struct CampaignPass {
    int type = 0, index = 0;  // its tab, and its place there
    int idMatch = 0;          // the opponent
    int level = 0;            // that the tab must have: the number of pay rows before this one
    bool isPay = false;       // its claim raises the tab's level
    Reward reward;
};

struct StoreConfig {
    static constexpr int types = 5, rows = 39;
    static const std::vector<CampaignPass>& ListCampaignPasses(int type);
};

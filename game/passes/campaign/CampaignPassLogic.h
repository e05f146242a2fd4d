// A row of the campaign pass pays once its opponent is beaten and the pay rows before it are claimed.
#pragma once
#include "passes/PassStrip.h"
#include "passes/campaign/StoreConfig.h"
#include "state/wallet/Purchase.h"

struct CampaignPassLogic {
    static PassCell::State StateOf(const CampaignPass& row);
    static int CountClaimed(int type);
    static bool HasReward(int type);
    static bool OnlyLacksWin(const CampaignPass& row);  // and no pay row before it
    static Purchase Claim(const CampaignPass& row);
};

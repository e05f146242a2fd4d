// A row of the campaign pass: the match, its rewards, and whether they are locked, wait or were claimed.
#pragma once
#include "passes/PassStrip.h"
#include "passes/campaign/StoreConfig.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ItemCampaignPass : public Component {
public:
    void SetData(const CampaignPass& data);
    void ShowState();
    static void ShowMatch(const Teams& opponent, Text& match, Text& league);

private:
    void ClickClaimReward();
    void CLickLock();
    void CLickClaimed();

    Ref<Image> plate, crest;
    Ref<Text> txtNameMatch, txtNameLeague;
    Ref<class RewardCells> listItemReward;
    Ref<Object> objLock, objClaim, objCLick;
    CampaignPass _campaignPass;
    std::optional<PassCell::State> shown;
    REFLECTED
};

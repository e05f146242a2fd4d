#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class ClaimBox;
class RewardCells;

// One of the five types, with its counters.
class ItemTypeCampaign : public Component {
public:
    void SetInforTypeCampaign(int type, bool isClicked);
    void CLickItem();
    void ClickSelectItem();

private:
    void ActiveTypeItem();
    void DeActiveTypeItem();

    Ref<Text> txtNameType, txtProgressType, objConditionUnLock;
    Ref<Image> imgIconType;
    std::vector<Ref<Text>> listTxtInforProgress;  // leagues, matches, ranks S
    Ref<Object> objInforProgress, objSelected, objDot, btnSelect;
    int _typeNumber = 0;
    REFLECTED
};

// The five types: puts one on screen, and pays the reward of each completed one.
class PopupTypeDataCampaign : public Component {
public:
    void SetClaimReward(int type);  // chooses its row, and shows its reward
    void ClickClaimReward();

private:
    void OnEnable() override;

    std::vector<Ref<ItemTypeCampaign>> listItemType;
    Ref<Text> txtNameRank;
    Ref<Image> imgIconRank;
    Ref<RewardCells> rewardCells;
    Ref<ClaimBox> claimBox;
    int typeClick = -1;
    REFLECTED
};

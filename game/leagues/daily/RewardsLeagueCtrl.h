#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class ClaimBox;
class ItemRank;
class LongList;
struct RewardLeagueItem;

// What one final rank is paid. The user's own has the button, once the league is decided.
class ItemRewards : public Component {
public:
    void SetItem(const RewardLeagueItem& item, bool isOwn);
    void ClaimReward();

private:
    int rank = 0;
    Ref<Text> txtRank;
    Ref<Image> imgMedal;
    Ref<ItemRank> itemExp, itemStandaTicket, itemSLiTicket, itemGoldTicket;
    Ref<ClaimBox> claimBox;
    REFLECTED
};

// The ten rewards of the running tier.
class RewardsLeagueCtrl : public Component {
public:
    void SetData();

private:
    Ref<LongList> listItem;
    REFLECTED
};

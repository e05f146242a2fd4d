// The ladder's table of monthly rewards.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class LongList;
class PlayerCardPitchHome;
struct RewardRank;

class ItemReward : public Component {
public:
    void SetItem(int i, const RewardRank& item);  // row i, from 1

private:
    Ref<Text> txtRank, txtCoin, txtGem;
    std::vector<Ref<Text>> lisTextPack;
    Ref<PlayerCardPitchHome> imgCard;
    Ref<Image> imgTop;
    REFLECTED
};

class PopupRewardRanking : public Component {
public:
    void SetData();
    int rankMy = 0;  // the user's position on the ladder, from 0

private:
    Ref<LongList> listItem;
    REFLECTED
};

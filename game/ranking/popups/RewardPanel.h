// The reward for the place that the user held at the end of a day or season. Claiming it is the only way out.
#pragma once
#include "ranking/rules/RankingRewards.h"
#include "ui/Image.h"
#include "ui/Text.h"

class RewardPanel : public Component {
public:
    void SetUi(const RewardDataServer& rewardDataServer, RankingRewards::Type typeReward);

private:
    void OnClaimReward();

    Ref<class RewardCells> parentHolder;
    Ref<Text> titleText, desText, placeText;
    Ref<Image> rankImage;
    RewardDataServer _rewardDataServer;
    RankingRewards::Type _typeReward = RankingRewardConfig::DailyReward;
    REFLECTED
};

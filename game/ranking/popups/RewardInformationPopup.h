// The reward tables of all arenas, beside what the user's own place would earn.
#pragma once
#include "ranking/rules/RankingRewardConfig.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ElementRewardInformationPopup : public Component {
public:
    void SetUi(const RankingRewardConfig::RewardData& row);

private:
    Ref<Text> rankText;
    Ref<Image> imageRank;
    Ref<class RewardCells> parentHolder;
    REFLECTED
};

class RewardInformationPopup : public Component {
public:
    // Takes the place first and the arena number second; both are plain ints, so a swap would
    // compile.
    void OnOpenPopup(int ranking, int userRank);

private:
    void OnClickType(int type);
    void OnClickRank(int rank);
    void InitReward();
    void SetUiCurrentReward();

    Ref<class LongList> listElement;
    Ref<class RewardCells> parentCurrentReward;
    Ref<class TabStrip> listButtonType, listButtonRank;
    Ref<Text> rankText, timeRemainText;
    Ref<Image> rankImage;
    RankingRewardConfig::Type CurrentType = RankingRewardConfig::DailyReward;
    // UserRank and UserRanking are set on opening only. ChosenCurrentRank starts as the user's
    // arena and then follows the arena tabs, so browsing never touches the user's own values.
    int UserRank = 0, UserRanking = 0, ChosenCurrentRank = 0;
    REFLECTED
};

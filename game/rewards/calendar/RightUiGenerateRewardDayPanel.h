// Today's reward with its button, or tomorrow's with the time until it comes.
#pragma once
#include "state/wallet/RewardKinds.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

// A panel of reward cells that switches between claiming and waiting; InitPanel sets both the
// cells and the countdown.
class Countdown;

class RewardClaimDailyElement : public Component {
public:
    void SetUi(const std::string& quantityString, RewardKind shownKind);

private:
    void ShowInfo();

    Ref<Image> iconImage;
    Ref<Text> quantityText;
    // Set with the picture by SetUi, and read by ShowInfo on a tap.
    RewardKind kind = RewardKind::Coins;
    REFLECTED
};

class RightUiGenerateRewardDayPanel : public Component {
public:
    void InitPanel();
    static std::string GenerateStringInFormat(const std::string& quantity);  // "x2,500" or "1,000 - 5,000"

private:
    Ref<Object> titleTodayText, titleTheNextDayText, claimButtonHolderObject, waitingTimeHolderObject, fourItems;
    Ref<RewardClaimDailyElement> oneItem;
    // Needs at least four cells, which InitPanel fills in the order GK, FW, MF, DF.
    std::vector<Ref<RewardClaimDailyElement>> expItems;
    Ref<Countdown> waitingTimeText;
    REFLECTED
};

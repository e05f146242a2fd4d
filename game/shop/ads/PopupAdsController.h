#pragma once
#include "scene/Routine.h"
#include "state/wallet/Reward.h"
#include "ui/Group.h"
#include "ui/Image.h"
#include "ui/Text.h"

// The hub's free gift, after it was paid: the title, then the gift between two lines, then the way out.
class PopupAdsController : public Component {
public:
    void Show(const Reward& gift);

private:
    Routine PlayerAnimation();
    void ActiveAnimaBot();

    Ref<Object> tmpLevelUp, botPanel, line1, line2, btnClose;
    Ref<Group> giftGroup;
    Ref<Image> imgReward;
    Ref<Text> txtNumberRewards;
    REFLECTED
};

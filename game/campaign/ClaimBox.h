#pragma once
#include "scene/Component.h"

// A <ClaimBox>: the button while a reward can be claimed, else the mark that it was claimed, or that it isn't earned yet.
class ClaimBox : public Component {
public:
    void Show(bool isEarned, bool isClaimed);

private:
    Ref<Object> btnClaimReward, objClaimed, objNotClaim;
    REFLECTED
};

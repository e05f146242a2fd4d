#pragma once
#include "campaign/quick/QuickMatchBase.h"

// The cups': wins a tie before the semi-final, in a cup that the user has won before.
class QuickMatchExhibitionController : public QuickMatchBase {
public:
    static inline Ref<QuickMatchExhibitionController> Instance;
    static bool CheckUnlockState(const MatchExhibition& matchExhibition);

private:
    int EnergyOfOne() const override;
    std::string Refusal() const override;
    QuickReward Skip() override;
    void OnWaitBegins() override;
    void OnWaitEnds() override;
    REFLECTED
};

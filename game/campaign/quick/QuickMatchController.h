#pragma once
#include "campaign/quick/QuickMatchBase.h"

// The campaign's: against a club that was beaten before, as often as the energy lasts. It moves nothing.
class QuickMatchController : public QuickMatchBase {
public:
    static inline Ref<QuickMatchController> Instance;

private:
    int EnergyOfOne() const override;
    std::string Refusal() const override;
    QuickReward Skip() override;
    bool AsksForEnergyFirst() const override { return true; }
    bool IsRepeatable() const override { return true; }
    REFLECTED
};

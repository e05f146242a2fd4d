// The rewards of four advertisements for which the store has no row.
#pragma once
#include "state/wallet/Reward.h"

struct AdsRewardModel {
    Reward reward{};
    int TicketResetTransfer = 0, ResetMaxEnergy = 0;  // no wallet holds these two
};

namespace AdsRewardGenerateData {
inline AdsRewardModel GetTransferTicketReward() { return {.TicketResetTransfer = 1}; }
inline AdsRewardModel GetResetMaxEnergyReward() { return {.ResetMaxEnergy = 1}; }
inline AdsRewardModel GetGachaReward() { return {.reward = {.standard = 1, .silver = 1, .gold = 1}}; }
inline AdsRewardModel GetCharacterReward() { return GetGachaReward(); }
}  // namespace AdsRewardGenerateData

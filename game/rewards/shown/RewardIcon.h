// The picture of a kind of reward.
#pragma once
#include "state/common/HomeAsset.h"
#include "state/wallet/RewardKinds.h"

inline Picture RewardIcon(RewardKind kind) { return HomeAsset::spReward.at(RewardKinds::PictureSlot(kind)); }

// The rewards and the notice of a new arena that the back end leaves for the user, each in a file that he marks.
#pragma once
#include "ranking/api/RankingCloud.h"
#include "ranking/rules/RankingRewardConfig.h"
#include "state/wallet/Purchase.h"

namespace RankingRewards {
using Type = RankingRewardConfig::Type;

RankingFile ReadReward(Type type);
RankingFile ReadNotice();
// None unless the file could be read and isn't marked yet.
std::optional<RewardDataServer> WaitingReward(const RankingFile& file);
std::optional<PromoteRankNotice> WaitingNotice(const RankingFile& file);

Purchase Claim(Type type, RewardDataServer record);
// Each midnight pays whoever sits in a room. Until he has looked, or claimed, the hub says that something waits.
void MarkDayAsDone();
void MarkAsShown(PromoteRankNotice notice);
// The cloud has a save with these marks now. What it paid for goes there too: they, and tickets and opponents that weren't sent.
void FollowUpload(const RankingCloud::Marks& inSave);
}  // namespace RankingRewards

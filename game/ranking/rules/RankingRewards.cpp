#include "ranking/rules/RankingRewards.h"

#include "ranking/rules/ArenaConfig.h"

namespace {
std::string RewardPath(RankingRewards::Type type) {
    return RankingCloud::OwnFile(type == RankingRewardConfig::DailyReward ? RankingFolders::dailyReward : RankingFolders::seasonalReward);
}

// Is the kept text the stored record with its mark set?
template <class T, int T::*mark>
bool IsMarkedCopy(const std::string& stored, const std::string& kept) {
    std::optional<T> record = Json::TryRead<T>(stored);
    if (record) (*record).*mark = 1;
    return record && Json::Write(*record) == kept;
}
}  // namespace

RankingFile RankingRewards::ReadReward(Type type) {
    return RankingCloud::DownloadRewardDataTask(RewardPath(type), IsMarkedCopy<RewardDataServer, &RewardDataServer::StateReceive>);
}

RankingFile RankingRewards::ReadNotice() {
    return RankingCloud::DownloadRewardDataTask(RankingCloud::OwnFile(RankingFolders::notice),
                                                IsMarkedCopy<PromoteRankNotice, &PromoteRankNotice::hasPromote>);
}

std::optional<RewardDataServer> RankingRewards::WaitingReward(const RankingFile& file) {
    const auto record = file.As<RewardDataServer>();
    return record && record->StateReceive == 0 ? record : std::nullopt;
}

std::optional<PromoteRankNotice> RankingRewards::WaitingNotice(const RankingFile& file) {
    const auto notice = file.As<PromoteRankNotice>();
    return notice && notice->hasPromote == 0 && ArenaConfig::Exists(notice->NewRank) ? notice : std::nullopt;
}

Purchase RankingRewards::Claim(Type type, RewardDataServer record) {
    record.StateReceive = 1;
    const Purchase claim = Buy({.reward = RankingRewardConfig::Of(type, record.TypeRank, record.Rank),
                                .mark = [&] { RankingCloud::Keep(RewardPath(type), Json::Write(record)); }});
    if (claim) RankingCloud::SaveDataTask(RewardPath(type));
    return claim;
}

void RankingRewards::MarkAsShown(PromoteRankNotice notice) {
    const std::string path = RankingCloud::OwnFile(RankingFolders::notice);
    notice.hasPromote = 1;
    RankingCloud::Keep(path, Json::Write(notice));
    RankingCloud::SaveDataTask(path);
}

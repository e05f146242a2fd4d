/*
 * Reads the user's reward and notice files, tells whether something in them still waits, and marks
 * them once it has been claimed or shown. Both reads hand RankingCloud a test that recognises a
 * kept text as the marked form of the stored one. The day of the last settled daily reward is kept
 * as a preference, from which the hub's dot is worked out.
 */
#include "ranking/rules/RankingRewards.h"

#include "ranking/rules/ArenaConfig.h"
#include "ranking/rules/RankingClock.h"
#include "state/session/Dots.h"
#include "storage/Preference.h"

namespace {
std::string RewardPath(RankingRewards::Type type) {
    return RankingCloud::OwnFile(type == RankingRewardConfig::DailyReward ? RankingFolders::dailyReward : RankingFolders::seasonalReward);
}

// Is the kept text the stored record with its mark set?
template <class T, int T::*mark>
bool IsMarkedCopy(const std::string& stored, const std::string& kept) {
    // The mark is set on a freshly parsed record and the whole text compared, so a kept text that
    // differs in another field, such as the place, doesn't match. Neither does anything if the
    // stored text can't be parsed.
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
    // A notice that names an arena unknown to ArenaConfig counts as none.
    return notice && notice->hasPromote == 0 && ArenaConfig::Exists(notice->NewRank) ? notice : std::nullopt;
}

Purchase RankingRewards::Claim(Type type, RewardDataServer record) {
    record.StateReceive = 1;
    // `mark` refers to this function's own parameters, so it has to run before Claim returns.
    return Buy({.reward = RankingRewardConfig::Of(type, record.TypeRank, record.Rank), .mark = [&] {
                    RankingCloud::Keep(RewardPath(type), Json::Write(record));
                    if (type == RankingRewardConfig::DailyReward) MarkDayAsDone();
                }});
}

struct RankingDays {
    PREFERENCE(Done, int, "RankingRewardDay", 0)  // the last of which nothing waits any more; 0 before the first room
};
static int Today() {
    const auto now = RankingClock::GetUtc7Time();
    // A count of whole days that changes at midnight of UTC+7; 0 stands for an unknown time.
    return now ? static_cast<int>(now->Ticks() / TimeSpan::day) : 0;
}
void RankingRewards::MarkDayAsDone() { RankingDays::SetDone(Today()); }
static const bool hasRewardDot = Dots::Add("RankingModeScreen", [] {
    const int done = RankingDays::GetDone(), today = Today();
    // Both zeros keep the dot dark. Otherwise it shows as soon as the day number has moved on, say
    // from 100 to 101.
    return done > 0 && today > 0 && done != today;
});

void RankingRewards::MarkAsShown(PromoteRankNotice notice) {
    notice.hasPromote = 1;
    RankingCloud::Keep(RankingCloud::OwnFile(RankingFolders::notice), Json::Write(notice));
}

void RankingRewards::FollowUpload(const RankingCloud::Marks& inSave) {
    for (const char* folder : {RankingFolders::tickets, RankingFolders::opponents})
        RankingCloud::SaveDataTask(RankingCloud::OwnFile(folder));
    // This has to come before the reads below, since they are what sends the marks.
    RankingCloud::AllowMarks(inSave);
    if (inSave.empty()) return;
    // Each is sent when its file is read, unless that speaks of another reward by now.
    ReadReward(RankingRewardConfig::DailyReward);
    ReadReward(RankingRewardConfig::SeasonReward);
    ReadNotice();
}

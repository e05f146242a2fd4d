/*
 * Turns a season's shipped reward list and the user's stored claims into the cells of a pass
 * strip. StripOf sets the levels and the experience; AddTrack reads them back from the strip, so
 * it has to come second.
 */
#include "passes/StarPassGenerateReward.h"

#include "data/store/DatabaseManager.h"
#include "data/store/SavedEntry.h"
#include "passes/StarPassLevel.h"
#include "storage/File.h"
#include "storage/Json.h"

RewardStarPassTypePack StarPassGenerateReward::ReadTrack(const std::string& name, int season) {
    RewardStarPassTypePack track;
    Json::Fill(track, File::Read(DatabaseManager::ShippedFile().parent_path() / "passes" / (name + std::to_string(season) + ".json")));
    return track;
}

std::optional<RewardKind> StarPassGenerateReward::KindOf(int typeReward) {
    const auto type = static_cast<TypeRewardStarPass>(typeReward);
    return type == TypeRewardStarPass::None ? std::nullopt : std::optional(KindOfListed(type));
}

PassStrip StarPassGenerateReward::StripOf(int totalExp, int firstLevel) {
    return {
        {}, firstLevel, StarPassLevel::Of(totalExp), StarPassLevel::highest, StarPassLevel::ExpInside(totalExp), StarPassLevel::experience};
}

void StarPassGenerateReward::AddTrack(PassStrip& strip, std::string name, const RewardStarPassTypePack& rewards,
                                      const HistoryClaimPackStarPass& claims) {
    std::vector<PassCell>& cells = strip.tracks.emplace_back(PassTrack{std::move(name), {}}).cells;
    for (const LevelRewardStarPassModel& entry : rewards.ListLevelReward) {
        const int index = static_cast<int>(cells.size());
        // An entry's place in the list gives its level: with firstLevel 0 and level 3, index 3 can
        // be claimed while index 4 is locked, whatever its claim says.
        const PassCell::State state = strip.firstLevel + index > strip.level     ? PassCell::Locked
                                      : SavedEntry(claims.ListClaim, index) == 0 ? PassCell::Ready
                                                                                 : PassCell::Claimed;
        cells.push_back({KindOf(entry.TypeReward), entry.Quantity, state});
    }
    // Brings the track to the strip's own length: a short list is filled up with default cells, a
    // long one is cut.
    cells.resize(strip.Length());
}

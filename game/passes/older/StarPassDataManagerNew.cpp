/*
 * Prepares the second star pass's season, builds the strip of each tab, and carries out claims and
 * purchases. InitDataOnStart must have succeeded first: it loads the tracks and sets the season,
 * on which Strip, ClaimLevel and END_DAY depend. Claims and experience live in the history file,
 * not in this object; each change loads it, alters it and saves it whole.
 */
#include "passes/older/StarPassDataManagerNew.h"

#include "base/Saturate.h"
#include "data/missions/StarPassMissionRepository.h"
#include "passes/PassCalendar.h"
#include "passes/PassFiles.h"
#include "passes/StarPassGenerateReward.h"
#include "passes/StarPassLevel.h"
#include "passes/older/StagedMissions.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/RewardPreferences.h"
#include "storage/Storage.h"

COMPONENT(StarPassDataManagerNew, Component, FIELDS(dateChecker))

namespace {
using History = HistoryClaimStarPassSeasonNew;
constexpr TypeJsonData historyFile = TypeJsonData::HistoryStarPassNew;

// Gives 0 to 3, such as 2 * 1 + 1 = 3 for the special track of the premium tab. The tracks read in
// InitDataOnStart and History::Packs() must keep this same order.
int PlaceOf(int tab, int track) { return 2 * (tab != 0) + (track != 0); }

void Change(const std::function<void(History&)>& change) {
    History history = StarPassDataManagerNew::HISTORY_CLAIM_STAR_PASS_SEASON();
    change(history);
    PassFiles::Save(history, historyFile);
}

void AddExp(int tab, int exp) {
    Change([&](History& history) { history.TotalExp(tab) = SaturatedSum(history.TotalExp(tab), exp); });
}
}  // namespace

void StarPassDataManagerNew::InitDataOnStart() {
    if (!CustomTimeManager::IsSynchronised()) return;
    // Read before CheckNewDay, which overwrites the stored day that the season check below still
    // needs.
    const std::string lastDay = RewardPreferences::GetDailyLoginDayStarPassNew();
    const DateTime first = PassCalendar::Season(lastDay);
    const int month = first.Month() - 1;
    const auto read = [&](const std::string& name) { return StarPassGenerateReward::ReadTrack("older/" + name, month); };
    tracks = {read("DefaultStandard"), read("Standard"), read("DefaultPremium"), read("Premium")};

    const auto kept = PassFiles::LoadHistory<History>(historyFile);
    const bool isOver = PassCalendar::IsNewSeason(first, kept ? std::optional(kept->currentMonth) : std::nullopt, lastDay);
    Transaction transaction;
    if (isOver) StagedMissions::Reset(StagedMissions::Monthly);
    // A new season wipes experience and claims. A record whose month merely differs keeps them and
    // only has its month corrected.
    if (isOver || !kept || kept->currentMonth != month)
        Change([&](History& history) {
            // Must come before the month is set, since an empty record brings its own default
            // month.
            if (isOver) history = {};
            history.currentMonth = month;
        });
    dateChecker->CheckNewDay();
    transaction.Commit();
    // Set last, so that a first preparation that raises on the way leaves CompletedInit false.
    season = first;
}

DateTime StarPassDataManagerNew::END_DAY() const { return PassCalendar::EndOfSeason(season.value()); }

History StarPassDataManagerNew::HISTORY_CLAIM_STAR_PASS_SEASON() {
    return PassFiles::LoadHistory<History>(historyFile).value_or(History());
}

PassStrip StarPassDataManagerNew::Strip(int tab) const {
    History history = HISTORY_CLAIM_STAR_PASS_SEASON();
    PassStrip strip = StarPassGenerateReward::StripOf(history.TotalExp(tab), 1);
    for (const auto& [track, name] : {std::pair(Default, "Regular"), std::pair(Special, "Special")})
        StarPassGenerateReward::AddTrack(strip, name, tracks[PlaceOf(tab, track)], *history.Packs()[PlaceOf(tab, track)]);
    return strip;
}

Purchase StarPassDataManagerNew::ClaimLevel(int tab, int track, int index) const {
    const PassCell cell = Strip(tab).At(track, index);
    const auto mark = [&](History& history) { history.Packs()[PlaceOf(tab, track)]->ListClaim[index] = 1; };
    // The callbacks hold references to locals of this method, so Buy has to be done with them when
    // it returns. The cell is a copy from before the purchase; only the mark reads the history
    // again.
    return Buy({.reward = cell.Gives(), .inStock = [&] { return cell.Waits(); }, .mark = [&] { Change(mark); }});
}

Purchase StarPassDataManagerNew::BuyLevels(int tab, int levels) {
    // Checked before Buy, so a number of levels that the pass can't take is refused as SoldOut
    // without a price being asked.
    if (!StarPassLevel::CanBuy(HISTORY_CLAIM_STAR_PASS_SEASON().TotalExp(tab), levels)) return {Purchase::Refusal::SoldOut};
    return Buy({.price = Price::Gems(levels * StarPassLevel::gems), .mark = [&] { AddExp(tab, levels * StarPassLevel::experience); }});
}

int StarPassDataManagerNew::ClaimMission(int id) {
    const MissionStarPass mission = StarPassMissionRepository::GetMissionById(id).value();
    // Taken before the row is updated, since the claim moves the mission on and its next stage may
    // pay a different amount.
    const PassMission stage = StagedMissions::CurrentStage(mission);
    if (stage.state != PassMission::Ready) return 0;
    Transaction transaction;
    StarPassMissionRepository::UpdateClaimStateMission(id);
    // The table counts tabs from 1, the history from 0.
    AddExp(mission.TypeStarPass - 1, stage.exp);
    transaction.Commit();
    return stage.exp;
}

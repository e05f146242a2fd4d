/*
 * Keeps the star pass's history and missions in their files and the season with its tracks in
 * memory. FollowClock brings them up to date: InitDataOnStart settles the season, then the date
 * checker handles week and day. Strip combines the tracks with the history, and both claims read
 * their reward from it and write their marks back to the history. Mission progress gathers in
 * StarPassReports until SaveMission writes it, so a save has to start from STAR_PASS_MISSION to
 * keep it.
 */
#include "passes/StarPassDataManager.h"

#include "base/Saturate.h"
#include "passes/PassCalendar.h"
#include "passes/PassFiles.h"
#include "passes/StarPassGenerateReward.h"
#include "passes/StarPassLevel.h"
#include "passes/StarPassMissionInitData.h"
#include "passes/StarPassReports.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "storage/Storage.h"

COMPONENT(StarPassDataManager, Component, FIELDS(dateChecker))

namespace {
using History = HistoryClaimStarPassSeason;
constexpr TypeJsonData historyFile = TypeJsonData::HistoryStarPass, missionFile = TypeJsonData::MissionStarPass;
// In the order of the Track enum; the same index also picks the entry of tracks and the history's
// pack.
constexpr std::array trackNames{"Regular", "Value", "Premium"};

Purchase Claim(const Reward& reward, const std::function<void(History&)>& mark) {
    return Buy({.reward = reward,
                .inStock = [&] { return !reward.IsEmpty(); },
                .mark =
                    [&] {
                        // Loaded afresh at the moment of marking, so the marks are added to what
                        // the file holds then.
                        History history = StarPassDataManager::HISTORY_CLAIM_STAR_PASS_SEASON();
                        mark(history);
                        StarPassDataManager::SaveHistory(history);
                        PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::StarPass, reward.coins);
                    }});
}
}  // namespace

void StarPassDataManager::OnCreate() {
    ClockEvents::OnNewDay.Add(*this, [this] { FollowClock(); });
}

void StarPassDataManager::OnPause(bool paused) {
    // Reports not yet saved exist in memory only and would be lost if the game ended in the
    // background.
    if (paused && season && !StarPassReports::IsEmpty()) SaveMission(STAR_PASS_MISSION());
}

void StarPassDataManager::FollowClock() {
    // Has to come first: CheckNewDay returns at once while no season is set, and a new season
    // empties the stored day and week that it reads.
    InitDataOnStart();
    dateChecker->CheckNewDay();
}

void StarPassDataManager::InitDataOnStart() {
    if (!CustomTimeManager::IsSynchronised()) return;
    const std::string lastDay = RewardPreferences::GetDailyLoginDayStarPass();
    const DateTime first = PassCalendar::Season(lastDay);
    // Months count from 0 in the history and the track data: June is 5.
    const int month = first.Month() - 1;
    for (std::size_t track = 0; track < tracks.size(); track++) tracks[track] = StarPassGenerateReward::ReadTrack(trackNames[track], month);

    const auto stored = PassFiles::LoadHistory<History>(historyFile);
    Transaction transaction;
    if (PassCalendar::IsNewSeason(first, stored ? std::optional(stored->currentMonth) : std::nullopt, lastDay)) {
        SaveHistory({});
        InitMissionData(true);
    }
    // Read again, as the history may just have been emptied. One that goes on in spite of another
    // month is given the season's month here and keeps its experience and claims.
    if (History history = HISTORY_CLAIM_STAR_PASS_SEASON(); !stored || history.currentMonth != month) {
        history.currentMonth = month;
        SaveHistory(history);
    }
    InitMissionData(false);
    transaction.Commit();
    // Set only after the commit, so that a failed transaction doesn't start a season that was
    // never saved.
    season = first;
}

// Throws without a season, so ask IsRunning first.
DateTime StarPassDataManager::END_DAY() const { return PassCalendar::EndOfSeason(season.value()); }

// A missing or damaged file reads as an empty history; InitDataOnStart loads the file itself
// because it has to tell the two apart.
History StarPassDataManager::HISTORY_CLAIM_STAR_PASS_SEASON() { return PassFiles::LoadHistory<History>(historyFile).value_or(History()); }
void StarPassDataManager::SaveHistory(const History& history) { PassFiles::Save(history, historyFile); }

StarPassMission StarPassDataManager::STAR_PASS_MISSION() {
    StarPassMission missions = PassFiles::Load<StarPassMission>(missionFile).value_or(StarPassMission());
    // Added to the copy only. The reports stay pending until SaveMission, so each read applies
    // them anew to what the file holds.
    StarPassReports::ApplyTo(missions);
    missions.Tidy();
    return missions;
}

void StarPassDataManager::SaveMission(const StarPassMission& missions) {
    PassFiles::Save(missions, missionFile);
    StarPassReports::Clear();
}

void StarPassDataManager::InitMissionData(bool isReload) {
    // Without a reload, missions that can be read are kept, and only a missing or damaged file is
    // replaced.
    if (!isReload && PassFiles::Load<StarPassMission>(missionFile)) return;
    SaveMission({StarPassMissionInitData::InitWeeklyDataMissionFirstTime(), StarPassMissionInitData::InitSeasonalDataMissionFirstTime()});
    // With the day empty, the next Look counts as the very first: it brings a login but no new
    // week, which would replace the missions just made.
    RewardPreferences::SetDailyLoginDayStarPass("");
    RewardPreferences::SetLastWeekStarPass("");
}

void StarPassDataManager::ReInitMissionData() {
    // The seasonal list is read with its pending reports before SaveMission clears them; those for
    // the old week go with its missions.
    SaveMission({StarPassMissionInitData::InitWeeklyDataMissionFirstTime(), STAR_PASS_MISSION().ListSeasonMission});
}

void StarPassDataManager::AddPointToPlayer(int point) {
    if (!IsRunning()) return;
    History history = HISTORY_CLAIM_STAR_PASS_SEASON();
    // Held at the type's limit where a plain sum would overflow.
    history.totalExp = SaturatedSum(history.totalExp, point);
    SaveHistory(history);
}

PassStrip StarPassDataManager::Strip() const {
    if (!season) return {};
    History history = HISTORY_CLAIM_STAR_PASS_SEASON();
    PassStrip strip = StarPassGenerateReward::StripOf(history.totalExp, 0);
    for (std::size_t track = 0; track < tracks.size(); track++)
        StarPassGenerateReward::AddTrack(strip, trackNames[track], tracks[track], *history.Packs()[track]);
    return strip;
}

// The level is used unshifted as the index of both the cell and the claim entry. A season has to
// be running, since a strip without tracks makes At throw. A cell that doesn't wait gives an empty
// reward, which Claim treats as out of stock.
Purchase StarPassDataManager::ClaimLevel(int level, int track) const {
    const PassCell cell = Strip().At(track, level);
    return Claim(cell.Waits() ? cell.Gives() : Reward(), [&](History& history) { history.Packs()[track]->ListClaim[level] = 1; });
}

Purchase StarPassDataManager::ClaimAll() const {
    return Claim(CalculateDataSummary(), [](History& history) {
        // Entry 0 is the bonus, hence the one more: at level 3 the entries 0 to 3 of each pack are
        // marked.
        for (HistoryClaimPackStarPass* pack : history.Packs())
            std::fill_n(pack->ListClaim.begin(), StarPassLevel::Of(history.totalExp) + 1, 1);
    });
}

Purchase StarPassDataManager::BuyLevels(int levels) {
    if (!IsRunning() || !StarPassLevel::CanBuy(HISTORY_CLAIM_STAR_PASS_SEASON().totalExp, levels)) return {Purchase::Refusal::SoldOut};
    // Levels are bought as experience, added to the total like any other points, so progress
    // within the current level is kept.
    return Buy({.price = Price::Gems(levels * StarPassLevel::gems), .mark = [&] { AddPointToPlayer(levels * StarPassLevel::experience); }});
}

// The dots may ask before there is an instance or a season, so each of these checks IsRunning
// before it touches either.
static bool HasReadyMission() { return StarPassDataManager::IsRunning() && StarPassDataManager::STAR_PASS_MISSION().HasReady(); }
static bool HasReadyLevel() { return StarPassDataManager::IsRunning() && !StarPassDataManager::Instance->CalculateDataSummary().IsEmpty(); }
static std::optional<DateTime> EndOfPass() {
    return StarPassDataManager::IsRunning() ? std::optional(StarPassDataManager::Instance->END_DAY()) : std::nullopt;
}
// Registered during static initialisation; the second is added only if the first call returned
// true.
static const bool hasStarPassDots = Dots::Add("StarPassScreen/StarPassQuests", HasReadyMission, EndOfPass) &&
                                    Dots::Add("StarPassScreen/StarPassLevels", HasReadyLevel, EndOfPass);

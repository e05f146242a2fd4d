/*
 * Turns the rows of the two mission tables into Missions, orders them, and books and pays what is
 * claimed. List and Find ask the repositories at each call and return copies, so a caller that
 * claims has to load again to see the change. A daily claim adds points, against which the chests
 * are measured; a main claim calls CatchUp, because the next step may already be partly done. Both
 * sorts of claim check the state first and then book and pay inside one Transaction. At program
 * start the training count is also tied to ClubEvents and the two dots are registered.
 */
#include "rewards/missions/MissionLogic.h"

#include <algorithm>

#include "account/LoadDataFromServerProgress.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "campaign/CampaignConfig.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "data/missions/MissionNumbers.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/tables/InLanguage.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/ClubEvents.h"
#include "state/session/Dots.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"

namespace {
using enum MissionState;
using namespace MainMissions;

// Covers the columns that both tables share; the overloads below add gems for a main mission and
// points for a daily one. CLAIM is looked at before STATUS, so a claimed row is Claimed whatever
// its STATUS says.
template <class Row>
Mission Read(MissionKind kind, const Row& row) {
    return {.kind = kind,
            .id = row.ID,
            .type = row.TYPE,
            .caption = InLanguage(row, ProfilePreferences::GetLanguageGame(true)),
            .completed = row.COMPLETED,
            .target = row.TARGET,
            .reward = {.coins = row.COIN},
            .state = row.CLAIM == 1    ? Claimed
                     : row.STATUS == 0 ? Open
                                       : Ready};
}

Mission Read(const MainMission& row) {
    Mission mission = Read(MissionKind::Main, row);
    mission.reward.gems = row.GEM;
    return mission;
}

Mission Read(const DailyMission& row) {
    Mission mission = Read(MissionKind::Daily, row);
    mission.points = row.POINT;
    return mission;
}

// Only daily missions are held back here, when the screen they lead to can't be entered yet. List
// uses this to put them behind others that are equally far.
bool CanBePlayed(const Mission& mission) {
    return mission.kind == MissionKind::Main || MissionLogic::WhatIsMissing(MissionConfig::ScreenOf(mission.kind, mission.type)).empty();
}

int StepOf(int id) { return PlayerPreferConfigNew::GetIncreaseMission().at(id); }

// The stored list may be shorter than the chests, or empty. Resizing fills it with zeros, which
// mean unclaimed, so there is a flag for each chest.
Ints ChestFlags() {
    Ints flags = RewardPreferences::GetRewardDailyMission();
    flags.resize(MissionConfig::chests.size());
    return flags;
}
}  // namespace

// 3 of 10 gives 0.3. A target of 0 gives 0 instead of a division by zero, and a mission that is
// ready or claimed gives 1 whatever its counts are.
float Mission::Share() const { return state != Open ? 1 : target > 0 ? float(completed) / float(target) : 0; }
// The count is capped at the target: 12 of 10 reads "(10/10)".
std::string Mission::Progress() const { return "(" + N0(std::min(completed, target)) + "/" + N0(target) + ")"; }

std::vector<Mission> MissionLogic::List(MissionKind kind) {
    std::vector<Mission> missions;
    if (kind == MissionKind::Main)
        for (const MainMission& row : MainMissionRepository::GetListMainMissions()) missions.push_back(Read(row));
    else
        for (const DailyMission& row : DailyMissionRepository::GetListAllDailyMissions()) missions.push_back(Read(row));
    // This must come before the sort and the sort must be stable, since only then does this order
    // survive among missions with equal keys.
    std::ranges::stable_partition(missions, CanBePlayed);  // of those equally far
    // False sorts before true, so the key puts Ready (false, false) first, then Open (false,
    // true), then Claimed (true, false). The share is negated to put the larger first: -0.8 comes
    // before -0.3.
    std::ranges::stable_sort(missions, {}, [](const Mission& m) { return std::tuple(m.state == Claimed, m.state == Open, -m.Share()); });
    return missions;
}

std::optional<Mission> MissionLogic::Find(MissionKind kind, int id) {
    // Generic, so that the type of the row picks the Read overload for its table; no row becomes
    // no mission.
    const auto read = [](const auto& row) { return row ? std::optional(Read(*row)) : std::nullopt; };
    return kind == MissionKind::Main ? read(MainMissionRepository::GetMainMissionByID(id))
                                     : read(DailyMissionRepository::GetDailyMissionById(id));
}

// A screen without a condition here, and an empty name as well, gives an empty text, which callers
// take as free to go.
std::string MissionLogic::WhatIsMissing(std::string_view screen) {
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    if (screen == "SquadListScreen" && steps.SquadlistStep_1 < 3) return HubGates::Notice(HubGates::SquadList);
    if (screen == "TransferMarketScreen" && steps.Transfer_1 < 2) return HubGates::Notice(HubGates::Transfers);
    if (screen == "BuildingScreen" && steps.ClubStep_1 < 3) return HubGates::Notice(HubGates::Club);
    if (screen == "RankingModeScreen" && !HubGates::IsOpen(HubGates::RankingMode)) return HubGates::Notice(HubGates::RankingMode);
    return screen == "LeaderBoardScreen" ? LoadDataFromServerProgress::WhyNoLeaderboard() : "";
}

int MissionLogic::CountReady(MissionKind kind) { return static_cast<int>(std::ranges::count(List(kind), Ready, &Mission::state)); }

std::optional<Mission> MissionLogic::Claim(MissionKind kind, int id) {
    const auto mission = Find(kind, id);
    // Refuses an unknown id and a mission that is open or already claimed, so a repeated call pays
    // nothing.
    if (!mission || mission->state != Ready) return std::nullopt;
    // The booking, the points and the payment are committed together.
    Transaction transaction;
    if (kind == MissionKind::Main) {
        MainMissionRepository::UpdateMission(id);
        // Has to follow UpdateMission, as it fills in the step that comes after the claimed one.
        CatchUp(id);
    } else {
        DailyMissionRepository::UpdateDailyMission(id);
        RewardPreferences::SetPointDailyMission(RewardPreferences::GetPointDailyMission() + mission->points);
    }
    PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::Mission, mission->reward.coins);
    mission->reward.Pay();
    transaction.Commit();
    // Noted only after the commit, so the hub doesn't announce a claim that failed. The numbers 1
    // and 2 are those that NoticeItem::SetNoticeMission tells apart. The mission was read before
    // the booking, so its caption is that of the claimed step.
    LocalCachingHome::ListMissionDone.emplace_back(kind == MissionKind::Main ? 1 : 2, mission->caption);
    return mission;
}

// The flag goes before the points. With 45 points and no flags set, the chests for 20 and 40 are
// Ready and the one for 60 is Open. An index outside the chests throws.
MissionState MissionLogic::StateOfChest(int chest) {
    if (ChestFlags().at(chest) != 0) return Claimed;
    return RewardPreferences::GetPointDailyMission() >= MissionConfig::chests.at(chest).points ? Ready : Open;
}

bool MissionLogic::HasChest() {
    for (int chest = 0; chest < std::ssize(MissionConfig::chests); chest++)
        if (StateOfChest(chest) == Ready) return true;
    return false;
}

Reward MissionLogic::RewardOfChest(int chest) {
    const MissionConfig::Chest& holds = MissionConfig::chests.at(chest);
    return {.standard = holds.standard, .silver = holds.silver, .energy = holds.energy};
}

// Points aren't spent on a chest; only its flag is set, so one total can open several. The flag
// and the payment share a transaction, and the whole list of flags is written back.
std::optional<Reward> MissionLogic::ClaimChest(int chest) {
    if (StateOfChest(chest) != Ready) return std::nullopt;
    Transaction transaction;
    Ints flags = ChestFlags();
    flags.at(chest) = 1;
    RewardPreferences::SetRewardDailyMission(flags);
    const Reward reward = RewardOfChest(chest);
    reward.Pay();
    transaction.Commit();
    return reward;
}

// Claim calls this for any main mission; ids other than these three change nothing. The constants
// serve both as ids and as types.
void MissionLogic::CatchUp(int id) {
    const int step = StepOf(id), league = CompetitionPreferences::GetLeagueCampaign();
    const auto& chapterEnds = CampaignConfig::leaguesAfterChapters;
    if (id == TrainedPlayers) {
        CheckMissionMainType11();
    } else if (id == ClubsOfLeague) {
        // With step 2, a league above 3 or a finished campaign fills the whole target. In league 3
        // the index less one is counted, so index 5 gives 4. In a lower league nothing is written.
        if (league > step + 1 || CampaignLogic::IsFinished())
            MainMissionRepository::UpdateListMissionsByType(ClubsOfLeague, MainMissionRepository::GetMainMissionByID(id).value().TARGET);
        else if (league == step + 1)
            MainMissionRepository::UpdateListMissionsByType(ClubsOfLeague, CompetitionPreferences::GetIndexInLeague() - 1);
    } else if (id == ChaptersFinished && step < std::ssize(chapterEnds) && league >= chapterEnds[step]) {
        // The step is compared with the size of chapterEnds before it is used as an index, so
        // steps past the last chapter are left alone.
        MainMissionRepository::UpdateListMissionsByType(ChaptersFinished, 1);
    }
}

void MissionLogic::CatchUp() {
    for (const int id : {ClubsOfLeague, ChaptersFinished, TrainedPlayers}) CatchUp(id);
}

// The level asked for rises by 5 with each step: step 0 counts players from level 10, step 3 from
// 25 and the last step, 18, from 100. Later steps are not counted at all.
void MissionLogic::CheckMissionMainType11() {
    constexpr int lastStep = 18;
    const int step = StepOf(TrainedPlayers);
    if (step > lastStep) return;
    const int trained = Database::Scalar<int>("SELECT COUNT(*) FROM Footballer WHERE LEVEL >= ?", 10 + 5 * step);
    MainMissionRepository::UpdateListMissionsByType(TrainedPlayers, trained);
}
// Static, so the subscription is made at program start and lasts as long as the program.
static const Subscription countsTrained = ClubEvents::OnLevelGained.Add(MissionLogic::CheckMissionMainType11);

// Passes totals as they stand now, not differences. Without any team roles the star mission is
// left as it was, since max_element then returns the end, which must not be read.
void MissionLogic::CountSquad() {
    const auto roles = FootballerTeamRoleRepository::GetListFootballerTeamRoles();
    if (const auto best = std::ranges::max_element(roles, {}, &FootballerTeamRole::TYPE); best != roles.end())
        MainMissionRepository::UpdateListMissionsByType(StarsOfRole, best->TYPE);
    MainMissionRepository::UpdateListMissionsByType(SquadSize, static_cast<int>(FootballerRepository::GetListIDInTeam().size()));
    MainMissionRepository::UpdateListMissionsByType(CollectiveStrength, TeamStrengthLogic::CalculatorCollectiveStrength());
}

// The variable exists to run both registrations at program start. The second is made only if the
// first returns true. A ready chest lights the daily dot even when no daily mission is ready.
static const bool hasMissionDots =
    Dots::Add("MissionScreen/Main missions", [] { return MissionLogic::CountReady(MissionKind::Main) > 0; }) &&
    Dots::Add("MissionScreen/Daily missions", [] { return MissionLogic::HasChest() || MissionLogic::CountReady(MissionKind::Daily) > 0; });

/*
 * Moves the main missions through their steps. Progress comes in by mission ID and is counted in
 * one of three ways; claiming raises the mission's counter in the preferences, and that counter
 * selects the next step, whose texts, target and rewards are copied into the row. When no step is
 * left, the row is marked as claimed and drops out of further counting. The counters are therefore
 * shared state: row and counter must change together, and loading a save or renewing texts relies
 * on counters that are already right.
 */
#include "data/missions/MainMissionRepository.h"

#include "base/Saturate.h"
#include "data/missions/MissionMainIncreaseRository.h"
#include "data/store/SavedEntry.h"
#include "state/preferences/PlayerPreferConfigNew.h"

namespace {
using namespace MainMissions;

// How a new value meets the stored one: keep the larger, replace it, or add to it.
enum class Counting { Highest, Latest, Sum };
Counting CountingOf(Id id) {
    switch (id) {
        case CollectiveStrength:
        case TeamSpirit:
        case SquadSize:
        case StarsOfRole:
        case Stadium:
        case CupsWon:
        case ChaptersFinished:
        case ManagerLevel:
        case TacticLevel:
        case EnergyBuilding:
        case EntertainmentCentre:
        case WelcomeGift:
        case FirstBudget:
            return Counting::Highest;
        case ClubsOfLeague:
        case TrainedPlayers:
        case LeaderboardRank:
            return Counting::Latest;
        // A mission not named above adds up its progress, so a new one that reports a total
        // instead of an increase needs its own case.
        default:
            return Counting::Sum;
    }
}

// A rank is the better, the lower it is.
bool IsComplete(const MainMission& mission) {
    // With a target of 10, rank 7 is complete and rank 12 is not.
    return mission.ID == LeaderboardRank ? mission.COMPLETED <= mission.TARGET : mission.COMPLETED >= mission.TARGET;
}

// The counting is a parameter because squad size is counted in two ways.
void Advance(Id id, int cnt, Counting counting) {
    for (MainMission& mission : Database::Query<MainMission>("SELECT * FROM MAINMISSION WHERE CLAIM = 0 AND ID =?", id)) {
        if (counting == Counting::Sum)
            mission.COMPLETED = SaturatedSum(mission.COMPLETED, cnt);
        else
            mission.COMPLETED = counting == Counting::Highest ? std::max(mission.COMPLETED, cnt) : cnt;
        // STATUS is set here but not taken back, so a mission that once reached its target stays
        // complete if a later value is worse.
        if (IsComplete(mission)) mission.STATUS = 1;
        Database::Update(mission);
    }
}

// The step's texts, target and rewards.
void BeginStep(MainMission& mission, const MissionMainIncrease& step) {
    // The copy keeps the row's own ID and TYPE, which are put back after the step's fields have
    // been written over it.
    const MainMission before = mission;
    Fields::Copy(step, mission);
    mission.ID = before.ID;
    mission.TYPE = before.TYPE;
    // The step calls this reward GOLD and the row calls it GEM, so it is assigned by hand.
    mission.GEM = step.GOLD;
}
}  // namespace

std::vector<MainMission> MainMissionRepository::GetAllMainMissions() { return Database::Query<MainMission>("SELECT * FROM MAINMISSION"); }

std::vector<MainMission> MainMissionRepository::GetListMainMissions() {
    // Row 24 is left out, and so it has no part in CheckFinishMainMissions either.
    return Database::Query<MainMission>("SELECT * FROM MAINMISSION WHERE CLAIM = 0 AND ID <> 24");
}

std::optional<MainMission> MainMissionRepository::GetMainMissionByID(int id) {
    return Database::First<MainMission>("SELECT * FROM MAINMISSION WHERE ID =?", id);
}

void MainMissionRepository::UpdateListMissionsByType(Id id, int cnt) { Advance(id, cnt, CountingOf(id)); }
// Adds to the squad size, whereas UpdateListMissionsByType keeps the highest value for the same
// mission. From 11, a cnt of 2 gives 13 here and 11 there.
void MainMissionRepository::UpdateListMissionsByType2(int cnt) { Advance(SquadSize, cnt, Counting::Sum); }
void MainMissionRepository::ResetSquadSize() {
    // Starts the count again from 0, and a row that is already claimed keeps its values.
    Database::Execute("UPDATE MAINMISSION SET COMPLETED = 0, STATUS = 0 WHERE CLAIM = 0 AND ID =?", SquadSize);
}

void MainMissionRepository::UpdateMission(int id) {
    // Loaded before the counter is touched, so an unknown id throws with nothing changed.
    MainMission mission = GetMainMissionByID(id).value();
    Ints steps = PlayerPreferConfigNew::GetIncreaseMission();
    steps.at(id)++;
    // Must be saved before UpdateListMissionsID, which reads the counter back to find the next
    // step.
    PlayerPreferConfigNew::SetIncreaseMission(steps);
    // These two have no next step to load and are closed right away.
    if (id != WelcomeGift && id != FirstBudget) return UpdateListMissionsID(id);
    mission.CLAIM = 1;
    Database::Update(mission);
}

void MainMissionRepository::UpdateListMissionsID(int id) {
    MainMission mission = GetMainMissionByID(id).value();
    const int counter = PlayerPreferConfigNew::GetIncreaseMission().at(id);
    if (const auto step = MissionMainIncreaseRository::GetMissionByTypeAndId(id, counter)) {
        BeginStep(mission, *step);
        // These start each step anew; the others carry their progress on.
        if (id == ClubsOfLeague || id == ChaptersFinished || id == TrainedPlayers) mission.COMPLETED = 0;
        // Judged again against the new target. Carried progress of 12 completes a step of 10 at
        // once, but leaves a step of 15 open.
        mission.STATUS = IsComplete(mission);
    } else {
        // No step is left for this counter, so the mission is finished for good.
        mission.CLAIM = 1;
    }
    Database::Update(mission);
}

void MainMissionRepository::RenewTexts() {
    const Ints steps = PlayerPreferConfigNew::GetIncreaseMission();
    for (MainMission& mission : GetAllMainMissions()) {
        const auto step = MissionMainIncreaseRository::GetMissionByTypeAndId(mission.ID, steps.at(mission.ID));
        // A differing target means the row doesn't hold this step, and copying would change more
        // than its texts.
        if (!step || step->TARGET != mission.TARGET) continue;
        // BeginStep overwrites the rewards, so the row's present ones are kept aside and put back.
        const int coins = mission.COIN, gems = mission.GEM;
        BeginStep(mission, *step);
        mission.COIN = coins;
        mission.GEM = gems;
        Database::Update(mission);
    }
}

void MainMissionRepository::UpdateListMissionsForSaveLoadData(const std::vector<int>& arrayComplete) {
    const Ints steps = PlayerPreferConfigNew::GetIncreaseMission();
    std::vector<MainMission> missions = GetAllMainMissions();
    for (std::size_t i = 0; i < missions.size(); i++) {
        MainMission& mission = missions[i];
        // The position in the list serves as mission ID for the step and as index of the saved
        // progress.
        if (const auto step = MissionMainIncreaseRository::GetMissionByTypeAndId(static_cast<int>(i), steps.at(i))) {
            BeginStep(mission, *step);
            mission.COMPLETED = SavedEntry(arrayComplete, i);
            // The rank mission stays open here, since a saved 0 would pass its reversed
            // comparison.
            mission.STATUS = mission.ID != LeaderboardRank && IsComplete(mission);
        } else {
            mission.CLAIM = 1;
        }
        Database::Update(mission);
    }
}

bool MainMissionRepository::CheckFinishMainMissions() {
    // The last mission of the list doesn't count.
    const std::vector<MainMission> missions = GetListMainMissions();
    // An empty list counts as finished, and testing that first keeps end() - 1 valid. Complete
    // missions needn't be claimed for this.
    return missions.empty() || std::all_of(missions.begin(), missions.end() - 1, [](const MainMission& m) { return m.STATUS != 0; });
}

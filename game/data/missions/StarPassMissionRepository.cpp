/*
 * Stores the star pass missions and moves their tiers from unreached to claimable to claimed. A
 * change reads the row, alters it in memory through MoveTiers and writes it back whole; a reset
 * writes its two columns directly. Progress and claims share MoveTiers and differ only in the
 * states they go between and in how many tiers they move.
 */
#include "data/missions/StarPassMissionRepository.h"

#include "base/Saturate.h"
#include "storage/Json.h"

namespace {
std::vector<int> ListOf(const std::string& text) {
    // An empty text gives an empty list and is never handed to the JSON reader.
    std::vector<int> list;
    if (!text.empty()) Json::Fill(list, text);
    return list;
}

// Moves tiers whose target is reached from one state to another: all of them, or only the first.
bool MoveTiers(MissionStarPass& mission, int from, int to, bool onlyFirst) {
    // With targets [5,10,20], progress 12 and states [0,0,0], a move from 0 to 1 of all tiers
    // gives [1,1,0]. A claim, from 1 to 2 and only the first, then gives [2,1,0].
    const std::vector<int> targets = ListOf(mission.ListTarget);
    std::vector<int> states = ListOf(mission.ListStateClaim);
    bool moved = false;
    // Stops at the shorter list, so a tier without a target or without a state is left out. Once
    // one tier has moved, onlyFirst ends the loop.
    for (std::size_t i = 0; i < std::min(targets.size(), states.size()) && !(moved && onlyFirst); i++)
        if (targets[i] <= mission.Progress && states[i] == from) {
            states[i] = to;
            moved = true;
        }
    mission.ListStateClaim = Json::Write(states);
    return moved;
}
}  // namespace

std::vector<MissionStarPass> StarPassMissionRepository::GetAllMission() {
    return Database::Query<MissionStarPass>("SELECT * FROM MissionStarPassNew");
}

std::vector<MissionStarPass> StarPassMissionRepository::GetListMissionByTypeStarPass(int typeStarPass) {
    return Database::Query<MissionStarPass>("SELECT * FROM MissionStarPassNew WHERE TypeStarPass = ?", typeStarPass);
}

std::vector<MissionStarPass> StarPassMissionRepository::GetListMissionByTypeStarPassAndTypeTime(int typeStarPass, int typeTime) {
    return Database::Query<MissionStarPass>("SELECT * FROM MissionStarPassNew WHERE TypeStarPass = ? AND TypeTime = ?", typeStarPass,
                                            typeTime);
}

std::optional<MissionStarPass> StarPassMissionRepository::GetMissionByInformation(int typeStarPass, int typeTime, int typeMission) {
    return Database::First<MissionStarPass>("SELECT * FROM MissionStarPassNew WHERE TypeStarPass = ? AND TypeTime = ? AND TypeMission = ?",
                                            typeStarPass, typeTime, typeMission);
}

std::optional<MissionStarPass> StarPassMissionRepository::GetMissionById(int id) {
    return Database::First<MissionStarPass>("SELECT * FROM MissionStarPassNew WHERE ID = ?", id);
}

// progress is added to the stored value and doesn't replace it. An unknown id raises
// std::bad_optional_access before anything is written.
void StarPassMissionRepository::UpdateProgressMission(int id, int progress) {
    MissionStarPass mission = GetMissionById(id).value();
    mission.Progress = SaturatedSum(mission.Progress, progress);
    // Must come before the update, so that the new progress and the tiers it reaches are stored
    // together.
    CheckAndUpdateMissionListStateClaim(mission);
    Database::Update(mission);
}

// Claims one tier for each call, the lowest that waits. If none waits, the states stay as they
// are.
void StarPassMissionRepository::UpdateClaimStateMission(int id) {
    MissionStarPass mission = GetMissionById(id).value();
    UpdateListStateClaimOnClaim(mission);
    Database::Update(mission);
}

void StarPassMissionRepository::ResetMissionByInformation(const MissionStarPass& mission) {
    // One zero for each tier, which means not reached. A negative length is raised to 0, since as
    // a size it would become huge.
    const std::vector<int> open(static_cast<std::size_t>(std::max(mission.LengthTarget, 0)));
    // Only these two columns change in the database; the row that the caller holds keeps its old
    // progress and states.
    Database::Execute("UPDATE MissionStarPassNew SET Progress = ?, ListStateClaim = ? WHERE ID = ?", 0, Json::Write(open), mission.ID);
}

bool StarPassMissionRepository::CheckAndUpdateMissionListStateClaim(MissionStarPass& mission) { return MoveTiers(mission, 0, 1, false); }
void StarPassMissionRepository::UpdateListStateClaimOnClaim(MissionStarPass& mission) { MoveTiers(mission, 1, 2, true); }

/*
 * Turns the mission table's rows into what the second star pass shows: the one stage that matters
 * now, sorted for the list, with the screen that advances it. A row keeps its stages as parallel
 * JSON lists of states, targets and experience, so one stage number indexes all three. Missions
 * are reset by period, whatever their tab.
 */
#include "passes/older/StagedMissions.h"

#include "data/missions/StarPassMissionRepository.h"
#include "storage/Json.h"

static std::vector<int> NumbersIn(const std::string& text) {
    std::vector<int> numbers;
    Json::Fill(numbers, text);
    return numbers;
}

namespace StagedMissions {
PassMission CurrentStage(const MissionStarPass& mission) {
    const std::vector<int> states = NumbersIn(mission.ListStateClaim);
    // 1 marks a stage that can be claimed and 0 one still open. States 2, 1, 0 give Ready at stage
    // 1; 2, 2, 0 give Open at stage 2; 2, 2, 2 give Finished, also at stage 2.
    const auto ready = std::ranges::find(states, 1), open = std::ranges::find(states, 0);
    const auto state = ready != states.end() ? PassMission::Ready : open != states.end() ? PassMission::Open : PassMission::Finished;
    const auto stage =
        state == PassMission::Finished ? std::ssize(states) - 1 : (state == PassMission::Ready ? ready : open) - states.begin();
    return {.id = mission.ID,
            .name = mission.NameMission,
            .progress = mission.Progress,
            .target = NumbersIn(mission.ListTarget).at(stage),
            .exp = NumbersIn(mission.ListExpClaim).at(stage),
            .state = state,
            .screen = GetEnumScreen(mission.TypeStarPass, mission.TypeTime, mission.TypeMission)};
}

std::vector<PassMission> GetListStarPassDataSorted(int typeStarPass, int period) {
    std::vector<PassMission> stages;
    for (const MissionStarPass& mission : StarPassMissionRepository::GetListMissionByTypeStarPassAndTypeTime(typeStarPass, period))
        stages.push_back(CurrentStage(mission));
    // The order of PassMission::State counts here: Ready is the highest value and so comes first.
    // Among open ones, 1 of 2 (0.5) goes before 3 of 10 (0.3), and equals keep the table's order.
    std::ranges::stable_sort(stages, std::greater(), [](const PassMission& stage) {
        return std::pair(stage.state, static_cast<float>(stage.progress) / static_cast<float>(stage.target));
    });
    return stages;
}

std::string GetEnumScreen(int typeStarPass, int typeTime, int typeMission) {
    // By tab and period, then by kind from 1.
    static const std::vector<const char*> screens[2][3] = {
        {{"CareerScreen", "TransferMarketScreen", "", "", "BuildingScreen"},
         {"", "CareerScreen", "GachaScreen", "StoreScreen"},
         {"CareerScreen", "StoreScreen", "TransferMarketScreen"}},
        {{"CareerScreen", "SquadListScreen", "", "DailyRewardScreen", ""},
         {"", "RankingModeScreen", "StoreScreen", "StoreScreen"},
         {"GachaScreen", "RankingModeScreen", "RankingModeScreen", "RankingModeScreen", ""}}};
    if (typeTime < Daily || typeTime > Monthly) return {};
    // A kind of 0 wraps to a huge index, so at() raises for it as well.
    return screens[typeStarPass != 1][typeTime].at(typeMission - 1);
}

void Reset(Period period) {
    for (const MissionStarPass& mission : StarPassMissionRepository::GetAllMission())
        if (mission.TypeTime == period) StarPassMissionRepository::ResetMissionByInformation(mission);
}
}  // namespace StagedMissions

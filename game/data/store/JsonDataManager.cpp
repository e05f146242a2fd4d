#include "data/store/JsonDataManager.h"

COMPONENT(JsonDataManager, Component, )

// In the order of TypeJsonData.
static constexpr std::array files{
    "/timeLifeSeasonLeague.json",
    "/MatchesSchedule.json",
    "/LeagueResult.json",
    "/FormationClub.json",
    "/DivisionPlayer.json",
    "/StatisticMatchDay.json",
    "/ExternalImpactAttributeSeasonLeague.json",
    "/PreparationSeasonLeague.json",
    "/HistoryDailyClaim.json",
    "/TotalContactUsed.json",
    "/HistoryGacha.json",
    "/HistoryStarPass.json",
    "/MissionStarPass.json",
    "/managerType.json",
    "/HistoryStarPassNew.json",
    "/MissionStarPassNew.json",
};

std::string JsonDataManager::PathOf(TypeJsonData type) { return files.at(static_cast<std::size_t>(type)); }

void JsonDataManager::DeleteAllJsonData() {
    for (const char* file : files) _jsonDataService.DeleteFile(file);
}

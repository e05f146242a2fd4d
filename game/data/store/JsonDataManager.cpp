/*
 * Ties each TypeJsonData to its file by position in one array, and deletes or moves aside all of
 * these files together. A new type needs its path at the same position, or the types after it get
 * each other's files.
 */
#include "data/store/JsonDataManager.h"

#include "storage/SavedFiles.h"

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

// A type beyond the array throws std::out_of_range.
std::string JsonDataManager::PathOf(TypeJsonData type) { return files.at(static_cast<std::size_t>(type)); }

int JsonDataManager::CountOfFiles() { return static_cast<int>(files.size()); }

void JsonDataManager::DeleteAllJsonData() {
    for (const char* file : files) _jsonDataService.DeleteFile(file);
}

void JsonDataManager::MoveAllAside() {
    // SavedFiles knows the names without the leading "/".
    for (const std::string_view file : files)
        if (const std::string name(file.substr(1)); SavedFiles::Exists(name)) SavedFiles::MoveAside(name);
}

// The features that keep their state in a JSON file of their own:
//     JsonDataManager::Instance->SaveDataJsonFileByType(pass, TypeJsonData::HistoryStarPass);
#pragma once
#include "data/store/JsonDataService.h"
#include "scene/Component.h"

enum class TypeJsonData {
    TimeLifeSeasonLeague,
    MatchesSchedule,
    LeagueResult,
    FormationClub,
    DivisionPlayer,
    StatisticMatchDay,
    ExternalImpactAttributeSeasonLeague,
    PreparationSeasonLeague,
    HistoryDailyClaim,
    TotalContactUsed,
    HistoryGacha,
    HistoryStarPass,
    MissionStarPass,
    ManagerType,
    HistoryStarPassNew,
    MissionStarPassNew,
};

class JsonDataManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<JsonDataManager> Instance;

    template <class T>
    void SaveDataJsonFileByType(const T& data, TypeJsonData type) {
        SaveDataForFirebase(data, PathOf(type));
    }
    template <class T>
    void SaveDataJsonFileByType(const std::shared_ptr<T>& data, TypeJsonData type) {
        if (data) return SaveDataJsonFileByType(*data, type);
        Log::Error("Data Save is null!");
    }
    // Fails when the file is missing: ask CheckExistFile first.
    template <class T>
    std::shared_ptr<T> LoadDataJsonFileByType(TypeJsonData type) {
        return _jsonDataService.LoadData<T>(PathOf(type));
    }
    bool CheckExistFile(TypeJsonData type) { return _jsonDataService.CheckExistFile(PathOf(type)); }
    static int CountOfFiles();
    static std::string NameOf(TypeJsonData type) { return PathOf(type).substr(1); }  // as SavedFiles knows it
    void DeleteAllJsonData();
    static void MoveAllAside();  // with the damaged save that they belong to

    template <class T>
    void SaveDataForFirebase(const T& data, const std::string& relativePath) {
        if (!_jsonDataService.SaveData(relativePath, data)) Log::Error("Could not save file!");
    }

private:
    static std::string PathOf(TypeJsonData type);
    JsonDataService _jsonDataService;
    REFLECTED
};

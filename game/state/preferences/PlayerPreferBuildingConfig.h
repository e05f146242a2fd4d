#pragma once
#include "state/clock/CustomTimeManager.h"
#include "storage/Preference.h"

// One place of the training house.
struct TrainingHouse {
    int idPlayer = 0;
    float tineRemain = 0;
    RECORD(TrainingHouse, idPlayer, tineRemain)
};
struct DataTrainingHouse {
    std::vector<TrainingHouse> listTrainingSlot;
    std::optional<std::string> timeDateQuit;
    RECORD(DataTrainingHouse, listTrainingSlot, timeDateQuit)
};

// When each earning camp of the club was last emptied by the game's clock (now, when it never was), and what else the buildings keep.
struct PlayerPreferBuildingConfig {
#define CAMP(name, key)                                                                 \
    PREFERENCE_AS(Time##name, ReadTime##name, SetTime##name, DateTime, key, DateTime()) \
    static DateTime GetTime##name() { return Time##name##Key.Has() ? ReadTime##name() : CustomTimeManager::GetCurrentTime(); }
    CAMP(Entertainment, "timeEntertainment")
    CAMP(Defender, "timeDefender")
    CAMP(GoalKeeper, "timeGoalKeeper")
    CAMP(Midder, "timeMidder")
    CAMP(Foward, "timeFoward")
#undef CAMP

    // Times a camp may still be emptied early today.
    PREFERENCE_AS(numberQuick, GetnumberQuick, SetnumberQuick, int, "numberQuick", 2)
    PREFERENCE_AS(numberQuickAds, GetnumberQuickAds, SetnumberQuickAds, int, "numberQuickAds", 1)
    static void ResetNewDay() {
        numberQuickKey.Delete();
        numberQuickAdsKey.Delete();
    }
    PREFERENCE(DataTrainingHouse, ::DataTrainingHouse, "dataTrainingHouse", {})
    PREFERENCE(DataSlotTrainingTactic, Ints, "dataSlotTrainingTactic", IntsOf(-1, -1, -1, -1), padded)
};

#pragma once
#include "storage/Preference.h"

// How far each guided tutorial has come.
struct TutorialModelData {
    int MatchStep_1 = 0, GamePlanStep_1 = 0, MatchStep_2 = 0, Gacha_1 = 0, GamePlanStep_2 = 0, MatchStep_3 = 0;
    int SquadlistStep_1 = 0;  // 0 locked, 1 unlocked, 2 its notice closed, 3 done; ClubStep_1 likewise
    int TrainingStep_1 = 0, ClubStep_1 = 0, Exhibition_1 = 0;
    int Transfer_1 = 0;  // 0 locked, 1 unlocked, 2 done
    RECORD(TutorialModelData, MatchStep_1, GamePlanStep_1, MatchStep_2, Gacha_1, GamePlanStep_2, MatchStep_3, SquadlistStep_1,
           TrainingStep_1, ClubStep_1, Exhibition_1, Transfer_1)
};

struct TutorialPlayerPrefef {
    PREFERENCE_AS(TutorialData, ReadTutorialData, SaveTutorialData, TutorialModelData, "TutorialDataSaveLoad", {})
    static TutorialModelData GetTutorialData();  // a new one is stored first where there is none
    static std::string GetTutorialString();      // the same, as stored
    // From a downloaded save. Text that holds no record reads as a new one later.
    static void SetTutorialString(const std::string& dataString);
};

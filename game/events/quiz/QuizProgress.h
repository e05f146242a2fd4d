// When the daily quiz is open, and whether something waits in it.
#pragma once
#include <string>
#include <vector>

#include "base/DateTime.h"
#include "storage/Preference.h"

struct MiniGameEventDataModel {
    std::string LastLoginDay;
    int TodayProgress = 1;  // the next question; 11 after the last
    int NumberWatchAds = 3;
    std::vector<int> ListResultAnswer, ListStateClaim;
    RECORD(MiniGameEventDataModel, LastLoginDay, TodayProgress, NumberWatchAds, ListResultAnswer, ListStateClaim)
};

struct PlayerPrefMiniGameChristmas {
    PREFERENCE(ChristmasEventData, std::string, "christmasEventData", "")
};

namespace QuizProgress {
bool HasQuestions(DateTime now);
// New questions, a wrong answer that an advertisement can mend, or a reward.
bool IsSomethingWaiting(DateTime now, int adsLeft);
}  // namespace QuizProgress

#include "events/quiz/QuizProgress.h"

#include "storage/Json.h"

bool QuizProgress::HasQuestions(DateTime now) {
    constexpr int days = 48;
    const int day = (now - DateTime(2024, 12, 12)).Days();
    return day >= 0 && day < days;
}

bool QuizProgress::IsSomethingWaiting(DateTime now, int adsLeft) {
    constexpr std::array answersForReward{1, 3, 5, 7, 10};
    if (!HasQuestions(now)) return false;
    const auto record = Json::Read<MiniGameEventDataModel>(PlayerPrefMiniGameChristmas::GetChristmasEventData());
    if (!record || DateTime::Parse(record->LastLoginDay).value_or(DateTime()).DayOfYear() != now.DayOfYear()) return true;
    if (record->NumberWatchAds > 0 && adsLeft > 0 && record->TodayProgress > answersForReward.back()) return true;
    const auto right = std::ranges::count(record->ListResultAnswer, 1);
    for (std::size_t i = 0; i < std::min(answersForReward.size(), record->ListStateClaim.size()); i++)
        if (right >= answersForReward[i] && record->ListStateClaim[i] == 0) return true;
    return false;
}

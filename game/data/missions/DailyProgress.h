// What daily missions and the event's daily missions have in common.
#pragma once
#include "base/Saturate.h"
#include "data/store/BaseRepository.h"

namespace DailyProgress {
template <IsRow T>
void Advance(T& mission, int cnt) {
    mission.COMPLETED = SaturatedSum(mission.COMPLETED, cnt);
    if (mission.COMPLETED >= mission.TARGET) mission.STATUS = 1;
    Database::Update(mission);
}

template <IsRow T>
void Claim(std::optional<T> mission) {
    mission.value().CLAIM = 1;
    Database::Update(*mission);
}

// The log-in mission of a new day is complete at once.
template <IsRow T>
void Reset(std::vector<T> missions, int logInType) {
    for (T& mission : missions) {
        mission.COMPLETED = mission.STATUS = mission.TYPE == logInType;
        mission.CLAIM = 0;
        Database::Update(mission);
    }
}
}  // namespace DailyProgress

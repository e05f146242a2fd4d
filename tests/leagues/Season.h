// The season league at a time of the test's choice.
#pragma once
#include "base/Random.h"
#include "data/store/JsonDataManager.h"
#include "leagues/season/rules/SeasonLeagueDataManager.h"
#include "scene/Frame.h"
#include "tests/fixtures/MatchDay.h"

// On that match day of the season that begins on 28 August 2024.
inline DateTime OnDay(int matchDay, int hour, int minute = 0, int second = 0) {
    return DateTime(2024, 8, 28, hour, minute, second, DateTime::Kind::Utc).AddDays(matchDay - 1);
}

inline void SetDeviceTo(DateTime time) {
    Clock::SetZone("+00:00");
    Clock::Set(time);
}

inline void SaveExperience(int division, int experience) {
    JsonDataManager::Instance->SaveDataJsonFileByType(Season::DivisionPlayer{division, experience}, TypeJsonData::DivisionPlayer);
}

struct SeasonClub : PlayingClub {
    SeasonClub() {
        SetRandomSeed(1);
        Object::Create("files", &Object::Root())->Add<JsonDataManager>();
    }

    // The game is started afresh at that time, and the season's screen is opened.
    SeasonLeagueDataManager& OpenAt(DateTime time) {
        if (const auto last = SeasonLeagueDataManager::Instance) last->object().Destroy();
        SetDeviceTo(time);
        const auto season = Object::Create("season", &Object::Root())->Add<SeasonLeagueDataManager>();
        season->Load();
        return *season;
    }
};

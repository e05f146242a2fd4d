#include "state/session/LocalCachingHome.h"

#include "base/Log.h"
#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Saturate.h"
#include "data/club/BuildingRepository.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/PrepareDataImpl.h"
#include "state/session/TacticalPlayerObject.h"

COMPONENT(LocalCachingHome, Component, )

void LocalCachingHome::OnCreate() {
    FormationPicked = Count = 0;
    CurrentLevel = ProfilePreferences::GetPlayerLevel().at(0);
    CheckUpLv = false;
    LoadSaveData();
}

void LocalCachingHome::OnStart() {
    if (CompetitionPreferences::GetListTacticalValue().empty())
        CompetitionPreferences::SetListTacticalValue(Json::Write(TacticalPlayerObject{ListTacticalValue}));
    if (ProfilePreferences::LevelUpOwedKey.Has()) {  // the run ended before the last rise was paid out
        ProfilePreferences::SetHasLevelUp(1);
        ProfilePreferences::SetPreviousLevel(ProfilePreferences::GetLevelUpOwed());
    }
    CheckUpLv = ProfilePreferences::GetHasLevelUp() == 1;
    if (CheckUpLv) CurrentLevel = ProfilePreferences::GetPreviousLevel();
}

void LocalCachingHome::LoadSaveData() {
    LoadInitData();
    PlayerLevel = ProfilePreferences::GetPlayerLevel();
    GetDailyMatch();
}

void LocalCachingHome::LoadInitData() {
    for (DeckPlayers* list : {&ListMainFootballer, &ListSubFootballer, &ListReverseFootballer, &ListRoleFootballer}) list->clear();
}

void LocalCachingHome::GetDailyMatch() {
    const Ints stored = CompetitionPreferences::GetDailyMatch();
    DailyMatch = {stored[0], stored[1], stored[2], stored[3], stored[4], stored[5], stored[6]};
}

void LocalCachingHome::PrepareData() { PrepareDataImpl().PrepareData(); }

void LocalCachingHome::PrepareTime() {
    Log::Info("Prepare Time");
    PrepareDataImpl().PrepareDateTime();
    RandomDailyMatch();
}

void LocalCachingHome::RandomDailyMatch() {
    DailyMatch = {};
    DailyMatch.TeamId = Random("daily match").Between(1, 230);
    DailyMatch.Condition = Random("daily match").Between(1, 6);
    CompetitionPreferences::SetDailyMatch({DailyMatch.TeamId, 0, 0, 0, DailyMatch.Condition, 0, 0});
}

void LocalCachingHome::UpLevel(int exp, bool match) {
    const int last = static_cast<int>(Exp.size()) - 1, start = PlayerLevel.at(0);
    int level = start, total = SaturatedSum(exp, PlayerLevel.at(1));
    // Rises that the hub hasn't shown yet are shown as one.
    if (ProfilePreferences::GetHasLevelUp() == 0) ProfilePreferences::SetPreviousLevel(start);
    for (; level < last && total >= Exp.at(level); level++) total -= Exp[level];
    if (level > start) {
        CheckUpLv = true;
        ProfilePreferences::SetHasLevelUp(1);
    }
    if (level >= last) total = std::min(total, Exp.back());
    PlayerLevel = {level, total};
    UpdateProgressTutorial(start, level);
    if (MainMissionRepository::Instance) MainMissionRepository::Instance->UpdateListMissionsByType(MainMissions::ManagerLevel, level);
    ProfilePreferences::SetPlayerLevel(PlayerLevel, match);
}

void LocalCachingHome::UpdateProgressTutorial(int previousLevel, int currentLevel) {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    const auto open = [&](int& step, int unlockedAt) {
        if (previousLevel < unlockedAt && currentLevel >= unlockedAt && step == 0) step = 1;
    };
    open(steps.SquadlistStep_1, 2);
    open(steps.Transfer_1, 3);
    open(steps.ClubStep_1, 5);
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

void LocalCachingHome::LoadFeatureBuildings() {
    static constexpr int Building::*values[] = {
        &Building::STADIUM, &Building::MANAGEMENT, &Building::ENERGY, nullptr, &Building::TRAININGHOUSE, nullptr};
    FeatureBuilding.clear();
    const std::vector<Building> levels = BuildingRepository::Instance->GetListBuildings();
    // A building without a row, or with a level that doesn't exist, counts at the nearest that does.
    const auto value = [&](int building, int Building::*field) {
        const int level = PlayerBuildingRepository::Instance->GetPlayerBuildingById(building).value_or(PlayerBuilding()).LEVEL;
        return field ? levels.at(std::min<std::size_t>(std::max(level, 0), levels.size() - 1)).*field : 0;
    };
    for (int i = 0; i < std::ssize(values); i++) FeatureBuilding.push_back(value(i, values[i]));
    FeatureBuilding.push_back(value(7, &Building::ENTERTAIMENTCENTER));
}

std::pair<int, int> LocalCachingHome::ConvertNumeral(const std::string& num) {
    const std::size_t dash = num.find('-');
    return {ToInt32(std::string_view(num).substr(0, dash)), ToInt32(std::string_view(num).substr(dash + 1))};
}

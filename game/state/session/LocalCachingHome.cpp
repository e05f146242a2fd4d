#include "state/session/LocalCachingHome.h"

#include "base/Log.h"
#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Saturate.h"
#include "data/missions/MainMissionRepository.h"
#include "data/tables/CampaignClubs.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/FirstLessons.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/HubGates.h"
#include "state/session/PrepareDataImpl.h"
#include "state/session/TacticalPlayerObject.h"

COMPONENT(LocalCachingHome, Component, )

void LocalCachingHome::OnCreate() {
    FormationPicked = Count = 0;
    CheckUpLv = false;
    LoadSaveData();
    CurrentLevel = PlayerLevel.at(0);
}

// A level opens its features as it is reached; here they open again if damage has cost the record of that. No record without the first
// lesson is sound beyond level 1: nobody rises without a match.
static void OpenReachedFeatures(int level) {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    const bool wasLost = level > 1 && steps.MatchStep_1 == 0;
    if (wasLost) FinishFirstLessons(steps);
    const auto open = [&](int& step, int openedAt, int opened) {
        if (level >= openedAt) step = std::max(step, opened + wasLost);
    };
    open(steps.SquadlistStep_1, 2, 2);
    open(steps.Transfer_1, 3, 1);
    open(steps.ClubStep_1, 5, 2);
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

void LocalCachingHome::OnStart() {
    if (CompetitionPreferences::GetListTacticalValue().empty())
        CompetitionPreferences::SetListTacticalValue(Json::Write(TacticalPlayerObject{ListTacticalValue}));
    // The level before a rise is at least 1 and no higher than the present one. In place of any other number comes the last.
    const auto before = [level = PlayerLevel.at(0)](int stored) {
        return stored >= 1 && stored <= level ? stored : std::max(level - 1, 1);
    };
    if (ProfilePreferences::LevelUpOwedKey.Has()) {  // the run ended before the last rise was paid out
        ProfilePreferences::SetLevelUpOwed(before(ProfilePreferences::GetLevelUpOwed()));
        ProfilePreferences::SetHasLevelUp(1);
        ProfilePreferences::SetPreviousLevel(ProfilePreferences::GetLevelUpOwed());
    }
    CheckUpLv = ProfilePreferences::GetHasLevelUp() == 1;
    if (CheckUpLv) CurrentLevel = before(ProfilePreferences::GetPreviousLevel());
    OpenReachedFeatures(CurrentLevel);
}

// The mission of the manager's levels counts them too: it still knows one that was lost to damage.
static void RecoverLevel() {
    const Ints level = ProfilePreferences::GetPlayerLevel();
    const bool isStored = Preferences::GetText(ProfilePreferences::PlayerLevelKey.key) == ToBase64(level);
    if (level[0] > 1 || isStored || !Database::TableExists("MAINMISSION")) return;
    const int counted = Database::Scalar<int>("SELECT COMPLETED FROM MAINMISSION WHERE ID = ?", MainMissions::ManagerLevel);
    if (counted > 1 && counted < std::ssize(LocalCachingHome::Exp)) ProfilePreferences::StorePlayerLevel({counted, 0});
}

void LocalCachingHome::LoadSaveData() {
    RecoverLevel();
    LoadInitData();
    PlayerLevel = ProfilePreferences::GetPlayerLevel();
    GetDailyMatch();
}

void LocalCachingHome::LoadInitData() {
    for (DeckPlayers* list : {&ListMainFootballer, &ListSubFootballer, &ListReverseFootballer, &ListRoleFootballer}) list->clear();
    ListTacticalValue = {55, 52, 53, 56, 47};  // a new club doesn't enter the ranking with the old one's
}

void LocalCachingHome::GetDailyMatch() {
    const Ints stored = CompetitionPreferences::GetDailyMatch();
    DailyMatch = {stored[0], stored[1], stored[2], stored[3], stored[4], stored[5], stored[6]};
}

void LocalCachingHome::PrepareData() { PrepareDataImpl().PrepareData(); }

void LocalCachingHome::PrepareTime() {
    Log::Info("Prepare Time");
    const bool wasPlayedToday =
        CompetitionPreferences::GetDailyMatch().back() == 1 && !CustomTimeManager::IsNewDay(DatetimePreferConfig::GetDailyMatch());
    PrepareDataImpl().PrepareDateTime();
    if (!wasPlayedToday) RandomDailyMatch();
}

void LocalCachingHome::RandomDailyMatch() {
    DailyMatch = {};
    do DailyMatch.TeamId = Random("daily match").Between(1, CampaignClubs::count);
    while (DailyMatch.TeamId == ProfilePreferences::LoadTeamIDPrefers());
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
    MainMissionRepository::UpdateListMissionsByType(MainMissions::ManagerLevel, level);
    ProfilePreferences::SetPlayerLevel(PlayerLevel, match);
}

void LocalCachingHome::UpdateProgressTutorial(int previousLevel, int currentLevel) {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    const auto open = [&](int& step, HubGates::Gate gate) {
        if (step == 0 && HubGates::Opens(gate, previousLevel, currentLevel)) step = 1;
    };
    open(steps.SquadlistStep_1, HubGates::SquadList);
    open(steps.Transfer_1, HubGates::Transfers);
    open(steps.ClubStep_1, HubGates::Club);
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

std::pair<int, int> LocalCachingHome::ConvertNumeral(const std::string& num) {
    const std::size_t dash = num.find('-');
    return {ToInt32(std::string_view(num).substr(0, dash)), ToInt32(std::string_view(num).substr(dash + 1))};
}

/*
 * Replaces the stored game while a chosen set of preference keys lives through the wipe. Both ways
 * in share one wipe that takes a predicate: a change of server keeps the device's own keys, the
 * player's deletion just those of the sign-in. The save changes first, within a transaction, and
 * the managers and static session values that mirror it follow afterwards.
 */
#include "account/StartOver.h"

#include "account/AccountPreferences.h"
#include "account/DataSeverSaveLoad.h"
#include "account/LoadDataFromServerProgress.h"
#include "coach/CoachManagerDataManager.h"
#include "data/store/DatabaseManager.h"
#include "data/store/JsonDataManager.h"
#include "data/store/SecondCopy.h"
#include "onboarding/FirstRun.h"
#include "passes/StarPassDataManager.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "scene/Scenes.h"
#include "scouting/data/GachaDataManager.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/DatedRecords.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "storage/PreferenceValues.h"
#include "storage/Storage.h"

static bool IsKeyOfSignIn(const std::string& key) {
    return key == "UserIdPlayer" || key == "HasLogin" || key == "TypeLogin" || key == "CurrentIndexServer" || key == "CloudChecksum" ||
           key == "CloudChecksumAsked" || key == "UserWhoDeleted";
}

// The wider of the two choices: it contains the sign-in keys, so a change of server keeps
// "LanguageGame" as well as "UserIdPlayer", while a deletion keeps the latter alone.
bool StartOver::IsDevicesOwn(const std::string& key) {
    static const std::set<std::string> keys{
        "StateLogin", "StateInitData",    "AgreeTermOfUse",  "LanguageGame",         "ratingState",
        "version",    "DatabaseChecksum", "StateEffectSnow", "HasPickTeamFirstTime", "RankingUnsentCounts"};
    return IsKeyOfSignIn(key) || keys.contains(key) || key.starts_with("mk_");
}

static void WipeSaveExcept(const PreferenceValues::Choice& isKept) {
    if (DataSeverSaveLoad::Instance) DataSeverSaveLoad::Instance->CountTimePlayed();  // so the next game begins without it
    std::filesystem::remove(SecondCopy::Path());                                      // of another game
    DatabaseManager::Instance->OverrideDatabase();
    // The kept values must be in memory before DeleteAll, because the last line writes them back
    // from there. The same predicate has to be used for both steps.
    const PreferenceValues kept = PreferenceValues::Stored(isKept);
    Preferences::DeleteAll();
    Preferences::Flush();
    JsonDataManager::Instance->DeleteAllJsonData();
    DatedRecords::Forget();
    kept.Store(isKept);
}

void StartOver::InitDataForChangeServer() {
    WipeSaveExcept(IsDevicesOwn);
    FirstRun::SeedNewGame();
    LocalCachingHome::Instance->PrepareTime();
}

// One that fails must not keep the game from starting.
static void ReloadManagers() {
    Guard("login calendar", [] { DailyRewardDataManager::Instance->InitDataAfterLoadTime(); });
    Guard("star pass", [] { StarPassDataManager::Instance->FollowClock(); });
    Guard("scouting", [] { GachaDataManager::Instance->InitOnStartGame(); });
    Guard("coach", [] {
        CoachManagerDataManager::Instance->stateInit = false;
        CoachManagerDataManager::Instance->InitDataManager();
    });
    LocalCachingHome::Instance->LoadSaveData();
    CustomTimeManager::Instance->CheckNewDayAdsReward();
}

// The managers reload first, since the level below is taken from PlayerLevel after LoadSaveData
// has run. It expects at least one entry there, as at(0) throws on an empty list.
void StartOver::FollowSave() {
    ReloadManagers();
    LocalCachingHome::CheckUpLv = ProfilePreferences::GetHasLevelUp() == 1;
    LocalCachingHome::CurrentLevel = LocalCachingHome::PlayerLevel.at(0);
    LocalCachingHome::ListMissionDone.clear();
    // Also makes a ranking download that is still running worthless, so its late answer can't
    // bring back the entry of the game before.
    LoadDataFromServerProgress::ForgetLeaderboard();
    // Whatever else renews itself each day does so at the clock's next answer.
    CustomTimeManager::Instance->firstLoad = false;
    CustomTimeManager::Instance->UpdateServerTime();
}

// Unlike FollowSave it leaves the static session values and the server time alone;
// DeleteAndInitializeData sets those it needs itself.
void StartOver::TestDeleteData() {
    LocalCachingHome::Instance->PrepareTime();
    ReloadManagers();
}

void StartOver::DeleteAndInitializeData() {
    LocalCachingHome::DeleteDataState = LocalCachingHome::CurrentLevel = 1;
    LocalCachingHome::CheckUpLv = false;
    LocalCachingHome::Count = 0;
    LocalCachingHome::NumberDeleteDataOneSession++;
    // The wipe and the writes after it are committed together, so that the emptied save and the
    // marks about its user belong to one step.
    Transaction transaction;
    WipeSaveExcept(IsKeyOfSignIn);
    // The id can still be read because it is one of the keys that the wipe keeps. An empty one
    // gives 1, a signed-in user 2.
    ProfilePreferences::SetHasLogin(ProfilePreferences::GetUserIdPlayer().empty() ? 1 : 2);
    // CloudCopy::Judge doesn't count a lower level as a loss once the user has deleted his game.
    // The mark is cleared when an upload has been stored.
    AccountPreferences::SetUserWhoDeleted(ProfilePreferences::GetUserIdPlayer());
    // Before he has chosen one of two games, both go.
    if (AccountPreferences::GetCloudChecksum().empty()) AccountPreferences::SetCloudChecksum(AccountPreferences::GetChecksumAsked());
    transaction.Commit();
    LoadDataFromServerProgress::ForgetLeaderboard();

    TestDeleteData();
    CustomTimeManager::Instance->firstLoad = CoachManagerDataManager::Instance->stateInit = false;
    Scenes::Load("LoginScene");
}

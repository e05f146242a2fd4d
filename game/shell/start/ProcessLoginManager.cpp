#include "shell/start/ProcessLoginManager.h"

#include "account/DataSeverSaveLoad.h"
#include "account/LoadDataFromServerProgress.h"
#include "account/LoginManager.h"
#include "base/Log.h"
#include "coach/CoachManagerDataManager.h"
#include "data/store/DatabaseManager.h"
#include "data/store/JsonDataManager.h"
#include "onboarding/FirstRun.h"
#include "passes/StarPassDataManager.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "scene/Scenes.h"
#include "scouting/data/GachaDataManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(ProcessLoginManager, Component,
          FIELDS(termOfUseObject, loginPanelObject, loadingObject, introObject, tabToPlayButton, targetImage)
              HANDLERS(OpenHomeScene, OnAgree, OnReject, DeleteAndInitializeData, Quit))

void ProcessLoginManager::OnStart() {
    DatabaseManager::Instance->UpdateDataOnUpdate();
    SetTabToPlayButtonEvent();
    SetUpUiLoginOnStart();
    LoadDataStartGame();
    ProfilePreferences::SetHasPickTeamFirstTime(1);
    if (ProfilePreferences::GetPlayerLevel().at(0) >= 5) SetTutorialProgress();
}

void ProcessLoginManager::SetTabToPlayButtonEvent() {
    tabToPlayButton->onClick.Clear();
    if (ProfilePreferences::GetAgreeTermOfUse() != 0)
        tabToPlayButton->onClick.Add(*this, [this] { OpenHomeScene(); });
    else
        tabToPlayButton->onClick.Add(*this, [this] { termOfUseObject->SetActive(true); });
}

// The managers that live for the whole run know a save that is gone. One that fails must not keep the game from starting.
static void InitializeManagers() {
    Guard("login calendar", [] { DailyRewardDataManager::Instance->InitDataAfterLoadTime(); });
    Guard("star pass", [] { StarPassDataManager::Instance->FollowClock(); });
    Guard("scouting", [] {
        GachaDataManager::Instance->InitListPlayerUse();
        GachaDataManager::Instance->InitTotalContactUsed();
        GachaDataManager::Instance->InitHistoryGacha();
    });
    Guard("coach", [] { CoachManagerDataManager::Instance->InitDataOnRemove(); });
    LocalCachingHome::Instance->PrepareTime();
    LocalCachingHome::Instance->LoadSaveData();
    CustomTimeManager::Instance->CheckNewDayAdsReward();
}

void ProcessLoginManager::SetUpUiLoginOnStart() {
    const bool signsInAgain = DataSeverSaveLoad::Instance && DataSeverSaveLoad::Instance->StateLogin == 1;
    if (signsInAgain) LoadDataFromServerProgress::isCompletedDownloadRanking = false;  // the next user's may differ
    const bool mayChoose = ProfilePreferences::GetHasLogin() == 0 || signsInAgain;
    if (!mayChoose && std::exchange(LocalCachingHome::DeleteDataState, 0) == 1) InitializeManagers();
    loginPanelObject->SetActive(mayChoose);
    loadingObject->SetActive(!mayChoose);
    StartAlphaTween();
}

void ProcessLoginManager::LoadDataStartGame() { FirstRun::SeedNewGame(); }

void ProcessLoginManager::SetTutorialProgress() {
    if (ProfilePreferences::GetTutorial() < 1) return;
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.ClubStep_1 = steps.SquadlistStep_1 = 3;
    steps.Transfer_1 = 2;
    steps.MatchStep_1 = steps.GamePlanStep_1 = steps.MatchStep_2 = steps.Gacha_1 = steps.GamePlanStep_2 = steps.MatchStep_3 =
        steps.TrainingStep_1 = 1;
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

void ProcessLoginManager::StartAlphaTween() {
    targetImage->SetOpacity(1);
    Tween::Sequence(*this)
        .Append(Tween::Fade(targetImage, 0, 1.5))
        .Wait(0.8)
        .Append(Tween::Fade(targetImage, 1, 1.2))
        .Wait(0.3)
        .Call([this] { PerformFinalAction(); });
}

void ProcessLoginManager::PerformFinalAction() {
    Log::Info("Intro done");
    Tween::Fade(introObject, 0, 0.3).Then([intro = introObject] { intro->SetActive(false); });
    if (!DataSeverSaveLoad::Instance || DataSeverSaveLoad::Instance->StateLogin == 0) LoginManager::Instance->OpenGameSessionLoggedIn();
}

void ProcessLoginManager::OpenHomeScene() {
    SoundMaster::SoundClick(3);
    Scenes::Load("Home");
}

void ProcessLoginManager::OnAgree() {
    ProfilePreferences::SetAgreeTermOfUse(1);
    OpenHomeScene();
}

void ProcessLoginManager::OnReject() {
    SoundMaster::SoundClick(3);
    termOfUseObject->SetActive(false);
}

void ProcessLoginManager::DeleteAndInitializeData() {
    SoundMaster::SoundClick(3);
    LocalCachingHome::DeleteDataState = LocalCachingHome::CurrentLevel = 1;
    LocalCachingHome::CheckUpLv = false;
    LocalCachingHome::Count = 0;
    LocalCachingHome::NumberDeleteDataOneSession++;
    Transaction transaction;
    DatabaseManager::Instance->OverrideDatabase();

    const std::string userId = ProfilePreferences::GetUserIdPlayer();
    const int server = ProfilePreferences::GetCurrentIndexServer(), provider = ProfilePreferences::GetCurrentTypeLogin();
    Preferences::DeleteAll();
    Preferences::Flush();
    JsonDataManager::Instance->DeleteAllJsonData();
    ProfilePreferences::SetHasLogin(userId.empty() ? 1 : 2);
    if (!userId.empty()) ProfilePreferences::SetUserIdPlayer(userId);
    ProfilePreferences::SetCurrentIndexServer(server);
    ProfilePreferences::SetCurrentTypeLogin(provider);
    transaction.Commit();

    InitializeManagers();
    CustomTimeManager::Instance->firstLoad = CoachManagerDataManager::Instance->stateInit = false;
    Scenes::Load("LoginScene");
}

void ProcessLoginManager::Quit() { App::Quit(); }

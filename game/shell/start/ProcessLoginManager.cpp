/*
 * Leads from the first scene to Home. OnStart either starts over with a new game or prepares the
 * data, sets up the play button and decides between login panel and loading display. The intro,
 * played or skipped, ends in PerformFinalAction, which opens a session if no new sign-in is due.
 * After that a tap on the play button opens Home, by way of the terms if they aren't agreed to
 * yet.
 */
#include "shell/start/ProcessLoginManager.h"

#include "account/DataSeverSaveLoad.h"
#include "account/LoadDataFromServerProgress.h"
#include "account/LoginManager.h"
#include "account/StartOver.h"
#include "account/save/SetDataAfterLoad.h"
#include "base/Log.h"
#include "data/store/DatabaseManager.h"
#include "onboarding/FirstRun.h"
#include "scene/Scenes.h"
#include "services/SignIn.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/ClubEvents.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(ProcessLoginManager, Component,
          FIELDS(termOfUseObject, loginPanelObject, loadingObject, introObject, tabToPlayButton, targetImage)
              HANDLERS(OpenHomeScene, OnAgree, OnReject, DeleteAndInitializeData, Quit))

void ProcessLoginManager::OnStart() {
    // Taking the errand clears it, so the scene that starts afterwards doesn't delete again.
    // Nothing below may run first on data that is about to go.
    if (std::exchange(DataSeverSaveLoad::Instance->errand.deletes, false)) return StartOver::DeleteAndInitializeData();
    DatabaseManager::Instance->UpdateDataOnUpdate();
    SetTabToPlayButtonEvent();
    SetUpUiLoginOnStart();
    LoadDataStartGame();
    ProfilePreferences::SetHasPickTeamFirstTime(1);
    if (ProfilePreferences::GetPlayerLevel().at(0) >= 5) SetDataAfterLoad::SetTutorialProgress();
}

void ProcessLoginManager::SetTabToPlayButtonEvent() {
    // Keeps handlers from piling up. Agreement is read here, not at the tap; OnAgree needs no new
    // handler because it opens Home itself.
    tabToPlayButton->onClick.Clear();
    if (ProfilePreferences::GetAgreeTermOfUse() != 0)
        tabToPlayButton->onClick.Add(*this, [this] { OpenHomeScene(); });
    else
        tabToPlayButton->onClick.Add(*this, [this] { termOfUseObject->SetActive(true); });
}

void ProcessLoginManager::SetUpUiLoginOnStart() {
    const std::string user = ProfilePreferences::GetUserIdPlayer();
    if (!user.empty() && !SignIn::Get().Proves(user)) DataSeverSaveLoad::Instance->StateLogin = 1;  // the cloud would refuse him
    // Read after the line above, which may just have set the state: a stored user without proof
    // gets the login panel and no intro.
    const bool signsInAgain = DataSeverSaveLoad::Instance->StateLogin == 1;
    if (signsInAgain) LoadDataFromServerProgress::ForgetLeaderboard();  // the next user's may differ
    const bool mayChoose = ProfilePreferences::GetHasLogin() == 0 || signsInAgain;
    // The request to delete is taken only when no choice is offered; otherwise it stays set for a
    // later start.
    if (!mayChoose && std::exchange(LocalCachingHome::DeleteDataState, 0) == 1) StartOver::TestDeleteData();
    loginPanelObject->SetActive(mayChoose);
    loadingObject->SetActive(!mayChoose);
    // Who comes from the account page has seen the intro.
    const DataSeverSaveLoad::Errand& errand = DataSeverSaveLoad::Instance->errand;
    if (signsInAgain || errand.load || errand.server != 0)
        Tween::Sequence(*this).Wait(0.1).Call([this] { PerformFinalAction(); });
    else
        StartAlphaTween();
}

void ProcessLoginManager::LoadDataStartGame() {
    FirstRun::SeedNewGame();
    ClubEvents::OnDeckWanted.Raise();  // before the cloud and its ranking want to know it
}

void ProcessLoginManager::StartAlphaTween() {
    // Begins covered, uncovers the picture and covers it again: 1.5 + 0.8 + 1.2 + 0.3, so the
    // final action comes after 3.8.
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
    // The lambda holds its own reference to the intro and switches it off only when the fade has
    // ended.
    Tween::Fade(introObject, 0, 0.3).Then([intro = introObject] { intro->SetActive(false); });
    // Someone who has to sign in again gets no session here; the login panel is waiting for him.
    if (DataSeverSaveLoad::Instance->StateLogin == 0) LoginManager::Instance->OpenGameSessionLoggedIn();
}

void ProcessLoginManager::OpenHomeScene() {
    SoundMaster::SoundClick();
    Scenes::Load("Home");
}

void ProcessLoginManager::OnAgree() {
    // Stored before the scene changes, so the next start skips the terms. OnReject stores nothing,
    // and the next tap asks again.
    ProfilePreferences::SetAgreeTermOfUse(1);
    OpenHomeScene();
}

void ProcessLoginManager::OnReject() {
    SoundMaster::SoundClick();
    termOfUseObject->SetActive(false);
}

void ProcessLoginManager::DeleteAndInitializeData() {
    SoundMaster::SoundClick();
    StartOver::DeleteAndInitializeData();
}

void ProcessLoginManager::Quit() { App::Quit(); }

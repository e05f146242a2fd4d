/*
 * Shows who is signed in and offers the work on the cloud copy. Saving and loading both go through
 * Compare, which downloads the copy, lets the user choose and uploads at once if he saves.
 * Loading, changing the server and deleting only leave an errand in DataSeverSaveLoad and open the
 * login scene, so the errand has to be set before the scene is loaded.
 */
#include "account/screens/AccountSetting.h"

#include "account/DataSeverSaveLoad.h"
#include "account/LoadDataFromServerProgress.h"
#include "account/PrepareAndPushDataToServer.h"
#include "account/SignInProviders.h"
#include "account/StartOver.h"
#include "account/cloud/CloudCopy.h"
#include "account/screens/ChooseServerPopup.h"
#include "account/screens/ServerLabel.h"
#include "base/Texts.h"
#include "scene/Scenes.h"
#include "services/Device.h"
#include "services/SignIn.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(AccountSetting, AccountQuestions,
          FIELDS(txtUserID, nameTypeLogin, iconLoginImage, settingsPopup, rowUserId, guestHint, cloudButtons, btnLoginAgain, loading,
                 confirmQuitGamePopup, serverObject, chooseServerPopup, comparison)
              HANDLERS(LoginAgain, CopyId, ClickPanelSave, CLickPanelLoad, OnOpenServerPopup, RequestServerFirebaseAsync,
                       DeleteAndInitializeData, Quit))

void AccountSetting::OnStart() {
    const std::string id = ProfilePreferences::GetUserIdPlayer();
    const bool isGuest = id.empty();
    const auto kind = static_cast<std::size_t>(ProfilePreferences::GetCurrentTypeLogin());
    // A negative number becomes huge in the cast and fails the upper bound. So -1, 0 and a number
    // past the table all give a signed-in user the last provider's name, while a guest gets the
    // first.
    const bool isKnown = kind > 0 && kind < signInProviders.size();
    nameTypeLogin->SetKey(isGuest ? signInProviders.front().name : isKnown ? signInProviders[kind].name : signInProviders.back().name);
    iconLoginImage->SetPicture(isGuest ? "icons/coach" : "icons/cloud");
    txtUserID->SetText(id);
    rowUserId->SetActive(!isGuest);
    guestHint->SetActive(isGuest);
    CheckIsLogin();
}

void AccountSetting::CheckIsLogin() {
    // A stored id isn't enough: the sign-in must prove that same id, or the cloud buttons give way
    // to the button for signing in again. The label then gets server 0.
    const bool isProven = SignIn::Get().Proves(ProfilePreferences::GetUserIdPlayer());
    cloudButtons->SetActive(isProven);
    btnLoginAgain->SetActive(!isProven);
    serverObject->SetInformationForServerSharding(isProven && DataSeverSaveLoad::Instance ? DataSeverSaveLoad::Instance->currentServerIndex
                                                                                          : 0);
}

void AccountSetting::LoginAgain() {
    DataSeverSaveLoad::Instance->StateLogin = 1;
    SoundMaster::SoundClick();
    Scenes::Load("LoginScene");
}

void AccountSetting::CopyId() {
    Device::CopyText(ProfilePreferences::GetUserIdPlayer());
    SoundMaster::SoundClick();
    Overlay::Notice(Texts::Find("Copied"));
}

// The same steps serve both buttons; the offered choice only goes to the comparison, and what the
// user picks there decides. The loading cover doubles as a lock, so a second tap during the
// download ends at once.
Routine AccountSetting::Compare(SaveLoadDataScreen::Choice offered) {
    if (loading->IsActive()) co_return;
    SoundMaster::SoundClick();
    loading->SetActive(true);
    // An upload that is still running is waited for first. Otherwise the download could fetch a
    // copy that is just being replaced.
    const Routine before = PrepareAndPushDataToServer::Instance->underWay;
    co_await before;
    auto search = DataSeverSaveLoad::Instance->FindCloud();
    co_await search;
    // Made only after the search has ended, with the server index that holds by then. It is shared
    // because Load2 passes it on to the login scene, beyond the life of this routine.
    const auto copy = std::make_shared<CloudCopy>(DataSeverSaveLoad::Instance->currentServerIndex);
    if (DataSeverSaveLoad::Instance->isFirebaseReady) {
        auto download = LoadDataFromServerProgress::Instance->StartDownLoad(copy);
        co_await download;
    } else {
        // Without a connection no download is started; the mark leads to the same notice as a
        // download that failed to reach the cloud.
        copy->download = Transfer::Unreachable;
    }
    loading->SetActive(false);
    if (copy->download == Transfer::Unreachable) {
        Overlay::Notice(Texts::Find("The cloud can't be reached"));
        co_return;
    }

    comparison->Compare(*copy, offered);
    while (comparison->IsOpen()) co_await NextFrame{};
    // After a load the next line ends the routine, since the choice wasn't to save. Closing
    // without a choice of either ends there too.
    if (comparison->Chosen() == SaveLoadDataScreen::Choice::Load) Load2(copy);
    if (comparison->Chosen() != SaveLoadDataScreen::Choice::Save) co_return;

    loading->SetActive(true);
    auto upload = PrepareAndPushDataToServer::Instance->PrepareAndPushingData(copy);
    co_await upload;
    loading->SetActive(false);
    // On failure the settings stay open and onSaved isn't raised, so its listeners hear only of
    // uploads that are done.
    if (PrepareAndPushDataToServer::Instance->outcome != Transfer::Done) {
        Overlay::Notice(Texts::Find("The game couldn't be saved to the cloud"));
        co_return;
    }
    settingsPopup->SetActive(false);
    onSaved.Raise();
}

void AccountSetting::Load2(std::shared_ptr<CloudCopy> copy) {
    Analytics::Get().Send("Load_Data");
    DataSeverSaveLoad::Instance->errand.load = std::move(copy);
    Scenes::Load("LoginScene");
}

void AccountSetting::OnOpenServerPopup() {
    OpenPopup(chooseServerPopup->object());
    // The choice is only remembered here. RequestServerFirebaseAsync reads it once the user has
    // confirmed, and if he declines nothing has changed.
    const auto chosen = [this](int server) {
        chosenServer = server;
        OpenPopup(confirmQuitGamePopup);
    };
    chooseServerPopup->OnOpenPopup(
        chosen, [] { Overlay::Notice(Texts::Find("Current Server")); }, DataSeverSaveLoad::Instance->currentServerIndex);
}

void AccountSetting::RequestServerFirebaseAsync() {
    SoundMaster::SoundClick();
    DataSeverSaveLoad::Instance->errand.server = chosenServer;
    Scenes::Load("LoginScene");
}

void AccountSetting::DeleteAndInitializeData() {
    SoundMaster::SoundClick();
    // Nothing is deleted on this page; the flag only tells the login scene to do it.
    DataSeverSaveLoad::Instance->errand.deletes = true;
    Scenes::Load("LoginScene");
}

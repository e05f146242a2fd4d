/*
 * Takes the player's choice of sign-in and leads it to a guest's preparation or to a session with
 * the cloud. SignInWith asks the provider, EventLoginSuccess checks the user with the cloud and
 * stores him, and OpenSession settles his game. ShowProgress and TurnOnTabToPlayButton frame the
 * loading. The flag isBusy is held from the choice until the tap to play appears or the sign-in
 * fails, and keeps a second choice from starting meanwhile.
 */
#include "account/LoginManager.h"

#include "account/DataSeverSaveLoad.h"
#include "account/PrepareAndPushDataToServer.h"
#include "account/cloud/CloudPaths.h"
#include "account/providers/AppleSignInManager.h"
#include "account/providers/FacebookLoginManager.h"
#include "account/providers/GooglePlayGameLoginManager.h"
#include "account/screens/ChooseServerPopup.h"
#include "account/screens/ProgressLine.h"
#include "account/screens/SaveLoadDataScreen.h"
#include "account/screens/ServerLabel.h"
#include "base/Texts.h"
#include "services/Device.h"
#include "services/SignIn.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(LoginManager, AccountQuestions,
          FIELDS(loginPanel, waitingIndicator, progressArea, tabToPlayButton, buttonDeleteData, loadingPanel, banObject, banQuitButton,
                 banBackButton, somethingWentWrongObject, unreadableSave, providerButtons, userIdText, userIdTextErrors, userIdTextBan,
                 unreadableText, serverObject, chooseServerPopup, comparison)
              HANDLERS(LoginTemporaryOption, GooglePlayeGameLoginOption, FacebookLoginOption, AppleLoginOption, LoginGameCenterOption,
                       BuiltInLoginOption, TestLoginAgain, OnOpenServerPopup, CopyUserIdToClipBoard, ReplaceUnreadable))

void LoginManager::OnCreate() {
    const std::vector<std::string> setUp = SignIn::Get().Providers();
    // Button i stands for entry i + 1 of signInProviders, as entry 0 has no button. More buttons
    // than the remaining entries would make at() throw.
    for (std::size_t i = 0; i < providerButtons.size(); ++i)
        providerButtons[i]->SetActive(std::ranges::count(setUp, signInProviders.at(i + 1).id) > 0);
}

void LoginManager::OpenGameSessionLoggedIn() {
    // 0 means that nobody has chosen yet. PlayAsGuest stores 1 and EventLoginSuccess stores 2.
    if (ProfilePreferences::GetHasLogin() == 0 || isBusy) return;
    // The errand is taken out as it is read, so it is carried out once and the next visit opens an
    // ordinary session. A guest's is dropped, and a chosen save goes before a change of server.
    const DataSeverSaveLoad::Errand errand = std::exchange(DataSeverSaveLoad::Instance->errand, {});
    if (ProfilePreferences::GetUserIdPlayer().empty())
        PrepareGuest();
    else if (errand.load)
        TakeChosenSave(errand.load);
    else if (errand.server != 0)
        ChangeServer(errand.server);
    else
        OpenSession(false);
}

void LoginManager::LoginTemporaryOption() {
    if (isBusy) return;
    PlayAsGuest();
    Analytics::Get().Send("Login_Temporary_Option");
}

void LoginManager::LoginGameCenterOption() {
    if (isBusy) return;
    DataSeverSaveLoad::Instance->SignIn();
    PlayAsGuest();
}

void LoginManager::PlayAsGuest() {
    // A stored user who goes on this way keeps his mark of 2.
    if (ProfilePreferences::GetUserIdPlayer().empty()) ProfilePreferences::SetHasLogin(1);
    DataSeverSaveLoad::Instance->StateLogin = 0;
    SoundMaster::SoundClick();
    PrepareGuest();
}

Routine LoginManager::PrepareGuest() {
    ShowProgress();
    auto preparation = PrepareAndPushDataToServer::Instance->EventPreapareDataTemporayOption();
    co_await preparation;
    TurnOnTabToPlayButton();
}

void LoginManager::AppleLoginOption() {
    SignInWith(TypeLogin::Apple);
    Analytics::Get().Send("Login_Apple_Option");
}

void LoginManager::AskProvider(TypeLogin provider, const std::function<void()>& success, const std::function<void()>& failure) {
    if (provider == TypeLogin::Apple) return AppleSignInManager::Instance->SignInWithApple(success, failure);
    if (provider == TypeLogin::Facebook) return FacebookLoginManager::Instance->SignWithFacebook(success, failure);
    if (provider == TypeLogin::PlayGames) return GooglePlayGameLoginManager::Instance->SignWithGooglePlayGame(success, failure);
    // What has no manager of its own, such as BuiltIn, goes through the common service, where an
    // empty result counts as failure.
    SignIn::Get().Start([success, failure](const auto& id) { id ? success() : failure(); });
}

Routine LoginManager::SignInWith(TypeLogin provider) {
    // Tests and sets in one step, so a second tap ends here. The flag stays on through
    // EventLoginSuccess into the session, and each failing branch has to clear it.
    if (std::exchange(isBusy, true)) co_return;
    SoundMaster::SoundClick();
    waitingIndicator->SetActive(true);
    // Three states: empty while pending, then true or false. The provider's callbacks share
    // ownership and outlive this statement only if he keeps them, so a use count of 1 means that
    // no answer can come any more.
    const auto succeeded = std::make_shared<std::optional<bool>>();
    AskProvider(
        provider, [succeeded] { *succeeded = true; }, [succeeded] { *succeeded = false; });
    // A player who has turned away from the provider's page gets no answer: then nobody else holds this one any more.
    while (!*succeeded && succeeded.use_count() > 1) co_await NextFrame{};
    // An empty optional equals neither true nor false. The last branch is thus the abandoned
    // sign-in, which frees the panel without a notice.
    if (*succeeded == true) {
        EventLoginSuccess(provider);
    } else if (*succeeded == false) {
        EventLoginFailed();
    } else {
        isBusy = false;
        waitingIndicator->SetActive(false);
    }
}

// He is signed in only once the cloud has said which server is his, and that he isn't banned.
Routine LoginManager::EventLoginSuccess(TypeLogin provider) {
    const std::string userId = SignIn::Get().UserId();
    // The id becomes part of requests and folder names, so one of the wrong form is turned away
    // before it is used or stored.
    if (!CloudPaths::IsId(userId)) {
        EventLoginFailed();
        co_return;
    }
    auto asking = DataSeverSaveLoad::Instance->CallAPI(userId);
    co_await asking;
    if (DataSeverSaveLoad::Instance->lookUp.isBanned) {
        // Nothing has been stored yet, so ending the provider's session is enough: the device's
        // game stays with its former user.
        SignIn::Get().End();
        isBusy = false;
        waitingIndicator->SetActive(false);
        OnOpenBanObject(userId);
        co_return;
    }
    if (DataSeverSaveLoad::Instance->lookUp.server == 0) {
        EventLoginFailed();
        co_return;
    }
    // Must come before the new id is stored, or the two would always be equal. If the game of "A"
    // is on server 2 and "B" signs in, the index becomes 0. A guest's game is treated the same
    // way, since his id is empty.
    if (userId != ProfilePreferences::GetUserIdPlayer()) ProfilePreferences::SetCurrentIndexServer(0);  // this game is on none of his
    ProfilePreferences::SetUserIdPlayer(userId);
    ProfilePreferences::SetHasLogin(2);
    ProfilePreferences::SetCurrentTypeLogin(static_cast<int>(provider));
    // Written out now, so that the sign-in outlasts a game that is closed during the session that
    // follows.
    Preferences::Flush();
    DataSeverSaveLoad::Instance->StateLogin = 0;
    Overlay::Notice(Texts::Find("Sign-in successful"));
    // CallAPI has just filled lookUp, so the session needn't ask again.
    OpenSession(true);
}

void LoginManager::EventLoginFailed() {
    isBusy = false;
    waitingIndicator->SetActive(false);
    Overlay::Notice(Texts::Find("Sign-in Failed"));
}

void LoginManager::ShowProgress() {
    // Set without a test, because a sign-in arrives here with the flag already on. Callers check
    // it before they begin.
    isBusy = true;
    for (const auto& hidden : {loginPanel, waitingIndicator, tabToPlayButton, buttonDeleteData}) hidden->SetActive(false);
    serverObject->SetInformationForServerSharding(0);
    progressArea->SetActive(true);
    ProgressLine::UpdateProgressUI(0, "Loading..");
    const std::string id = ProfilePreferences::GetUserIdPlayer();
    userIdText->SetText(id.empty() ? "" : Texts::Format("UserID: {0}", id));
}

void LoginManager::TurnOnTabToPlayButton() {
    isBusy = false;
    progressArea->SetActive(false);
    tabToPlayButton->SetActive(true);
    buttonDeleteData->SetActive(true);
    // The label reads currentServerIndex, so the server has to be settled before this is called. A
    // guest has none to show.
    if (!ProfilePreferences::GetUserIdPlayer().empty())
        serverObject->SetInformationForServerSharding(DataSeverSaveLoad::Instance->currentServerIndex);
}

void LoginManager::OnOpenServerPopup() {
    OpenPopup(chooseServerPopup->object());
    chooseServerPopup->OnOpenPopup([this](int server) { ChooseServer(server); }, [this] { WarningSameServer(); },
                                   DataSeverSaveLoad::Instance->currentServerIndex);
}

void LoginManager::ChooseServer(int indexServer) {
    chooseServerPopup->object().SetActive(false);
    // The popup closes in any case, but the choice is dropped while something else is under way or
    // if it is the present server.
    if (!isBusy && indexServer != DataSeverSaveLoad::Instance->currentServerIndex) ChangeServer(indexServer);
}

void LoginManager::WarningSameServer() { Overlay::Notice(Texts::Find("Current Server!")); }

void LoginManager::OnOpenBanObject(const std::string& userId) {
    const bool isSignedIn = userId == ProfilePreferences::GetUserIdPlayer();
    // Kept apart from the stored id, since a user banned at sign-in never becomes the stored one.
    // CopyUserIdToClipBoard has to copy the id that the notice shows.
    userIdToTell = userId;
    banObject->SetActive(true);
    banQuitButton->SetActive(isSignedIn);
    banBackButton->SetActive(!isSignedIn);  // the game on this device is another's
    userIdTextBan->SetText(Texts::Format("User ID: {0}", userId));
}

void LoginManager::OnOpenSomethingWentWrongObject() {
    userIdToTell = ProfilePreferences::GetUserIdPlayer();
    somethingWentWrongObject->SetActive(true);
    userIdTextErrors->SetText(Texts::Format("User ID: {0}", userIdToTell));
}

void LoginManager::CopyUserIdToClipBoard() { Device::CopyText(userIdToTell); }

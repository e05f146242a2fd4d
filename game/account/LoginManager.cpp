#include "account/LoginManager.h"

#include "account/DataSeverSaveLoad.h"
#include "account/PrepareAndPushDataToServer.h"
#include "account/cloud/CloudPaths.h"
#include "account/screens/ChooseServerPopup.h"
#include "account/screens/ProgressLine.h"
#include "account/screens/SaveLoadDataScreen.h"
#include "account/screens/ServerLabel.h"
#include "base/Texts.h"
#include "services/Device.h"
#include "services/SignIn.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/SpeedUpNotcePopup.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(LoginManager, AccountQuestions,
          FIELDS(loginPanel, waitingIndicator, progressArea, tabToPlayButton, buttonDeleteData, loadingPanel, banObject, banQuitButton,
                 banBackButton, somethingWentWrongObject, providerButtons, userIdText, userIdTextErrors, userIdTextBan, speedUpNotcePopup,
                 serverObject, chooseServerPopup, comparison)
              HANDLERS(LoginTemporaryOption, GooglePlayeGameLoginOption, FacebookLoginOption, AppleLoginOption, LoginGameCenterOption,
                       BuiltInLoginOption, TestLoginAgain, OnOpenServerPopup, CopyUserIdToClipBoard))

void LoginManager::OnCreate() {
    const std::vector<std::string> setUp = SignIn::Get().Providers();
    for (std::size_t i = 0; i < providerButtons.size(); ++i)
        providerButtons[i]->SetActive(std::ranges::count(setUp, signInProviders.at(i + 1).id) > 0);
}

void LoginManager::OpenGameSessionLoggedIn() {
    if (ProfilePreferences::GetHasLogin() == 0 || isBusy) return;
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
    if (ProfilePreferences::GetUserIdPlayer().empty()) ProfilePreferences::SetHasLogin(1);
    DataSeverSaveLoad::Instance->StateLogin = 0;
    SoundMaster::SoundClick();
    PrepareGuest();
    Analytics::Get().Send("Login_Temporary_Option");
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

void LoginManager::SignInWith(TypeLogin provider) {
    if (std::exchange(isBusy, true)) return;
    SoundMaster::SoundClick();
    waitingIndicator->SetActive(true);
    const auto answered = [self = Ref(this), provider](const std::optional<std::string>& id) {
        if (!self) return;
        if (id && CloudPaths::IsId(*id))
            self->EventLoginSuccess(provider, *id);
        else
            self->EventLoginFailed();
    };
    SignIn::Get().Start(signInProviders.at(static_cast<std::size_t>(provider)).id, answered);
}

// He is signed in only once the cloud has said which server is his, and that he isn't banned.
Routine LoginManager::EventLoginSuccess(TypeLogin provider, std::string userId) {
    auto asking = DataSeverSaveLoad::Instance->CallAPI(userId);
    co_await asking;
    if (DataSeverSaveLoad::Instance->lookUp.isBanned) {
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
    if (userId != ProfilePreferences::GetUserIdPlayer()) ProfilePreferences::SetCurrentIndexServer(0);  // this game is on none of his
    ProfilePreferences::SetUserIdPlayer(userId);
    ProfilePreferences::SetHasLogin(2);
    ProfilePreferences::SetCurrentTypeLogin(static_cast<int>(provider));
    Preferences::Flush();
    DataSeverSaveLoad::Instance->StateLogin = 0;
    speedUpNotcePopup->OnClickSpeedUpButton(Texts::Find("Sign-in successful"));
    OpenSession(true);
}

void LoginManager::EventLoginFailed() {
    isBusy = false;
    waitingIndicator->SetActive(false);
    speedUpNotcePopup->OnClickSpeedUpButton(Texts::Find("Sign-in Failed"));
}

void LoginManager::ShowProgress() {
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
    if (!isBusy && indexServer != DataSeverSaveLoad::Instance->currentServerIndex) ChangeServer(indexServer);
}

void LoginManager::WarningSameServer() { speedUpNotcePopup->OnClickSpeedUpButton(Texts::Find("Current Server!")); }

void LoginManager::OnOpenBanObject(const std::string& userId) {
    const bool isSignedIn = userId == ProfilePreferences::GetUserIdPlayer();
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

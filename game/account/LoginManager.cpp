#include "account/LoginManager.h"

#include "base/Pending.h"
#include "motion/Tween.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(LoginManager, Component,
          FIELDS(loginPanel, progressArea, progressBar, tabToPlayButton, buttonDeleteData, confirmPopup_1)
              HANDLERS(LoginTemporaryOption, OpenConfirmPopup_1, OnClosePopupConfirm))

void LoginManager::OpenGameSessionLoggedIn() {
    if (ProfilePreferences::GetHasLogin() == 0) return;
    if (!ProfilePreferences::GetUserIdPlayer().empty()) PENDING(void(), "cloud save of a signed-in player");
    Prepare();
}

void LoginManager::LoginTemporaryOption() {
    ProfilePreferences::SetHasLogin(1);
    SoundMaster::SoundClick(3);
    loginPanel->SetActive(false);
    Prepare();
    Analytics::Get().Send("Login_Temporary_Option");
}

Routine LoginManager::Prepare() {
    progressArea->SetActive(true);
    progressBar->SetFill(0);
    for (const auto& [part, seconds] : {std::pair(0.3f, 0.25), std::pair(0.8f, 0.5), std::pair(1.0f, 0.2)}) {
        auto step = Tween::Fill(progressBar, part, seconds);
        co_await step;
    }
    TurnOnTabToPlayButton();
}

void LoginManager::TurnOnTabToPlayButton() {
    progressArea->SetActive(false);
    tabToPlayButton->SetActive(true);
    buttonDeleteData->SetActive(true);
}

void LoginManager::OpenConfirmPopup_1() {
    SoundMaster::SoundClick(3);
    confirmPopup_1->SetActive(true);
}

void LoginManager::OnClosePopupConfirm(Ref<Object> popupConfirm) {
    SoundMaster::SoundClick(3);
    popupConfirm->SetActive(false);
}

#include "account/screens/AccountQuestions.h"

#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(AccountQuestions, Component,
          FIELDS(confirmPopup_1, confirmPopup_2, confirmQuitPopup) HANDLERS(OpenConfirmPopup_1, OpenQuitGamePopup, OnClosePopupConfirm))

// A signed-in user has more to lose, and gets the second question in place of the first.
void AccountQuestions::OpenConfirmPopup_1() { OpenPopup(ProfilePreferences::GetUserIdPlayer().empty() ? confirmPopup_1 : confirmPopup_2); }

void AccountQuestions::OpenPopup(const Ref<Object>& popup) {
    SoundMaster::SoundClick();
    popup->SetActive(true);
}

void AccountQuestions::OnClosePopupConfirm(Ref<Object> popupConfirm) {
    SoundMaster::SoundClick();
    popupConfirm->SetActive(false);
}

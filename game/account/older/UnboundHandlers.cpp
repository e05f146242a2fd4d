// What the login scene and the account page can do, though no button of theirs asks for it.
#include "account/LoginManager.h"
#include "account/screens/AccountSetting.h"
#include "state/preferences/ProfilePreferences.h"

void LoginManager::TestLoginAgain() {
    if (!isBusy && !ProfilePreferences::GetUserIdPlayer().empty()) OpenSession(false);
}

void AccountSetting::SetScoutingOpenPlayer(bool check) {
    loading->SetActive(check);
    WaitTimeLoading(check ? 3 : 0.2);
}

Routine AccountSetting::WaitTimeLoading(double timer) {
    co_await Seconds{timer};
    loading->SetActive(false);
}

Routine AccountSetting::QuitAfterDelay(double delay) {
    co_await Seconds{delay};
    Quit();
}

// What the login scene and the account page can do, though no button of theirs asks for it.
#include "account/screens/AccountSetting.h"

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

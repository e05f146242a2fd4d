#pragma once
#include "scene/Routine.h"
#include "ui/Image.h"

// Who plays: the login scene's panel of sign-in options, and what has to be ready before the player may go on.
class LoginManager : public Component {
public:
    static inline Ref<LoginManager> Instance;

    // For a player who has chosen before. One who hasn't finds the panel waiting.
    void OpenGameSessionLoggedIn();
    void LoginTemporaryOption();  // as a guest
    void TurnOnTabToPlayButton();

    void OpenConfirmPopup_1();
    void OnClosePopupConfirm(Ref<Object> popupConfirm);

private:
    Routine Prepare();

    Ref<Object> loginPanel, progressArea, tabToPlayButton, buttonDeleteData, confirmPopup_1;
    Ref<Image> progressBar;
    REFLECTED
};

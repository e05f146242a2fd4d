#pragma once
#include "scene/Component.h"

// What the login scene and the account page both ask first: whether to delete all progress, and whether to quit.
class AccountQuestions : public Component {
public:
    void OpenConfirmPopup_1();
    void OpenQuitGamePopup() { OpenPopup(confirmQuitPopup); }
    void OnClosePopupConfirm(Ref<Object> popupConfirm);

protected:
    static void OpenPopup(const Ref<Object>& popup);

private:
    Ref<Object> confirmPopup_1, confirmPopup_2, confirmQuitPopup;
    REFLECTED
};

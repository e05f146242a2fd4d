// A screen that grows in: its second child holds what is seen, above the dark cover.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Text.h"

class Popup : public BaseScreen {
public:
    Popup() { isPopup = true; }
    std::string Message;
    void OnShow() override;
    void OnAnimationIn() override;
    void OnAnimationOut() override;

private:
    Ref<Text> textMessage;
    REFLECTED
};

#pragma once
#include "scene/Routine.h"
#include "ui/Button.h"
#include "ui/Text.h"

// One category of strategy on the control board: a button that opens its two options, and locks after a choice.
class ControlBoardButton : public Component {
public:
    void SetStateForButtonOnStart(int category);
    void ShowChosen(int option);
    void SetStateOptionObject(bool open);
    void SetResponsive(bool value) { button->SetResponsive(value); }
    void LockButton() { CountDownUnlockIE(); }
    bool IsLocked() const { return lockOverlay->IsActive(); }
    std::string OptionName(int option) const { return optionNames.at(option)->GetText(); }
    Picture OptionIcon(int option) const { return optionIcons.at(option)->GetPicture(); }

    void Click();
    void OnClickControlButton(int option);

private:
    Routine CountDownUnlockIE();
    Ref<Button> button;
    Ref<Image> iconImage;
    Ref<Object> optionObject, lockOverlay;
    std::vector<Ref<Image>> options, optionIcons;
    std::vector<Ref<Text>> optionNames;
    Ref<Text> timeRemainText;
    int _index = 0, chosen = -1;
    REFLECTED
};

// A name field of the onboarding's form, with its tick and its warning.
#pragma once
#include "base/Event.h"
#include "ui/Text.h"

class InputField;

class EditNameUserFirst : public Component {
public:
    const std::string& CurrentUserInfo() const { return currentUserInfo; }  // as it was typed
    bool IsValid() const;
    void SetText(const std::string& name);

    void ValidateUserInformation(const std::string& username);
    // While it isn't edited the field shows the name without its spare blanks.
    void OnSubmitUserInformation();
    void OnSelectUserInputField();

private:
    void Display(const std::string& name);

    Ref<InputField> userInputField;
    Ref<Object> textWarning, imageIconState;
    Event<std::string> onEdit;  // gets the normalised name
    std::string currentUserInfo;
    bool isDisplaying = false;
    REFLECTED
};

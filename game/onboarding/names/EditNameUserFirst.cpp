/*
 * Keeps a name as it was typed while the input field may show a tidied form of it. Every text the
 * code itself puts into the field goes through Display, whose flag makes ValidateUserInformation
 * ignore the change; otherwise the tidied text would replace the typed one.
 */
#include "onboarding/names/EditNameUserFirst.h"

#include "onboarding/names/NameRules.h"
#include "ui/InputField.h"

COMPONENT(EditNameUserFirst, Component,
          FIELDS(userInputField, textWarning, imageIconState) OPTIONAL(onEdit)
              HANDLERS(ValidateUserInformation, OnSubmitUserInformation, OnSelectUserInputField))

bool EditNameUserFirst::IsValid() const { return NameRules::IsValid(currentUserInfo); }

void EditNameUserFirst::SetText(const std::string& name) {
    // An invalid name is never shown in its normalised form, so the raw one has to be put on
    // display first.
    Display(name);
    ValidateUserInformation(name);
    OnSubmitUserInformation();
}

void EditNameUserFirst::ValidateUserInformation(const std::string& username) {
    if (isDisplaying) return;
    currentUserInfo = username;
    textWarning->SetActive(!IsValid());
    imageIconState->SetActive(IsValid());
    onEdit.Raise(NameRules::Normalised(username));
}

void EditNameUserFirst::OnSubmitUserInformation() {
    if (IsValid()) Display(NameRules::Normalised(currentUserInfo));
}

void EditNameUserFirst::OnSelectUserInputField() { Display(currentUserInfo); }

void EditNameUserFirst::Display(const std::string& name) {
    isDisplaying = true;
    userInputField->SetText(name);
    isDisplaying = false;
}

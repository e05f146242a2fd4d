/*
 * Lets the player rewrite one text in place. EditTextInfo opens the input with the text as shown;
 * SaveTextInfo checks it, stores it by type and updates the second label, while SaveTextInfoNew
 * only changes the shown text. _open is set by the first and cleared by ResetTextInfo, and
 * SaveTextInfo does nothing without it.
 */
#include "shell/profile/EditText.h"

#include "base/Utf8.h"
#include "onboarding/names/NameRules.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/EventHubs.h"

COMPONENT(EditText, Component,
          FIELDS(_text, inputFieldUI, inputField, tmpHint, type, save) HANDLERS(EditTextInfo, SaveTextInfo, SaveTextInfoNew, ResetTextInfo))

static constexpr Color normalHint{73, 101, 130}, wrongHint{198, 53, 53};

void EditText::EditTextInfo() {
    inputFieldUI->SetActive(true);
    inputField->SetText(_text->GetText());
    inputField->Select();
    _open = true;
    save->SetActive(true);
    tmpHint->object().SetActive(true);
    tmpHint->SetColor(normalHint);
}

// The length is in UTF-16 units rather than bytes, and both ends count: "José" has 5 bytes in
// UTF-8 but length 4, so it passes.
static bool Fits(std::string_view text, std::size_t most) {
    const std::size_t length = Utf16Length(text);
    return length >= 4 && length <= most;
}

void EditText::SaveTextInfo() {
    if (!_open) return;
    const std::string& text = inputField->GetText();
    // A comment goes by length, 4 to 30, and a name by NameRules. A refused text leaves the input
    // open under a red hint.
    if (type == Comment ? !Fits(text, 30) : !NameRules::IsValid(text)) return tmpHint->SetColor(wrongHint);
    SetText(text);
    _textProfile->SetText(text);
    switch (type) {
        case ClubName:
            ProfilePreferences::SetTeamName(text);
            if (TeamInfoEvenManager::Instance) TeamInfoEvenManager::Instance->ChangeName();
            break;
        case ManagerName:
            ProfilePreferences::SetPlayerName(text);
            break;
        case Comment:
            ProfilePreferences::SetCommentProfile(text);
    }
    ResetTextInfo();
}

void EditText::SaveTextInfoNew() {
    if (!Fits(inputField->GetText(), 15)) return;
    SetText(inputField->GetText());
    Close();
}

void EditText::ResetTextInfo() {
    Close();
    tmpHint->SetColor(normalHint);
    tmpHint->object().SetActive(false);
    _open = false;
}

void EditText::Close() {
    inputFieldUI->SetActive(false);
    save->SetActive(false);
}

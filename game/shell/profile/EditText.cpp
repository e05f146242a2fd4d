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

bool EditText::Fits(int most) const {
    const auto length = static_cast<int>(Utf16Length(inputField->GetText()));
    return length >= 4 && length <= most;
}

void EditText::SaveTextInfo() {
    if (!_open) return;
    if (type == Comment ? !Fits(30) : !NameRules::IsValid(inputField->GetText())) return tmpHint->SetColor(wrongHint);
    const std::string& text = inputField->GetText();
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
    if (!Fits(15)) return;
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

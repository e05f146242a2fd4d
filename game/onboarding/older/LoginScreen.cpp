/*
 * Leads from the language to the name and on to the team screen, with one panel open at a time.
 * The two panels hold what was entered and report to LoginScreen through its Instance, which
 * applies it and switches to the next. The name is edited in an input field but taken from the
 * label, so an edit counts only after SaveTextInfo.
 */
#include "onboarding/older/LoginScreen.h"

#include "onboarding/ButtonSelect.h"
#include "onboarding/names/NameRules.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/Vibrator.h"
#include "state/common/Locale.h"
#include "state/preferences/ProfilePreferences.h"
#include "ui/InputField.h"

COMPONENT(LoginScreen, BaseScreen, FIELDS(objSelectLanguage, objSetName))
COMPONENT(SelectLanguagePanel, Component, FIELDS(listButton) HANDLERS(ClickLanguage, SaveLanguage))
COMPONENT(EditTextName, Component, FIELDS(tmpText, inputFieldUI, inputField, btnSave) HANDLERS(EditTextInfo, SaveTextInfo, SavePlayerName))

void LoginScreen::SelectLanguageCompleted(int index) {
    Locale::Choose(index);
    objSelectLanguage->SetActive(false);
    objSetName->SetActive(true);
}

void LoginScreen::SetNameCompleted(const std::string& playerName) {
    ProfilePreferences::SetPlayerName(playerName);
    objSetName->SetActive(false);
    HideScreen();
    ScreenManager::Instance->Show("SelectTeamScreen");
}

void SelectLanguagePanel::ClickLanguage(int index) {
    _languageIndex = index;
    for (std::size_t i = 0; i < listButton.size(); i++) listButton[i]->Mark(std::cmp_equal(i, index));
}

void SelectLanguagePanel::SaveLanguage() {
    // Tests whether a language was tapped, not its value: index 0 is the first button and a valid
    // choice.
    if (_languageIndex) LoginScreen::Instance->SelectLanguageCompleted(*_languageIndex);
}

void EditTextName::EditTextInfo() {
    inputFieldUI->SetActive(true);
    inputField->SetText(tmpText->GetText());
    inputField->Select();
    btnSave->SetActive(true);
}

void EditTextName::SaveTextInfo() {
    // A name of the wrong length leaves the field open with its text, and the label keeps the old
    // name.
    if (!inputFieldUI->IsActive() || !NameRules::IsStringValid(inputField->GetText())) return;
    tmpText->SetText(inputField->GetText());
    inputFieldUI->SetActive(false);
    btnSave->SetActive(false);
}

void EditTextName::SavePlayerName() {
    if (NameRules::IsStringValid(tmpText->GetText()))
        LoginScreen::Instance->SetNameCompleted(tmpText->GetText());
    else
        Vibrator::Vibrate(250);
}

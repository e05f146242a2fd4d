/*
 * Checks two names and a short name together and hands the two names to FirstRun once all three
 * are valid. Each name field keeps and judges its own text; the panel reads it through Name() and
 * never holds a copy. ValidateInformation turns the result into the button's colour and the one
 * arrow that shows. Saving checks again for itself, so it doesn't depend on the button's state.
 */
#include "onboarding/names/EditInformationOnStartPanel.h"

#include "base/Texts.h"
#include "onboarding/FirstRun.h"
#include "onboarding/names/EditNameUserFirst.h"
#include "onboarding/names/NameRules.h"
#include "onboarding/names/RandomInformationStartGame.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/ProfilePreferences.h"
#include "ui/InputField.h"

COMPONENT(EditInformationOnStartPanel, Component,
          FIELDS(listEditNameUser, listAnimatorTutorital, clubField, randomInputField, imageIconState, warningText, NameUserText,
                 nameClubText, applyBton) OPTIONAL(eventNextStep)
              HANDLERS(ValidateInformation, ValidDateRandomName, FirstStepInput, ShowManager, ShowClub, RandomInformation, SaveInformation,
                       OnNextTutorial))

static constexpr std::size_t UserName = 0, ClubName = 1;  // the two fields

// Whoever comes back after a restart finds his names.
void EditInformationOnStartPanel::OnStart() {
    if (!ProfilePreferences::PlayerNameKey.Has()) return;
    listEditNameUser.at(UserName)->SetText(ProfilePreferences::GetPlayerName());
    listEditNameUser.at(ClubName)->SetText(ProfilePreferences::GetTeamName());
    randomInputField->SetText(Name(ClubName));
}

const std::string& EditInformationOnStartPanel::Name(std::size_t field) const { return listEditNameUser.at(field)->CurrentUserInfo(); }

bool EditInformationOnStartPanel::IsValid() const {
    return NameRules::IsValid(Name(UserName)) && NameRules::IsValid(Name(ClubName)) &&
           NameRules::IsShortNameValid(randomInputField->GetText());
}

// ---- While he types.

void EditInformationOnStartPanel::ValidateInformation() {
    IsValid() ? applyBton->SwitchToYellow() : applyBton->SwitchToGray();
    // The arrow's index is that of the first name that isn't valid. If both names are valid this
    // is the end, index 2, so the third arrow points at the short name; once that is valid too, no
    // arrow shows.
    const auto firstOpen = std::ranges::find_if(listEditNameUser, [](const auto& field) { return !field->IsValid(); });
    for (std::size_t i = 0; i < listAnimatorTutorital.size(); i++)
        listAnimatorTutorital[i]->SetActive(!IsValid() && std::cmp_equal(i, firstOpen - listEditNameUser.begin()));
}

void EditInformationOnStartPanel::ValidDateRandomName(const std::string& randomName) {
    // "Lions FC" is cut to "Lio", and cutting "Lio" again changes nothing, so a short name may
    // pass through here more than once. A name without letters from A to Z leaves the field empty
    // and shows the warning.
    const std::string letters = NameRules::ShortName(randomName);
    randomInputField->SetText(letters);
    imageIconState->SetActive(NameRules::IsShortNameValid(letters));
    warningText->SetActive(!NameRules::IsShortNameValid(letters));
    ValidateInformation();
}

void EditInformationOnStartPanel::FirstStepInput() {
    // An invalid name only returns: a club field that is already open stays open when the
    // manager's name is spoilt later.
    if (!listEditNameUser.at(UserName)->IsValid()) return;
    clubField->accepts = true;
    clubField->SetOpacity(1);
}

void EditInformationOnStartPanel::ShowManager(const std::string& name) { NameUserText->SetText(name); }
void EditInformationOnStartPanel::ShowClub(const std::string& name) { nameClubText->SetText(name); }

void EditInformationOnStartPanel::RandomInformation() {
    SoundMaster::SoundClick(UiSound::Select);
    const UserInformationStart names = RandomInformationStartGame::RandomInformation();
    // This comes from a list of its own and isn't cut from the club name drawn above, which may
    // have no Latin letters at all.
    randomInputField->SetText(RandomInformationStartGame::RandomShortName());
    listEditNameUser.at(UserName)->SetText(names.username);
    listEditNameUser.at(ClubName)->SetText(names.clubName);
}

// ---- Saving.

void EditInformationOnStartPanel::SaveInformation() {
    if (!IsValid()) return EventInvalid();
    // The names are handed over before the event, so whoever listens to it can already rely on
    // them.
    FirstRun::ConfirmNames(Name(UserName), Name(ClubName));
    eventNextStep.Raise();
}

void EditInformationOnStartPanel::OnNextTutorial() {
    if (!IsValid()) return;
    FirstRun::StoreNames(Name(UserName), Name(ClubName));
    Analytics::Get().Send("Set User name");
}

// Fields that were never touched give their reason too.
void EditInformationOnStartPanel::EventInvalid() {
    // CurrentUserInfo returns a reference to the very string that ValidateUserInformation assigns;
    // the copy keeps the argument apart from it.
    for (const auto& field : listEditNameUser) field->ValidateUserInformation(std::string(field->CurrentUserInfo()));
    ValidDateRandomName(randomInputField->GetText());
    Overlay::Notice(Texts::Find("Your game does not match the request"));
}

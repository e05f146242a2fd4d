/*
 * Lets the player pick a nation from a long list, with the pick held in _nationIndex until it is
 * completed. Opening the panel and tapping a row both go through Pick, which moves the mark and
 * plays the click. Leaving by either way back stores nothing.
 */
#include "onboarding/nation/SelectNationPanel.h"

#include "data/tables/NameNational.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "ui/Image.h"
#include "ui/lists/LongList.h"

COMPONENT(NationComponent, Component, FIELDS(nationImage, nameNationText))
COMPONENT(SelectNationPanel, Component,
          FIELDS(scrollRectNation) OPTIONAL(onCompleted) HANDLERS(ClickNation, SelectNationCompleted, BackToProfile, BackHomeScreen))

void NationComponent::SetUi(int index) {
    Index = index;
    object().name = NameNational::countries.at(index);
    nameNationText->SetKey(object().name);
    nationImage->SetPicture(ResourceLoadUtils::LoadFlagNational(std::to_string(index)));
}

void SelectNationPanel::InitAfterStart(int indexCountry) {
    // This marks a row whenever it is filled, while Pick marks the rows that are there at that
    // moment. Both are needed for the mark to stay right as the list scrolls.
    scrollRectNation->Show<NationComponent>(std::ssize(NameNational::countries), [this](NationComponent& row, int index) {
        row.SetUi(index);
        row.Find<ButtonSelect>()->Mark(index == _nationIndex);
    });
    Pick(indexCountry);
    scrollRectNation->ScrollTo(indexCountry);
}

void SelectNationPanel::ClickNation(Ref<NationComponent> nationComponent) { Pick(nationComponent->Index); }

void SelectNationPanel::Pick(int index) {
    SoundMaster::SoundClick(UiSound::Select);
    _nationIndex = index;
    for (const auto& row : scrollRectNation->Items<NationComponent>()) row->Find<ButtonSelect>()->Mark(row->Index == index);
}

void SelectNationPanel::SelectNationCompleted() {
    // Stored before the event, so that a listener which reads the preference, as
    // InitNationFlagOnStart::ConfirmNation does, finds the new nation.
    ProfilePreferences::SetNationFlag(_nationIndex);
    onCompleted.Raise();
    BackToProfile();
}

void SelectNationPanel::BackToProfile() {
    SoundMaster::SoundClick(UiSound::Select);
    object().SetActive(false);
}

void SelectNationPanel::BackHomeScreen() {
    SoundMaster::SoundClick(UiSound::Select);
    ScreenManager::Instance->HideAll();
}

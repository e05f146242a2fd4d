/*
 * Makes a card for each id in FirstRun::captains, highlights one and shows that player's details.
 * A tap moves the highlight, and EventSelect passes the highlighted player to the confirm dialog.
 * Cards and ids are matched by position, so parentCaptainCard has to hold these cards, in this
 * order, and nothing else.
 */
#include "onboarding/captain/GeneraterCaptainTutorial.h"

#include "data/players/PlayerRepository.h"
#include "onboarding/FirstRun.h"
#include "onboarding/captain/ConfirmCaptainTutorial.h"
#include "onboarding/captain/PlayerInformationTutorial.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Button.h"

COMPONENT(GeneraterCaptainTutorial, Component,
          FIELDS(pbCard, parentCaptainCard, playerInformationTutorial, confirmCaptainTutorial) HANDLERS(EventSelect))

void GeneraterCaptainTutorial::GenerateCaptain() {
    for (const int id : FirstRun::captains) {
        const auto card = pbCard.Make<PlayerCardSquadlistScript>(parentCaptainCard.Get());
        card->SetCardInfo(PlayerRepository::GetPlayerWithID(id).value());
        card->btnRelease->onClick.Add(*this, [this, card] { OnClickPlayerCard(card->object()); });
    }
    // Starts with the first card highlighted, which also gives chosenId a real id for EventSelect.
    SetActiveOnlyButtonChosen(0);
}

void GeneraterCaptainTutorial::OnClickPlayerCard(Ref<Object> transformChosen) {
    SoundMaster::SoundClick(UiSound::Back);
    SetActiveOnlyButtonChosen(transformChosen->Index());
}

void GeneraterCaptainTutorial::SetActiveOnlyButtonChosen(int index) {
    for (const auto& slot : parentCaptainCard->Children()) {
        const auto card = slot->Find<PlayerCardSquadlistScript>();
        // One pass marks the chosen card and unmarks the others, so the previous choice needn't be
        // remembered.
        slot->Index() == index ? card->SetClick() : card->SetNotClick();
    }
    chosenId = FirstRun::captains.at(index);
    playerInformationTutorial->SetDownUi(chosenId);
}

void GeneraterCaptainTutorial::EventSelect() {
    SoundMaster::SoundClick(UiSound::Back);
    confirmCaptainTutorial->object().SetActive(true);
    confirmCaptainTutorial->SetUiOnOpen(PlayerRepository::GetPlayerWithID(chosenId).value());
}

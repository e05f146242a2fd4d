/*
 * Asks about one player, has FirstRun confirm him on a yes, and a second later swaps the question
 * for the news. SetUiOnOpen has to run before OnConfirmEvent, because it stores the id that gets
 * confirmed.
 */
#include "onboarding/captain/ConfirmCaptainTutorial.h"

#include "base/Texts.h"
#include "data/players/PlayerRepository.h"
#include "onboarding/FirstRun.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "shell/sound/SoundMaster.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "state/wallet/Reward.h"

COMPONENT(ConfirmCaptainTutorial, Component,
          FIELDS(playerCardSquadListScript, confirmText, receiveText, confirmButton, cancelButton, nextStepButton)
              HANDLERS(OnConfirmEvent, Cancel))

void ConfirmCaptainTutorial::SetUiOnOpen(const PlayersUse& playersUse) {
    playerId = playersUse.ID;
    playerCardSquadListScript->SetCardInfo(playersUse);
    confirmText->SetText(Texts::Format("{0} will be chosen as captain. Are you sure?", playersUse.NAME));
    receiveText->SetText(Texts::Format("You have signed {0}", playersUse.NAME));
}

void ConfirmCaptainTutorial::Cancel() {
    SoundMaster::SoundClick(UiSound::Back);
    object().SetActive(false);
}

void ConfirmCaptainTutorial::OnConfirmEvent() {
    SoundMaster::SoundClick(UiSound::Back);
    // From here on the id that FirstRun returns counts, not playerId: card, texts and reveal all
    // follow it.
    const int captain = FirstRun::ConfirmCaptain(playerId);
    // Both buttons stay visible until AfterReceiveEvent hides them, so they are made unresponsive
    // now.
    confirmButton->SetResponsive(false);
    cancelButton->SetResponsive(false);
    SetUiOnOpen(PlayerRepository::GetPlayerWithID(captain).value());
    // Not awaited, so the reveal below doesn't wait for the second to pass.
    AfterReceiveEvent();
    OpenCardBattlePassScreen::Open({.players = {captain}});
}

Routine ConfirmCaptainTutorial::AfterReceiveEvent() {
    co_await Seconds{1};
    cancelButton->object().SetActive(false);
    confirmButton->object().SetActive(false);
    nextStepButton->object().SetActive(true);
    confirmText->object().SetActive(false);
    receiveText->object().SetActive(true);
}

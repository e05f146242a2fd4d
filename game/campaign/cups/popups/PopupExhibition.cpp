/*
 * Opens the cup popups on behalf of the cards, the panel and the screen. The kick-off and analysis
 * popups are only handed their data, while the reward, results and champion popups are made active
 * here and then filled. The screen uses CloseAll when a new period begins.
 */
#include "campaign/cups/popups/PopupExhibition.h"

#include "campaign/cups/CupRewardCells.h"
#include "campaign/cups/PanelMatchExhibition.h"
#include "campaign/cups/popups/PopupChampionExhibition.h"
#include "campaign/cups/popups/PopupFInalMatch.h"
#include "campaign/cups/popups/PopupKickOffExhibition.h"
#include "campaign/kickoff/PopupAlalyse.h"

COMPONENT(PopupExhibition, Component,
          FIELDS(panelMatchExhibition, popupKickOffExhibition, popupAlalyseExhibition, popupChampionExhibition, popupFinalMatch,
                 popupRewardFinal, finalRewards))

void PopupExhibition::OpenKickOffTimeLine(Ref<ItemMatchExhibition> itemMatchExhibition, const MatchExhibition& eventNew,
                                          const Pairing& pairing) {
    popupKickOffExhibition->SetDataKickOff(itemMatchExhibition, eventNew, pairing);
}

void PopupExhibition::OpenAlalyseTimeLine(const Pairing& pairing) { popupAlalyseExhibition->SetData(pairing); }

// Shows what the cup gives and nothing more; claiming is done on the final card.
void PopupExhibition::OpenPopupFinalReward(int mode) {
    popupRewardFinal->SetActive(true);
    finalRewards->SetReward(mode);
}

void PopupExhibition::ShowPopupFinalMatch(int mode, int indexRound) {
    popupFinalMatch->object().SetActive(true);
    popupFinalMatch->SetDataScheduleEndMatch(mode, indexRound);
}

void PopupExhibition::OpenPopupChampion(int indexMode) {
    popupChampionExhibition->object().SetActive(true);
    popupChampionExhibition->SetData(indexMode);
}

void PopupExhibition::CloseAll() {
    // This only deactivates the popups and runs none of their own closing steps, so hiding the
    // results here does not lead on to the champion. A popup added to this class has to be entered
    // in the list too.
    for (Object* popup : {&popupKickOffExhibition->object(), &popupAlalyseExhibition->object(), &popupChampionExhibition->object(),
                          &popupFinalMatch->object(), popupRewardFinal.Get()})
        popup->SetActive(false);
}

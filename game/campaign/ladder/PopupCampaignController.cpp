/*
 * Passes each request for a popup on to that popup, together with what it is to show. The type and
 * quest popups are switched on here, while the other two are only handed their pairing.
 */
#include "campaign/ladder/PopupCampaignController.h"

#include "campaign/kickoff/PopupAlalyse.h"
#include "campaign/ladder/PopupKickOffCampaign.h"
#include "campaign/quests/CampaignQuestMidPanel.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupCampaignController, Component,
          FIELDS(popupKickOffCampaign, popupChosseType, popupCampaignQuestMidPanel, popupAlalyseCampaign) HANDLERS(OpenChooseType))

void PopupCampaignController::OpenChooseType() {
    SoundMaster::SoundClick();
    popupChosseType->SetActive(true);
}

// No SetActive here: SetDataKickOff ends up in the popup's own Open.
void PopupCampaignController::OpenKickOffCampaign(const Pairing& pairing, bool newMatch) {
    popupKickOffCampaign->SetDataKickOff(pairing, newMatch);
}

void PopupCampaignController::OpenAlalyse(const Pairing& pairing) { popupAlalyseCampaign->SetData(pairing); }

void PopupCampaignController::OpenCampaignQuest(int chapter) {
    popupCampaignQuestMidPanel->object().SetActive(true);
    popupCampaignQuestMidPanel->LoadData(chapter);
}

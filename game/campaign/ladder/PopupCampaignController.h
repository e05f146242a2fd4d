/*
 * Gives the parts of the campaign screen one shared place, Instance, from which to open a popup
 * without knowing its class.
 */
#pragma once
#include "campaign/kickoff/Pairing.h"
#include "scene/Component.h"

class CampaignQuestMidPanel;
class PopupAlalyse;
class PopupKickOffCampaign;
class PopupTypeDataCampaign;

// Opens the popups of the campaign screen. Each closes itself.
class PopupCampaignController : public Component {
public:
    static inline Ref<PopupCampaignController> Instance;
    Ref<PopupKickOffCampaign> popupKickOffCampaign;

    void OpenChooseType();
    void OpenPrizeOf(int type);
    // The kick-off popup works on its own copy of the pairing. With newMatch false it offers a
    // replay even if the pairing has no result.
    void OpenKickOffCampaign(const Pairing& pairing, bool newMatch);
    void OpenAlalyse(const Pairing& pairing);
    void OpenCampaignQuest(int chapter);  // from 1

private:
    Ref<PopupTypeDataCampaign> popupChosseType;
    Ref<CampaignQuestMidPanel> popupCampaignQuestMidPanel;
    Ref<PopupAlalyse> popupAlalyseCampaign;
    REFLECTED
};

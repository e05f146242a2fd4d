/*
 * Shows the campaign one type at a time, with a tab per type above a map, and opens the kick-off
 * popup for a league. A tapped tab calls OpenTypeCampaign through Instance, which redraws the tabs
 * and then fills the map.
 */
#include "campaign/older/CampaignScreen.h"

#include "base/Texts.h"
#include "campaign/ladder/CampaignPosition.h"
#include "campaign/older/PopupKickOff.h"
#include "campaign/older/TypeCampaign.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "ui/Button.h"

COMPONENT(TypeCampaignItem, Component, FIELDS(locked) HANDLERS(GotoTypeMap))
COMPONENT(CampaignScreen, BaseScreen, FIELDS(typeItems, typeMap, popupKickOff) HANDLERS(ClosePopup, ActiveListComplete))

void TypeCampaignItem::SetInfo(bool unlock, int num, bool isChosen) {
    _typeNumber = num;
    locked->SetActive(!unlock);
    Find<Button>()->Label()->SetKey(CampaignLogic::listNameType.at(num));
    CampaignScreen::PaintTab(*this, unlock, isChosen);
}

void TypeCampaignItem::GotoTypeMap() {
    SoundMaster::SoundClick(UiSound::Tab);
    CampaignScreen::Instance->OpenTypeCampaign(_typeNumber);
}

// Static, and takes a plain Component, so that other tabs can share the looks; the component's
// object must carry a Button.
void CampaignScreen::PaintTab(const Component& tab, bool isOpen, bool isChosen) {
    const auto button = FindOn<Button>(tab.object());
    button->SetLook(isChosen ? "tabChosen" : isOpen ? "tab" : "tabLocked");
    // A closed tab does not respond, which keeps GotoTypeMap from opening a type not yet reached.
    button->SetResponsive(isOpen);
}

// Begins with the furthest type reached, not with the first.
void CampaignScreen::OnStart() { OpenTypeCampaign(CampaignPosition::Now().Type()); }

void CampaignScreen::OpenTypeCampaign(int index) {
    for (int type = 0; const auto& tab : typeItems) {
        // The place in typeItems is the type's number: with type 1 reached, tabs 0 and 1 are open
        // and the rest locked.
        tab->SetInfo(type <= CampaignPosition::Now().Type(), type, type == index);
        type++;
    }
    typeMap->SetInfoMapCampaign(index);
}

void CampaignScreen::OpenKickOff(int leagueId) {
    popupKickOff->object().SetActive(true);
    popupKickOff->OpenKickOff(leagueId);
}

void CampaignScreen::ClosePopup() {
    SoundMaster::SoundClick();
    popupKickOff->object().SetActive(false);
    popupKickOff->DestroyAll();
}

void CampaignScreen::ShowNeedUpgrade(int level) { Overlay::Notice(Texts::Format("Please Upgrade \"Building Stadium\" level{0}", level)); }

void CampaignScreen::ActiveListComplete() {
    SoundMaster::SoundClick();
    Overlay::Notice(Texts::Find("You've beaten every club in this league."));
}

#include "campaign/older/CampaignScreen.h"

#include "base/Texts.h"
#include "campaign/older/PopupKickOff.h"
#include "campaign/older/TypeCampaign.h"
#include "motion/Tween.h"
#include "shell/hub/HomeMidPanel.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingHome.h"
#include "ui/Button.h"

COMPONENT(TypeCampaignItem, Component, FIELDS(locked) HANDLERS(GotoTypeMap))
COMPONENT(CampaignScreen, CompetitionScreen,
          FIELDS(typeItems, typeMap, popupKickOff, objNeedUpgrade, txtNeedUpgrade, listComplete) HANDLERS(ClosePopup, ActiveListComplete))

void TypeCampaignItem::SetInfo(bool unlock, int num, bool isChosen) {
    _typeNumber = num;
    locked->SetActive(!unlock);
    Find<Button>()->Label()->SetKey(CampaignLogic::listNameType.at(static_cast<std::size_t>(num)));
    CampaignScreen::PaintTab(*this, unlock, isChosen);
}

void TypeCampaignItem::GotoTypeMap() {
    SoundMaster::SoundClick(2);
    CampaignScreen::Instance->OpenTypeCampaign(_typeNumber);
}

void CampaignScreen::PaintTab(const Component& tab, bool isOpen, bool isChosen) {
    const auto button = FindOn<Button>(tab.object());
    button->SetLook(isChosen ? "tabChosen" : isOpen ? "tab" : "tabLocked");
    button->SetResponsive(isOpen);
}

void CampaignScreen::OnStart() {
    HomeMidPanel::LoadCampaign();
    OpenTypeCampaign(LocalCachingHome::Type);
}

void CampaignScreen::OpenTypeCampaign(int index) {
    for (int type = 0; const auto& tab : typeItems) {
        tab->SetInfo(type <= LocalCachingHome::Type, type, type == index);
        type++;
    }
    typeMap->SetInfoMapCampaign(index);
}

void CampaignScreen::OpenKickOff(int leagueId) {
    popupKickOff->object().SetActive(true);
    popupKickOff->OpenKickOff(leagueId);
}

void CampaignScreen::ClosePopup() {
    SoundMaster::SoundClick(3);
    popupKickOff->object().SetActive(false);
    popupKickOff->DestroyAll();
}

void CampaignScreen::ShowNeedUpgrade(int level) {
    txtNeedUpgrade->SetText(Texts::Format("Please Upgrade \"Building Stadium\" level{0}", level));
    ShowNotice(objNeedUpgrade);
}

void CampaignScreen::ActiveListComplete(int j) {
    SoundMaster::SoundClick(3);
    if (j >= 0 && j < std::ssize(listComplete)) ShowNotice(listComplete[static_cast<std::size_t>(j)]);
}

// In place of the one before.
void CampaignScreen::ShowNotice(const Ref<Group>& notice) {
    hiding.Stop();
    if (shownNotice) shownNotice->object().SetActive(false);
    shownNotice = notice;
    notice->object().SetActive(true);
    Tween::Fade(notice, 1, 0.5).From(0);
    hiding = DeactivateNotPopup();
}

Routine CampaignScreen::DeactivateNotPopup() {
    co_await Seconds{1.5};
    Tween::Fade(shownNotice, 0, 0.5);
    co_await Seconds{0.5};
    shownNotice->object().SetActive(false);
}

#include "shop/allstars/PopupTeamofTheSeasonCtrl.h"

#include "players/details/PlayerInfoPopup.h"
#include "shop/allstars/PopupPlayerSeasonContain.h"
#include "shop/store/StoreScreen.h"

COMPONENT(PopupTeamofTheSeasonCtrl, Component,
          FIELDS(panelContain, panelObjConfirm, panelNotEnough, btnBuy, panelInfoPopup) HANDLERS(GotoStore))

void PopupTeamofTheSeasonCtrl::ShowPanelContain(int chapter) {
    panelContain->object().SetActive(true);
    panelContain->LoadFillCard(chapter);
    panelContain->ScrollToTop();
}

void PopupTeamofTheSeasonCtrl::Refresh(int chapter) {
    if (panelContain->IsActive()) panelContain->LoadFillCard(chapter);
}

void PopupTeamofTheSeasonCtrl::ShowPanelConfirm(int gems) {
    panelObjConfirm->SetActive(true);
    btnBuy->SetPrice(gems);
}

void PopupTeamofTheSeasonCtrl::CloseQuestions() {
    panelObjConfirm->SetActive(false);
    panelNotEnough->SetActive(false);
}

void PopupTeamofTheSeasonCtrl::ShowPanelInforPlayer(int id) {
    if (!details) details = panelInfoPopup.Instantiate(&object());
    details->SetActive(true);
    details->Find<PlayerInfoPopup>()->SetDataFootballer5(id);
}

// To the tab where gems are won.
void PopupTeamofTheSeasonCtrl::GotoStore() {
    CloseQuestions();
    panelContain->object().SetActive(false);
    StoreScreen::Open(StoreScreen::Ads);
}

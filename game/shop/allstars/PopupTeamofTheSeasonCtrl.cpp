/*
 * Opens the all-star popups and refills the team's; the player details are made on first use and
 * then kept.
 */
#include "shop/allstars/PopupTeamofTheSeasonCtrl.h"

#include "players/details/PlayerInfoPopup.h"
#include "shop/allstars/PopupPlayerSeasonContain.h"

COMPONENT(PopupTeamofTheSeasonCtrl, Component, FIELDS(panelContain, panelInfoPopup))

void PopupTeamofTheSeasonCtrl::ShowPanelContain(int chapter) {
    panelContain->object().SetActive(true);
    panelContain->LoadFillCard(chapter);
    // Opening starts at the top; Refresh makes no such call.
    panelContain->ScrollToTop();
}

void PopupTeamofTheSeasonCtrl::Refresh(int chapter) {
    // A hidden popup can be skipped, as ShowPanelContain fills it anew when it opens.
    if (panelContain->IsActive()) panelContain->LoadFillCard(chapter);
}

void PopupTeamofTheSeasonCtrl::ShowPanelInforPlayer(int id) {
    if (!details) details = panelInfoPopup.Instantiate(&object());
    details->SetActive(true);
    details->Find<PlayerInfoPopup>()->SetDataFootballer5(id);
}

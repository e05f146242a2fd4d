/*
 * Switches the coach's first tab between its pages. A click goes through OnClickButton to
 * ShowPage, which turns one page on and the other two off, then lets the shown page fill itself.
 * The counters above belong to CoachManagerScreen, so its Instance must be set before the first
 * two pages are shown.
 */
#include "coach/MainManagerPanel.h"

#include "coach/CoachManagerScreen.h"
#include "coach/negotiation/NegotiatePanels.h"
#include "coach/style/StrategyManagerPanel.h"
#include "coach/tactics/TacticCoachManagerPanels.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(MainManagerPanel, Component,
          FIELDS(strategyManagerPanel, middleNegotiatePanel, middleTacticCoachManagerPanel) HANDLERS(OnClickButton))

void MainManagerPanel::OnClickButton(int page) {
    SoundMaster::SoundClick();
    ShowPage(page);
}

void MainManagerPanel::ShowPage(int page) {
    strategyManagerPanel->object().SetActive(page == Strategy);
    middleNegotiatePanel->object().SetActive(page == Negotiate);
    middleTacticCoachManagerPanel->object().SetActive(page == Tactics);
    if (page == Strategy) {
        strategyManagerPanel->InitUi();
        CoachManagerScreen::Instance->SetTopUiTacticBook();
    } else if (page == Negotiate) {
        middleNegotiatePanel->OnOpenPanel();
        CoachManagerScreen::Instance->SetTopUiTome();
    } else {
        middleTacticCoachManagerPanel->OnOpenPanel();
    }
}

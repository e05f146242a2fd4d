#include "campaign/cups/ExhibitionScreen.h"

#include "base/Texts.h"
#include "campaign/cups/CheckNewDayExhibition.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/LifeCountForLiveExhibition.h"
#include "campaign/cups/PanelMainChooseExhibition.h"
#include "campaign/cups/PanelMatchExhibition.h"
#include "campaign/cups/popups/PopupExhibition.h"
#include "matchday/rules/MatchLogicManager.h"
#include "shell/frames/ScreenFrame.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/PlayerPreferConfigNew.h"

COMPONENT(ExhibitionScreen, BaseScreen,
          FIELDS(topPanel, txtTitle, panelMainChooseExhibition, panelMatchExhibition, lifeCount) HANDLERS(Back))

void ExhibitionScreen::OnCreate() {
    MatchLogicManager::OnBooked.Add(*this,
                                    [this](const BookedResult& result) { IsWinMatch = result.kind == MatchKind::Cup && result.IsWin(); });
}

void ExhibitionScreen::OnStart() {
    CheckNewDayExhibition::CheckNewDay();
    LoadMain();
}

void ExhibitionScreen::BeginPeriod() {
    IsWinMatch = false;
    PopupExhibition::Instance->CloseAll();
    LoadMain();
    Overlay::Notice(Texts::Find("New cups have been drawn."));
}

void ExhibitionScreen::LoadMain() {
    txtTitle->SetKey("Exhibition");
    topPanel->LoadData();
    periodEnd = PlayerPreferConfigNew::GetTimeExhibition();
    lifeCount->SetDataTimer();
    panelMatchExhibition->object().SetActive(false);
    panelMainChooseExhibition->object().SetActive(true);
    panelMainChooseExhibition->LoadData();
}

void ExhibitionScreen::OpenPanelMatchExhibition(int mode) {
    txtTitle->SetKey(ExhibitionLogic::modeNames.at(mode));
    panelMainChooseExhibition->object().SetActive(false);
    panelMatchExhibition->object().SetActive(true);
    panelMatchExhibition->SetDataTypeLeagueExhibition(mode);
}

bool ExhibitionScreen::Reload() {
    if (periodEnd != PlayerPreferConfigNew::GetTimeExhibition()) BeginPeriod();
    topPanel->LoadData();
    if (std::exchange(IsWinMatch, false)) panelMatchExhibition->ShowPopupFinalMatch();
    return true;
}

void ExhibitionScreen::Back() {
    if (!panelMatchExhibition->object().IsActive()) return Find<ScreenFrame>()->LeaveScreen();
    SoundMaster::SoundClick();
    LoadMain();
}

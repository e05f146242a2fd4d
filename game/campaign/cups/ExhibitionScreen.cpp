/*
 * Runs the cup screen by switching between two panels, the mode list and one bracket, and Back
 * reads which of them is active. A booked match sets IsWinMatch, and the next Reload uses it up to
 * show the results of the round. Meanwhile OnUpdate watches for the end of the period and starts
 * the next one, which returns the screen to the mode list.
 */
#include "campaign/cups/ExhibitionScreen.h"

#include "base/Guard.h"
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
#include "strength/TeamStrengthLogic.h"

COMPONENT(ExhibitionScreen, BaseScreen,
          FIELDS(topPanel, txtTitle, panelMainChooseExhibition, panelMatchExhibition, lifeCount) HANDLERS(Back))

void ExhibitionScreen::OnCreate() {
    // Each booking overwrites the flag, so a lost tie or a match of another kind clears it.
    MatchLogicManager::OnBooked.Add(*this,
                                    [this](const BookedResult& result) { IsWinMatch = result.kind == MatchKind::Cup && result.IsWin(); });
}

void ExhibitionScreen::OnStart() {
    myteamStrength = TeamStrengthLogic::CalculatorCollectiveStrength();
    // Comes before LoadMain, which reads the timer and the progress that belong to the period.
    CheckNewDayExhibition::CheckNewDay();
    LoadMain();
}

// A tie that is being played belongs to the period in which it began: the next one waits until no other screen is there or coming.
void ExhibitionScreen::OnUpdate() {
    // Being the last child of the parent counts as having no screen above.
    const bool isOnTop = IsShowing && object().Index() == object().Parent()->ChildCount() - 1;
    // A failure is remembered, or the attempt would be repeated on each update for as long as the
    // period is due.
    if (isOnTop && !hasFailed && CheckNewDayExhibition::IsDue()) hasFailed = !Guard("exhibition cups", [this] { BeginPeriod(); });
}

void ExhibitionScreen::BeginPeriod() {
    CheckNewDayExhibition::CheckNewDay();
    // A win from the old period must not open results among the newly drawn ties at the next
    // Reload.
    IsWinMatch = false;
    // Open popups still show ties and rewards of the old period.
    PopupExhibition::Instance->CloseAll();
    LoadMain();
    Overlay::Notice(Texts::Find("New cups have been drawn."));
}

void ExhibitionScreen::LoadMain() {
    txtTitle->SetKey("Exhibition");
    topPanel->LoadData();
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
    myteamStrength = TeamStrengthLogic::CalculatorCollectiveStrength();
    topPanel->LoadData();
    // The exchange reads and clears the flag in one step, so a win is shown once. The panel uses
    // the mode it was last opened with, which has to be the cup of the match.
    if (std::exchange(IsWinMatch, false)) panelMatchExhibition->ShowPopupFinalMatch();
    return true;
}

void ExhibitionScreen::Back() {
    // With no bracket open there is nothing to go back to inside the screen, so the screen itself
    // is left.
    if (!panelMatchExhibition->object().IsActive()) return Find<ScreenFrame>()->LeaveScreen();
    SoundMaster::SoundClick();
    LoadMain();
}

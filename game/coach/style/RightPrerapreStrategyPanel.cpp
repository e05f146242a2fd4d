/*
 * Fills the tab from two sources: StyleLogic for the style in use, and the coach's own experience
 * record for his division and level. SetUi does the whole page in one pass and reads everything
 * anew, so it has to be called again after a change. Taps are passed on to CoachManagerScreen,
 * which opens the popup or the upgrade panel.
 */
#include "coach/style/RightPrerapreStrategyPanel.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "coach/CoachDivision.h"
#include "coach/CoachManagerScreen.h"
#include "coach/style/StyleLogic.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/RewardPreferences.h"

COMPONENT(RightPrerapreStrategyPanel, Component,
          FIELDS(tree, titleTacticUpgrade, styleLevelText, nameDivisionText, levelText, expText, divisionImage, progress, dotManager)
              HANDLERS(OnOpenDetailPanel, OnOpenUpgradeScreen))

void RightPrerapreStrategyPanel::SetUi() {
    const int style = StyleLogic::InUse();
    tree->ShowValues(StyleLogic::Values(style));
    // These are the levels of the nodes; the style's own level is written separately below.
    tree->ShowLevels(CoachManagerDataManager::Instance->GetListLevelTactic(style));
    titleTacticUpgrade->SetKey(StyleLogic::Name(style));
    styleLevelText->SetText(Texts::Format("Level {0}", StyleLogic::Level(style)));
    dotManager->SetActive(StyleLogic::NextStep().CanBePaid());
    SetUiDivision();
}

void RightPrerapreStrategyPanel::SetUiDivision() {
    const CoachManagerDivision coach = CoachManagerDataManager::GetDataExpManagerDivision();
    const int need = CoachDivision::NeedToLeave(coach.Level);
    nameDivisionText->SetKey(CoachDivision::GetDivisionNameString(coach.Division));
    // Pictures count from 0 and divisions from 1, so division 1 shows "divisions/0".
    divisionImage->SetPicture("divisions/" + std::to_string(coach.Division - 1));
    levelText->SetText(Texts::Format("Lv {0}", coach.Level));
    // A need of 0 means there is no further level: the text is "Max" and the bar is full, which
    // also avoids dividing by zero.
    expText->SetText(need > 0 ? Texts::Format("EXP: {0}/{1}", N0(coach.Exp), N0(need)) : Texts::Find("Max"));
    progress->SetShare(need > 0 ? static_cast<float>(coach.Exp) / static_cast<float>(need) : 1);
}

void RightPrerapreStrategyPanel::OnOpenDetailPanel(int index) {
    SoundMaster::SoundClick();
    CoachManagerScreen::Instance->OnOpenDetailAttributePanel(tree->PositionOf(index), index);
}

void RightPrerapreStrategyPanel::OnOpenUpgradeScreen() { CoachManagerScreen::Instance->OnOpenUpgradePanel(); }

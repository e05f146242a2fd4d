/*
 * Lists the cups as rows and opens the chosen one. LoadData gives each row its place in the list
 * as its mode, and the row compares that with the current mode: above it is locked, equal to it is
 * being played, below it is won. A click checks the lock and the draw again before the screen puts
 * the bracket in place of the list.
 */
#include "campaign/cups/PanelMainChooseExhibition.h"

#include "base/Texts.h"
#include "campaign/cups/CupRewardCells.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/ExhibitionScreen.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"

COMPONENT(ItemModeExhibition, Component,
          FIELDS(txtMode, txtRound, imgTicket, imgCup, objLockButtonType, objCompleteType, objUnlockSkippable, objDotNotice, rewards,
                 btnOpen) HANDLERS(CLickOpenType))
COMPONENT(PanelMainChooseExhibition, Component, FIELDS(listMode))

using Cups = ExhibitionLogic;

// What a locked mode waits for.
static const char* ConditionOf(int mode) {
    static constexpr std::array conditions{"Complete Easy to unlock", "Complete Normal to unlock", "Complete Hard to unlock",
                                           "Complete Tough to unlock"};
    // The text names the mode before: mode 2 takes entry 1, Normal. Mode 0 has no entry and would
    // throw, so ask only for a locked mode.
    return conditions.at(mode - 1);
}

void ItemModeExhibition::SetData(int i) {
    mode = i;
    const bool isLocked = i > Cups::CurrentMode(), isCurrent = i == Cups::CurrentMode();
    txtMode->SetKey(Cups::modeNames.at(i));
    // The round name is looked up only for the current cup. When all are won the current mode is
    // 5, so no row is current and each says Completed.
    txtRound->SetKey(isLocked ? ConditionOf(i) : isCurrent ? Cups::roundNames.at(Cups::CurrentRound()) : "Completed");
    imgTicket->SetColor(isLocked ? Color{128, 156, 146} : Color{});
    imgCup->SetPicture("cups/" + std::to_string(i));
    imgCup->SetOpacity(isLocked ? 0.55f : 1);
    objLockButtonType->SetActive(isLocked);
    objCompleteType->SetActive(Cups::IsCompleted(i));
    objDotNotice->SetActive(Cups::CanClaim(i));
    // Needs an earlier win in this mode and a round before the semi-finals, so 0 to 2.
    objUnlockSkippable->SetActive(isCurrent && Cups::OffersQuickMatch(i, Cups::CurrentRound()));
    rewards->object().SetActive(!isLocked);
    rewards->SetReward(i);
    btnOpen->object().SetActive(!isLocked);
    btnOpen->Label()->SetKey(isCurrent ? "Play" : "Results");
    if (isCurrent)
        btnOpen->SwitchToYellow();
    else
        btnOpen->SwitchToBlue();
}

void ItemModeExhibition::CLickOpenType() {
    SoundMaster::SoundClick();
    if (mode > Cups::CurrentMode())
        Overlay::Notice(Texts::Find(ConditionOf(mode)));
    else if (!Cups::IsDrawn())
        Overlay::Notice(Texts::Find("Preparing Data..."));
    else
        ExhibitionScreen::Instance->OpenPanelMatchExhibition(mode);
}

void PanelMainChooseExhibition::LoadData() {
    // The order of listMode decides which row is which cup. A sixth row would throw at the mode
    // names.
    for (int i = 0; const auto& item : listMode) item->SetData(i++);
}

/*
 * Fills the two sheets that an open training slot can show and passes their buttons on. Both keep
 * the shown slot and tactic in idSLot and idTactic, and the buttons act on those. Starting and
 * stopping are only asked for on a click; Training and StopTraining then change the slot. Changes
 * go through TacticSlots, and the page is refreshed afterwards, so the sheets are filled anew from
 * what is stored.
 */
#include "buildings/tactics/TacticPanels.h"

#include "base/Split.h"
#include "base/Texts.h"
#include "buildings/UpgradeBuilding.h"
#include "buildings/tactics/PopupBuildingTrainingTactic.h"
#include "buildings/tactics/TacticSlots.h"
#include "gameplan/deck/DeckFigures.h"
#include "shell/frames/CountBar.h"
#include "shell/frames/PriceTag.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "training/tactics/TacticTraining.h"
#include "training/tactics/TacticalTrainingitem.h"
#include "ui/Touch.h"

COMPONENT(TacticSheet, Component, FIELDS(txtNameTactic, txtBestFormation, txtlevelCurrent, txtlevelNext, listNextLevel, listTxt, listBar))
COMPONENT(PanelChooseTraining, TacticSheet,
          FIELDS(listItemTrainingTactics, txtPeriodMatch, objButtonTraining) HANDLERS(SetDataTacticCLick, ClickTraining))
COMPONENT(PanelIsTraining, TacticSheet,
          FIELDS(_tacticalTrainingitem, objContainer, btnStopTraining, pip, pips, matchBar, txtRemainMatch, nextLevelHint, btnUpgrade)
              HANDLERS(ClickUpgrade, CLickStopTraining))

static PopupBuildingTrainingTactic& Page() { return *PopupBuildingTrainingTactic::Instance; }

void TacticSheet::ShowTactic(int tactic) {
    idTactic = tactic;
    const int level = TacticTraining::Level(tactic);
    txtNameTactic->SetKey(TacticTraining::GetTextNameTeamRole(tactic));
    txtBestFormation->SetText(std::string(Trimmed(TacticTraining::BestFormations(tactic))));
    txtlevelCurrent->SetText(Texts::Format("Lv {0}", level));
    txtlevelNext->SetText(Texts::Format("Lv {0}", level + 1));
    // Below the top level the label reads level + 1, so "Lv 4" beside "Lv 3"; at the top these
    // parts are hidden.
    for (const auto& part : listNextLevel) part->SetActive(level < TacticTraining::topLevel);
}

void TacticSheet::CaculatorFWMFDF(bool byOwnRole) {
    // The ratings must come in the order of listTxt and listBar. A rating of 73.6 is written as
    // 73, since the cast cuts it off, and fills 0.736 of its bar.
    for (std::size_t line = 0; const float rating : DeckFigures::SavedLineRatings(byOwnRole)) {
        listTxt.at(line)->SetText(static_cast<int>(rating));
        listBar.at(line++)->SetShare(rating / 100);
    }
}

// No slot equals none, so the next Show can't take an old choice for a current one.
void PanelChooseTraining::OnDisable() { idSLot = TacticSlots::none; }

// While the panel stays, so does the choice: an upgrade may end, and refresh the page, with the confirmation open.
void PanelChooseTraining::Show(int slot, const std::array<int, 6>& listTactical) {
    // The exchange stands first because it must store the new slot in every case. An old choice
    // survives only on the same slot and while its tactic can still be started.
    const bool keepsChoice = std::exchange(idSLot, slot) == slot && TacticSlots::CanBeStarted(idTactic);
    for (const auto& item : listItemTrainingTactics) item->SetDataChoose(listTactical.at(item->orderTactical));
    // Finds the kept tactic again, or else the first in the list that can be started.
    const auto free = std::ranges::find_if(listItemTrainingTactics, [&](const auto& item) {
        return keepsChoice ? item->orderTactical == idTactic : TacticSlots::CanBeStarted(item->orderTactical);
    });
    // With nothing left to start, the button goes and the sheet still shows the tactic in
    // idTactic.
    objButtonTraining->SetActive(free != listItemTrainingTactics.end());
    if (free != listItemTrainingTactics.end())
        (*free)->Choose();
    else
        SetDataTacticCLick(idTactic);
    CaculatorFWMFDF(false);
}

void PanelChooseTraining::SetDataTacticCLick(int tactic) {
    // All items are reset, as the one chosen before isn't remembered here.
    for (const auto& item : listItemTrainingTactics) item->SetNormal();
    ShowTactic(tactic);
    txtPeriodMatch->SetText(TacticTraining::PeriodText(TacticTraining::Level(tactic)));
}

void PanelChooseTraining::ClickTraining() {
    SoundMaster::SoundClick();
    PopupTrainingTacticCtrl::instance->ShowPopupConfirmProceed();
}

void PanelChooseTraining::Training() {
    // Start checks the slot and the tactic again and changes nothing if either has been taken
    // meanwhile.
    TacticSlots::Start(idSLot, idTactic);
    Page().Refresh();
}

void PanelIsTraining::SetDataTacticIsTraining(int slot, const std::array<int, 6>& listTactical) {
    idSLot = slot;
    // Comes before the rest, which reads the idTactic that it sets. The slot must hold a tactic,
    // as none is no index into listTactical.
    ShowTactic(TacticSlots::TacticIn(slot));
    _tacticalTrainingitem->SetDataForBuildingIsTraining(idTactic, listTactical.at(idTactic));
    CaculatorFWMFDF(true);
    SetMatchProcess();
}

void PanelIsTraining::SetMatchProcess() {
    constexpr int mostPips = 21;
    const int played = TacticSlots::Played(idTactic), need = TacticSlots::Needed(idTactic);
    // This runs on every refresh, so the old pips or bar must go before new ones are made.
    objContainer->DestroyChildren();
    if (need > mostPips)
        matchBar.Make<CountBar>(objContainer.Get())->Set(std::min(played, need), need);
    else {
        const Ref<Object> grid = pips.Instantiate(objContainer.Get());
        // With 5 of 12 matches played, 5 pips are full, 7 are faint, and the text says that 7
        // remain. At the top level need is 0 and the grid stays empty.
        for (int match = 0; match < need; match++) pip.Make<Image>(grid.Get())->SetOpacity(match < played ? 1 : 0.22f);
    }
    txtRemainMatch->SetText(need == 0 ? Texts::Find("Max Level")
                                      : Texts::Format("Training Remain {0} Match(es)", std::max(need - played, 0)));
    // Never true at the top level, so there the stop button shows and the upgrade button doesn't.
    const bool isReady = TacticSlots::IsReady(idTactic);
    nextLevelHint->object().SetActive(need > 0);
    nextLevelHint->SetKey(isReady                           ? "Ready! Further matches count once it is upgraded."
                          : TacticSlots::IsPlayed(idTactic) ? "Every match you play with it counts towards its next level."
                                                            : "It isn't in your game plan, so no match counts.");
    btnStopTraining->SetActive(!isReady);
    btnUpgrade->object().SetActive(isReady);
    // PriceOf throws at the top level, which isReady rules out.
    if (isReady) btnUpgrade->SetPrice(TacticSlots::PriceOf(idTactic).amount, TacticSlots::PriceOf(idTactic).CanBePaid());
}

void PanelIsTraining::ClickUpgrade() {
    SoundMaster::SoundClick();
    UpgradeBuilding& router = *UpgradeBuilding::Instance;
    const Purchase purchase = TacticSlots::LevelUp(idTactic);
    // Being too dear is a refusal as well, so it has to be picked out before the general notice.
    if (purchase.refusal == Purchase::Refusal::TooDear) return router.NotEnough(RewardKind::Coins);
    if (!purchase) return Overlay::Notice(purchase.Notice());
    Page().Refresh();
    Touches::Swallow();  // the button that stops has taken this one's place
    // A level-up leaves the tactic in its slot, so idTactic still names it after the refresh.
    router.ShowUpgradeComPlete(Texts::Find(TacticTraining::GetTextNameTeamRole(idTactic)));
}

void PanelIsTraining::CLickStopTraining() {
    SoundMaster::SoundClick();
    PopupTrainingTacticCtrl::instance->ShowPopupStopTraining(Texts::Find(TacticTraining::GetTextNameTeamRole(idTactic)));
}

void PanelIsTraining::StopTraining() {
    TacticSlots::Stop(idSLot);
    Page().Refresh();
}

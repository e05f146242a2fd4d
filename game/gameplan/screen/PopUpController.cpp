/*
 * Connects the popups, the side tabs and the summary's place with the game plan. OnCreate hangs
 * the conditions and reactions on PlanPopups and PanelUnSub, so most of the control runs through
 * their events: opening a popup resets the clicked card and may change the tab, and opening a tab
 * fills it. The summary, the comparison and the strength of a pick share one place, and
 * ShowInPlaceOfDeck switches between them.
 */
#include "gameplan/screen/PopUpController.h"

#include "gameplan/screen/AutoPickController.h"
#include "gameplan/screen/GamePlanScreen.h"
#include "gameplan/screen/InformationPopup.h"
#include "gameplan/screen/ReservePopupCtrler.h"
#include "gameplan/screen/RolePopupCtrl.h"
#include "gameplan/screen/SingleDeckInstruction.h"
#include "onboarding/overlay/TutorialDrag.h"
#include "players/details/PlayerInfoPopup.h"
#include "players/notices/PopupEffectPanel.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingHome.h"
#include "strength/ChemistryEffectCtrl.h"

COMPONENT(PopUpController, Component,
          FIELDS(informationPopup, formationPopup, tacticPopup, strategyPopup, teamStylePopup, autoPickPopup, reservesPopup, objPopupEffect,
                 PlayerPopup, DeckPanel, SwitchBtnPanel, buttons, panelUnSub, rolePopup, chemistryPopup, objNotice)
              HANDLERS(ShowFormationPopup, ShowTacticsPopup, ShowStrategy, ShowTeamStyle, ShowAutoPick, ShowReservePopup))

void PopUpController::OnCreate() {
    const auto popups = Find<PlanPopups>();
    popups->Light(GamePlanPanel::Instance->pitch->object());
    popups->isFree = [] { return GamePlanScreen::Instance->IsFree() && !AutoPickController::Instance->HasPick(); };
    popups->onOpen.Add(*this, [this](const Ref<Object>& popup) {
        GamePlanPanel::Instance->ResetClickTransform();
        // The reserves are opened beside the bench, and no popup is opened with the roles still
        // showing.
        if (IsOnRole() || popup == reservesPopup) panelUnSub->Open(PanelUnSub::Substitutes);
    });
    popups->onClose.Add(*this, [this](const Ref<Object>& popup) {  // a preview ends with its list
        // The formation list may have left a trial on the pitch; this draws the line-up of the
        // home cache again.
        if (popup == formationPopup) GamePlanPanel::Instance->pitch->FillWorking();
    });
    chemistryPopup->onChosen.Add(*this, [](const Chemistry& chosen) {
        // An id of 0 stands for no chemistry and takes the highlight away.
        chosen._id == 0 ? GamePlanPanel::Instance->DeActiveChemistry()
                        : GamePlanPanel::Instance->CLickItemChemistry(chosen.type, chosen._id);
    });
    panelUnSub->isFree = [] { return GamePlanScreen::Instance->IsFree(); };
    panelUnSub->onOpen.Add(*this, [this](PanelUnSub::Tab) { RefreshTab(); });
}

// The highlight goes first, whatever the tab. After that just the open tab is filled, since the
// other one is filled when it opens.
void PopUpController::RefreshTab() {
    GamePlanPanel::Instance->DeActiveChemistry();
    if (IsOnRole()) rolePopup->FillData();
    if (panelUnSub->Current() == PanelUnSub::Chemistry) chemistryPopup->FillData(false);
}

// ---- Popups.

void PopUpController::ShowReservePopup() {
    // Open refuses while another popup is open or a card is dragged; the list is then not loaded
    // either.
    if (Find<PlanPopups>()->Open(reservesPopup, true)) reservesPopup->Find<ReservePopupCtrler>()->FillData(ReservePopupCtrler::ByRating);
}

void PopUpController::ShowPlayerFormation(const PlayerFormation& player) {
    if (TutorialDrag::IsTeaching()) return;
    SoundMaster::SoundClick();
    PlayerPopup->SetActive(true);
    PlayerPopup->Find<PlayerInfoPopup>()->SetDataFootballer4(player._id);
}

void PopUpController::OpenPopup(int idx) {
    if (!GamePlanScreen::Instance->IsFree()) return;
    SoundMaster::SoundClick();
    // The index must lie within listTeamRole, which SetCollectiveStrengthAndTeamSpirit fills.
    const auto [level, playerId] = SingleDeckInstruction::Instance->listTeamRole.at(idx);
    objPopupEffect->object().SetActive(true);
    objPopupEffect->SetInfoGamePlan(idx, level);
    // The holder may start or sit on the bench, so both lists are searched. At level 0 no holder
    // is shown.
    for (const DeckPlayers* list : {&LocalCachingHome::ListMainFootballer, &LocalCachingHome::ListSubFootballer})
        for (const auto& player : *list)
            if (player->_id == playerId && level != 0) objPopupEffect->ShowHolder(*player, idx == 2);
}

bool PopUpController::AllowsDrag() const {
    // The player's details open without PlanPopups, which therefore doesn't know of them, so they
    // are asked about separately.
    return Find<PlanPopups>()->AllowsDrag() && !PlayerPopup->IsActive() && !AutoPickController::Instance->HasPick();
}

// ---- The summary's place.

void PopUpController::ShowInPlaceOfDeck(const Ref<Object>& panel) {
    // Whichever panel is passed, the other two are switched off, so two of them don't overlap.
    for (const Ref<Object>& other : {DeckPanel, SwitchBtnPanel, Ref<Object>(informationPopup->object())}) other->SetActive(other == panel);
    Tween::Fade(panel, 1, 0.2).From(0.3f);
}

void PopUpController::ShowComparison(bool isShown) { ShowInPlaceOfDeck(isShown ? Ref<Object>(informationPopup->object()) : DeckPanel); }

void PopUpController::HideDeckPanel() {
    ShowInPlaceOfDeck(SwitchBtnPanel);
    // The buttons stay dimmed until ShowDeckPanel brings them back to 1.
    Tween::Fade(buttons, 0.35f, 0.2);
    panelUnSub->Open(PanelUnSub::Substitutes);
}

void PopUpController::ShowDeckPanel(bool isActiveCS) {
    SoundMaster::SoundClick();
    ShowInPlaceOfDeck(DeckPanel);
    Tween::Fade(buttons, 1, 0.2);
    // Calculates the figures anew, as the line-up may have changed while the summary was hidden.
    // The flag decides whether a change in strength is animated.
    SingleDeckInstruction::Instance->SetCollectiveStrengthAndTeamSpirit(isActiveCS);
    RefreshTab();
}

void PopUpController::ShowNotice(const std::string& text, double delay) {
    // Without a delay the notice starts in this very call, not by way of a sequence.
    if (delay == 0) return objNotice->ShowAnimCommon(text);
    Tween::Sequence(*this).Wait(delay).Call([this, text] { objNotice->ShowAnimCommon(text); });
}

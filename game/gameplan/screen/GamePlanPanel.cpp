/*
 * Shows the deck as cards on the pitch and the bench, and turns touches into changes of the
 * line-up. A drag goes from Lift through Hover to LetGo: hovering only tries swaps on copies, and
 * the drop makes the real one. Changes follow one path: edit the working deck, lay it out in the
 * home cache, save it, then refresh what depends on it. While the role tab is open, Lift and LetGo
 * keep track of the drag but leave out the comparison and the swap.
 */
#include "gameplan/screen/GamePlanPanel.h"

#include "base/Texts.h"
#include "gameplan/deck/IDeckSaveLoadImpl.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/screen/GamePlanScreen.h"
#include "gameplan/screen/InformationPopup.h"
#include "gameplan/screen/PopUpController.h"
#include "gameplan/screen/RolePopupCtrl.h"
#include "gameplan/screen/SingleDeckInstruction.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(GamePlanPanel, Component, FIELDS(pitch, rootSub, pbSub, imgBtnTransform, listSptBtnTransform) HANDLERS(ClickTransform))

using EnumManager::EPlayer;

void GamePlanPanel::LoadPlayByFormation() {
    pitch->FillDeck1Ver2();
    LoadSub();
    ResetClickTransform();  // a view shows whom a card held before
}

void GamePlanPanel::LoadSub() {
    constexpr std::size_t seats = 12;
    DeckPlayers bench = LocalCachingHome::ListSubFootballer;
    // Sorts a copy, so the cache keeps its own order. Players of equal rating stay in the order
    // they had there.
    std::ranges::stable_sort(bench, std::greater(), [](const auto& player) { return player->_attribute; });
    // Cards are made when first needed and then reused. A bench of 9 makes 9 cards; if it shrinks
    // to 7, the last two are hidden below. Of 14 players the 12 best are shown.
    while (ltPlayerSub.size() < std::min(seats, bench.size())) {
        ltPlayerSub.push_back(pbSub.Instantiate(rootSub.Get())->FindBelow<PlayerFormationScript>());
        ltPlayerSub.back()->eTypePlayer = EPlayer::SUB;
    }
    for (std::size_t i = 0; i < ltPlayerSub.size(); i++) {
        ltPlayerSub[i]->object().SetActive(i < bench.size());
        if (i < bench.size()) ltPlayerSub[i]->SetData(bench[i]);
    }
}

// ---- What the cards show.

void GamePlanPanel::ClickTransform() {
    // Cards can be dragged in the main view only, so the view must not change under a drag.
    if (IsDragging()) return;
    SoundMaster::SoundClick();
    static constexpr std::array notices{"Condition Information", "Energy Information", "Main Infomation"};
    // countClick is still the old view here, which makes it the index of the next one's notice:
    // from 0 it announces the condition, and ShowView then gets 1.
    PopUpController::Instance->ShowNotice(Texts::Find(notices.at(countClick)));
    ShowView(countClick + 1);
}

void GamePlanPanel::ShowView(int view) {
    // view runs from 1 to CardViews::Main. Main is stored as 0, so the tap after it asks for view
    // 1 again. The pictures count from 0, hence the minus one below.
    countClick = view % CardViews::Main;
    imgBtnTransform->SetPicture(listSptBtnTransform.at(view - 1));
    for (const auto* cards : {&pitch->Cards(), &Bench()})
        for (const auto& card : *cards) card->ActiveTransform(view);
}

void GamePlanPanel::CLickItemChemistry(int type, int id) {
    for (const auto& card : pitch->Cards()) card->ActiveChemistry(type, id);
}

void GamePlanPanel::DeActiveChemistry() {
    for (const auto& card : pitch->Cards()) card->DeActiveChemistry();
}

// ---- Touches.

bool GamePlanPanel::Answers(const PlayerFormationScript& card) const {
    // Lift and Tap rely on this check, as they use the card's player without testing for one.
    return card.eTypePlayer != EPlayer::NONE && card._playerFormation && countClick == 0 && GamePlanScreen::Instance->IsFree();
}

bool GamePlanPanel::CanLift(const PlayerFormationScript& card) const { return Answers(card) && PopUpController::Instance->AllowsDrag(); }

void GamePlanPanel::Tap(const PlayerFormationScript& card) {
    if (Answers(card) && !PopUpController::Instance->IsOnRole()) PopUpController::Instance->ShowPlayerFormation(*card._playerFormation);
}

void GamePlanPanel::Lift(PlayerFormationScript& card) {
    SoundMaster::SoundClick(UiSound::PickUp);
    // Set before the check for the role tab, because IsDragging has to hold for drags there too.
    playerCurrentPick = card;
    const auto popups = PopUpController::Instance;
    popups->UpdateGamePlanPitch();
    if (popups->IsOnRole()) return;
    beforeSwap = LineUpLogic::Trial();
    popups->ShowComparison(true);
    popups->informationPopup->SetDataPlayerInformation(card._playerFormation, 1);
    // No second total yet: there is nothing to compare with until Hover finds a target.
    popups->informationPopup->SetTeam(SingleDeckInstruction::Instance->currentTotalPower, std::nullopt);
}

void GamePlanPanel::Hover(const Ref<PlayerFormationScript>& target) {
    const auto popups = PopUpController::Instance;
    if (popups->IsOnRole()) return;
    // The mark comes off the last target first, also when the drag has moved to where no card is.
    if (playerCurrentClick) playerCurrentClick->SetTarget(false);
    playerCurrentClick = target;
    if (!target) return popups->informationPopup->SetDefaultS2();

    target->SetTarget(true);
    // Each target starts from a fresh copy of the deck as it was at the lift. Moving from one card
    // to another thus tries the second swap alone, not both in a row.
    DeckData trial = LineUpLogic::Trial(beforeSwap);
    LineUpLogic::Swap(trial, playerCurrentPick->_playerFormation, target->_playerFormation);
    popups->informationPopup->SetDataPlayerInformation(target->_playerFormation, 2, trial);
    popups->informationPopup->SetTeam(SingleDeckInstruction::Instance->currentTotalPower, TeamStrengthLogic::TotalsOf(trial).strength);
}

void GamePlanPanel::LetGo(const Ref<PlayerFormationScript>& target) {
    // Ends the drag before anything else, so IsDragging is false for all that follows, even when
    // the role tab makes this return early.
    const auto dragged = std::exchange(playerCurrentPick, nullptr);
    if (PopUpController::Instance->IsOnRole()) return;
    SoundMaster::SoundClick(UiSound::Drop);
    PopUpController::Instance->ShowComparison(false);
    if (target) SwapPlayerData(*dragged, *target);
}

void GamePlanPanel::SwapPlayerData(PlayerFormationScript& dragged, PlayerFormationScript& target) {
    // Read before the swap, as the cards are given their new players further down.
    const int draggedId = dragged._playerFormation->_id, targetId = target._playerFormation->_id;
    DeckData deck = LineUpLogic::Working();
    LineUpLogic::Swap(deck, dragged._playerFormation, target._playerFormation);
    LineUpLogic::LayOut(deck);
    // The order of the bench is saved with the next change.
    if (dragged.eTypePlayer != EPlayer::SUB || target.eTypePlayer != EPlayer::SUB) IDeckSaveLoadImpl::SaveLineUp();

    // A swap can cross between pitch, bench and reserves, so both players are looked for in all
    // three lists. If 7 is dragged onto 12, the target's card gets 7 and the dragged one gets 12.
    for (const DeckPlayers* list : {&deck.ListMain, &deck.ListSub, &deck.ListReserves})
        for (const auto& player : *list) {
            if (player->_id == draggedId) target.SetData1(player);
            if (player->_id == targetId) dragged.SetData1(player);
        }
    Tween::Scale(target, 1, 0.25).From(1.15f).Ease(Ease::OutBack);
    pitch->MarkCaptain();
    onSwap.Raise();  // whoever changes more has it announced with the swap
    SingleDeckInstruction::Instance->SetTotalPower();
    PopUpController::Instance->RefreshTab();
}

void GamePlanPanel::DropOnRole(PlayerFormationScript& slot, const PlayerFormationScript& dragged) {
    const auto roles = slot.object().FindAbove<RolePopupCtrl>();
    // Nothing happens if the slot isn't part of a role popup or the player may not have the role.
    if (!roles || !GiveRole(roles->RoleOf(slot), dragged._playerFormation->_id)) return;
    SoundMaster::SoundClick(UiSound::PickUp);
    roles->FillData();
    Tween::Scale(slot, 1, 0.25).From(1.15f).Ease(Ease::OutBack);
    if (roles->RoleOf(slot) == 0) Analytics::Get().Send("Change_Captain");
}

bool GamePlanPanel::GiveRole(int role, int playerId) {
    DeckData deck = LineUpLogic::Working();
    // Whoever isn't a starter is turned away here, before anything is laid out or saved.
    if (!LineUpLogic::GiveRole(deck, role, playerId)) return false;
    LineUpLogic::LayOut(deck);
    IDeckSaveLoadImpl::SaveLineUp();
    // Role 0 is the captain's. The other roles leave the mark on the pitch and the total as they
    // are, so they are done once saved.
    if (role != 0) return true;
    pitch->MarkCaptain();
    SingleDeckInstruction::Instance->SetTotalPower();
    return true;
}

/*
 * Shows the eleven, the bench and the roles from the match cache as cards, and turns drops on them
 * into changes of the match deck. A drop changes the deck first, and the cards are then filled
 * again from the cache. Loading and swapping both go through ShowEleven, which also refreshes the
 * totals.
 */
#include "match/plan/GamePlanInMatchPanel.h"

#include "base/Texts.h"
#include "gameplan/cards/CardViews.h"
#include "match/live/MatchTimer.h"
#include "match/plan/DeckInstruction.h"
#include "match/plan/PopupGamePlanController.h"
#include "match/rules/MatchDeck.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(GamePlanInMatchPanel, Component,
          FIELDS(pitch, bench, ltPlayerRole, imgBtnTransform, listSptBtnTransform) HANDLERS(ClickToTransform, ResetClickTransform))

using Place = PlayerPitch::Kind;

// Who has left the pitch and may still come back.
static void MarkAsOff(PlayerPitch& card) { card.MarkSwap(card.player.timeOut > 0 && !card.player.wasSwap); }

void GamePlanInMatchPanel::LoadPlayByFormation() {
    bench->Fill(MatchDeck::ByRating(LocalCachingMatch::listSubFootballer));
    for (const auto& card : bench->Cards()) MarkAsOff(*card);
    ShowEleven();
    // Comes after the filling, so that cards made just now get the main view too.
    ResetClickTransform();
}

void GamePlanInMatchPanel::ShowEleven() {
    pitch->FillPlayerFormation(LocalCachingMatch::formationPicked);
    for (const auto& card : pitch->Cards()) card->MarkSwap(card->player.timeIn > 0);
    const MatchPlayers& roles = LocalCachingMatch::listRoleFootballer;
    for (std::size_t i = 0; i < std::min(roles.size(), ltPlayerRole.size()); i++) ltPlayerRole[i]->SetData(*roles[i], Place::NONE);
    Find<DeckInstruction>()->SetTotalPower();
}

// The notice is chosen by the view that is on and so tells of the next one: from the cards, 0, it
// is the condition text, and view 1 follows.
void GamePlanInMatchPanel::ClickToTransform() {
    if (isDragging) return;
    SoundMaster::SoundClick();
    constexpr std::array notices{"Condition Information", "Energy Information", "Main Infomation"};
    Find<PopupGamePlanController>()->ShowNotice(Texts::Find(notices.at(countClick)), 0);
    ShowView(countClick + 1);
}

void GamePlanInMatchPanel::ResetClickTransform() { ShowView(CardViews::Main); }

void GamePlanInMatchPanel::ShowView(int view) {
    // Main itself wraps to 0, so the next tap starts again at view 1. The pictures are stored from
    // view 1 on, hence the view - 1 below.
    countClick = view % CardViews::Main;
    imgBtnTransform->SetPicture(listSptBtnTransform.at(view - 1));
    for (const MatchCards* cards : {&pitch->Cards(), &bench->Cards()})
        for (const auto& card : *cards) card->ActiveTransform(view);
}

void GamePlanInMatchPanel::CLickItemChemistry(int type, int id) {
    for (const auto& card : pitch->Cards()) card->ActiveChemistry(type, id);
}

void GamePlanInMatchPanel::DeActiveChemistry() {
    for (const auto& card : pitch->Cards()) card->DeActiveChemistry();
}

bool GamePlanInMatchPanel::CanDrag(const PlayerPitch&) const { return countClick == 0 && Find<PopupGamePlanController>()->AllowsDrag(); }

void GamePlanInMatchPanel::OnLift(const PlayerPitch& card) {
    if (card.eTypePlayer == Place::RESERVE) Find<PlanPopups>()->DeActiveWithFade();
}

void GamePlanInMatchPanel::SwapPlayer(PlayerPitch& dragged, PlayerPitch& target) {
    const Place from = dragged.eTypePlayer, to = target.eTypePlayer;
    // The ids are copied because SetData puts other players on these cards further down.
    const int draggedId = dragged.player.id, targetId = target.player.id;
    // A reserve is no target, and two bench cards have nothing to exchange.
    if (to == Place::RESERVE || (from == Place::SUB && to == Place::SUB)) return;
    if (to == Place::NONE) {
        MatchDeck::PassRoles(targetId, draggedId);
        return ShowEleven();
    }
    // After a refused swap the cards stay as they were.
    if (!MatchDeck::Swap(draggedId, targetId, MatchTimer::GetTimeMin())) return Refuse(MatchDeck::Substituted());
    // Each bench card in the swap gets the other card's player. If player 7 from the bench is
    // dropped on player 4, the bench card now looks for 4. Cards on the pitch are left to
    // ShowEleven.
    for (const auto& [card, id] : {std::pair(&dragged, targetId), std::pair(&target, draggedId)}) {
        if (card->eTypePlayer != Place::SUB) continue;
        // Looked up after the swap, so the card shows the player with his new state. The id has to
        // be in the bench list by now.
        card->SetData(**std::ranges::find(LocalCachingMatch::listSubFootballer, id, &PlayerMatch::id), Place::SUB);
        MarkAsOff(*card);
    }
    ShowEleven();
}

void GamePlanInMatchPanel::Tap(const PlayerPitch& card) {
    if (countClick == 0) Find<PopupGamePlanController>()->OpenPopupPlayerInfo(card.player.id);
}

/*
 * Lets the user swap players between bench and pitch on a pending copy of the deck. Each showing
 * loads the copy, each accepted drop changes it and redraws both tables, and only saving hands it
 * to the match. During the tutorial just two cards can be dragged and cancelling is blocked.
 */
#include "match/popups/SubsPanel.h"

#include "match/MatchScreen.h"
#include "match/live/SituationsManager.h"
#include "match/popups/PopupMatchController.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(SubsPanel, Component, FIELDS(pitch, bench, countSwapText, btnSave, btnCancle) HANDLERS(SaveSwapSub, Cancel))

// The two cards that the tutorial's hand moves between.
constexpr std::size_t taughtSubstitute = 4, taughtStarter = 10;

void SubsPanel::OnEnable() {
    pending.Load();
    Show();
    btnSave->SetResponsive(false);
    btnCancle->SetResponsive(!IsTeaching());
}

void SubsPanel::Show() {
    pitch->Fill(LocalCachingMatch::formationPicked, pending.listPlayerPitchTemp);
    bench->Fill(pending.listPlayerSubTemp);
    // A player's state still tells where the match deck has him, while his table tells where the
    // pending one puts him. Where the two disagree he is part of a swap.
    for (const auto& card : pitch->Cards())
        if (card->player.state != MatchDeck::Pitch) card->ShowComingOn();
    for (const auto& card : bench->Cards()) card->MarkSwap(card->player.state == MatchDeck::Pitch);

    const int count = pending.Count();
    countSwapText->SetText(std::to_string(count) + "/" + std::to_string(MatchDeck::limit));
    // The count turns red as soon as it reaches the limit, not only beyond it.
    countSwapText->SetColor(count < MatchDeck::limit ? Color() : Color{255, 0, 0});
}

bool SubsPanel::IsTeaching() const {
    // The lesson needs a fifth card on the bench; with fewer it is passed over, and dragging stays
    // free.
    return !CompletedTutSub && MatchScreen::Instance->IsTeaching() && bench->Cards().size() > taughtSubstitute;
}

bool SubsPanel::CanDrag(const PlayerPitch& card) const {
    return !IsTeaching() || &card == bench->Cards()[taughtSubstitute].Get() || &card == pitch->Cards().at(taughtStarter).Get();
}

void SubsPanel::SwapPlayer(PlayerPitch& dragged, PlayerPitch& target) {
    // One of the two must be on the pitch, as exchanging two players beside it is no substitution.
    if (dragged.eTypePlayer != PlayerPitch::Kind::PITCH && target.eTypePlayer != PlayerPitch::Kind::PITCH) return;
    // A refused swap leaves at once, so neither the tables nor the save button change.
    if (!pending.Swap(dragged.player.id, target.player.id)) return Refuse(pending.Count());
    Show();
    btnSave->SetResponsive(true);
    // Only the first accepted swap moves the tutorial on. The flag is not reset by a new showing.
    if (!std::exchange(CompletedTutSub, true)) MatchScreen::Instance->Teach(MatchScreen::Lesson::Swapped);
}

void SubsPanel::Cancel() {
    if (btnCancle->IsResponsive()) PopupMatchController::Instance->ClosePopup();
}

void SubsPanel::SaveSwapSub() {
    // The deck is handed over before closing, because closing ends the deck's changes and lets the
    // clock run again.
    SituationsManager::Instance->UpdateDeck(pending);
    PopupMatchController::Instance->ClosePopup();
}

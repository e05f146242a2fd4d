/*
 * Runs the questions with cards from the deal to the verdict. Initialize picks the set-up by kind,
 * and Deal fills the cards, connects their callbacks and starts the countdown. While a card is
 * lifted the others are locked and the empty slots marked; once all slots are filled the submit
 * button replaces the holder of the cards. OnConfirm stops the countdown, asks Judge about each
 * slot and freezes the cards.
 */
#include "events/quiz/questions/DragDropQuestion.h"

#include "data/events/EventChristmasRepository.h"
#include "events/quiz/MiniGameScreen.h"
#include "events/quiz/questions/CardPlayerEvent.h"
#include "events/quiz/questions/TargetCardEvent.h"

COMPONENT(DragDropQuestion, IQuestion,
          FIELDS(listCardPlayers, listTargetCards, holderCardObject, submitButton, holderResult, resultText)
              HANDLERS(OnCheckSubmit, ViewAnswer))

void DragDropQuestion::Initialize(TypeQuestionEnum type, int progressIndex) {
    if (type == TypeQuestionEnum::SelectPlayer) return InitializeSelectPlayer(progressIndex);
    if (type == TypeQuestionEnum::TicTacToe) return InitializeTicTacToe(progressIndex);
    throw std::out_of_range("no question with cards");
}

void DragDropQuestion::Deal(const std::vector<int>& players) {
    for (std::size_t i = 0; i < players.size(); i++) {
        // More players than cards throws here. Cards beyond the list would keep their callbacks
        // unset.
        CardPlayerEvent& card = *listCardPlayers.at(i);
        card.SetUi(EventChristmasRepository::GetPlayerEventById(players[i]).value());
        card.CHECK_CALL_BACK = [this](CardPlayerEvent& lifted) { CheckHasDragging(lifted); };
        card.CALLBACK = [this] { CheckStateSubmit(); };
        card.RESET_CALL_BACK = [this] { ResetAllCanDrag(); };
    }
    _myCountDown = CountDownSubmit();
}

void DragDropQuestion::CheckHasDragging(const CardPlayerEvent& cardPlayerEvent) {
    // Only the lifted card may be dragged, so a second finger can't pick up another one.
    for (const auto& card : listCardPlayers) card->CAN_DRAG = card.Get() == &cardPlayerEvent;
    for (const auto& slot : listTargetCards) slot->SetImageTarget(!slot->CheckHasChild());
}

void DragDropQuestion::ResetAllCanDrag() {
    for (const auto& card : listCardPlayers) card->CAN_DRAG = true;
    for (const auto& slot : listTargetCards) slot->SetImageTarget(false);
}

void DragDropQuestion::CheckStateSubmit() {
    // Full slots stay full: from then on cards trade players or return to their own slot, so the
    // button needn't be hidden again before the verdict.
    if (!std::ranges::all_of(listTargetCards, [](const auto& slot) { return slot->CheckHasChild(); })) return;
    holderCardObject->SetActive(false);
    submitButton->SetActive(true);
}

void DragDropQuestion::OnCheckSubmit() {
    // A tap on the button with another finger is ignored while a card is being dragged, as that
    // card is in no slot.
    if (std::ranges::none_of(listCardPlayers, [](const auto& card) { return card->IS_DRAGGING; }))
        MiniGameScreen::Instance->OnValidateAnswer();
}

// A card that is in the player's hand is in no slot: it goes back only after the verdict.
bool DragDropQuestion::OnConfirm() {
    _myCountDown.Stop();
    _result = true;
    for (const auto& slot : listTargetCards) {
        slot->SetImageTarget(false);
        // The &= doesn't stop at the first wrong slot, so Judge runs for each of them and can act
        // on each.
        _result &= Judge(*slot);
    }
    for (const auto& card : listCardPlayers) {
        card->CAN_DRAG = false;
        // This also clears the dragging flag, so lifting the finger later neither drops the card
        // nor unlocks the others.
        if (card->IS_DRAGGING) card->OnResetPositionOnAutoSubmit();
    }
    holderCardObject->SetActive(false);
    submitButton->SetActive(false);
    holderResult->SetActive(true);
    resultText->SetKey(_result ? "Correct" : "Incorrect");
    resultText->SetLook(_result ? "quizRight" : "quizWrong");
    return _result;
}

/*
 * Runs a question with lettered players from the offer to the verdict. A subclass looks up its row
 * and hands the ids to Offer, which shuffles them onto the answers and starts the countdown.
 * OnConfirm stops the countdown, fetches the choice from the screen's popup and returns whether it
 * is right. WaitForValidate meanwhile marks the answers and, a second later, leaves only the right
 * one and the next button.
 */
#include "events/quiz/questions/SelectAnswerQuestion.h"

#include "base/Random.h"
#include "data/players/PlayerRepository.h"
#include "events/quiz/MiniGameScreen.h"
#include "events/quiz/questions/AnswerElement.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(SelectAnswerQuestion, IQuestion, FIELDS(listAnswer, nextQuestionButton))

void SelectAnswerQuestion::Initialize(TypeQuestionEnum type, int progressIndex) {
    if (type == TypeQuestionEnum::GuessTransfer) return InitializeGuessTransfer(progressIndex);
    if (type == TypeQuestionEnum::GuessNation) return InitializeGuessNational(progressIndex);
    if (type != TypeQuestionEnum::None) throw std::out_of_range("no question with lettered answers");
}

void SelectAnswerQuestion::Offer(std::vector<int> players) {
    // Must be read before the shuffle, since only the order of the list tells which player is
    // right.
    CorrectAnswer = players.at(0);
    Random("quiz answers").Shuffle(players);
    for (std::size_t i = 0; i < players.size(); i++) {
        const PlayersUse player = PlayerRepository::GetPlayerWithID(players[i]).value();
        listAnswer.at(i)->InitUi({"ABCD"[i]}, player.NAME, player.ID, ResourceLoadUtils::LoadPlayersImageID(player.IMAGEID));
    }
    _myCountDown = CountDownSubmit();
}

bool SelectAnswerQuestion::OnConfirm() {
    // Stopped first, or the countdown could still reach zero and ask the screen to judge an answer
    // already given.
    _myCountDown.Stop();
    CurrentAnswer = MiniGameScreen::Instance->GetAnswerFromPopup();
    WaitForValidate();
    return CurrentAnswer == CorrectAnswer;
}

Routine SelectAnswerQuestion::WaitForValidate() {
    OnValidate();
    co_await Seconds{1};
    OnEndQuestion();
}

void SelectAnswerQuestion::OnValidate() {
    for (const auto& answer : listAnswer) {
        answer->Lock();
        // The right answer is tested first, so a right choice gets one mark, while a wrong choice
        // leaves two: its own and that of the right player.
        if (answer->ValueAnswer == CorrectAnswer)
            answer->CorrectUi();
        else if (answer->ValueAnswer == CurrentAnswer)
            answer->InCorrectUi();
    }
}

void SelectAnswerQuestion::OnEndQuestion() {
    for (const auto& answer : listAnswer) answer->object().SetActive(answer->ValueAnswer == CorrectAnswer);
    nextQuestionButton->SetActive(true);
}

void SelectAnswerQuestion::OnReset() {
    CurrentAnswer = -1;
    for (const auto& answer : listAnswer) answer->OnReset();
}

// The questions that are answered with one of four lettered players.
#pragma once
#include "events/quiz/questions/IQuestion.h"

class AnswerElement;

class SelectAnswerQuestion : public IQuestion {
public:
    void Initialize(TypeQuestionEnum type, int progressIndex) final;
    bool OnConfirm() override;
    void OnValidate() override;
    void OnReset() override;

protected:
    virtual void InitializeGuessTransfer(int /*progressIndex*/) {}
    virtual void InitializeGuessNational(int /*progressIndex*/) {}
    // Ids of the catalogue, the right one first. The countdown begins.
    void Offer(std::vector<int> players);

private:
    Routine WaitForValidate();
    void OnEndQuestion();

    std::vector<Ref<AnswerElement>> listAnswer;
    Ref<Object> nextQuestionButton;
    int CurrentAnswer = -1, CorrectAnswer = -1;
    REFLECTED
};

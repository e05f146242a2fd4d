// The questions that are answered by dragging four cards into four slots, one card at a time.
#pragma once
#include "events/quiz/questions/IQuestion.h"
#include "ui/Text.h"

class CardPlayerEvent;
class TargetCardEvent;

class DragDropQuestion : public IQuestion {
public:
    void Initialize(TypeQuestionEnum type, int progressIndex) final;
    bool OnConfirm() override;
    void OnCheckSubmit();
    virtual void ViewAnswer() {}

protected:
    virtual void InitializeTicTacToe(int /*progressIndex*/) {}
    virtual void InitializeSelectPlayer(int /*progressIndex*/) {}
    virtual bool Judge(TargetCardEvent& /*slot*/) { return false; }
    // Ids of the quiz's players, in the order of the cards. The countdown begins.
    void Deal(const std::vector<int>& players);

    std::vector<Ref<CardPlayerEvent>> listCardPlayers;
    std::vector<Ref<TargetCardEvent>> listTargetCards;
    bool _result = false;

private:
    void CheckHasDragging(const CardPlayerEvent& cardPlayerEvent);
    void ResetAllCanDrag();
    void CheckStateSubmit();

    Ref<Object> holderCardObject, submitButton, holderResult;
    Ref<Text> resultText;
    REFLECTED
};

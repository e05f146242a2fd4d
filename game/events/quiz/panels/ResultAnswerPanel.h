// The day's verdicts. A wrong answer can be played again, with another question, for an advertisement.
#pragma once
#include "events/quiz/panels/QuizPanel.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class ResultQuestionElement : public Component {
public:
    int index = 0;  // its place in the list
    void SetUi(int state);
    void Replay();

private:
    Ref<Text> numberText, stateAnswerText;
    Ref<Object> watchAdsButton;
    REFLECTED
};

class ResultAnswerPanel : public QuizPanel {
public:
    void SetUiOnOpen();
    void OnOpenPopUpConfirm(int index);
    void OnCloseConfirmPopup();
    void OnClickWatchAdsButton();

private:
    void CallBackEvent(int position);
    void FailEvent();
    void CloseBoth();

    Template row;
    Ref<Object> listResultAnswers, noAnswers;
    Ref<Object> hideObject;  // the question before the advertisement
    Ref<Object> adCover;     // takes all touches until the advertisement has answered
    Ref<Text> turnRemainText;
    int _currentIndex = -1;
    REFLECTED
};

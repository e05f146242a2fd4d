// One lettered answer. A tap chooses it and asks for the confirmation.
#pragma once
#include "ui/Button.h"
#include "ui/Image.h"
#include "ui/Text.h"

class AnswerElement : public Component {
public:
    // Handed to the confirmation with the letter and the text; -1 until InitUi has set it.
    int ValueAnswer = -1;

    void InitUi(const std::string& characterAnswer, const std::string& answer, int answerValue, const Picture& face);
    void OnOpenPopupGuessNation();
    // Nothing in this class unlocks it again, InitUi included.
    void Lock() { isLocked = true; }  // it has been judged

    void OnSelect() { SetLook("quizAnswerChosen"); }
    // Also takes the wrong mark away, which choosing an answer or lighting it as right does not do
    // by itself.
    void OnReset() {
        SetLook("quizAnswer");
        wrongMark->SetActive(false);
    }
    void CorrectUi();  // blinks
    void InCorrectUi() {
        SetLook("quizAnswerWrong");
        wrongMark->SetActive(true);
    }

private:
    void SetLook(std::string_view look) { clickButton->SetLook(look); }

    Ref<Button> clickButton;
    Ref<Object> wrongMark;
    Ref<Image> imgFace;
    Ref<Text> characterIndexText, answerText;
    // Without the dot: "A" is kept here while the label reads "A.".
    std::string _characterAnswer;
    bool isLocked = false;
    REFLECTED
};

/*
 * Fills one answer and turns a tap into the screen's confirmation, passing on the letter, the text
 * and the value. A locked answer ignores taps, so the look it got from the verdict stays.
 */
#include "events/quiz/questions/AnswerElement.h"

#include "events/quiz/MiniGameScreen.h"
#include "motion/Tween.h"

COMPONENT(AnswerElement, Component,
          FIELDS(clickButton, wrongMark, imgFace, characterIndexText, answerText) HANDLERS(OnOpenPopupGuessNation))

void AnswerElement::InitUi(const std::string& characterAnswer, const std::string& answer, int answerValue, const Picture& face) {
    _characterAnswer = characterAnswer;
    ValueAnswer = answerValue;
    characterIndexText->SetText(characterAnswer + ".");
    answerText->SetText(answer);
    imgFace->SetPicture(face);
    OnReset();
}

void AnswerElement::OnOpenPopupGuessNation() {
    if (isLocked) return;
    OnSelect();
    MiniGameScreen::Instance->OnOpenPopupGuessNation(_characterAnswer, answerText->GetText(), ValueAnswer);
}

void AnswerElement::CorrectUi() {
    const auto light = [this] { SetLook("quizAnswerRight"); };
    light();
    // Lit at once, plain after 0.25 seconds and lit again after 0.5, where it stays.
    Tween::Sequence(*this).Wait(0.25).Call([this] { OnReset(); }).Wait(0.25).Call(light);
}

/*
 * Puts the two strings on the popup and keeps the number of the tapped answer in CurrentAnswer for
 * a later reader.
 */
#include "events/quiz/questions/PopupGuessNation.h"

COMPONENT(PopupGuessNation, Component, FIELDS(characterText, answerText))

void PopupGuessNation::InitUiOnOpen(const std::string& characterString, const std::string& answerString, int currentAnswer) {
    characterText->SetText(characterString);
    answerText->SetText(answerString);
    CurrentAnswer = currentAnswer;
}

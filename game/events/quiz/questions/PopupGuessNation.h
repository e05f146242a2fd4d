// Asks whether the tapped answer is final. Its buttons call the screen.
#pragma once
#include "ui/Text.h"

class PopupGuessNation : public Component {
public:
    int CurrentAnswer = -1;
    void InitUiOnOpen(const std::string& characterString, const std::string& answerString, int currentAnswer);

private:
    Ref<Text> characterText, answerText;
    REFLECTED
};

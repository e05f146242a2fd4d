// Which of four players belongs to this flag?
#pragma once
#include "events/quiz/questions/SelectAnswerQuestion.h"
#include "ui/Image.h"

class GuessNationQuestion : public SelectAnswerQuestion {
    void InitializeGuessNational(int progressIndex) override;
    Ref<Image> nationImage;
    REFLECTED
};

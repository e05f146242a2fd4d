// Which of four players went through these clubs?
#pragma once
#include "events/quiz/questions/SelectAnswerQuestion.h"
#include "ui/Image.h"
#include "ui/Text.h"

// One club of the path.
class TransferElement : public Component {
public:
    void InitUi(const std::string& nameString, const Picture& clubSprite, const std::string& yearString);

private:
    Ref<Text> nameClubText, yearTransferText;
    Ref<Image> clubImage;
    REFLECTED
};

class GuessTransferQuestion : public SelectAnswerQuestion {
    void InitializeGuessTransfer(int progressIndex) override;
    std::vector<Ref<TransferElement>> listTransferElements;
    std::vector<Ref<Object>> listArrowObject;
    REFLECTED
};

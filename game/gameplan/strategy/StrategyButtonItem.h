// A button of the strategies' panel: one of the five strategies, or one of the two options of the strategy shown.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class StrategyButtonItem : public Component {
public:
    void SetDataButton(const std::string& key, const std::string& picture, const std::string& value);
    void SetChosen(bool isChosen) { objChosen->SetActive(isChosen); }
    void ActiveSelectArrow(bool isSaved) { objSelected->SetActive(isSaved); }
    void ShowFit(bool isFit) { objSuits->SetActive(isFit); }

private:
    Ref<Image> imgIconStrategy;
    Ref<Text> txtName, txtValue;
    Ref<Object> objChosen, objSelected, objSuits;
    REFLECTED
};

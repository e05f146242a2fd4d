// A sign on a compared club's control board, and the bubble that explains it.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

struct ControlExplanation {
    std::string type;  // a key of the language table, as is the state
    Picture icon;
    std::string state;
};

class ControlLeaderBoardElement : public Component {
public:
    static constexpr int lineLevels = 7, balanced = 3;

    void SetUi(int state);  // one of the two ways of its style
    void SetUiLineAttack(int level);
    void SetUiNation(int idFlag);  // only the bubble shows the flag
    void Explain();

private:
    void ShowSign(ControlExplanation sign);
    int typeControl = 0;
    Ref<Image> imageButton;
    ControlExplanation explanation;
    REFLECTED
};

class DetailControlPanel : public Component {
public:
    void SetUiPanel(const ControlExplanation& explanation, Vec2 position);
    void OnClosePanel();

private:
    Ref<Object> bubble, tip;
    Ref<Text> typeText, stateText;
    Ref<Image> iconImage;
    REFLECTED
};

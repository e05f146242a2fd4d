// The overview tab: the style in use with its ten values, and how far the coach himself has come.
#pragma once
#include "coach/style/StyleTree.h"

class RightPrerapreStrategyPanel : public Component {
public:
    void SetUi();
    void OnOpenDetailPanel(int index);
    void OnOpenUpgradeScreen();

private:
    void SetUiDivision();

    Ref<StyleTree> tree;
    Ref<Text> titleTacticUpgrade, styleLevelText, nameDivisionText, levelText, expText;
    Ref<Image> divisionImage;
    Ref<CountBar> progress;
    Ref<Object> dotManager;
    REFLECTED
};

// Raises the style in use step by step. It lies over the coach's tabs.
#pragma once
#include "coach/style/StyleTree.h"
#include "ui/Group.h"

class RightUpgradeStrategyPanel : public Component {
public:
    void OnUpgradeEvent();
    void OnOpenDetailPanel(int index);
    void OnCloseScreen();

private:
    void OnEnable() override;
    void MoveOnStart();
    void SetUi();

    Ref<StyleTree> tree;
    Ref<class TopUiStrategyPanel> counters;
    Ref<class PriceTag> price;
    Ref<Text> titleTacticUpgrade, styleLevelText, nextText;
    Ref<Image> nextImage;
    Ref<Object> messageNotice, dotManager;
    Ref<Group> leftUi, rightUi;
    REFLECTED
};

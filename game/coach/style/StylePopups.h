// The coach's popups. They only show.
#pragma once
#include "coach/style/StyleTree.h"
#include "shell/frames/TabStrip.h"

// One pair of the style in use, in a bubble on the row that was tapped.
class DetailAtributePopup : public Component {
public:
    void SetUiOnOpen(Vec2 newPos, int index);
    void OnClosePanel();

private:
    Ref<Object> holder;
    Ref<Text> titleText;
    std::vector<Ref<StyleNode>> nodes;
    REFLECTED
};

// One style as a whole: its formation, and each value as a bar.
class DetailStatsPopup : public Component {
public:
    void OnOpenUi(int type);

private:
    Ref<Image> pitchImage;
    Ref<Text> formationText, nameTacticText;
    Ref<StyleTree> tree;
    REFLECTED
};

// The formation of each style, and what it gives before any node is raised.
class SelectTypeManagerPanel : public Component {
public:
    void OnOpenPanel();
    void OnSelectButton(int tab);

private:
    void Show(int style);

    Ref<TabStrip> listButtonType;
    Ref<Image> formationImage;
    Ref<Text> nameFormationText;
    Ref<StyleTree> tree;
    REFLECTED
};

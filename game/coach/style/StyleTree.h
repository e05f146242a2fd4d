// The ten nodes of a style in their five pairs, as every page of the coach shows them.
//
//     <Include src="coach/style/StyleTree" field="tree" StyleTree.onPair="OnOpenDetailPanel"/>
#pragma once
#include "base/Event.h"
#include "motion/Animator.h"
#include "shell/frames/CountBar.h"

class StyleNode : public Component {
public:
    enum class State { Upgraded, UpComing, NotUpgraded };
    static std::string Name(int node);        // a key of the language table
    static std::string WithBonus(int value);  // "45(+5)": with what a level adds

    void Show(int node, int value);
    void ShowShare(int node, int value);               // "15/50", with a bar
    void ShowState(int node, int value, State state);  // in the running cycle
    void ShowUp() { iconAnimator->Trigger("ShowUp"); }

private:
    Ref<Image> icon;
    Ref<Text> titleText, valueText, stateText;
    Ref<Object> arrow;
    Ref<CountBar> bar;
    Ref<Animator> arrowAnimator, iconAnimator;
    REFLECTED
};

class StylePair : public Component {
    friend class StyleTree;
    Ref<Text> titleText, levelText;
    Ref<Animator> levelAnimator;
    std::vector<Ref<StyleNode>> nodes;
    REFLECTED
};

class StyleTree : public Component {
public:
    StyleNode& Node(int node) const { return *PairAt(node / 2).nodes.at(node % 2); }
    Vec2 PositionOf(int pair) const { return PairAt(pair).rect().WorldPosition(); }
    void ShowValues(const std::vector<int>& values);
    void ShowLevels(const std::vector<int>& nodeLevels);  // a pair has the level of its second node
    void ShowUp(int node);

private:
    void OnCreate() override;
    StylePair& PairAt(int pair) const { return *pairs.at(pair); }
    std::vector<Ref<StylePair>> pairs;
    Event<int> onPair;  // a row was tapped
    REFLECTED
};

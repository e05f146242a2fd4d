/*
 * Draws nodes, pairs and the whole tree for the coach's pages. A node index splits into pair node
 * / 2 and place node % 2, and the names and pictures in StrategyConfig are found by the same
 * split. StyleTree sends values and levels to the right node or pair, and reports a tapped row
 * through onPair, leaving the answer to the page. Show is the base that ShowShare and ShowState
 * build on.
 */
#include "coach/style/StyleTree.h"

#include "base/Texts.h"
#include "coach/CoachManagerInitData.h"
#include "gameplan/strategy/StrategyConfig.h"
#include "ui/Button.h"

COMPONENT(StyleNode, Component, FIELDS(icon, titleText, valueText, stateText, arrow, bar, arrowAnimator, iconAnimator))
COMPONENT(StylePair, Component, FIELDS(titleText, levelText, levelAnimator, nodes))
COMPONENT(StyleTree, Component, FIELDS(pairs) OPTIONAL(onPair))

std::string StyleNode::Name(int node) { return StrategyConfig::axes.at(node / 2).options.at(node % 2); }

std::string StyleNode::WithBonus(int value) {
    // Adds nothing to the value; the caller passes the number that is to stand before the
    // brackets.
    return std::to_string(value) + "(+" + std::to_string(CoachManagerInitData::bonusOfLevel) + ")";
}

void StyleNode::Show(int node, int value) {
    icon->SetPicture(StrategyConfig::PictureOf(node / 2, node % 2));
    titleText->SetKey(Name(node));
    valueText->SetText(value);
}

void StyleNode::ShowShare(int node, int value) {
    constexpr int full = 50;
    Show(node, value);
    valueText->SetText(std::to_string(value) + "/" + std::to_string(full));
    bar->object().SetActive(true);
    // 15 of 50 fills 0.3 of the bar. A value above 50 keeps its true number in the text while the
    // bar stops at full.
    bar->SetShare(std::min(1.0f, static_cast<float>(value) / full));
}

void StyleNode::ShowState(int node, int value, State state) {
    // Colours and words are indexed by State and must keep the order of that enum.
    constexpr std::array colors{Color{0xA5, 0xFF, 0x6A}, Color{}, Color{0x87, 0x8A, 0x8F}};
    constexpr std::array words{"Active Manager", "Next", "Inactive"};
    Show(node, value);
    // Has to come after Show, which sets the ordinary picture; this one depends on whether the
    // node is still to be raised.
    icon->SetPicture(StrategyConfig::PictureOf(node / 2, node % 2, state == State::NotUpgraded));
    valueText->SetText(WithBonus(value));
    stateText->object().SetActive(true);
    stateText->SetKey(words.at(static_cast<std::size_t>(state)));
    for (const auto& text : {titleText, valueText, stateText}) text->SetColor(colors.at(static_cast<std::size_t>(state)));
    arrow->SetActive(state == State::UpComing);
    // The other states trigger "Default", so that a node drawn again after its upgrade does not go
    // on blinking.
    arrowAnimator->Trigger(state == State::UpComing ? "Blink" : "Default");
}

void StyleTree::OnCreate() {
    for (int pair = 0; pair < std::ssize(pairs); pair++) {
        PairAt(pair).titleText->SetKey(StrategyConfig::axes.at(pair).name);
        // The pair is captured by value, so each button reports its own row.
        PairAt(pair).Find<Button>()->onClick.Add(*this, [this, pair] { onPair.Raise(pair); });
    }
}

void StyleTree::ShowValues(const std::vector<int>& values) {
    for (int node = 0; const int value : values) {
        Node(node).Show(node, value);
        node++;
    }
}

void StyleTree::ShowLevels(const std::vector<int>& nodeLevels) {
    for (std::size_t pair = 0; pair < pairs.size(); pair++) {
        pairs[pair]->levelText->object().SetActive(true);
        // Pair 3 reads node 7. As nodes are raised in order, the second one reaches a level last,
        // so the pair shows a level once both nodes have it.
        pairs[pair]->levelText->SetText(Texts::Format("Lv {0}", nodeLevels.at(2 * pair + 1)));
    }
}

void StyleTree::ShowUp(int node) {
    // An odd node is the second of its pair and so raises the pair's level as well: node 7 also
    // animates the level of pair 3, node 6 does not.
    if (node % 2 == 1) PairAt(node / 2).levelAnimator->Trigger("ShowUp");
    Node(node).ShowUp();
}

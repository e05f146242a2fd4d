// A plain list of cards in which two change places in three taps: the first card, "Swap", the second card.
#pragma once
#include "shell/widgets/ListRecords.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class PlayerCard : public Component {
public:
    int Id = 0;  // its place in the list
    void SetData(const Card& card);
    void SetDataSwapOrChange(const Card& card);  // keeps its id
    void Click();

private:
    Ref<Text> lblName, lblRole, lblNumber;
    Ref<Image> imgPlayer;
    REFLECTED
};

class ListCardPlayer : public Component {
public:
    enum StateClick { idle, swap, change };
    StateClick _stateClick = idle;
    int curCard = -1, nextCard = -1;

    void Show(std::vector<Card> newCards);
    void Click(int id);
    void ClickSwap();
    void SwapDataPlayerCard(int id1, int id2);

private:
    Ref<Object> parentPlayerCard, popup;
    Template pbPlayerCard;
    std::vector<Card> cards;
    std::vector<Ref<PlayerCard>> ListPlayerCard;
    REFLECTED
};

// Moves from `begin` to `end`, again and again.
class Background : public Component {
    void OnCreate() override { rect().SetLocalPosition(begin); }
    void OnUpdate() override;
    Vec2 begin, end;
    float speed = 0;  // units in a second
    REFLECTED
};

// The merge: four cards of the squad become one new player. MergeScreen lists the cards, PanelMerge has the three tiers and the four slots,
// PopupMergeController the notices, the confirmation and the new card.
#pragma once
#include "players/cards/CardList.h"

class MergeScreen : public Component {
public:
    static inline Ref<MergeScreen> Instance;

    void LoadData(int index);  // the cards that tier index + 1 takes; any other number shows all
    void ResetAfterCloseMerge();
    static int GetNumberPlayer();
    void Back();

private:
    Ref<CardList> container;
    Ref<Text> tmpNumOfPlayers;
    std::vector<Footballer> listFootballer;
    std::vector<int> playerID;  // the line-up
    REFLECTED
};

// On each card of the list.
class ClickMerge : public Component {
public:
    void Click();
    void SetClick(bool value);
    const Footballer& GetFootballer() const { return Card()._Footballer(); }

private:
    PlayerCardSquadlistScript& Card() const { return *FindBelow<PlayerCardSquadlistScript>(); }
    bool isClick = false;
    REFLECTED
};

// The picker's right side: the candidates' cards, of which one may be chosen, under a bar that narrows them to a position.
#pragma once
#include "players/cards/CardList.h"
#include "scouting/data/GachaPools.h"

// A button for each position. Those with players stand first, and only they can be tapped.
class TopUiPosition : public Component {
public:
    Event<int> onTap;
    void SetUi(const PlayerPool& players);
    void OnSelectPosition(int position);  // marks it; -1 is none

private:
    void OnCreate() override;
    Template item;
    std::vector<Ref<Button>> listItems;  // by ERole
    REFLECTED
};

class RightUiController : public Component {
public:
    void InitUi(PlayerPool list);                         // no position and no card is chosen then
    int GetIdPlayerSelect() const { return idSelected; }  // -1 is nobody
    void OnSelectPosition(int position);                  // the chosen one again shows all
    void SetUiOnClick(Ref<PlayerCardSquadlistScript> card);

private:
    void OnCreate() override;
    void ShowCards();

    PlayerPool players;
    int _currentPos = -1, idSelected = -1;
    Ref<TopUiPosition> topUiPosition;
    Ref<CardList> listCard;
    Ref<Object> nobody;
    REFLECTED
};

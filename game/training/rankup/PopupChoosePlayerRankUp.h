// The copies of the trained player, to choose the one for a slot.
#pragma once
#include "data/players/PlayerRows.h"
#include "scene/Component.h"

class CardMaterial;
class PlayerCardSquadlistScript;

class PopupChoosePlayerRankUp : public Component {
public:
    void LoadData(const Ref<CardMaterial>& slot);
    void ChooseCard(PlayerCardSquadlistScript& card);  // unmarks all; the card marks itself
    void CLickSelect();

private:
    void CheckBtnSelect();

    Ref<class CardList> listCard;
    Ref<class ButtonSwitch> btnSelect;
    Ref<Object> objNoCard;
    Ref<CardMaterial> cardMaterial;
    Ref<PlayerCardSquadlistScript> cardChoose;
    REFLECTED
};

// One player as the market shows him: the squad's card, and two covers for it.
//
//     <Include src="transfer/cards/TransferCard" field="card" CardTransferItem.scale="1.3" center="0 0" width="244" height="342"/>
#pragma once
#include "data/players/PlayerRows.h"
#include "scene/Component.h"

class CardTransferItem : public Component {
public:
    void SetData(const PlayersUse& playersUse);   // a whole row of the catalogue
    void SetData2(const PlayersUse& playersUse);  // a card of the squad, with its own level and rank
    const PlayersUse& GetData() const { return PlayerUseData; }
    // The cover of one who isn't to be had any more.
    void SetDisible() { imgDeactive->SetActive(true); }
    void SetDefault() { imgDeactive->SetActive(false); }

    Ref<Object> ChoicePanel;  // a ring, for hosts that let one be chosen

private:
    void OnCreate() override { rect().SetScale(scale); }

    Ref<class PlayerCardSquadlistScript> card;
    Ref<Object> imgDeactive;
    float scale = 1;
    PlayersUse PlayerUseData;
    REFLECTED
};

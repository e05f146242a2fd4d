// Shows one player's card.
#pragma once
#include "scene/Component.h"

struct PlayersUse;

class PopupScoutingBuyed : public Component {
public:
    void SetDataBuyedPopup(const PlayersUse& row);  // as the market shows him, if there is a place for that
    // His card of the squad, who can't be used up because he is in the line-up. Without a place for that card nothing happens.
    void SetDataInGamePlanTraining(const PlayersUse& row);
    void ClickBtnEdit();
    void GoToGamePlan();

private:
    Ref<class CardTransferItem> itemBuyed;
    Ref<class PlayerCardSquadlistScript> itemSquadlist;
    REFLECTED
};

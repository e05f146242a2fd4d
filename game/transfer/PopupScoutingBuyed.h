// Shows one player's card.
#pragma once
#include "scene/Component.h"

struct PlayersUse;

class PopupScoutingBuyed : public Component {
public:
    // His card of the squad, who can't be used up because he is in the line-up. Without a place for that card nothing happens.
    void SetDataInGamePlanTraining(const PlayersUse& row);
    void GoToGamePlan();

private:
    Ref<class PlayerCardSquadlistScript> itemSquadlist;
    REFLECTED
};

// The sheet of a gift on the road.
#pragma once
#include "data/events/EventRows.h"
#include "scene/Component.h"

class ButtonSwitch;
class ItemRank;

class PopupRewardEventNew : public Component {
public:
    void SetDataRewardFree(const EventNew& eventNew);  // and slides it in
    void ClaimReward();
    // A node's rewards in four cells; those that it lacks are hidden.
    static void SetReward(const std::vector<Ref<ItemRank>>& cells, const EventNew& node);

private:
    Ref<Object> sheet;
    Ref<ButtonSwitch> btnClaim;
    std::vector<Ref<ItemRank>> listobjFirstRanked;
    EventNew _eventNew;
    REFLECTED
};

// Beside the scout's finds: what he was told, and how long they are still for sale.
#pragma once
#include "scene/Component.h"

class LifeTransferScoutingForShop : public Component {
    void OnEnable() override;

    Ref<class Countdown> timeCountRemaining;
    std::vector<Ref<class ItemCondition>> listCondition;
    REFLECTED
};

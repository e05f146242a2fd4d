// The popup of the offers for the user's players. A new one arises only when it opens.
#pragma once
#include "scene/Component.h"

class NegotiateMgr : public Component {
    void OnEnable() override;

    std::vector<Ref<class NegotiateItem>> listNegotiateItem;
    REFLECTED
};

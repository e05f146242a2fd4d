// The popup of the offers for the user's players. A new one arises only when it opens, or when a day begins under his eyes.
#pragma once
#include "scene/Component.h"

class NegotiateMgr : public Component {
    void OnCreate() override;
    void OnEnable() override;
    void Fill();

    std::vector<Ref<class NegotiateItem>> listNegotiateItem;
    REFLECTED
};

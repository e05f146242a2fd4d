// The page of the three agents. Its lists are by tier.
#pragma once
#include "scene/Component.h"

class AgentLiveMgr : public Component {
    void OnCreate() override;
    void SetBuyLimitOrNot();

    std::vector<Ref<class IButtonToFinanceImpl>> btnHandle;
    std::vector<Ref<class Text>> tmpLimitBuyAgent, tmpRatings;
    std::vector<Ref<Object>> imgBGBlack;
    REFLECTED
};

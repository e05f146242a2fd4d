// The coach's first tab: styles, negotiation and tactics as three pages.
#pragma once
#include "scene/Component.h"

class MainManagerPanel : public Component {
public:
    enum Page { Strategy, Negotiate, Tactics };
    void ShowPage(int page);
    void OnClickButton(int page);

private:
    Ref<class StrategyManagerPanel> strategyManagerPanel;
    Ref<class MiddleNegotiatePanel> middleNegotiatePanel;
    Ref<class MiddleTacticCoachManagerPanel> middleTacticCoachManagerPanel;
    REFLECTED
};

// The three tabs beside a pitch, of which one is open.
#pragma once
#include "shell/frames/TabStrip.h"

class PanelUnSub : public Component {
public:
    enum Tab { Substitutes, Roles, Chemistry };
    std::function<bool()> isFree = [] { return true; };  // taps count
    Event<Tab> onOpen;

    void ClickTab(int tab);
    void Open(Tab tab);
    Tab Current() const { return current; }

private:
    Ref<TabStrip> tabs;
    std::vector<Ref<Object>> listPanel;
    Tab current = Substitutes;
    REFLECTED
};

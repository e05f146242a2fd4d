// The three tabs beside a pitch, of which at most one is open.
#pragma once
#include "ui/Button.h"

class PanelUnSub : public Component {
public:
    enum Tab { None = -1, Substitutes, Roles, Chemistry };
    std::function<bool()> isFree = [] { return true; };  // taps count
    Event<Tab> onOpen;

    void ClickTab(int tab);
    void Open(Tab tab);
    Tab Current() const { return current; }

private:
    std::vector<Ref<Button>> listBtnTab;
    std::vector<Ref<Object>> listPanel;
    Tab current = Substitutes;
    REFLECTED
};

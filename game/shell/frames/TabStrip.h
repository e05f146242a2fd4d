// The buttons of <Tabs> and <SideTabs>, of which one is chosen. A tap moves the plate, then tells the tab's number.
#pragma once
#include "base/Event.h"
#include "scene/Component.h"

class TabStrip : public Component {
public:
    Event<int> onChange;
    void Select(int tab);  // tells nobody
    int Chosen() const { return chosen; }

private:
    void OnCreate() override;
    int chosen = 0;
    REFLECTED
};

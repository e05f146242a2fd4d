// The roads of one tab in a view that scrolls sideways. It makes a node for each row, and places it by road and step.
#pragma once
#include "events/timeline/TimelineLogic.h"
#include "ui/Layout.h"

class ItemEvent;

class RoadMap : public Component {
public:
    void Show(TimelineLogic::Phase phase);
    void ScrollToCurrent(TimelineLogic::Phase phase);
    void Select(const ItemEvent* item);  // and brings it into view; none clears the mark

private:
    void Build(const std::vector<EventNew>& nodes);

    Ref<Object> container;
    Template pbItem;
    std::vector<Ref<ItemEvent>> items;
    REFLECTED
};

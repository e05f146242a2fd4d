/*
 * Lays out the nodes of one phase and moves the view over them. The first Show builds an item for
 * each row, and later calls only refresh those items. ScrollToCurrent and Select turn a step or an
 * item into a scroll position between 0 and 1, so they need the width that Build sets.
 */
#include "events/timeline/RoadMap.h"

#include "events/timeline/ItemEvent.h"
#include "motion/Tween.h"
#include "ui/lists/ScrollView.h"

COMPONENT(RoadMap, Component, FIELDS(container, pbItem))

using namespace TimelineLogic;

namespace {
constexpr float margin = 110, stride = 260, lane = 190;

// The main node after which the side roads branch off.
int ForkOf(int phase) { return phase == Christmas ? 9 : 10; }
bool IsSideRoad(int phase, int type) { return type == Side || (phase == Christmas && type != Main); }

// From the middle of the map's left edge. Christmas has its main road between the others, New Year its side road.
Vec2 PlaceOf(int phase, int type, int index) {
    // A side road counts its steps from 1 again and is shifted past the fork. Christmas Side step
    // 1 falls in column 9 + 1 = 10, so x is 110 + 260 * 10 = 2710 and y is 190 + 14 = 204. Odd
    // columns sit 14 lower than the lane, even ones 14 higher.
    const int column = index + (IsSideRoad(phase, type) ? ForkOf(phase) : 0);
    const int upper = phase == Christmas ? Side : Main;
    const float y = type == upper ? lane : type == HardOrLowerSide ? -lane : 0;
    return {margin + stride * static_cast<float>(column), y + (column % 2 ? -14.f : 14.f)};
}

// Where the lights come from: normally the step before on the same road, for step 1 the empty
// column 0. A side road's first step starts at the fork. In New Year that step and the final get
// two strings, one from each main road.
std::vector<Vec2> PlacesBefore(const EventNew& node) {
    const bool isFork = IsSideRoad(node.PHASE, node.TYPE) && node.INDEX == 1;
    if (!isFork && node.TYPE != SharedFinal) return {PlaceOf(node.PHASE, node.TYPE, node.INDEX - 1)};
    const int index = isFork ? ForkOf(node.PHASE) : node.INDEX - 1;
    if (node.PHASE == Christmas) return {PlaceOf(Christmas, Main, index)};
    return {PlaceOf(NewYear, Main, index), PlaceOf(NewYear, HardOrLowerSide, index)};
}
}  // namespace

void RoadMap::Build(const std::vector<EventNew>& nodes) {
    float end = 0;
    for (const EventNew& node : nodes) {
        const Vec2 place = PlaceOf(node.PHASE, node.TYPE, node.INDEX);
        items.push_back(pbItem.Make<ItemEvent>(container.Get()));
        items.back()->Place(place, PlacesBefore(node));
        end = std::max(end, place.x);
    }
    // Leaves one stride of room behind the last node.
    container->rect.SetWidth(end + stride);
}

// Items and rows are matched by position, which works because NodesOf sorts by ID. A map must keep
// the phase it was first shown with, since its nodes are never placed again.
void RoadMap::Show(Phase phase) {
    const std::vector<EventNew> nodes = NodesOf(phase);
    if (items.empty()) Build(nodes);
    for (std::size_t i = 0; i < nodes.size(); i++) items.at(i)->SetInforItem(nodes[i]);
}

void RoadMap::ScrollToCurrent(Phase phase) {
    const int step = MainStep(phase);
    // Step 1 gives 0 and the far end gives 1. MainStep is at least 1, so the result cannot be
    // negative.
    const float target = step >= lastStep ? 1 : static_cast<float>(step - 1) / (phase == Christmas ? lastStep - 1 : lastStep);
    // Starts a fifth of the road earlier, though not before its beginning, so that the view glides
    // forward to the step.
    Tween::Scroll(Find<ScrollView>(), target, 0.5).Ease(Ease::Linear).From(std::max(target - 0.2f, 0.f));
}

void RoadMap::Select(const ItemEvent* item) {
    for (const auto& each : items) each->SetCLick(each.Get() == item);
    if (!item) return;
    // A third of the way across, clear of the sheet that slides in.
    const float view = rect().Width(), way = container->rect.Width() - view;
    // With a view of 1000 and a map of 3000, an item at 1340 gives (1340 - 340) / 2000 = 0.5. A
    // map no wider than its view stays at 0, and the clamp below holds items near the ends.
    const float target = way > 0 ? (item->rect().Position().x - 0.34f * view) / way : 0;
    Tween::Scroll(Find<ScrollView>(), std::clamp(target, 0.f, 1.f), 0.5).Ease(Ease::InOutQuad);
}

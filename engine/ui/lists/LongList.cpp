/*
 * Makes items in batches and fills them through fillItem; an item's place in `items` is the index
 * of its entry. After new items AwaitLayout holds OnUpdate back until the pass is over and FillRow
 * has completed the last row. ScrollTo jumps ahead by putting empty rooms into `items`, whose
 * indices stay in `rooms` until MakeInRoom replaces them.
 */
#include "ui/lists/LongList.h"

#include "motion/Tween.h"
#include "scene/Frame.h"
#include "ui/layout/LayoutPass.h"
#include "ui/lists/ScrollView.h"

COMPONENT(LongList, Component, FIELDS(container, item) OPTIONAL(batch, near))

void LongList::SetCount(int entries) {
    count = std::max(0, entries);
    for (; Made() > count; items.pop_back()) items.back()->Destroy();
    std::erase_if(rooms, [&](int i) { return i >= count; });
    Refill();
}

void LongList::Refill() {
    // The search needs `rooms` sorted: KeepRoomUpTo appends rising indices, and erasing keeps
    // their order.
    for (int i = 0; i < Made(); i++)
        if (!std::ranges::binary_search(rooms, i)) fillItem(ItemAt(i), i);
}

void LongList::Clear() { SetCount(0); }

void LongList::MakeUpTo(int end) {
    while (Made() < std::min(end, count)) {
        items.push_back(item.Instantiate(container.Get()));
        fillItem(*items.back(), Made() - 1);
    }
    AwaitLayout();
}

void LongList::KeepRoomUpTo(int end) {
    // A room copies the first item's rect, which takes an item whose size along the scrolling
    // isn't the parent's. Otherwise no room is kept, and MakeUpTo makes the items in between as
    // well.
    if (items.empty() || !Find<ScrollView>()->HasGivenSize(*items[0])) return;
    const Rectangle& like = items[0]->rect;
    while (Made() < end) {
        const auto room = Object::Create("room", container.Get());
        room->rect.SetAnchors(like.AnchorMin(), like.AnchorMax());
        room->rect.SetOffsets(like.OffsetMin(), like.OffsetMax());
        rooms.push_back(Made());
        items.push_back(room);
    }
}

void LongList::MakeInRoom(const std::function<bool(int)>& isWanted) {
    std::erase_if(rooms, [&](int i) {
        if (!isWanted(i)) return false;
        const Ref<Object> room = std::exchange(items[i], item.Instantiate(container.Get()));
        // The new item takes the room's place among the children, so that their order stays that
        // of `items`.
        items[i]->SetIndex(room->Index());
        room->Destroy();
        fillItem(*items[i], i);
        return true;
    });
}

void LongList::AwaitLayout() {
    isLaidOut = false;
    Frame::LayoutChanged();
    LayoutPass::After(*this, [this] {
        isLaidOut = true;
        FillRow();
    });
}

// How many fit beside each other in a grid is only known now.
void LongList::FillRow() {
    const auto isBesideFirst = [&](const Ref<Object>& made) { return made->rect.Position().y == items[0]->rect.Position().y; };
    const int columns = static_cast<int>(std::ranges::find_if_not(items, isBesideFirst) - items.begin());
    // With 3 columns, 20 items get one more. A single column leaves no remainder, nor does a row,
    // where all stand beside the first; an empty list has 0 columns, which must not divide.
    if (Made() < count && columns > 0 && Made() % columns > 0) Add(columns - Made() % columns);
}

void LongList::Add(int more) {
    constexpr double step = 0.025, fade = 0.16;
    const int from = Made();
    MakeUpTo(from + more);
    // From the eleventh item on the delay stays at 0.25 seconds, so a big batch doesn't trickle
    // in.
    for (int i = from; i < Made(); i++)
        if (const auto group = ItemAt(i).FindBelow<Group>(); group && group->Opacity() > 0)
            Tween::Fade(group, group->Opacity(), fade).From(0).Delay(step * std::min(i - from, 10));
}

// Asks for itself: a batch of hidden items moves nothing that would tell of it.
void LongList::OnUpdate() {
    // Before the pass the view doesn't know of the new items yet, and each frame would add another
    // batch.
    if (!isLaidOut) return;
    const Vec2 at = container->rect.Position();
    if (!rooms.empty() && std::exchange(lookedAt, at) != at)
        MakeInRoom([&, view = Find<ScrollView>()](int i) { return view->IsNear(*items[i]); });
    if (Made() < count && Find<ScrollView>()->Remaining() <= near) AddBatch();
}

void LongList::ScrollToTop() { Find<ScrollView>()->ScrollToStart(); }

void LongList::ScrollTo(int index) {
    if (count == 0) return;
    index = std::clamp(index, 0, count - 1);
    // For entry 100 of 200, with 20 made and a batch of 20: rooms for 20 to 79, then items 80 to
    // 119.
    KeepRoomUpTo(index - batch);
    MakeInRoom([&](int i) { return std::abs(i - index) <= batch; });
    MakeUpTo(index + batch);
    Find<ScrollView>()->ScrollTo(ItemAt(index));
}

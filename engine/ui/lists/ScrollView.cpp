/*
 * Scrolls its first child by an offset that counts from the left and the top, up to `most`, by
 * which the content exceeds the view. Drags, the wheel, coasting and outside calls change it
 * through MoveTo, which places the content and tells the listeners. Arrange measures the content,
 * renews `most` and carries out a position or an item that waited for the layout. OnUpdate takes
 * the speed from a drag and lets the content coast with it afterwards.
 */
#include "ui/lists/ScrollView.h"

#include "scene/Frame.h"
#include "ui/layout/LayoutPass.h"

COMPONENT(ScrollView, Mask, OPTIONAL(change, horizontal, vertical))

static float Share(float part, float whole) { return whole > 0 ? part / whole : 0; }

// The height counts from below, 1 at the top and 0 at the bottom: 150 of 600 scrolled is 0.75.
// Content that fits gives 0.
Vec2 ScrollView::Positions() const { return {Share(offset.x, most.x), most.y > 0 ? 1 - offset.y / most.y : 0}; }
float ScrollView::Position() const { return vertical ? Positions().y : Positions().x; }

float ScrollView::Remaining() const { return vertical || most.x <= 0 ? Position() : 1 - Position(); }

void ScrollView::ScrollTo(Ref<Object> item) {
    // Arrange has the item centred once the layout is done. A waiting position is dropped here, as
    // SetPosition drops a waiting item, so the later call wins.
    sought = item;
    wanted.reset();
    Frame::LayoutChanged();
}

// Where that part of it lies in the view's own units: 0 is its lower left corner, 1 the upper right one.
Vec2 ScrollView::PointOf(const Object& item, float part) const {
    Vec2 point = item.rect.Bounds().corner + item.rect.Size() * part;
    for (const Object* at = &item; at && at != &object(); at = at->Parent()) point = at->rect.Local().Apply(point);
    return point;
}

bool ScrollView::HasGivenSize(const Object& item) const {
    const Vec2 from = item.rect.AnchorMin(), to = item.rect.AnchorMax();
    return vertical ? from.y == to.y : from.x == to.x;
}

bool ScrollView::IsNear(const Object& item) const {
    const Vec2 own = rect().Size(), low = PointOf(item, 0) - PointOf(object(), 0), high = PointOf(item, 1) - PointOf(object(), 0);
    // Near means up to one view size beyond each edge: for a view 700 high, what overlaps -700 to
    // 1400.
    return low.x < 2 * own.x && low.y < 2 * own.y && high.x > -own.x && high.y > -own.y;
}

void ScrollView::Centre(const Object& item) { MoveBy(PointOf(item, 0.5f) - PointOf(object(), 0.5f)); }

void ScrollView::Reveal(const Object& item) {
    const Vec2 low = PointOf(item, 0) - PointOf(object(), 0), high = PointOf(item, 1) - PointOf(object(), 1);
    const auto way = [](float before, float behind) { return std::min(before, 0.0f) + std::max(behind, 0.0f); };
    MoveBy({way(low.x, high.x), way(low.y, high.y)});
}

void ScrollView::SetPosition(float value) {
    sought = {};
    // `most` may be about to change, so the share is kept for Arrange to apply again.
    if (Frame::NeedsLayout()) wanted = value;
    speed = {};
    MoveTo(vertical ? Vec2{offset.x, (1 - value) * most.y} : Vec2{value * most.x, offset.y});
}

void ScrollView::Tell() {
    const Vec2 now = Positions();
    change.Raise(now);
    onChange.Raise(now);
}

void ScrollView::MoveTo(Vec2 value) {
    if (offset == value) return;
    offset = value;
    Place();
    Tell();
}

// To what lies so far to the right and up, but no further than its ends.
void ScrollView::MoveBy(Vec2 way) {
    speed = {};
    // The way counts upwards but offset.y downwards, hence the minus.
    MoveTo({std::clamp(offset.x + way.x, 0.0f, most.x), std::clamp(offset.y - way.y, 0.0f, most.y)});
}

// Moves the content without a new layout.
void ScrollView::Place() {
    if (object().Children().empty()) return;
    Rectangle& inner = object().Child(0)->rect;
    // Where the content's lower left corner is now; the next line shifts it to where it belongs.
    // With a view of 700, content of 1000 and offset 0 that is -300, so the upper edges meet.
    const Vec2 corner = inner.LocalPosition() + inner.Bounds().corner - rect().Bounds().corner;
    inner.SetPosition(inner.Position() + Vec2{-offset.x, view.y - content.y + offset.y} - corner);
}

void ScrollView::Arrange() {
    if (object().Children().empty()) return;
    const Ref<Object> inner = object().Child(0);
    const Vec2 from = inner->rect.AnchorMin(), to = inner->rect.AnchorMax(), now = rect().Size();
    Vec2 size = inner->rect.Size();
    if (Widget* widget = inner->Components().empty() ? nullptr : inner->Components()[0]->AsWidget()) {
        // Content whose anchors lie apart is measured along the scrolling and takes the view's
        // size across it. The width comes first, since the height is measured for it.
        if (from.x != to.x) size.x = horizontal ? widget->Measure().x : now.x;
        if (from.y != to.y) size.y = vertical ? widget->Measure(size.x).y : now.y;
    }
    const Vec2 low{-offset.x, now.y - size.y + offset.y};
    inner->rect.SetOffsets(low - now * from, low + size - now * to);
    // Children are placed after this call, so where the item lies is known only when the pass is
    // over. This stands before the return below because the sizes may well be unchanged.
    if (sought)
        LayoutPass::After(*this, [this] {
            if (const auto item = std::exchange(sought, {})) Centre(*item);
        });
    if (size == content && now == view) return;
    content = size;
    view = now;
    most = {horizontal ? std::max(0.0f, size.x - now.x) : 0, vertical ? std::max(0.0f, size.y - now.y) : 0};
    if (wanted) offset = vertical ? Vec2{offset.x, (1 - *wanted) * most.y} : Vec2{*wanted * most.x, offset.y};
    wanted.reset();
    if (!dragging) offset = {std::clamp(offset.x, 0.0f, most.x), std::clamp(offset.y, 0.0f, most.y)};
    Place();
    LayoutPass::After(*this, [this] { Tell(); });
}

bool ScrollView::Scrolls(Vec2 direction) { return std::abs(direction.x) > std::abs(direction.y) ? most.x > 0 : most.y > 0; }

void ScrollView::OnBeginDrag(const Touch& touch) {
    dragging = true;
    dragFrom = offset;
    dragStart = touch.position;
    speed = {};
}

// Beyond its ends the content follows the finger less and less.
static float Pulled(float to, float most, float view) {
    const float over = to < 0 ? to : std::max(0.0f, to - most);
    if (over == 0 || view <= 0) return to;
    // With the end at 600 and a view of 700, a pull to 800 shows about 695. However far the finger
    // goes, less than one view size is added.
    return to - over + std::copysign((1 - 1 / (std::abs(over) * 0.55f / view + 1)) * view, over);
}

void ScrollView::OnDrag(const Touch& touch) {
    if (!dragging) return;
    const Vec2 way = touch.position - dragStart;
    // Counted from where the drag began, not from the current offset, which is already pulled back
    // beyond an end.
    MoveTo({most.x > 0 ? Pulled(dragFrom.x - way.x, most.x, view.x) : offset.x,
            most.y > 0 ? Pulled(dragFrom.y + way.y, most.y, view.y) : offset.y});
}

void ScrollView::OnEndDrag(const Touch&) { dragging = false; }
void ScrollView::OnDisable() {
    dragging = coasts = false;
    speed = {};
}

bool ScrollView::OnWheel(Vec2 turned) {
    if (most == Vec2{}) return false;
    // Without any height to scroll, a wheel turned down moves to the right.
    if (most.y <= 0) turned.x = turned.x == 0 ? -turned.y : turned.x;
    MoveBy(turned);
    return true;
}

// One direction of the coasting: springs back from beyond an end, slows down elsewhere.
static void Coast(float& offset, float& speed, float most, float seconds) {
    const float end = std::clamp(offset, 0.0f, most), over = offset - end;
    offset += speed * seconds;
    speed *= std::pow(over == 0 ? 0.135f : 1e-7f, seconds);
    if (over != 0) offset -= over * (1 - std::exp(-12 * seconds));
    // Slow remains are cut off, and less than half a unit beyond an end snaps to it; otherwise the
    // content would creep on for long.
    if (std::abs(speed) > 10) return;
    speed = 0;
    if (std::abs(over) < 0.5f) offset = std::clamp(offset, 0.0f, most);
}

void ScrollView::OnUpdate() {
    // A long frame counts as a tenth of a second at most, so the content doesn't leap after a
    // pause.
    const auto seconds = static_cast<float>(std::min(Frame::RealDelta(), 0.1));
    if (seconds <= 0) return;
    if (dragging) {
        // Smoothed over several frames: at 60 a second, a quarter of the difference to the newest
        // speed goes in each time.
        speed = speed + ((offset - last) * (1 / seconds) - speed) * std::min(1.0f, 15 * seconds);
    } else {
        if (Touches::Pressed([this](const Object& pressed) { return pressed.IsBelow(object()); })) speed = {};
        Vec2 to = offset;
        Coast(to.x, speed.x, most.x, seconds);
        Coast(to.y, speed.y, most.y, seconds);
        constexpr float slow = 100;  // units a second: what lies under the finger is what was aimed at
        coasts = std::hypot(to.x - offset.x, to.y - offset.y) > slow * seconds;
        MoveTo(to);
    }
    last = offset;
}

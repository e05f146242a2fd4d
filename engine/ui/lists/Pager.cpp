/*
 * Shows its children as pages around `place`, a position in pages that may lie between two.
 * SetPage, drags and glides all move them through MoveTo; `page` is the goal as soon as a glide
 * starts, `left` follows when it is over. OnUpdate measures the speed of a drag, and OnEndDrag
 * decides by it whether to turn.
 */
#include "ui/lists/Pager.h"

#include "scene/Frame.h"

COMPONENT(Pager, Mask, OPTIONAL(change, gap))

int Pager::PageCount() const {
    return static_cast<int>(std::ranges::count_if(object().Children(), [](const auto& child) { return child->IsActive(); }));
}

void Pager::SetPage(int value) {
    glide.Cancel();
    dragging = false;
    page = left = Nearest(value);
    MoveTo(static_cast<float>(page));
}

void Pager::ScrollToPage(int value) {
    constexpr double seconds = 0.3;
    glide.Cancel();
    dragging = false;
    page = Nearest(value);
    glide = Tween::Number(*this, place, static_cast<float>(page), seconds, [this](float to) { MoveTo(to); });
    glide.Ease(Ease::OutCubic).Then([this] {
        // Both are copied first: a listener of `change` may start another glide and so alter
        // `page` before onGlide is raised.
        const int from = std::exchange(left, page), to = page;
        change.Raise(to);
        onGlide.Raise(from, to);
    });
}

void Pager::MoveTo(float value) {
    place = value;
    float at = -place;
    // At place 1.25 with a step of 1000, page 1 stands at -250 and page 2 at 750.
    for (const auto& child : object().Children())
        if (child->IsActive()) child->rect.SetPosition({at++ * Step(), 0});
}

void Pager::Arrange() {
    for (const auto& child : object().Children()) {
        child->rect.SetAnchors({0, 0}, {1, 1});
        child->rect.SetSize(rect().Size());
    }
    // Keeping `place` lets a drag or glide go on undisturbed through a new layout.
    if (page == Nearest(page))
        MoveTo(place);
    else
        SetPage(page);  // its page has gone
}

bool Pager::Scrolls(Vec2 direction) { return std::abs(direction.x) > std::abs(direction.y) && PageCount() > 1 && Step() > 0; }

void Pager::OnBeginDrag(const Touch&) {
    glide.Cancel();
    dragging = true;
    dragFrom = last = place;
    speed = 0;
}

void Pager::OnDrag(const Touch& touch) {
    const float way = (touch.start.x - touch.position.x) / Step();
    // Nearest(PageCount()) is the last page, so a drag stops at both ends.
    if (dragging) MoveTo(std::clamp(dragFrom + way, 0.0f, static_cast<float>(Nearest(PageCount()))));
}

void Pager::OnUpdate() {
    const auto seconds = static_cast<float>(Frame::RealDelta());
    if (!dragging || seconds <= 0) return;
    speed += ((place - std::exchange(last, place)) * Step() / seconds - speed) * std::min(1.0f, 15 * seconds);
}

void Pager::OnEndDrag(const Touch&) {
    constexpr float far = 0.2f;  // of a page
    constexpr float fast = 500;  // units a second
    if (!dragging) return;
    const float way = place - dragFrom;
    const int direction = (way > 0) - (way < 0);
    const float onward = speed * static_cast<float>(direction);
    // A flick turns after however short a way. A way of 0.3 turns too, unless it is flicked back:
    // at 600 units a second against it, the page returns.
    const bool turns = onward > fast || (std::abs(way) > far && onward > -fast);
    ScrollToPage(turns ? page + direction : page);
}

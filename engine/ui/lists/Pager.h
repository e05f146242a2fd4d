// Its children side by side, as pages of its own size; hidden ones don't count. A drag glides to the next page.
//
//     <Pager field="pager" change="LightDot" gap="24" width="1220" height="700"> <Object/> <Object/> <Object/> </Pager>
#pragma once
#include "base/Event.h"
#include "motion/Tween.h"
#include "ui/Group.h"
#include "ui/Touch.h"

class Pager : public Mask, public TouchHandler {
public:
    Pager() { touch = true; }
    int Page() const { return page; }  // during a glide: where it goes
    int PageCount() const;
    void SetPage(int value);  // at once, without an event
    void ScrollToPage(int value);
    bool IsMoving() const { return dragging || !glide.IsDone(); }
    // From and to, after every glide, also one that ends where it began. The layout's `change` gets the new page.
    Event<int, int> onGlide;

    void Arrange() override;
    bool Scrolls(Vec2 direction) override;
    void OnBeginDrag(const Touch& touch) override;
    void OnDrag(const Touch& touch) override;
    void OnEndDrag(const Touch& touch) override;

private:
    REFLECTED
    void OnUpdate() override;
    int Nearest(int wanted) const { return std::clamp(wanted, 0, std::max(0, PageCount() - 1)); }
    float Step() const { return rect().Width() + gap; }
    void MoveTo(float value);

    Event<int> change;
    float gap = 0;
    int page = 0, left = 0;  // `left` is where it last stood still
    float place = 0;         // in pages
    float dragFrom = 0, last = 0, speed = 0;
    bool dragging = false;
    Tween glide;
};

/*
 * Snaps a scrolling list to its nearest entry once the finger has gone and the movement has died
 * down.
 */
#include "onboarding/older/SwipeLeagues.h"

#include "scene/Frame.h"

COMPONENT(SwipeLeagues, Component, )

void SwipeLeagues::LoadPosLeague() {
    scrollbar = FindBelow<ScrollView>();
    _numOfLeague = scrollbar->object().Child(0)->ChildCount();
    // The distance between two entries, as positions run from 0 to 1. Five entries give 0.25 and a
    // start at 0.5, which Selected turns into point 2 and league 4 - 2 = 2. The lower bound of 1
    // avoids a division by zero.
    dis = 1 / static_cast<float>(std::max(_numOfLeague - 1, 1));
    scroll_pos = 1 - 2 * dis;
    Selected();
}

void SwipeLeagues::Selected() {
    const int point = std::clamp(static_cast<int>(std::floor(scroll_pos / dis + 0.5f)), 0, std::max(_numOfLeague - 1, 0));
    currentLeague = _numOfLeague - 1 - point;
    scrollbar->Stop();
    scrollbar->SetPosition(static_cast<float>(point) * dis);
}

// After the finger has gone it looks twice a second whether the list still moves.
void SwipeLeagues::OnUpdate() {
    if (!scrollbar) return;
    if (!Touches::All().empty()) {
        scroll_pos = scrollbar->Position();
        _isDrag = true;
        return;
    }
    if (!_isDrag || (_time += Frame::Delta()) <= 0.5) return;
    _time = 0;
    _isDrag = std::abs(scrollbar->Position() - scroll_pos) >= 0.05f;
    if (_isDrag)
        scroll_pos = scrollbar->Position();
    else
        Selected();
}

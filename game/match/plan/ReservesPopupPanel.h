#pragma once
#include "scene/Component.h"

class LongList;

// The players who are neither on the pitch nor on the bench. Their cards are dragged out of the list.
class ReservesPopupPanel : public Component {
public:
    void ClickFilter(int tab);  // by rating, or by position

private:
    void OnEnable() override { FillPlayer(); }
    void FillPlayer();
    Ref<LongList> list;
    Ref<Object> objEmpty;
    bool byRating = true;
    REFLECTED
};

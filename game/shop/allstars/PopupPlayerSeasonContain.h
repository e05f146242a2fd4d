#pragma once
#include "shop/allstars/ItemChapter.h"
#include "ui/lists/LongList.h"

// All twenty of a league, drawn or not. Those who are in the squad are marked.
class PopupPlayerSeasonContain : public Component {
public:
    static const char* TitleOf(int chapter);
    void LoadFillCard(int chapter);
    void ScrollToTop() { listCard->ScrollToTop(); }

private:
    Ref<Text> txtTitle;
    Ref<LongList> listCard;
    Ref<ItemChapter> offers;
    REFLECTED
};

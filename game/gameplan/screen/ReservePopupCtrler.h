// The players who neither start nor sit on the bench. Their cards are dragged out of the list.
#pragma once
#include "gameplan/cards/PlayerFormationScript.h"
#include "scene/Routine.h"
#include "shell/frames/TabStrip.h"
#include "ui/lists/LongList.h"

class ReservePopupCtrler : public Component {
public:
    enum Order { ByRating, ByPosition };
    void FillData(int a);  // in that order; the cards follow when the squad has been read
    void ClickFilter(int k);
    Ref<PlayerFormationScript> CardOf(int playerId) const;  // none while it isn't made

private:
    Routine Load();
    void Show();

    Ref<LongList> listCardType1;
    Ref<Object> objEmpty;
    Ref<TabStrip> tabs;
    DeckPlayers footballers;
    std::set<int> listIdOrign;  // the real players of the 23
    int order = ByRating;
    Routine loading;
    REFLECTED
};

// The page of recent draws, the newest first.
#pragma once
#include "scouting/data/GachaConfig.h"
#include "ui/Text.h"
#include "ui/lists/LongList.h"

// One draw in the list: the player's name and the time.
class HistoryGachaElement : public Component {
public:
    void SetUi(const HistoryGachaModel& historyGachaModel);

private:
    Ref<Text> namePlayerText, timeScoutText;
    REFLECTED
};

class HistoryGachaPanel : public Component {
public:
    void InitUi(ContactTypeEnum kind);

private:
    Ref<LongList> historyGachaScrollRect;
    // Takes the place of the rows when the contract has no draws yet.
    Ref<Object> noHistory;
    REFLECTED
};

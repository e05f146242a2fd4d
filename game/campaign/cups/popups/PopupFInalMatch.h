#pragma once
#include "ui/Text.h"

class LongList;

// All results of the round that the user has just won.
class PopupFInalMatch : public Component {
public:
    void SetDataScheduleEndMatch(int mode, int indexRound);
    void Close();

private:
    Ref<Text> txtRound;
    Ref<LongList> resultList;
    Ref<Object> listBox;
    REFLECTED
};

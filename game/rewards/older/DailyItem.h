// A day of the older calendars.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class DailyItem : public Component {
public:
    enum State { Ahead, Open, Taken };
    void SetData(int day, const Picture& icon, const std::string& value, bool isSpecial);  // the day counts from 0
    void SetState(State state);

private:
    Ref<Image> imgDay, imgReward;
    Ref<Text> tmpDay, tmpValue;
    Ref<Object> objFx, objClaimed;
    REFLECTED
};

// The days of the calendar, a month at a time.
#pragma once
#include "rewards/calendar/CalendarRecords.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

// Three nested parts show a month: the holder chooses which one and remembers it, the schedule
// creates or removes cells to fit its days, and each cell draws one day. Data passes only
// downwards, from holder to schedule to cell.
class DailyRewardDayElement : public Component {
public:
    enum State { Ahead, Today, Claimed, Missed };
    void SetUi(int day, const DailyRewardDayData& entry);
    void SetState(State state, bool isToday);

private:
    Ref<Image> backgroundImage, iconImage;
    Ref<Text> dayText, quantityText;
    Ref<Object> highlight, overlay, claimedMark, missedMark;
    REFLECTED
};

class LeftUiGenerateScheduleDailyReward : public Component {
public:
    void InitScheduleUi(const std::vector<DailyRewardDayData>& listRewardMonth, int month);  // 1 is this month, 2 the next
    static std::string GenerateStringInFormat(const std::string& quantity);                  // a range keeps its secret

private:
    // Cloned when a month has more days than there are cells.
    Template dayElement;
    REFLECTED
};

class HolderAllMonthDailyPanel : public Component {
public:
    void SetUiOnStart(int month);

private:
    void SwitchMonth();

    Ref<LeftUiGenerateScheduleDailyReward> schedule;
    Ref<Object> nextMonthImage, previousMonthImage;
    Ref<Text> monthText, nameButtonText;
    // Set by SetUiOnStart; SwitchMonth reads it to choose the other of 1 and 2.
    int shownMonth = 1;
    REFLECTED
};

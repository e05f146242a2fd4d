/*
 * Draws one month of the calendar at a time as a row of day cells. SetUiOnStart picks the month's
 * rewards and title, InitScheduleUi matches the number of cells to the days and works out each
 * day's state, and the cell turns that state into colours and marks. SwitchMonth runs the same
 * path for the other month.
 */
#include "rewards/calendar/MonthPanels.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/calendar/RewardFromDataDailyReward.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Touch.h"
#include "ui/layout/Theme.h"

COMPONENT(DailyRewardDayElement, Component,
          FIELDS(backgroundImage, iconImage, dayText, quantityText, highlight, overlay, claimedMark, missedMark))
COMPONENT(LeftUiGenerateScheduleDailyReward, Component, FIELDS(dayElement))
COMPONENT(HolderAllMonthDailyPanel, Component,
          FIELDS(schedule, nextMonthImage, previousMonthImage, monthText, nameButtonText) HANDLERS(SwitchMonth))

void DailyRewardDayElement::SetUi(int day, const DailyRewardDayData& entry) {
    dayText->SetText(Padded(day, 2));
    iconImage->SetPicture(RewardIcon(RewardFromDataDailyReward::KindOf(entry.Reward)));
    quantityText->SetText(LeftUiGenerateScheduleDailyReward::GenerateStringInFormat(entry.Quantity));
}

// State and isToday are separate because today may already be claimed: the cell then keeps today's
// background and white text, but gets the overlay and the claimed mark in place of the highlight.
void DailyRewardDayElement::SetState(State state, bool isToday) {
    backgroundImage->SetLook(isToday ? "dayToday" : "day");
    dayText->SetColor(Theme::ReadColor(isToday ? "white" : "ink2"));
    quantityText->SetColor(Theme::ReadColor(isToday ? "white" : "ink"));
    highlight->SetActive(state == Today);
    overlay->SetActive(state == Claimed || state == Missed);
    claimedMark->SetActive(state == Claimed);
    missedMark->SetActive(state == Missed);
}

std::string LeftUiGenerateScheduleDailyReward::GenerateStringInFormat(const std::string& quantity) {
    if (quantity.find('-') != std::string::npos) return "x ???";
    const auto number = RewardFromDataDailyReward::NumberOf(quantity);
    return number ? "x" + N0(*number) : Texts::Find("Invalid Format!");
}

void LeftUiGenerateScheduleDailyReward::InitScheduleUi(const std::vector<DailyRewardDayData>& listRewardMonth, int month) {
    using enum DailyRewardDayElement::State;
    const DailyRewardDataManager& calendar = *DailyRewardDataManager::Instance;
    // For month 2, today is 0, which no day equals or falls below, so all its cells come out as
    // Ahead.
    const int days = static_cast<int>(listRewardMonth.size()), today = month == 1 ? calendar.CURRENT_DAY() : 0;
    // The same cells serve every month.
    while (object().ChildCount() < days) dayElement.Instantiate(&object());
    while (object().ChildCount() > days) object().Child(days)->Destroy();
    for (int day = 1; day <= days; day++) {
        // Days count from 1 and the claim states from 0. The month is tested first, so the history
        // is read for month 1 only; at() raises an error if it holds fewer entries than the month
        // has days.
        const bool isClaimed = month == 1 && calendar.HISTORY_REWARD_DAILY().ListDailyClaimState.at(day - 1) == 1;
        const auto cell = FindOn<DailyRewardDayElement>(*object().Child(day - 1));
        cell->SetUi(day, listRewardMonth[day - 1]);
        // Claimed is tested first, or a claimed past day would look missed. With today at 5, an
        // unclaimed day 3 is Missed, day 5 is Today until it is claimed, and day 6 is Ahead.
        cell->SetState(isClaimed ? Claimed : day < today ? Missed : day == today ? Today : Ahead, day == today);
    }
}

void HolderAllMonthDailyPanel::SetUiOnStart(int month) {
    static constexpr std::array names{"January {0}", "February {0}", "March {0}",     "April {0}",   "May {0}",      "June {0}",
                                      "July {0}",    "August {0}",   "September {0}", "October {0}", "November {0}", "December {0}"};
    const DailyRewardDataManager& calendar = *DailyRewardDataManager::Instance;
    const bool isFirst = month == 1;
    // The title follows the start day: a calendar that starts in December shows January for its
    // second month, with the year taken from the same moved date.
    const DateTime first = calendar.START_DAY().AddMonths(isFirst ? 0 : 1);
    shownMonth = month;
    schedule->InitScheduleUi(isFirst ? calendar.GetFirstMonthListRewards() : calendar.GetSecondMonthListRewards(), month);
    monthText->SetText(Texts::Format(names.at(first.Month() - 1), first.Year()));
    nextMonthImage->SetActive(isFirst);
    previousMonthImage->SetActive(!isFirst);
    nameButtonText->SetKey(isFirst ? "Next Month" : "Previous Month");
}

void HolderAllMonthDailyPanel::SwitchMonth() {
    SoundMaster::SoundClick();
    SetUiOnStart(shownMonth == 1 ? 2 : 1);
    Touches::Swallow(0.3);  // a second tap would turn back
}

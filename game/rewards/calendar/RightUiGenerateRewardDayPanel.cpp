/*
 * Shows the day's reward and, depending on whether today's is claimed, either the claim button or
 * the waiting time. InitPanel reads the entry from the data manager, formats its quantity and
 * hands it to the reward cells. Each cell keeps its kind, so that a tap can open the matching
 * info.
 */
#include "rewards/calendar/RightUiGenerateRewardDayPanel.h"

#include "base/Numbers.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/calendar/RewardFromDataDailyReward.h"
#include "rewards/shown/PopupInfoXp.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Countdown.h"

COMPONENT(RewardClaimDailyElement, Component, FIELDS(iconImage, quantityText) HANDLERS(ShowInfo))
COMPONENT(RightUiGenerateRewardDayPanel, Component,
          FIELDS(titleTodayText, titleTheNextDayText, claimButtonHolderObject, waitingTimeHolderObject, fourItems, oneItem, expItems,
                 waitingTimeText))

void RewardClaimDailyElement::SetUi(const std::string& quantityString, RewardKind shownKind) {
    kind = shownKind;
    iconImage->SetPicture(RewardIcon(kind));
    quantityText->SetText(quantityString);
}

void RewardClaimDailyElement::ShowInfo() {
    SoundMaster::SoundClick();
    PopupInfoXp::ShowAt(kind, object());
}

std::string RightUiGenerateRewardDayPanel::GenerateStringInFormat(const std::string& quantity) {
    // The range is tried first, because NumberOf takes a single number only. Text that is neither
    // shows as "x0".
    if (const auto range = RewardFromDataDailyReward::RangeOf(quantity)) return N0(range->first) + " - " + N0(range->second);
    return "x" + N0(RewardFromDataDailyReward::NumberOf(quantity).value_or(0));
}

void RightUiGenerateRewardDayPanel::InitPanel() {
    using enum RewardKind;
    DailyRewardDataManager& calendar = *DailyRewardDataManager::Instance;
    const bool isClaimed = calendar.StateRewardToday();
    const DailyRewardDayData& entry = calendar.CURRENT_DAY_REWARD();
    const RewardKind kind = RewardFromDataDailyReward::KindOf(entry.Reward);
    const std::string amount = GenerateStringInFormat(entry.Quantity);
    // Random experience goes to four pools and so takes four cells; other kinds use the single
    // one. Both sets are filled, and only one is visible.
    oneItem->object().SetActive(kind != RandomExp);
    oneItem->SetUi(amount, kind);
    fourItems->SetActive(kind == RandomExp);
    constexpr std::array pools{GK, FW, MF, DF};
    // The four cells show the same range, as the amounts are drawn only when the reward is
    // generated.
    for (std::size_t i = 0; i < pools.size(); i++) expItems.at(i)->SetUi(amount, pools[i]);

    titleTodayText->SetActive(!isClaimed);
    claimButtonHolderObject->SetActive(!isClaimed);
    titleTheNextDayText->SetActive(isClaimed);
    waitingTimeHolderObject->SetActive(isClaimed);
    // Day 1 is the start day itself, so on day 1 this counts to the start day plus one, when day 2
    // begins.
    waitingTimeText->Start(calendar.START_DAY().AddDays(calendar.CURRENT_DAY()));
}

/*
 * Shows the reward table of a chosen arena and type beside the user's own reward. Opening stores
 * the user's place and arena and ends in OnClickType, which fills both parts. A type tab refreshes
 * both; an arena tab refreshes only the table, as the user's own reward doesn't depend on the
 * arena being viewed.
 */
#include "ranking/popups/RewardInformationPopup.h"

#include "base/Numbers.h"
#include "ranking/RankingTexts.h"
#include "ranking/rules/RankingClock.h"
#include "rewards/shown/RewardCells.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Countdown.h"
#include "ui/lists/LongList.h"

COMPONENT(ElementRewardInformationPopup, Component, FIELDS(rankText, imageRank, parentHolder))
COMPONENT(RewardInformationPopup, Component,
          FIELDS(listElement, parentCurrentReward, listButtonType, listButtonRank, rankText, timeRemainText, rankImage)
              HANDLERS(OnClickType, OnClickRank))

void ElementRewardInformationPopup::SetUi(const RankingRewardConfig::RewardData& row) {
    // The first place of the row decides: 1 to 3 show a medal, while a row from 4 to 10 reads
    // "Rank 4-10".
    const bool isMedal = row.Start <= 3;
    imageRank->object().SetActive(isMedal);
    rankText->object().SetActive(!isMedal);
    if (isMedal) imageRank->SetPicture("medals/" + std::to_string(row.Start));
    rankText->SetText(row.Start == row.End ? Texts::Format("Place {0}", row.Start)
                                           : Texts::Format("Rank {0}-{1}", N0(row.Start), N0(row.End)));
    parentHolder->Show(row.reward);
}

void RewardInformationPopup::OnOpenPopup(int ranking, int userRank) {
    UserRanking = ranking;
    // An unknown arena number becomes the highest, so the tab and the table lookup get an arena
    // that exists.
    UserRank = ChosenCurrentRank = ArenaConfig::Known(userRank);
    object().SetActive(true);
    listButtonType->Select(RankingRewardConfig::DailyReward);
    listButtonRank->Select(UserRank);
    rankText->SetText(Texts::Format("Place {0}", N0(ranking)));
    rankImage->SetPicture(ArenaConfig::Emblem(UserRank));
    OnClickType(RankingRewardConfig::DailyReward);
}

void RewardInformationPopup::OnClickType(int type) {
    SoundMaster::SoundClick();
    // Set before the two calls below, which both read it.
    CurrentType = RankingRewardConfig::Type(type);
    InitReward();
    SetUiCurrentReward();
}

void RewardInformationPopup::OnClickRank(int rank) {
    SoundMaster::SoundClick();
    ChosenCurrentRank = rank;
    InitReward();
}

void RewardInformationPopup::InitReward() {
    const auto rows = RankingRewardConfig::GetListReward(CurrentType, ChosenCurrentRank);
    listElement->Clear();
    // The callback holds its own copy of the rows, so it doesn't depend on this local variable.
    listElement->Show<ElementRewardInformationPopup>(std::ssize(rows), [rows](auto& element, int i) { element.SetUi(rows.at(i)); });
    listElement->ScrollToTop();
}

void RewardInformationPopup::SetUiCurrentReward() {
    // Uses the user's own arena, not the chosen one.
    parentCurrentReward->Show(RankingRewardConfig::Of(CurrentType, UserRank, UserRanking));
    const auto now = RankingClock::GetUtc7Time();
    if (!now) return;  // the layout's dashes stay
    // Daily rewards count down to the end of the day in hours and minutes, the others to the end
    // of the season in days and hours.
    timeRemainText->SetText(CurrentType == RankingRewardConfig::DailyReward
                                ? Countdown::TextOf(RankingClock::DayEnd(*now) - *now, "{h}H {m}M")
                                : Countdown::TextOf(RankingClock::SeasonEnd(*now) - *now, "{d}D {h}H"));
}

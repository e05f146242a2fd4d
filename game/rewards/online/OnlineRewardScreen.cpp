/*
 * Draws one row for each online tier, with its rewards, progress and claim button, and two clocks:
 * the time played today and the time left until the day ends. LoadData takes the sorted records
 * and lays them over the rows, while SetTextTimeCurrent refreshes only the time played and the
 * bars. A claim in a row goes to OnlineRewardLogic and then reloads the screen above it, which
 * sorts the records anew.
 */
#include "rewards/online/OnlineRewardScreen.h"

#include "base/Texts.h"
#include "rewards/online/OnlineRewardConfig.h"
#include "rewards/shown/ItemRank.h"
#include "services/Services.h"
#include "shell/frames/CountBar.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Countdown.h"
#include "shell/widgets/Overlay.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/RewardPreferences.h"

COMPONENT(ItemRewardOnline, Component, FIELDS(txtTimeOnline, progress, cells, btnSwitch, objClaimed) HANDLERS(ClickClaimReward))
COMPONENT(OnlineRewardScreen, BaseScreen, FIELDS(pbItemReward, objContainer, txtTimeCurrentOnline, txtTimeRefresh))

using Config = OnlineRewardConfig;

static int MinutesOf(int tier) { return Config::tiers.at(tier).seconds / 60; }

void ItemRewardOnline::InitDataItem(RewardOnline record) {
    // Kept for SetProgress and the claim click, which both need the tier.
    _rewardOnline = record;
    const auto [tier, state] = record;
    txtTimeOnline->SetText(Texts::Format("Online {0} minutes", MinutesOf(tier)));
    for (std::size_t i = 0; i < cells.size(); i++) {
        // The second at() raises an error if the layout has more than three cells.
        const auto [kind, amount] = Config::tiers.at(tier).rewards.at(i);
        cells[i]->SetReward(kind, amount, ItemRank::explainsSilently);
        cells[i]->SetReceived(state == RewardOnline::Claimed);
    }
    objClaimed->SetActive(state == RewardOnline::Claimed);
    btnSwitch->object().SetActive(state != RewardOnline::Claimed);
    state == RewardOnline::Claimable ? btnSwitch->SwitchToGreen() : btnSwitch->SwitchToGray();
}

void ItemRewardOnline::SetProgress(int seconds) {
    // 150 of 300 seconds fill half of the bar; past the goal it stays full.
    progress->SetShare(std::min(1.f, float(seconds) / float(Config::tiers.at(_rewardOnline.tier).seconds)));
}

void ItemRewardOnline::ClickClaimReward() {
    const auto [tier, state] = _rewardOnline;
    // Claim checks the state again, so a row drawn earlier can't pay a second time. The notice
    // goes by the state the row was drawn with.
    const auto reward = OnlineRewardLogic::Claim(tier);
    if (!reward) return Overlay::Notice(Texts::Find(state == RewardOnline::Locked ? "Not enough time, keep playing the game!" : "CLAIMED"));
    Analytics::Get().Send("Claim_OnlineReward_Time" + std::to_string(MinutesOf(tier)));
    reward->Show();
    object().FindAbove<OnlineRewardScreen>()->LoadData();
}

void OnlineRewardScreen::OnStart() {
    // Passing seconds change a tier's state just when it begins; on the others the text and the
    // bars are enough.
    RewardPreferences::onTimeOnline.Add(*this, [this](int seconds) { Config::BeginsAt(seconds) ? LoadData() : SetTextTimeCurrent(); });
    Reload();
}

bool OnlineRewardScreen::Reload() {
    // The countdown is measured from this day, so it has to be renewed together with the rows.
    currentDay = DatetimePreferConfig::GetDailyMatch().Date();
    LoadData();
    return true;
}

void OnlineRewardScreen::LoadData() {
    const std::vector<RewardOnline> records = OnlineRewardLogic::List();
    // Rows are made on the first load and reused afterwards, so a tier can move to another row.
    while (_listItemRewardOnline.size() < records.size())
        _listItemRewardOnline.push_back(pbItemReward.Make<ItemRewardOnline>(objContainer.Get()));
    for (std::size_t i = 0; i < records.size(); i++) _listItemRewardOnline[i]->InitDataItem(records[i]);
    SetTextTimeCurrent();
}

void OnlineRewardScreen::SetTextTimeCurrent() {
    const int seconds = RewardPreferences::GetTimeOnlineReward();
    txtTimeCurrentOnline->SetText(Countdown::TextOf(TimeSpan::FromSeconds(seconds), "{mm}m{ss}s"));
    for (const auto& row : _listItemRewardOnline) row->SetProgress(seconds);
}

void OnlineRewardScreen::SetTextTimeRefresh() {
    if (!CustomTimeManager::IsSynchronised()) return txtTimeRefresh->SetText("--:--");
    // At 21:30 of currentDay, 2 hours and 30 minutes are left.
    const TimeSpan left = currentDay.AddDays(1) - CustomTimeManager::GetCurrentTime();
    if (left.ticks <= 0) return txtTimeRefresh->SetText(Texts::Find("Restart the games"));  // the day couldn't be renewed
    txtTimeRefresh->SetText(Countdown::TextOf(left, "{h}h {m}m {s}s"));
}

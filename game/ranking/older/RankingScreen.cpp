/*
 * Runs the older ladder from switching on to the monthly payout. Each enabling starts Open, which
 * handles a change of day, waits, and then shows the first tab and loads the list if the device
 * was online. LoadStart stores the user's position in popupRewards->rankMy, which the first-rank
 * popup and the monthly reward both read, so it has to run before them.
 */
#include "ranking/older/RankingScreen.h"

#include "ranking/older/LadderRewardConfig.h"
#include "ranking/older/LoadRanking.h"
#include "ranking/older/PopupCtrlRanking.h"
#include "ranking/older/PopupMatchRanking.h"
#include "ranking/older/PopupRanking.h"
#include "ranking/older/PopupRewardRanking.h"
#include "services/Device.h"
#include "shell/frames/TabStrip.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "storage/Storage.h"

COMPONENT(RankingScreen, Component, FIELDS(loading, tabs, popupRanking, popupRewards, popupMatch, popups) HANDLERS(BacktoHome, ShowTab))

void RankingScreen::ActiveRanking() {
    if (Preferences::GetInt("LoadComplete") == 1) object().SetActive(true);
}

Routine RankingScreen::Open() {
    loading->SetActive(true);
    const bool isOnline = Device::IsOnline();
    // Only the dates are compared, so the first opening on a later day clears the match day and a
    // second one that day changes nothing. Offline the stored day stays, and the change is caught
    // at a later opening.
    if (const DateTime now(DateTime::Now().Ticks()); isOnline && now.Date() > DatetimePreferConfig::GetRankingDay().Date()) {
        CompetitionPreferences::MatchDayRankingKey.Delete();
        DatetimePreferConfig::SetRankingDay(now);
    }
    co_await Seconds{2};
    loading->SetActive(false);
    if (isOnline) DoOnEnable();
}

void RankingScreen::DoOnEnable() {
    ShowTab(Ranks);
    LoadStart();
    CheckFirstRank();
}

void RankingScreen::LoadStart() {
    popupRewards->rankMy = popupRanking->LoadData(LoadRanking::LoadRankings());
    popupRewards->SetData();
}

void RankingScreen::CheckFirstRank() {
    // Shown once, and not before the day's matches are used up; the stored 1 blocks it from then
    // on.
    if (CompetitionPreferences::GetFistRankingElo() == 1 || PopupMatchRanking::MatchesLeft() > 0) return;
    CompetitionPreferences::SetFistRankingElo(1);
    LoadStart();  // his own row tells his place from now on
    popups->ShowPopupFirst(popupRewards->rankMy + 1);
}

void RankingScreen::ShowTab(int tab) {
    tabs->Select(tab);
    popupRanking->object().SetActive(tab == Ranks);
    popupRewards->object().SetActive(tab == Rewards);
    popupMatch->object().SetActive(tab == Matches);
}

void RankingScreen::BacktoHome() {
    object().SetActive(false);
    if (const auto hub = object().FindAbove<BaseScreen>()) hub->Reload();
}

void RankingScreen::CheckIfFirstDayOfMonth() {
    // Any other day resets the mark, which lets the next first of a month pay again.
    if (DateTime::UtcNow().Day() != 1) return CompetitionPreferences::SetOpenRankingPack(0);
    if (CompetitionPreferences::GetOpenRankingPack() != 1) ReveivePackFirstMonth(popupRewards->rankMy);
}

void RankingScreen::ReveivePackFirstMonth(int rankMy) {
    // A negative position means no place: the month is marked as done without pay.
    if (rankMy < 0) return CompetitionPreferences::SetOpenRankingPack(1);
    const Reward reward = LadderRewardConfig::Of(rankMy + 1);
    // Mark and payment share one transaction, and the cards open only after the commit.
    Transaction transaction;
    CompetitionPreferences::SetOpenRankingPack(1);
    reward.Pay();
    transaction.Commit();
    OpenCardBattlePassScreen::Open(reward);
}

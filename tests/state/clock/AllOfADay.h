// What a day gives, taken to the last.
#pragma once
#include "backend/RankingRooms.h"
#include "buildings/camps/Camp.h"
#include "events/quiz/QuizProgress.h"
#include "leagues/season/rules/SeasonLeagueDataManager.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "shop/ads/AdmobAdsScript.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/offers/WeeklyAndMonthly.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/wallet/AdQuotas.h"

// Loads at each call, so that the manager returned reflects what is stored now. The instance has
// to exist already.
inline SeasonLeagueDataManager& SeasonLeague() {
    SeasonLeagueDataManager::Instance->Load();
    return *SeasonLeagueDataManager::Instance;
}

// Whatever can be had today is had. Gives how much that was.
inline int TakeAll() {
    int taken = 0;
    for (const MonthlyPass& pass : MonthlyPass::All()) taken += bool(pass.Claim());
    taken += DailyRewardDataManager::Instance->ClaimToday().has_value();
    taken += SevenDaysLogic::Claim(SevenDaysLogic::CurrentIndex()).has_value();
    taken += bool(WeeklyAndMonthly::Buy(WeeklyAndMonthly::Weekly, 0));
    // Allow is asked before each Spend, and the loop ends when the day's quota is used up.
    while (AdQuotas::Allow()) {
        AdQuotas::Spend();
        taken++;
    }
    while (QuickEarn::Take(QuickEarn::Free) > 0) taken++;
    // The gifts are counted before they are set to 0. The other way round they would add nothing.
    taken += AdmobAdsScript::GiftsLeft();
    RewardPreferences::SetNumberAds(0);
    const DateTime now = CustomTimeManager::GetCurrentTime();
    if (QuizCalendar::HasQuestions(now)) {
        // Opened first, because the loop reads the day's progress from what is stored.
        QuizProgress::Open(now);
        while (QuizProgress::Book(QuizProgress::Stored()->TodayProgress, true)) taken++;
    }
    // The camps are emptied too, but don't count in the result.
    for (const Camp& camp : Camp::All()) camp.Claim(false);
    RankingTicketLogic::CheckDay();
    // CheckDay comes first, so that the day's tickets are there to be counted. They are then set
    // to 0, and a second call on the same day finds none.
    taken += RankingTicketLogic::Held();
    CompetitionPreferences::SetTicketRankingMode(0);
    // Called for its loading alone.
    SeasonLeague();
    RankingRooms(1).Store();
    return taken;
}

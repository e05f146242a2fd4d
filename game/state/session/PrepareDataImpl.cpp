/*
 * Fills the home cache from the saved deck and stamps the dates of a new game. The two jobs are
 * independent of each other. Laying out needs a stored deck by the time it is read, while the
 * stamps overwrite whatever dates were there.
 */
#include "state/session/PrepareDataImpl.h"

#include "state/clock/CustomTimeManager.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/session/ClubEvents.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"

// At 23:00 on an ordinary day 3600 + 172800 seconds give 176400000 ms; on a month's last day it is
// 176399000. The longest result, 259200000, fits an int.
int PrepareDataImpl::GetTimeRemainingEx(DateTime now) {
    DateTime end = now.Date().AddDays(1);
    if (end.Day() == 1) end = end.AddSeconds(-1);
    return static_cast<int>((end - now).TotalSeconds() + 172800) * 1000;
}

void PrepareDataImpl::PrepareData() {
    // Comes before the read, so that what listeners mend in the stored deck is laid out. Without a
    // deck after that, value() throws.
    ClubEvents::OnDeckWanted.Raise();
    DeckData deck = DeckPrefers::GetDeckData(1).value();
    LocalCachingHome::ListMainFootballer = std::move(deck.ListMain);
    LocalCachingHome::ListSubFootballer = std::move(deck.ListSub);
    LocalCachingHome::FormationPicked = deck.formationIndex;
    Preferences::SetInt("Football_PrepareData", 1);
}

void PrepareDataImpl::PrepareDateTime() {
    // Read once, so that all the stamps agree.
    const DateTime now = CustomTimeManager::GetCurrentTime();
    DatetimePreferConfig::SetCurrentTimeInGame(now);
    DatetimePreferConfig::SetFirstDayDaily(now);
    DatetimePreferConfig::SetDayDailyLogin(now);
    DatetimePreferConfig::SetDailyMatch(now);
    DatetimePreferConfig::SetMatchDayCurrent(0);
    DatetimePreferConfig::SetExhibitionDay(now);
    DatetimePreferConfig::SetTransferTime(now);
    DatetimePreferConfig::SetTimeRecovery(now);
    BattlePassPreferConfig::SetBattlePassTime(now);
    DatetimePreferConfig::SetLeagueDay(now);
    DatetimePreferConfig::SetAdmobDay(now);
    DatetimePreferConfig::SetEventDay(now);
    DatetimePreferConfig::SetTimeforBuilding(now);
    // A day behind the other stamps.
    DatetimePreferConfig::SetRankingDay(now.AddDays(-1));
    Preferences::SetInt("TimeLine", GetTimeRemainingEx(now));
    Preferences::SetText("DateQuitLiveRanking", std::to_string(now.ToUtc().Ticks()));
}

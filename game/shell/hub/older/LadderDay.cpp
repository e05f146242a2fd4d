// The hub's part in the older daily ladder.
#include "ranking/older/LoadRanking.h"
#include "services/Device.h"
#include "shell/hub/NewHomeScreen.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"

// Goes on when the date has moved past the stored one, or when no "Rankings" are stored. Only
// dates count: a day stored at 23:50 is over at 00:10. The new day is saved before the ladder is
// asked for, so a later call that day stops early once "Rankings" exists.
void NewHomeScreen::CheckInternetAndLoadRanking() {
    if (!Device::IsOnline() || !CustomTimeManager::IsSynchronised()) return;
    const DateTime now = CustomTimeManager::GetCurrentTime();
    const bool isNewDay = now.Date() > DatetimePreferConfig::GetRankingDay().Date();
    if (!isNewDay && Preferences::Has("Rankings")) return;
    btnRanking->SetActive(true);
    Preferences::SetInt("LoadComplete", 0);
    CompetitionPreferences::MatchDayRankingKey.Delete();
    DatetimePreferConfig::SetRankingDay(now);
    LoadRanking::GetRankingNewDay();
    if (isNewDay && now.Month() == LoadRanking::payMonth) LoadRanking::CheckIfFirstDayOfMonth();
}

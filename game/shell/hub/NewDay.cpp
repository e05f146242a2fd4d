// What a new day renews, wherever the player is. Features with a calendar of their own see to themselves.
#include "campaign/cups/CheckNewDayExhibition.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "shop/packs/OfferKeys.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "storage/Storage.h"

// Renews the daily match and what is counted per day, against a day stamp of its own.
// ResetMissionDay goes by another stamp, so either can run when the other has nothing to do.
static void CheckNewDay() {
    if (!CustomTimeManager::IsNewDay(DatetimePreferConfig::GetDailyMatch())) return;
    Transaction transaction;
    // Stamped in the same transaction as the resets, so that the day isn't marked as done without
    // them.
    DatetimePreferConfig::SetDailyMatch(CustomTimeManager::GetCurrentTime());
    LocalCachingHome::Instance->RandomDailyMatch();
    PlayerPreferBuildingConfig::ResetNewDay();
    PlayerPreferConfigNew::ResetNewDayEvent();
    RewardPreferences::ResetOnlineReward();
    OfferKeys::ElitePack.Set(0);
    transaction.Commit();
}

static void ResetMissionDay() {
    if (!CustomTimeManager::IsNewDay(DatetimePreferConfig::GetMissionDay())) return;
    Transaction transaction;
    RewardPreferences::SetPointDailyMission(0);
    RewardPreferences::RewardDailyMissionKey.Delete();
    MarketPreferences::SetNumberTimeOffer(6);
    // Without this stamp the next call would clear the points and the missions again.
    DatetimePreferConfig::SetMissionDay(CustomTimeManager::GetCurrentTime());
    DailyMissionRepository::ResetAllMissions();
    MainMissionRepository::UpdateListMissionsByType(MainMissions::Days, 1);
    transaction.Commit();
}

// The first cups are drawn by the hub.
static void RenewCups() {
    if (ExhibitionLogic::IsDrawn()) CheckNewDayExhibition::CheckNewDay();
}

// The value itself doesn't matter: setting it at program start is what registers the four
// handlers.
static const bool followsClock = [] {
    // All four need the same signature, because the list deduces a single type for renew.
    for (const auto renew : {CheckNewDay, ResetMissionDay, CheckNewDayLeague::CheckNewDay, RenewCups}) ClockEvents::OnNewDay.Add(renew);
    return true;
}();

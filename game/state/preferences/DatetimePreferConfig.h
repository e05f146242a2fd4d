#pragma once
#include "storage/Preference.h"

// Moments that are kept between runs. A date never stored reads as the first day of all.
struct DatetimePreferConfig {
    PREFERENCE_AS(CurrentTimeInGame, ReadCurrentTimeInGame, SetCurrentTimeInGame, DateTime, "Football_Time_CurrentTimeInGame", DateTime())
    static std::string GetCurrentTimeInGame() { return Preferences::GetText("Football_Time_CurrentTimeInGame"); }  // as stored
    PREFERENCE(TransferTime, DateTime, "Transfer_Time", DateTime())
    PREFERENCE(FirstDayDaily, DateTime, "Football_FirstDayDailyReward", DateTime())
    PREFERENCE(DayDailyLogin, DateTime, "Football_CurrentDay", DateTime())
    PREFERENCE(BuildingUpgradeTime, DateTime, "Football_TimeBuildingUpgrade", DateTime())
    PREFERENCE(TimeRecovery, DateTime, "Football_Time_TimeRecoveryEnergy", DateTime())
    PREFERENCE_AS(MissionDay, ReadMissionDay, SetMissionDay, DateTime, "Football_Time_MissionDay", DateTime())
    static DateTime GetMissionDay();  // today from the first time on
    PREFERENCE(DailyMatch, DateTime, "Football_Time_DailyMatch", DateTime())
    PREFERENCE(ExhibitionDay, DateTime, "Football_Time_ExhibitionDay", DateTime())
    PREFERENCE(LeagueDay, DateTime, "LeagueDay", DateTime())
    PREFERENCE(AdmobDay, DateTime, "AdmobDay", DateTime())
    PREFERENCE(EventDay, DateTime, "EventDay", DateTime())
    PREFERENCE(RankingDay, DateTime, "SaveRankingDay", DateTime())
    PREFERENCE_AS(FirstSelectTeam, LoadFirstSelect, SetFirstSelectTeam, std::string, "Football_Time_FirstSelectTeam",
                  "")  // the date's text

    PREFERENCE(MatchDayCurrent, int, "Football_MatchDay", 0)
    PREFERENCE_AS(DailyReward, GetDailyReward, SetDaiLyReward, int, "Football_DailyReward", 0)

    // The timers of all five camps.
    static void SetTimeforBuilding(DateTime time);
};

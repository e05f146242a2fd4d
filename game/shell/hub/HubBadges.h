// When a button of the hub shows that something waits behind it. Each rule reads the saved data afresh and changes nothing.
// What isn't loaded yet shows no badge.
#pragma once
#include "base/time/DateTime.h"
#include "storage/Preference.h"

struct HubBadges {
    static bool Missions();     // a chest or a mission to claim
    static bool MailBox();      // an unread mail
    static bool Club();         // a camp that has earned for an hour
    static bool DailyLogin();   // today's login reward
    static bool SquadList();    // a player who can finish his training level
    static bool Transfer();     // an open negotiation
    static bool Store();        // a pack, an advertisement or a monthly pass
    static bool SevenDays();    // today's reward of the seven-day event
    static bool Manager();      // a coach's tactic or a chemistry to raise
    static bool RankingMode();  // the ranking day runs
    static bool OnlineReward();
    static bool StarPass();

    // The monthly pass whose reward waits today: 1, 2, or 0 for none.
    static int MonthlyPass();

    // The rules behind some of them.
    static bool IsRankingTime(DateTime utc);
};

/*
 * Decides from the tutorial record, the manager's level and the sign-in whether a feature is open,
 * and picks the text for a closed one. Nothing is kept between calls. Squad list, transfers and
 * club go by their tutorial step, the others by level, and the ranking mode needs a sign-in as
 * well.
 */
#include "state/session/HubGates.h"

#include "base/Texts.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"

static bool IsGuest() { return ProfilePreferences::GetUserIdPlayer().empty(); }
static bool HasRankingLevel() { return ProfilePreferences::GetPlayerLevel().at(0) >= HubGates::levels[HubGates::RankingMode]; }

bool HubGates::IsOpen(Gate gate) {
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    const int level = ProfilePreferences::GetPlayerLevel().at(0);
    switch (gate) {
        case None:
        case Today:
            return true;
        case SquadList:
            // Being unlocked (1) isn't enough here or for the club: the notice must have been
            // closed (2). Transfers have no such step, so 1 opens them.
            return steps.SquadlistStep_1 > 1;
        case Transfers:
            return steps.Transfer_1 != 0;
        case Club:
            return steps.ClubStep_1 > 1;
        case OnlineReward:
        case DailyLeague:
        case Events:
            return level >= levels[gate];
        // Only RankingMode gets here.
        default:
            return HasRankingLevel() && !IsGuest();
    }
}

std::string HubGates::Notice(Gate gate) {
    // Where the level is written in the text itself, a change in the levels table must be made in
    // that text too.
    switch (gate) {
        case SquadList:
            return Texts::Find("Play 1 more Campaign Match to unlock Squadlist");
        case Transfers:
            return Texts::Find("Transfers is unlock at level 3");
        case Club:
            return Texts::Find("Club is unlock at level 5");
        case OnlineReward:
            return Texts::Find("Online Reward is unlock at level 6");
        case DailyLeague:
            return Texts::Format("Unlock at Level {0}", levels[gate]);
        case Events:
            return Texts::Format("Unlocks at level {0}", levels[gate]);
        default:
            // A guest at level 20 is told to log in, a guest at level 12 to do both, and a
            // signed-in player is told the level.
            return Texts::Find(!IsGuest()          ? "Ranking Mode is unlock at level 20"
                               : HasRankingLevel() ? "You need to login"
                                                   : "Sign in and reach level 20 to play ranked matches");
    }
}

bool HubGates::NeedsOnlySignIn(Gate gate) { return gate == RankingMode && HasRankingLevel() && IsGuest(); }

std::string HubGates::RankingCondition() {
    if (HasRankingLevel()) return Texts::Find("Log in");
    return Texts::Format(IsGuest() ? "Lv {0}, signed in" : "Level {0}", levels[RankingMode]);
}

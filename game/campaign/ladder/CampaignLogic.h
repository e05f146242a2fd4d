// The campaign's ladder: five types of three chapters and eleven leagues, whose clubs are beaten one at a time. Types and chapters
// count from 0. Match day books the wins.
#pragma once
#include <array>

#include "data/competitions/CompetitionRows.h"
#include "data/tables/CampaignClubs.h"
#include "state/wallet/Purchase.h"

// The numbers are those that the lists' items take.
enum class MatchState { Locked = -1, Next, Played };

struct CampaignLogic {
    static constexpr int types = 5, chapters = 3, leaguesOfType = 11, matchesOfType = CampaignClubs::count,
                         lastLeague = types * leaguesOfType;
    static constexpr std::array listNameType{"Beginner", "Amature", "Challenger", "Professional", "Legend"};
    // Badges of the divisions: a type wears that of its namesake.
    static constexpr std::array listSptIconType{"divisions/0", "divisions/1", "divisions/3", "divisions/4", "divisions/9"};

    static std::vector<League> LeaguesOf(int type, int chapter);  // both in the order of play
    static std::vector<Teams> OpponentsOf(int leagueId);
    static int StrengthOf(const Teams& club);
    static int BeatenIn(int leagueId);
    static MatchState StateOf(const Teams& club);
    static int LastOpenChapter(int type);  // -1 in a type that isn't reached
    static bool IsFinished();              // the very last club is beaten

    // A save may stand before a club that it has beaten, which could then only be replayed.
    static void PassBeatenOpponents();

    struct TypeProgress {
        int leagues = 0, matches = 0, ranksS = 0;
    };
    static TypeProgress ProgressOf(int type);
    static Reward RewardOfType(int type);
    static bool IsTypeComplete(int type);
    static bool IsTypeClaimed(int type);
    static Purchase ClaimType(int type);
    static std::optional<int> TypeWithReward();  // the first that is complete and unclaimed

    // The level of the stadium that the chapter map asks for a league.
    static int GetLevelToUpgrade(int leagueId);
    static bool CheckUnLockBuilding(int leagueId);
};

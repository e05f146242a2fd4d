// The daily league: ten clubs, six days of three rounds, a day for the results, and then a league of the next tier.
// All results are drawn when a league begins; a fixture counts once its number is within the played bound, "IDInLeague".
#pragma once
#include <optional>
#include <vector>

#include "base/time/DateTime.h"
#include "data/competitions/CompetitionRows.h"
#include "data/tables/LeagueLogicConfig.h"
#include "state/wallet/Reward.h"

struct CheckNewDayLeague {
    static constexpr int clubs = 10, matchDays = 6, roundsOfDay = 3, fixturesOfRound = 5, fixtures = 90, lastTier = 6;

    // Moves the league on by the days that have passed. Nothing moves before its first kick-off, or before the clock is synchronised.
    static void CheckNewDay();
    // The midnight at which the next league begins; known once the last fixture counts.
    static std::optional<DateTime> NextLeagueAt();

    // A fixture of the user's counts from its kick-off, with its whole round; until the final whistle it has the score that was drawn.
    static void KickOff(int fixtureId);
    static void BookScore(int fixtureId, int ownGoals, int rivalGoals);

    // Counts the table anew from the fixtures that have been played.
    static void UpdateRank();
    static std::vector<RankLeague> Standings();  // by points, then goal difference; the user leads a tie
    static int RankOfUser();                     // from 1

    static int StrengthOf(const Teams& club);  // as the user meets it in this league

    static RewardLeagueItem GetRewardLeague(int rank);  // of this tier; the rank counts from 0 here
    static Reward RewardOf(const RewardLeagueItem& item);
    static bool IsDecided();
    static bool CanClaim();
    // What was paid; none unless this is the user's final rank and nothing was claimed yet.
    static std::optional<Reward> Claim(int rank);

    // The steps from one league to the next. The first does all of them, or none.
    static void SetNewLeagueAfterEnd();
    static void CheckClaimReward();
    static void AddRewardMailBox(int rankcurrent);
    static void SetNewLeague();
    static void SetRandomResultAll();
    // No club of the league may be the one that the user leads. Called when he chooses it.
    static void MakeRoomFor(int ownClub);
};

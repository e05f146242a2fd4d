// Full time. Rank, booking and crediting happen here, together; the pages after a match only show what came out.
#pragma once
#include "base/Event.h"
#include "coach/CoachDivision.h"
#include "matchday/rules/MatchExperience.h"
#include "matchday/rules/MatchPoints.h"
#include "matchday/rules/MatchResultManager.h"
#include "matchday/rules/MatchReward.h"

struct MatchOutcome {
    MatchRecord record;
    MatchPoints points;
    BookedResult result;
    bool wasInTutorial = false;

    // Empty if the booking failed: then nothing of the match was stored.
    bool isBooked = false;
    MatchReward reward;
    std::vector<PlayerLevelUpInformation> ListPlayerLevelUpInformation;  // starters first
    CoachDivision::Step coach;
    std::vector<int> levelBefore{1, 0};  // the manager's level and experience
};

struct MatchLogicManager {
    // For the match in the match cache and the match deck, with the figures that were counted in it. Call it once for a match that was
    // played to its end, and not for one that was abandoned. All or nothing; a failure is logged.
    static MatchOutcome AddResultsMatch(const MatchFigures& counted);
    // After a result is stored, while the match is still on screen: for a cup's bracket, the ranking mode's server.
    static inline Event<const BookedResult&> OnBooked;

    static bool CheckEndTut();  // every guided tutorial that belongs to a new game is done
};

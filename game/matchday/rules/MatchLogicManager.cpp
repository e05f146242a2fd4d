/*
 * Turns the figures of a finished match into its outcome and stores it. Rank works out record,
 * score, points and rank from the match cache, before anything is booked. Book then stores
 * results, missions, experience and rewards within one transaction. AddResultsMatch guards that
 * step: on success it raises OnBooked, on failure it puts the caches back and returns the outcome
 * with its ranking part alone.
 */
#include "matchday/rules/MatchLogicManager.h"

#include "base/Guard.h"
#include "data/missions/DailyEventMissionRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "match/rules/MatchDeck.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/LocalCachingMatch.h"
#include "state/wallet/Wallet.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"

namespace {
using Match = LocalCachingMatch;

MatchOutcome Rank(const MatchFigures& counted) {
    MatchOutcome outcome;
    outcome.record = MatchRecord::Of(counted);
    const auto [home, away] = Match::scoreMatch;
    BookedResult& result = outcome.result;
    // The cache keeps the score as home and away, the result as mine and the opponent's. A cached
    // 1:3 with the user away becomes 3:1.
    result = {MatchSource::Played(), Match::otherTeamId, Match::IsHome ? home : away, Match::IsHome ? away : home, ""};
    outcome.points = MatchPoints::Of(Match::IsHome ? outcome.record.home : outcome.record.away, result.myScore, result.IsWin());
    // Needs the points, which in turn need the score and IsWin, so the rank is filled in last.
    result.rank = Match::ranked = MatchPoints::RankOf(outcome.points.CalculatorMatchTier());
    // Taken before booking, as this very match may complete a tutorial step and its reward may
    // change the level.
    outcome.wasInTutorial = !MatchLogicManager::CheckEndTut();
    outcome.levelBefore = Match::PlayerLevel;
    return outcome;
}

void CountGoals(const BookedResult& result) {
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::Goals, result.myScore);
    DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::Goals, result.myScore);
    if (result.kind == MatchKind::Ranking) DailyMissionRepository::UpdateListMissionsByType(DailyMissions::RankedMatches, 1);
}

// One match completes one step: the first of the three still at 0. Once none is left, the steps
// are saved unchanged.
void UpdateProgressTutorial() {
    ProfilePreferences::NextTutorialHome();
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    for (int* step : {&steps.MatchStep_1, &steps.MatchStep_2, &steps.MatchStep_3})
        if (*step == 0) {
            *step = 1;
            break;
        }
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

// Works on its own copy. If a step throws, the caller still holds the outcome as Rank made it,
// with isBooked false.
MatchOutcome Book(MatchOutcome outcome) {
    const BookedResult& result = outcome.result;
    Transaction transaction;
    const DeckDataMatch deck = MatchDeck::Get();
    TeamStrengthLogic::UpdateTeamSpirit(deck.listMain, MatchDeck::Substitutes(deck));
    CountGoals(result);
    // The reward is drawn here but credited further down, after the result and the experience are
    // booked.
    outcome.reward = MatchReward::Draw(result.kind, result.IsWin());
    outcome.coach = CoachDivision::LevelUpDivision(result.IsWin());
    MatchResultManager::AddResult(result);
    outcome.ListPlayerLevelUpInformation = MatchExperience::UpdateLevelTeamRole();
    outcome.reward.AddReward();
    UpdateProgressTutorial();
    transaction.Commit();
    outcome.isBooked = true;
    return outcome;
}
}  // namespace

MatchOutcome MatchLogicManager::AddResultsMatch(const MatchFigures& counted) {
    MatchOutcome outcome = Rank(counted);
    // Copied before booking, because a daily win changes it in memory, where the transaction
    // doesn't reach.
    const DailyMatchResult day = LocalCachingHome::DailyMatch;
    if (Guard("booking a match", [&] { outcome = Book(outcome); })) {
        // Raised outside the transaction, so listeners hear of a result that is already committed.
        OnBooked.Raise(outcome.result);
    } else {  // the save is as it was; so must the cache be
        LocalCachingHome::DailyMatch = day;
        Wallet::Reload();
    }
    return outcome;
}

bool MatchLogicManager::CheckEndTut() {
    const TutorialModelData s = TutorialPlayerPrefef::GetTutorialData();
    // The finishing values differ: 1 for most steps, 3 for the squad list and the club, 2 for the
    // transfer. Each must match exactly.
    return s.MatchStep_1 == 1 && s.GamePlanStep_1 == 1 && s.MatchStep_2 == 1 && s.Gacha_1 == 1 && s.GamePlanStep_2 == 1 &&
           s.MatchStep_3 == 1 && s.SquadlistStep_1 == 3 && s.TrainingStep_1 == 1 && s.ClubStep_1 == 3 && s.Transfer_1 == 2;
}

/*
 * Keeps the fixed settings of each kind of match, and the choice of the next one in the home
 * cache. Choose writes that choice and Next reads it back, while Played reads the match cache, so
 * a new choice doesn't change what the current match counts as.
 */
#include "matchday/MatchKind.h"

#include "matchday/daily/DailyMatchLogic.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"
#include "state/session/LocalCachingMatch.h"

const MatchKindConfig& MatchKindConfig::Of(MatchKind kind) {
    static constexpr MatchKindConfig rows[]{
        {5, Strength::ShareOfUser, false, Rewards::DailyRow},   // daily match
        {8, Strength::Campaign, true, Rewards::Club},           // replay
        {5, Strength::Campaign, true, Rewards::FirstWin},       // campaign
        {5, Strength::Cup, false, Rewards::CupRound},           // exhibition cup
        {0, Strength::DailyLeague, false, Rewards::LeagueFee},  // daily league
        {5, Strength::Campaign, false, Rewards::FirstWin},      // chapter event
        {0, Strength::RankingDeck, false, Rewards::None},       // ranking mode
        {0, Strength::Plain, false, Rewards::EventNode},        // timeline event, which scales it by its node
    };
    // Has to come before the lookup, which would otherwise leave the table.
    if (kind < MatchKind::Daily || kind > MatchKind::TimelineEvent) kind = MatchKind::Replay;
    // Daily is -1, so each row lies one after its number: Cup, 2, is row 3. The rows must keep the
    // order of the enum.
    return rows[static_cast<int>(kind) + 1];
}

void MatchSource::Choose(MatchKind kind, int clubId) {
    LocalCachingHome::PlayNewMatch = static_cast<int>(kind);
    LocalCachingHome::OpponentTeamId = clubId;
}

bool MatchSource::Open(MatchKind kind, int clubId) {
    // Comes before Choose, so a refusal leaves the earlier choice as it was.
    if (Overlay::LacksDate()) return false;
    Choose(kind, clubId);
    ScreenManager::Instance->Show("PrepareScreen");
    return true;
}

MatchKind MatchSource::Next() { return static_cast<MatchKind>(LocalCachingHome::PlayNewMatch); }
int MatchSource::NextClub() { return Next() == MatchKind::Daily ? DailyMatchLogic::Today().TeamId : LocalCachingHome::OpponentTeamId; }
MatchKind MatchSource::Played() { return static_cast<MatchKind>(LocalCachingMatch::NewMatch); }

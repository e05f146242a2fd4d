#include "matchday/MatchKind.h"

#include "data/competitions/TeamRepository.h"
#include "shell/screens/ScreenManager.h"
#include "state/session/LocalCachingMatch.h"

const MatchKindConfig& MatchKindConfig::Of(MatchKind kind) {
    static constexpr MatchKindConfig rows[]{
        {5, Strength::ShareOfUser, League::None, Rewards::DailyRow},      // daily match
        {8, Strength::Campaign, League::Opponents, Rewards::Club},        // replay
        {5, Strength::Campaign, League::Current, Rewards::FirstWin},      // campaign
        {5, Strength::Cup, League::None, Rewards::CupRound},              // exhibition cup
        {0, Strength::DailyLeague, League::Current, Rewards::LeagueFee},  // daily league
        {5, Strength::Campaign, League::None, Rewards::FirstWin},         // chapter event
        {0, Strength::RankingDeck, League::None, Rewards::None},          // ranking mode
        {0, Strength::Plain, League::None, Rewards::EventNode},           // timeline event, which scales it by its node
    };
    if (kind < MatchKind::Daily || kind > MatchKind::TimelineEvent) kind = MatchKind::Replay;
    return rows[static_cast<int>(kind) + 1];
}

void MatchSource::Choose(MatchKind kind, int clubId) {
    using Cache = LocalCachingHome;
    Cache::PlayNewMatch = static_cast<int>(kind);
    if (kind == MatchKind::Daily || kind == MatchKind::Ranking) return;
    Cache::OpponentTeamId = clubId;
    if (const auto club = TeamRepository::instance->GetTeamInDbByIndex(clubId)) Cache::OpponentIndex = club->INDEX;
}

void MatchSource::Open(MatchKind kind, int clubId) {
    Choose(kind, clubId);
    ScreenManager::Instance->Show("PrepareScreen");
}

MatchKind MatchSource::Next() { return static_cast<MatchKind>(LocalCachingHome::PlayNewMatch); }
MatchKind MatchSource::Played() { return static_cast<MatchKind>(LocalCachingMatch::NewMatch); }

ChosenMatch::ChosenMatch()
    : kind(MatchSource::Next()),
      clubId(LocalCachingHome::OpponentTeamId),
      chapter(LocalCachingHome::Chapter),
      leagueId(LocalCachingHome::LeagueID) {}

void ChosenMatch::Restore() const {
    MatchSource::Choose(kind, clubId);
    LocalCachingHome::Chapter = chapter;
    LocalCachingHome::LeagueID = leagueId;
}

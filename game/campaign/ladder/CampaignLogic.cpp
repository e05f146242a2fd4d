/*
 * Holds the rules of the campaign's ladder: which clubs are beaten, next or locked, how far each
 * type has come, and which rewards can be claimed. Nothing is cached here. The answers are derived
 * on each call from the saved league and index, the stored results and the tables, so a change to
 * the saved place shows at once in the states, the progress and the reward dot.
 */
#include "campaign/ladder/CampaignLogic.h"

#include "base/Numbers.h"
#include "campaign/CampaignConfig.h"
#include "campaign/ladder/CampaignPosition.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "matchday/rules/MatchResultManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/Dots.h"

std::vector<League> CampaignLogic::LeaguesOf(int type, int chapter) {
    // The tables count types and chapters from 1: type 0 and chapter 2 are looked up as 1 and 3.
    std::vector<League> leagues = LeagueRepository::GetListLeagueByTypeAndChapter(type + 1, chapter + 1);
    std::ranges::sort(leagues, {}, &League::ID);
    return leagues;
}

std::vector<Teams> CampaignLogic::OpponentsOf(int leagueId) {
    std::vector<Teams> clubs = TeamRepository::GetListTeamsByLeague(leagueId);
    std::ranges::sort(clubs, {}, &Teams::INDEX);
    return clubs;
}

int CampaignLogic::StrengthOf(const Teams& club) { return ToInt32(club.COEFFICIENTCS * static_cast<float>(club.COLLECTIVESTRENGTH)); }

int CampaignLogic::BeatenIn(int leagueId) {
    // One stored result stands for one beaten club.
    return static_cast<int>(CampaignResultRepository::GetListCampaignResultsByLeague(leagueId).size());
}

MatchState CampaignLogic::StateOf(const Teams& club) {
    const std::pair place{club.LEAGUEID, club.INDEX};
    // Pairs compare by league first and then by index. With the user at {3, 5}, {2, 9} is played
    // and {3, 6} is locked.
    const std::pair next{CompetitionPreferences::GetLeagueCampaign(), CompetitionPreferences::GetIndexInLeague()};
    // The place stays on the last club once all are beaten, so only IsFinished tells whether that
    // one is played or still next.
    if (place == next) return IsFinished() ? MatchState::Played : MatchState::Next;
    return place < next ? MatchState::Played : MatchState::Locked;
}

int CampaignLogic::LastOpenChapter(int type) {
    const auto now = CampaignPosition::Now();
    // With the user in type 2, types 0 and 1 give 2, their last chapter, and type 3 gives -1.
    return type == now.Type() ? now.Chapter() : type < now.Type() ? chapters - 1 : -1;
}

bool CampaignLogic::IsFinished() {
    constexpr int lastClub = 1133;
    return CampaignResultRepository::CheckFinalCampaign(lastClub);
}

void CampaignLogic::PassBeatenOpponents() {
    // From a place that doesn't exist he starts over, and his results lead him on from there.
    if (OpponentsOf(CompetitionPreferences::GetLeagueCampaign()).empty()) CompetitionPreferences::SetLeagueCampaign(1);
    // Read after the league may have been reset, so that the index is checked against the league
    // that now counts.
    const auto clubs = std::ssize(OpponentsOf(CompetitionPreferences::GetLeagueCampaign()));
    if (const int index = CompetitionPreferences::GetIndexInLeague(); index < 1 || index > clubs)
        CompetitionPreferences::SetIndexInLeague(1);

    // Each round reads the saved place again and relies on NextMatch to move it on. The loop ends
    // at the first club without a result.
    for (;;) {
        const int league = CompetitionPreferences::GetLeagueCampaign(), index = CompetitionPreferences::GetIndexInLeague();
        const std::vector<Teams> clubs = OpponentsOf(league);
        const auto next = std::ranges::find(clubs, index, &Teams::INDEX);
        if (next == clubs.end() || !CampaignResultRepository::GetCampaignResultByOpponentID(next->ID)) return;
        // Nothing follows the last club of the last league, so the place stays there even though
        // the club is beaten.
        if (league == lastLeague && index == std::ssize(clubs)) return;
        MatchResultManager::NextMatch(league, index);
    }
}

CampaignLogic::TypeProgress CampaignLogic::ProgressOf(int type) {
    const std::vector<CampaignResult> wins = CampaignResultRepository::GetListCampaignResultsByType(type);
    const auto ranksS = static_cast<int>(std::ranges::count(wins, "S", &CampaignResult::RANKED));
    // A finished campaign leaves the user in the last league, where the sum below would miss that
    // league. A complete type therefore reports its full totals.
    if (IsTypeComplete(type)) return {leaguesOfType, matchesOfType, ranksS};
    // Counts the type's leagues before the current one: in league 14, type 1 gives 14 - 1 - 11 =
    // 2. A type not yet reached would come out negative and gives 0.
    return {std::max(0, CampaignPosition::Now().league.ID - 1 - type * leaguesOfType), static_cast<int>(wins.size()), ranksS};
}

Reward CampaignLogic::RewardOfType(int type) {
    const auto [coins, silver, gold] = CampaignConfig::typeRewards.at(type);
    return {.coins = coins, .silver = silver, .gold = gold};
}

bool CampaignLogic::IsTypeComplete(int type) { return type < CampaignPosition::Now().CompletedTypes(); }

bool CampaignLogic::IsTypeClaimed(int type) { return CompetitionPreferences::GetListRewardTypeCampaign().at(type) != 0; }

Purchase CampaignLogic::ClaimType(int type) {
    // The whole list is read, changed in one entry and stored again, which leaves the other types'
    // claims as they were.
    const auto mark = [type] {
        Ints claimed = CompetitionPreferences::GetListRewardTypeCampaign();
        claimed.at(type) = 1;
        CompetitionPreferences::SetListRewardTypeCampaign(claimed);
    };
    return Buy({.reward = RewardOfType(type), .inStock = [type] { return IsTypeComplete(type) && !IsTypeClaimed(type); }, .mark = mark});
}

int CampaignLogic::GetLevelToUpgrade(int leagueId) {
    // Leagues 1 to 6 rise one level for every two leagues, from 0 to 2. Leagues 7 to 13 rise by
    // one each, from 3 to 9. Every other league asks for 10.
    if (leagueId < 1 || leagueId > 13) return 10;
    return leagueId < 7 ? (leagueId - 1) / 2 : leagueId - 4;
}

bool CampaignLogic::CheckUnLockBuilding(int leagueId) {
    constexpr int stadium = 0;
    const auto building = PlayerBuildingRepository::GetPlayerBuildingById(stadium);
    // Without a stadium the level counts as 0, which is still enough for leagues 1 and 2.
    return (building ? building->LEVEL : 0) >= GetLevelToUpgrade(leagueId);
}

std::optional<int> CampaignLogic::TypeWithReward() {
    // Types are completed in order, so those below this count are the only candidates.
    const int completed = CampaignPosition::Now().CompletedTypes();
    for (int type = 0; type < completed; type++)
        if (!IsTypeClaimed(type)) return type;
    return std::nullopt;
}
// Initialising this constant registers the dot as the program loads; the condition itself is
// passed along as a function.
static const bool hasTypeDot =
    Dots::Add("CareerScreen/CampaignScreen/CampaignTypes", [] { return CampaignLogic::TypeWithReward().has_value(); });

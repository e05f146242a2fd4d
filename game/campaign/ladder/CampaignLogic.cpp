#include "campaign/ladder/CampaignLogic.h"

#include "base/Numbers.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "matchday/rules/MatchResultManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/LocalCachingHome.h"

using Position = LocalCachingHome;

std::vector<League> CampaignLogic::LeaguesOf(int type, int chapter) {
    std::vector<League> leagues = LeagueRepository::instance->GetListLeagueByTypeAndChapter(type + 1, chapter + 1);
    std::ranges::sort(leagues, {}, &League::ID);
    return leagues;
}

std::vector<Teams> CampaignLogic::OpponentsOf(int leagueId) {
    std::vector<Teams> clubs = TeamRepository::instance->GetListTeamsByLeague(leagueId);
    std::ranges::sort(clubs, {}, &Teams::INDEX);
    return clubs;
}

int CampaignLogic::StrengthOf(const Teams& club) { return ToInt32(club.COEFFICIENTCS * static_cast<float>(club.COLLECTIVESTRENGTH)); }

int CampaignLogic::BeatenIn(int leagueId) {
    return static_cast<int>(CampaignResultRepository::Instance->GetListCampaignResultsByLeague(leagueId).size());
}

MatchState CampaignLogic::StateOf(const Teams& club) {
    const std::pair place{club.LEAGUEID, club.INDEX};
    const std::pair next{CompetitionPreferences::GetLeagueCampaign(), CompetitionPreferences::GetIndexInLeague()};
    if (place == next) return IsFinished() ? MatchState::Played : MatchState::Next;
    return place < next ? MatchState::Played : MatchState::Locked;
}

int CampaignLogic::LastOpenChapter(int type) {
    if (type != Position::Type) return type < Position::Type ? chapters - 1 : -1;
    // The cache's chapter follows the match that was chosen last.
    return LeagueRepository::instance->GetLeagueInDbById(CompetitionPreferences::GetLeagueCampaign()).value().CHAPTER - 1;
}

bool CampaignLogic::IsFinished() {
    constexpr int lastClub = 1133;
    return CampaignResultRepository::Instance->CheckFinalCampaign(lastClub);
}

void CampaignLogic::PassBeatenOpponents() {
    // From a place that doesn't exist he starts over, and his results lead him on from there.
    if (OpponentsOf(CompetitionPreferences::GetLeagueCampaign()).empty()) CompetitionPreferences::SetLeagueCampaign(1);
    const auto clubs = std::ssize(OpponentsOf(CompetitionPreferences::GetLeagueCampaign()));
    if (const int index = CompetitionPreferences::GetIndexInLeague(); index < 1 || index > clubs)
        CompetitionPreferences::SetIndexInLeague(1);

    for (;;) {
        const int league = CompetitionPreferences::GetLeagueCampaign(), index = CompetitionPreferences::GetIndexInLeague();
        const std::vector<Teams> clubs = OpponentsOf(league);
        const auto next = std::ranges::find(clubs, index, &Teams::INDEX);
        if (next == clubs.end() || !CampaignResultRepository::Instance->GetCampaignResultByOpponentID(next->ID)) return;
        if (league == lastLeague && index == std::ssize(clubs)) return;
        MatchResultManager::NextMatch(league, index);
    }
}

void CampaignLogic::LoadCampaign() {
    PassBeatenOpponents();
    const int leagueId = CompetitionPreferences::GetLeagueCampaign(), index = CompetitionPreferences::GetIndexInLeague();
    const League league = LeagueRepository::instance->GetLeagueInDbById(leagueId).value();
    const std::vector<Teams> teams = OpponentsOf(leagueId);
    Position::Type = league.TYPE - 1;
    Position::OpponentIndex = Position::PreOpponentIndex = index;
    Position::Chapter = league.CHAPTER - 1;
    Position::LeagueID = leagueId;
    Position::OpponentTeamId = teams.at(index - 1).ID;
    Position::PlayNewMatch = static_cast<int>(MatchKind::Campaign);
    Position::IsFinalCampaign = IsFinished();
}

CampaignLogic::TypeProgress CampaignLogic::ProgressOf(int type) {
    const std::vector<CampaignResult> wins = CampaignResultRepository::Instance->GetListCampaignResultsByType(type);
    const auto ranksS = static_cast<int>(std::ranges::count(wins, "S", &CampaignResult::RANKED));
    if (IsTypeComplete(type)) return {leaguesOfType, matchesOfType, ranksS};
    return {std::max(0, Position::LeagueID - 1 - type * leaguesOfType), static_cast<int>(wins.size()), ranksS};
}

Reward CampaignLogic::RewardOfType(int type) {
    static constexpr std::array<std::array<int, 3>, types> RewardType{
        {{30000, 5, 2}, {40000, 5, 5}, {50000, 10, 5}, {60000, 10, 7}, {70000, 10, 10}}};
    const auto [coins, silver, gold] = RewardType.at(type);
    return {.coins = coins, .silver = silver, .gold = gold};
}

bool CampaignLogic::IsTypeComplete(int type) { return type < Position::Type || (type == Position::Type && Position::IsFinalCampaign); }

bool CampaignLogic::IsTypeClaimed(int type) { return CompetitionPreferences::GetListRewardTypeCampaign().at(type) != 0; }

Purchase CampaignLogic::ClaimType(int type) {
    const auto mark = [type] {
        Ints claimed = CompetitionPreferences::GetListRewardTypeCampaign();
        claimed.at(type) = 1;
        CompetitionPreferences::SetListRewardTypeCampaign(claimed);
    };
    return Buy({.reward = RewardOfType(type), .inStock = [type] { return IsTypeComplete(type) && !IsTypeClaimed(type); }, .mark = mark});
}

int CampaignLogic::GetLevelToUpgrade(int leagueId) {
    if (leagueId < 1 || leagueId > 13) return 10;
    return leagueId < 7 ? (leagueId - 1) / 2 : leagueId - 4;
}

bool CampaignLogic::CheckUnLockBuilding(int leagueId) {
    constexpr int stadium = 0;
    const auto building = PlayerBuildingRepository::Instance->GetPlayerBuildingById(stadium);
    return (building ? building->LEVEL : 0) >= GetLevelToUpgrade(leagueId);
}

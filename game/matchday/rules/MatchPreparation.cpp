#include "matchday/rules/MatchPreparation.h"

#include "base/Numbers.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/ladder/CampaignLogic.h"
#include "campaign/ladder/CampaignPosition.h"
#include "coach/CoachManagerDataManager.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/players/FootballerAdapter.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/tables/FormationConfig.h"
#include "events/timeline/TimelineLogic.h"
#include "gameplan/TeamRoleEffect.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "match/rules/MatchDeck.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "matchday/rules/MatchPoints.h"
#include "matchday/rules/MatchReward.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferFireBaseConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"

namespace {
using Home = LocalCachingHome;
using Match = LocalCachingMatch;
using Config = MatchKindConfig;

int StrengthOf(const Teams& club, Config::Strength rule, int userStrength) {
    switch (rule) {
        case Config::Strength::ShareOfUser:
            return DailyMatchLogic::OpponentStrength(userStrength);
        case Config::Strength::Campaign:
            return CampaignLogic::StrengthOf(club);
        case Config::Strength::Cup:
            return ExhibitionLogic::StrengthOf(club.ID);
        case Config::Strength::DailyLeague:
            return CheckNewDayLeague::StrengthOf(club);
        default:
            return club.COLLECTIVESTRENGTH;
    }
}

void AddLeague(MatchPreview& preview, int leagueId) {
    const auto league = LeagueRepository::instance->GetLeagueInDbById(leagueId);
    if (!league) return;
    preview.league = league->NAME;
    preview.clubs = static_cast<int>(TeamRepository::instance->GetListTeamsByLeague(leagueId).size());
}

void AddRewards(MatchPreview& preview, const Teams& club, MatchKind kind) {
    const RankBonus bonus = kind == MatchKind::Daily ? RankBonus::OfDailyMatch() : RankBonus::Of(club);
    preview.rewardKind = bonus.kind;
    for (std::size_t rank = 0; rank < bonus.amounts.size(); rank++) {
        char scaled[32];
        std::snprintf(scaled, sizeof scaled, "%.7g", static_cast<double>(static_cast<float>(bonus.amounts[rank]) * club.COEFFICIENTREWARD));
        preview.rankAmounts[rank] = kind == MatchKind::Cup ? scaled : std::to_string(bonus.amounts[rank]);
    }
    if (kind == MatchKind::Daily) {
        preview.ranksReceived = Home::DailyMatch.Played ? Home::DailyMatch.Rank : 0;
        return;
    }
    const Config::Rewards source = Config::Of(kind).rewards;
    const bool paysByClub = source == Config::Rewards::Club || source == Config::Rewards::FirstWin;
    preview.offersTraining = source == Config::Rewards::EventNode ||
                             (paysByClub && std::ranges::any_of(MatchReward::TrainingRanges(club), MatchReward::IsOffered));
    if (const auto result = CampaignResultRepository::Instance->GetCampaignResultByOpponentID(club.ID))
        preview.ranksReceived = MatchPoints::OrderOf(result->RANKED);
}

void AddRankingOpponent(MatchPreview& preview) {
    const auto deck = DeckPrefers::GetDeckDataRanking();
    if (!deck) return;
    preview.clubId = deck->idclub;
    preview.name = deck->national;
    const auto formation = static_cast<std::size_t>(deck->formation);
    preview.formation = formation < FormationConfig::names.size() ? FormationConfig::names[formation] : "";
    preview.strength = deck->collectiveStrength;
    preview.teamSpirit = deck->spirit;
}

void SaveMatchDeck() {
    const DeckData deck = DeckPrefers::GetDeckData().value();
    const std::vector<int> favoured = FootballerAdapter::RandomCondition(deck.ListMain, deck.ListSub);
    DeckDataMatch match;
    match.listMain = FootballerAdapter::GetListPlayerMatch(deck.ListMain, MatchDeck::Pitch, favoured);
    match.listSub = FootballerAdapter::GetListPlayerMatch(deck.ListSub, MatchDeck::Bench, favoured);
    match.listReserves = FootballerAdapter::GetListPlayerMatch(deck.ListReserves, MatchDeck::Reserve);
    match.listRole = FootballerAdapter::GetListPlayerMatch(deck.ListRole, MatchDeck::RoleHolder);
    match.formation = deck.formationIndex;
    match.tactic = deck.tacticIndex;
    match.ListTactical = deck.listStrategy;
    match.ListValueStrategy = CoachManagerDataManager::GetListStrategy();
    match.ListValueStrategyInMatch = Zeros(10);
    DeckPrefers::SaveDeckMatch(match);
}
}  // namespace

MatchPreview MatchPreview::OfNextMatch() {
    const MatchKind kind = MatchSource::Next();
    const Config& config = Config::Of(kind);
    MatchPreview preview;
    preview.clubId = MatchSource::NextClub();
    preview.userStrength = TeamStrengthLogic::CalculatorCollectiveStrength();
    preview.userStrengthThere = TeamStrengthLogic::CalculatorCollectiveStrengthChange(preview.clubId);
    if (const auto club = TeamRepository::instance->GetTeamInDbByIndex(preview.clubId)) {
        preview.name = club->NAME;
        preview.formation = club->FORMATION;
        preview.strength =
            kind == MatchKind::TimelineEvent ? TimelineLogic::StrengthOf(*club) : StrengthOf(*club, config.strength, preview.userStrength);
        preview.teamSpirit = club->TEAMSPIRIT;
        preview.place = club->INDEX;
        if (config.namesLeague) AddLeague(preview, club->LEAGUEID);
        AddRewards(preview, *club, kind);
    }
    if (config.strength == Config::Strength::RankingDeck) AddRankingOpponent(preview);
    return preview;
}

void MatchPreparation::LoadTeamRoleEffects(Effects& effect) {
    for (const FootballerTeamRole& card : FootballerTeamRoleRepository::Instance->GetListFootballerTeamRoles())
        for (const TeamRoleEffect kind : {TeamRoleEffect::Cash, TeamRoleEffect::Condition, TeamRoleEffect::TeamSpirit}) {
            int& best = effect[static_cast<std::size_t>(kind)];
            const int level = TeamRoleLevel(card.ID, kind);
            if (level <= best) continue;
            best = level;
            if (kind == TeamRoleEffect::Condition) Home::FbIdCondition = card.ID;
        }
    Home::EffectTeamRole.assign(effect.begin(), effect.end());
}

void MatchPreparation::SetPreDataMatch() {
    constexpr std::size_t coinBonus = 3;
    Home::EffectTeamRole.resize(Effects().size());
    SaveMatchDeck();
    CompetitionPreferences::SetMatchTeamPlayStyle(CompetitionPreferences::GetTeamPlayStyle());
    Match::otherTeamId = MatchSource::NextClub();
    Match::NewMatch = Home::PlayNewMatch;
    Match::MatchBonus = Home::FeatureBuilding.size() > coinBonus ? static_cast<float>(Home::FeatureBuilding[coinBonus]) : 0;
    Match::IsHome = true;
}

bool MatchPreparation::CanBeKickOff() {
    return MatchSource::Next() == MatchKind::Ranking || ProfilePreferences::GetEnergy() >= Config::Of(MatchSource::Next()).energy;
}

MatchPreparation::Refusal MatchPreparation::Check() {
    if (MatchSource::Next() == MatchKind::Daily) {
        if (DailyMatchLogic::Today().Played) return Refusal::PlayedToday;
        if (!DailyMatchLogic::EnoughCondition()) return Refusal::Condition;
    }
    return CanBeKickOff() ? Refusal::None : Refusal::Energy;
}

MatchPreparation::Refusal MatchPreparation::GotoMatchAfterAds() {
    if (const Refusal refusal = Check(); refusal != Refusal::None) return refusal;
    const MatchKind kind = MatchSource::Next();
    Transaction transaction;
    if (kind != MatchKind::Ranking) ProfilePreferences::AddEnergy(-Config::Of(kind).energy, true);
    if (CampaignPosition::CountsAsNew(kind)) StarPassMissionClaimLogic::UpdatePlayMatchMission();
    if (kind == MatchKind::Ranking) StarPassMissionClaimLogic::UpdatePlayRankMatchMission();
    PlayerPreferFireBaseConfig::SetNumberMatch(PlayerPreferFireBaseConfig::GetNumberMatch() + 1);
    transaction.Commit();
    Preferences::Flush();
    return Refusal::None;
}

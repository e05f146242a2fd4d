/*
 * Works out what one match earns and credits it. Draw picks a source by the match kind, and that
 * source's branch fills the amounts and marks as offered what the match could have earned. Ranges
 * are drawn at random there, so the same MatchReward has to be kept for AddReward; a second Draw
 * may give other numbers. Opponent, manager level and role effects are read from the session
 * caches.
 */
#include "matchday/rules/MatchReward.h"

#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Split.h"
#include "data/competitions/MatchExhibitionRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/events/EventNewReporitory.h"
#include "data/tables/ExhibitionConfig.h"
#include "matchday/daily/DailyMatchConfig.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "state/session/LocalCachingMatch.h"
#include "state/wallet/Reward.h"

namespace {
using Match = LocalCachingMatch;
using enum MatchReward::Code;
constexpr int LeagueCoins = 100, CupAndLeagueExp = 10;

// Replaces the amount rather than adding to it, so a bonus has to come after its base amount. An
// amount of 0 still counts as offered.
void Promise(MatchReward& reward, int kind, int amount) {
    reward.offered.at(kind) = true;
    reward.amounts[kind] = amount;
}

// A win always earns the amount of rank S, whatever rank it reached.
void AddRankBonus(MatchReward& reward, const RankBonus& bonus) {
    // With 50 coins promised and amounts of 10, 20 and 30, the coins become 80.
    Promise(reward, bonus.kind, reward.amounts.at(bonus.kind) + bonus.amounts.back());
}

void DrawDaily(MatchReward& reward, bool win) {
    const DailyMatchConfig::Reward row = DailyMatchConfig::GetReward(Match::PlayerLevel.at(0));
    Promise(reward, Coins, row.coins);
    Promise(reward, UserExp, row.experience);
    if (win && LocalCachingHome::DailyMatch.Qualified == 1) AddRankBonus(reward, RankBonus::OfDailyMatch());
}

void DrawFromClub(MatchReward& reward, bool win, bool isFirstPlay) {
    const auto club = TeamRepository::GetTeamInDbByIndex(Match::otherTeamId);
    if (!club) return;
    const auto ranges = MatchReward::TrainingRanges(*club);
    // The first four codes run from 0 to 3 and index the ranges directly, so both orders must
    // agree. A loss offers training with 0, while coins and experience below are earned either
    // way.
    for (int pool = XpGk; pool <= XpFw; pool++)
        if (const std::string& range = ranges[pool]; MatchReward::IsOffered(range))
            Promise(reward, pool, win ? MatchReward::DrawIn(range) : 0);
    if (MatchReward::IsOffered(club->RWCOIN)) Promise(reward, Coins, MatchReward::DrawIn(club->RWCOIN));
    Promise(reward, UserExp, club->RWXPUSERS);
    // The bonus of a first win comes last, because the Promise for the coins above would overwrite
    // it.
    if (!isFirstPlay || !win) return;
    const RankBonus bonus = RankBonus::Of(*club);
    reward.typeRank = bonus.kind;
    AddRankBonus(reward, bonus);
    if (const int books = MatchReward::DrawIn(bonus.books)) Promise(reward, TacticBooks, books);
    if (bonus.bond) Promise(reward, Bond, bonus.bond);
}

void DrawCupRound(MatchReward& reward, bool win) {
    const auto tie = MatchExhibitionRepository::GetMatchByIDHomeAndIdAway(0, Match::otherTeamId);
    // After a loss, or without a tie, the coins are offered with 0.
    Promise(reward, Coins, win && tie ? MatchReward::GetNumberRewardCashExhibition(tie->MODE, tie->INDEXSCHEDULE) : 0);
    Promise(reward, UserExp, CupAndLeagueExp);
}

void DrawEventNode(MatchReward& reward, bool win) {
    // A loss and a missing row both fall back to a default EventNew, so the same rewards are
    // offered in every case.
    const EventNew node = win ? EventNewReporitory::GetEventNewByIDTaem(Match::otherTeamId).value_or(EventNew()) : EventNew();
    for (int pool = XpGk; pool <= XpFw; pool++) Promise(reward, pool, node.EXPPLAYER);
    Promise(reward, Coins, node.CASH);
    Promise(reward, WinterExchange, node.WINTEREXCHANGE);
}
}  // namespace

RankBonus RankBonus::Of(const Teams& club) {
    const std::vector<std::string> parts = Split(club.RWRANK, '-');
    RankBonus bonus{.books = club.RWTACTICBOOK, .bond = club.RWBOND};
    // "4-10-20-30" raises code 4, the coins, with 10, 20 and 30 for B, A and S. A text of fewer
    // than four parts keeps the default kind and zero amounts, but books and bond are already set
    // and still count.
    if (parts.size() < 4) return bonus;
    bonus.kind = ToInt32(parts[0]);
    bonus.amounts = {ToInt32(parts[1]), ToInt32(parts[2]), ToInt32(parts[3])};
    return bonus;
}

RankBonus RankBonus::OfDailyMatch() {
    const DailyMatchConfig::Reward row = DailyMatchConfig::GetReward(LocalCachingHome::PlayerLevel.at(0));
    return {.amounts = {row.B, row.A, row.S}};
}

int MatchReward::DrawIn(const std::string& range) {
    if (!IsOffered(range)) return 0;
    const auto [lowest, highest] = LocalCachingHome::ConvertNumeral(range);
    return Random("match reward").Between(lowest, highest);
}

std::array<std::string, 4> MatchReward::TrainingRanges(const Teams& club) { return {club.RWXPGK, club.RWXPDF, club.RWXPMF, club.RWXPFW}; }

// Of the team roles in the match being played.
static int WithCoinBonus(int coins) {
    const std::vector<int>& effects = LocalCachingHome::EffectTeamRole;
    const int moneyLevel = effects.empty() ? 0 : effects.front();
    // A level of 5 makes 150 out of 100 coins; without effects the factor is 1.
    return ToInt32((1 + static_cast<float>(moneyLevel) * 0.1f) * static_cast<float>(coins));
}

int MatchReward::GetNumberRewardCashExhibition(int mode, int round) {
    using Config = ExhibitionConfig;
    const std::array modes{&Config::ListRewardEasy, &Config::ListRewardNormal, &Config::ListRewardHard, &Config::ListRewardHardest,
                           &Config::ListRewardInsane};
    // The mode is an index into the lists above: 2 reads ListRewardHard.
    if (mode < 0 || mode >= std::ssize(modes)) return 0;
    return modes[mode]->at(round);
}

MatchReward MatchReward::Draw(MatchKind kind, bool win) {
    using Rewards = MatchKindConfig::Rewards;
    const Rewards source = MatchKindConfig::Of(kind).rewards;
    // Only the daily, club and first-win sources take this over; otherwise passExp stays 0 and
    // AddReward leaves the pass alone.
    const int passExp = win ? 10 : 2;
    MatchReward reward;
    switch (source) {
        case Rewards::DailyRow:
            DrawDaily(reward, win);
            reward.passExp = passExp;
            break;
        case Rewards::Club:
        case Rewards::FirstWin:
            DrawFromClub(reward, win, source == Rewards::FirstWin);
            reward.passExp = passExp;
            break;
        case Rewards::CupRound:
            DrawCupRound(reward, win);
            break;
        case Rewards::LeagueFee:
            Promise(reward, Coins, LeagueCoins);
            Promise(reward, UserExp, CupAndLeagueExp);
            break;
        case Rewards::EventNode:
            DrawEventNode(reward, win);
            break;
        case Rewards::None:
            break;
    }
    // Applied once, after the switch, so that it also raises a rank bonus paid in coins.
    reward.amounts[Coins] = WithCoinBonus(reward.amounts[Coins]);
    return reward;
}

void MatchReward::AddReward() const {
    Reward reward;
    for (int code = 0; code < Codes; code++) reward += Reward::Of(RewardKinds::OfMatchCode(code), amounts[code]);
    reward.Pay();
    if (passExp > 0) BattlePassPreferConfig::AddExpBattlePass(passExp);
}

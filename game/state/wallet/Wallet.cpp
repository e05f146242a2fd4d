/*
 * Reads and changes balances by kind, through a table that pairs each kind with the getter and
 * setter of its preference. Add reads, sums and stores, and Take is an Add of the negative amount,
 * so both go through the same setters and spending is noticed there. Neither tells the top bars:
 * the caller does that with TellTopBars once its changes are stored.
 */
#include "state/wallet/Wallet.h"

#include "base/Saturate.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/EventHubs.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"

namespace {
using enum RewardKind;
using Finance = FinancePreferConfig;

struct Pocket {
    RewardKind kind;
    int (*get)();
    void (*set)(int);
};
// The pool is a template argument because only a lambda without captures converts to a plain
// function pointer.
template <int pool>
constexpr Pocket PoolOf(RewardKind kind) {
    // AddTrainingXp takes a difference, so the setter makes one from the new total: with 300 held
    // and 450 to be set, it adds 150.
    return {kind, [] { return ProfilePreferences::GetTrainingXpById(pool); },
            [](int value) { ProfilePreferences::AddTrainingXp(pool, value - ProfilePreferences::GetTrainingXpById(pool)); }};
}
// A kind without a row here counts as 0 in Held, apart from the sums and RandomCoins handled
// there, and makes Add throw. Coins and gems are set with true, so that a falling balance counts
// for missions.
constexpr Pocket pockets[] = {
    PoolOf<0>(GK),
    PoolOf<1>(DF),
    PoolOf<2>(MF),
    PoolOf<3>(FW),
    {Coins, [] { return Finance::LoadCoinBuget(); }, [](int value) { Finance::SetCoinBudget(value, true); }},
    {Gems, [] { return Finance::LoadGemBudget(); }, [](int value) { Finance::SetGemBudget(value, true); }},
    {Standard, [] { return Finance::GetStandardContact(); }, [](int value) { Finance::SetStandardContact(value); }},
    {Silver, [] { return Finance::GetSilverContact(); }, [](int value) { Finance::SetSilverContact(value); }},
    {Gold, [] { return Finance::GetGoldContact(); }, [](int value) { Finance::SetGoldContact(value); }},
    {Platinum, [] { return Finance::GetPlatinumContact(); }, [](int value) { Finance::SetPlatinumContact(value); }},
    {WinterPoints, [] { return Finance::GetWinterPoint(); }, [](int value) { Finance::SetWinterPoint(value); }},
    {WinterExchange, [] { return Finance::GetWinterExchange(); }, [](int value) { Finance::SetWinterExchange(value); }},
    {TacticBooks, [] { return Finance::GetTacticBook(); }, [](int value) { Finance::SetTacticBook(value); }},
    {Bond, [] { return Finance::GetBondChemistry(); }, [](int value) { Finance::SetBondChemistry(value); }},
    {RankingTickets, [] { return CompetitionPreferences::GetTicketRankingMode(); },
     [](int value) { CompetitionPreferences::SetTicketRankingMode(value); }},
    {Energy, [] { return ProfilePreferences::GetEnergy(); }, [](int value) { ProfilePreferences::SetEnergy(value, false); }},
};

const Pocket* PocketOf(RewardKind kind) {
    const auto pocket = std::ranges::find(pockets, kind, &Pocket::kind);
    return pocket == std::end(pockets) ? nullptr : pocket;
}
}  // namespace

// For training experience of every position it sums the four pools: 100, 200, 50 and 0 give 350.
// Add knows no such sum and throws for AllExp and RandomExp.
int Wallet::Held(RewardKind kind) {
    if (kind == AllExp || kind == RandomExp) return Held(GK) + Held(DF) + Held(MF) + Held(FW);
    const Pocket* pocket = PocketOf(kind == RandomCoins ? Coins : kind);
    return pocket ? pocket->get() : 0;
}

void Wallet::Add(RewardKind kind, int amount) {
    const Pocket* pocket = PocketOf(kind);
    if (!pocket) throw std::invalid_argument("the wallet has no kind " + std::to_string(static_cast<int>(kind)));
    // The sum stops at the limits of int, but nothing here stops it at 0. Whoever takes must
    // compare with Held first, as Price::CanBePaid does.
    pocket->set(SaturatedSum(pocket->get(), amount));
}

// Taking 500 coins arrives in SetCoinBudget as a balance lower by 500 and is reported as spent.
void Wallet::Take(RewardKind kind, int amount) { Add(kind, -amount); }

void Wallet::TellTopBars() {
    if (FinanceEventManager::Instance) FinanceEventManager::Instance->ChangeFinance();
    if (TeamInfoEvenManager::Instance) TeamInfoEvenManager::Instance->ChangeEnergy();
}

// The level and its flag are also kept in memory, where an undone Transaction doesn't reach them.
// They are read from the preferences again before the bars are told, so that these don't show what
// was taken back.
void Wallet::Reload() {
    LocalCachingHome::PlayerLevel = ProfilePreferences::GetPlayerLevel();
    LocalCachingHome::CheckUpLv = ProfilePreferences::GetHasLevelUp() == 1;
    TellTopBars();
    if (TeamInfoEvenManager::Instance) TeamInfoEvenManager::Instance->ChangeExp();
}

/*
 * Builds rewards, adds them up and credits them. One table ties the amounts to their kinds, and
 * Of, the addition and Amounts work through it. Pay signs the players first, hands the amounts to
 * the Wallet, and gives the manager's and the star pass's experience last, by paths of their own.
 * A failure before the commit gives up what was stored.
 */
#include "state/wallet/Reward.h"

#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/Wallet.h"
#include "storage/Storage.h"

namespace {
using enum RewardKind;

struct Field {
    RewardKind kind;
    int Reward::*amount;
};
// A new amount in Reward needs a row here, or it is neither added up nor listed nor paid. The
// order is also the one in which Amounts lists and Pay credits.
constexpr Field fields[] = {{Coins, &Reward::coins},
                            {Gems, &Reward::gems},
                            {GK, &Reward::gk},
                            {DF, &Reward::df},
                            {MF, &Reward::mf},
                            {FW, &Reward::fw},
                            {Standard, &Reward::standard},
                            {Silver, &Reward::silver},
                            {Gold, &Reward::gold},
                            {Platinum, &Reward::platinum},
                            {Energy, &Reward::energy},
                            {ManagerExp, &Reward::exp},
                            {TacticBooks, &Reward::tacticBooks},
                            {Bond, &Reward::bond},
                            {WinterPoints, &Reward::winterPoints},
                            {WinterExchange, &Reward::winterExchange},
                            {RankingTickets, &Reward::rankingTickets},
                            {PassExp, &Reward::passExp}};

// Without a stored deck the cards join the squad but no reserves. The cards must already be in the
// player table, since value() throws for an id that isn't found. The deck is saved once, after the
// last card.
void JoinReserves(const std::vector<int>& cardIds) {
    auto deck = DeckPrefers::GetDeckData(1);
    if (!deck) return;
    for (const int id : cardIds) {
        const PlayersUse row = PlayerRepository::GetPlayerUseWithID(id).value();
        deck->ListReserves.push_back(PlayerFormationAdapter::ConvertToPlayerFormation(row, false));
    }
    DeckPrefers::SaveDeckData(*deck, 1);
}

// Returns card ids in the order of the players. An id that stands twice is added twice, and each
// card has its own entry in the result.
std::vector<int> Sign(const std::vector<int>& players, bool countsAsSigning) {
    std::vector<int> cardIds;
    for (const int id : players) {
        const PlayersUse player = PlayerRepository::GetPlayerWithID(id).value();
        cardIds.push_back(FootballerRepository::AddPlayerToFootballerTable(player, 1, countsAsSigning));
    }
    if (!cardIds.empty()) JoinReserves(cardIds);
    return cardIds;
}
}  // namespace

Reward Reward::Of(RewardKind kind, int amount) {
    if (kind == Player) return {.players = {amount}};
    if (kind == AllExp) return {.gk = amount, .df = amount, .mf = amount, .fw = amount};
    const auto field = std::ranges::find(fields, kind, &Field::kind);
    if (field == std::end(fields)) throw std::invalid_argument("a reward has no kind " + std::to_string(static_cast<int>(kind)));
    Reward reward;
    // Read as reward.*(field->amount): the arrow binds tighter than the member pointer.
    reward.*field->amount = amount;
    return reward;
}

Reward& Reward::operator+=(const Reward& other) {
    for (const Field& field : fields) this->*field.amount += other.*field.amount;
    // Goes over a copy, because in reward += reward the push_back would invalidate the iterators
    // of the very list being read. A reward with player 7853 then holds him twice.
    for (const int id : std::vector(other.players)) players.push_back(id);
    return *this;
}

// Amounts of 0 or less are left out, so Pay can't charge anything through a negative amount.
std::vector<std::pair<RewardKind, int>> Reward::Amounts() const {
    std::vector<std::pair<RewardKind, int>> amounts;
    for (const Field& field : fields)
        if (this->*field.amount > 0) amounts.emplace_back(field.kind, this->*field.amount);
    return amounts;
}

bool Reward::CanBePaid() const {
    return std::ranges::all_of(players, [](int id) { return PlayerRepository::GetPlayerWithID(id).has_value(); });
}

std::vector<int> Reward::Pay(bool countsAsSigning) const {
    // Tested before anything is written. Without players the test passes.
    if (!CanBePaid()) throw std::invalid_argument("a reward holds a player whom the catalogue doesn't know");
    Transaction transaction;
    const std::vector<int> cardIds = Sign(players, countsAsSigning);
    // The wallet has no pocket for these two kinds, and Wallet::Add would throw for them.
    for (const auto& [kind, amount] : Amounts())
        if (kind != ManagerExp && kind != PassExp) Wallet::Add(kind, amount);
    // These two are also remembered outside the save, so they come when nothing else can fail any more.
    if (exp > 0) LocalCachingHome::Instance->UpLevel(exp, false);
    if (passExp > 0) onPassExp.Raise(passExp);
    transaction.Commit();
    // If the caller has a Transaction of its own, the bars are told before that one commits. That
    // is why Buy calls Wallet::Reload when a purchase fails.
    Wallet::TellTopBars();
    return cardIds;
}

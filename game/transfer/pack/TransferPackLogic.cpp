/*
 * Keeps the pack's stock in the market preferences, as a limit on purchases and a list of the ids
 * still to come. The offer looks at that stock, draws one id at random into the reward and stores
 * the list without it.
 */
#include "transfer/pack/TransferPackLogic.h"

#include "base/Random.h"
#include "data/players/PlayerRepository.h"
#include "state/preferences/MarketPreferences.h"

int TransferPackLogic::PurchasesLeft() {
    // A count of 0 or less closes the pack whatever the limit says, and a negative limit reads as
    // 0.
    return MarketPreferences::GetCountPackTransfer() > 0 ? std::max(MarketPreferences::GetLimitPackTransfer(), 0) : 0;
}

// An emptied list reads as the whole pack.
std::vector<int> TransferPackLogic::PlayersLeft() { return PurchasesLeft() > 0 ? MarketPreferences::GetPlayerPackTransfer() : Ints(); }

Offer TransferPackLogic::PackOffer() {
    return {.price = Price::Gems(999),
            .inStock = [] { return PurchasesLeft() > 0; },
            .draw =
                [](Reward& reward) {
                    Ints left = PlayersLeft();
                    std::vector<PlayersUse> players = PlayerRepository::GetListPlayerByIds(left);
                    // False leaves the stored list as it was.
                    if (players.empty()) return false;
                    // Of three rows the first two can be picked; the last can be picked when his
                    // is the only row.
                    if (players.size() > 1) players.pop_back();  // he comes last
                    reward.players = {Random("transfer pack").Pick(players).ID};
                    std::erase(left, reward.players[0]);
                    MarketPreferences::SetPlayerPackTransfer(left);
                    return true;
                }};
}

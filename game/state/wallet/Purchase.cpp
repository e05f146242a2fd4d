/*
 * Carries out an offer and reports how it went. Buy runs Settle under Guard; Settle tests date,
 * stock and balance before it opens a Transaction, then draws, charges, marks and pays inside it.
 * Leaving before the commit gives up everything stored since.
 */
#include "state/wallet/Purchase.h"

#include "base/Texts.h"
#include "state/clock/CustomTimeManager.h"
#include "state/wallet/Wallet.h"
#include "storage/Storage.h"

using enum Purchase::Refusal;

// A price of 0 can be paid in any kind, even one that the wallet doesn't keep.
bool Price::CanBePaid() const { return amount <= 0 || Wallet::Held(kind) >= amount; }

static Purchase Settle(const Offer& offer) {
    if (offer.price.amount < 0) throw std::invalid_argument("a price below 0");
    if ((offer.needsDate && !CustomTimeManager::KnowsDate()) || (offer.endsWait && !CustomTimeManager::KnowsTime()))
        return {NoDate, offer.price};
    if (offer.inStock && !offer.inStock()) return {SoldOut, offer.price};
    if (!offer.price.CanBePaid()) return {TooDear, offer.price};

    Transaction transaction;
    // A copy, because draw adds to it and the offer itself must stay as it was.
    Reward reward = offer.reward;
    if ((offer.draw && !offer.draw(reward)) || !reward.CanBePaid()) return {NothingToGive, offer.price};
    if (offer.price.amount > 0) Wallet::Take(offer.price.kind, offer.price.amount);
    if (offer.mark) offer.mark();
    std::vector<int> cardIds = reward.Pay(offer.countsAsSigning);
    transaction.Commit();
    return {None, offer.price, std::move(reward), std::move(cardIds)};
}

Purchase Buy(const Offer& offer) {
    // Failed stands until Settle returns, so an exception on the way leaves a refusal without
    // reward or cards.
    Purchase purchase{Failed, offer.price};
    if (!Guard("purchase", [&] { purchase = Settle(offer); })) Wallet::Reload();
    return purchase;
}

static const char* Lack(RewardKind kind) {
    using enum RewardKind;
    if (kind == Coins) return "Not enough cash";
    if (kind == Gems) return "Not enough Gold";
    return "You can't afford this.";
}

// NothingToGive and Failed share the last text.
std::string Purchase::Notice() const {
    if (refusal == None) return {};
    return Texts::Find(refusal == NoDate    ? noDate
                       : refusal == SoldOut ? "Sold Out"
                       : refusal == TooDear ? Lack(price.kind)
                                            : "That didn't work. Nothing was taken from you.");
}

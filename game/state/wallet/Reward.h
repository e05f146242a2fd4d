// Everything that a claim, a match or a purchase gives.
//
//     const Reward reward{.coins = 500, .silver = 1, .players = {7853}};
//     Transaction transaction;
//     MarkAsClaimed();
//     reward.Pay();
//     transaction.Commit();
//     reward.Show();
#pragma once
#include <utility>
#include <vector>

#include "base/Event.h"
#include "state/wallet/RewardKinds.h"

struct Reward {
    int coins = 0, gems = 0;
    int gk = 0, df = 0, mf = 0, fw = 0;                    // training experience
    int standard = 0, silver = 0, gold = 0, platinum = 0;  // contract tickets
    int energy = 0;                                        // may rise above the cap
    int exp = 0;                                           // the manager's
    int tacticBooks = 0, bond = 0, winterPoints = 0, winterExchange = 0, rankingTickets = 0, passExp = 0;
    std::vector<int> players{};  // ids of the catalogue; one that stands twice gives two cards

    // For tables that name a kind by its code. AllExp is so much for each of the four pools; of Player the amount is his id.
    // Raises std::invalid_argument for what can't be paid: the random kinds, chapter experience, star points.
    static Reward Of(RewardKind kind, int amount);
    Reward& operator+=(const Reward& other);
    bool operator==(const Reward&) const = default;
    // What is above 0, in the order of the fields.
    std::vector<std::pair<RewardKind, int>> Amounts() const;
    bool IsEmpty() const { return players.empty() && Amounts().empty(); }
    bool CanBePaid() const;  // the catalogue knows all its players

    // Credits all of it and tells the top bars, or raises an error and changes nothing. Call it last in your Transaction.
    // Players join the squad and the reserves; the result holds the ids of their cards, which differ from a duplicate's own.
    std::vector<int> Pay(bool countsAsSigning = true) const;
    // Plays the reward animation over whatever is on screen, and changes nothing.
    void Show() const { onShow.Raise(*this); }

    static inline Event<const Reward&> onShow;
    static inline Event<int> onPassExp;  // the star pass keeps its own experience
};

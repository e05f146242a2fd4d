// Buying, all or nothing.
//
//     const Purchase purchase = Buy({.price = Price::Gems(500),
//                                    .reward = {.coins = 10000},
//                                    .inStock = [] { return !WasTakenToday(); },
//                                    .draw = [](Reward& reward) { return DrawPlayerInto(reward); },
//                                    .mark = [] { MarkAsTaken(); }});
//     if (purchase) OpenCardBattlePassScreen::Open(purchase.reward);
//     else ShowNotice(purchase.Notice());
#pragma once
#include <functional>
#include <string>

#include "state/wallet/Reward.h"

struct Price {
    RewardKind kind = RewardKind::Coins;  // anything that the wallet keeps: also tickets, energy, books
    int amount = 0;
    static Price Coins(int amount) { return {RewardKind::Coins, amount}; }
    static Price Gems(int amount) { return {RewardKind::Gems, amount}; }
    bool CanBePaid() const;
};

// Every part may be left out: without a price it is a claim, without a reward `mark` does what is bought.
struct Offer {
    Price price{};
    Reward reward{};
    std::function<bool()> inStock{};
    // Adds what chance decides to a copy of the reward; false if there is nothing to draw from. What it stores is undone with the rest.
    std::function<bool(Reward&)> draw{};
    // Stores that it was bought: keys, counters, the day's coin record. It touches no screen.
    std::function<void()> mark{};
    bool countsAsSigning = true;
    bool needsDate = false;  // it counts for a day or takes its time: nothing is begun while the date isn't known
    bool endsWait = false;   // it pays for the rest of a wait, which may be over if the clock lags behind a sleep
};

struct Purchase {
    enum class Refusal { None, NoDate, SoldOut, TooDear, NothingToGive, Failed };
    Refusal refusal = Refusal::None;
    Price price{};
    Reward reward{};             // what was paid out, with what was drawn
    std::vector<int> cardIds{};  // of its players in the squad
    explicit operator bool() const { return refusal == Refusal::None; }
    // The refusal in the player's language.
    std::string Notice() const;
    // Its key while the date isn't known, also for those who sell nothing.
    static constexpr const char* noDate = "One moment. Today's date is still being checked.";
};

// Tests stock and balance, draws, charges, marks and pays in one Transaction. An error in any step is logged and refuses the purchase.
Purchase Buy(const Offer& offer);

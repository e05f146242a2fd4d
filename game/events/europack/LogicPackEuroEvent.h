// The European pack: 23 players, each of whom can be drawn once, and a bonus card that may come with any opening.
#pragma once
#include "state/wallet/Purchase.h"

struct LogicPackEuroEvent {
    static constexpr int featured = 7964, goldOpenings = 3;
    // The bonus card's chance is one in so many, by the cards that are left, from 1.
    static constexpr std::array ratesZavo{100000, 27384, 8614, 4021, 2303, 1486, 1037, 764, 586, 464, 376, 311,
                                          262,    223,   193,  182,  165,  148,  132,  118, 112, 105, 100};

    static const std::vector<int>& All();
    static int CardsLeft();
    static int GoldOpeningsLeft();
    static int FeaturedRate();  // 0: it doesn't come with the last card
    static bool IsSuccess(int rate);

    static Offer OpenCardX1() { return Opening(1, 300); }
    static Offer OpenCardX5() { return Opening(5, 1400); }
    static Offer OpenCardByGold();  // one card for less, three times

private:
    static Offer Opening(int count, int gems);
};

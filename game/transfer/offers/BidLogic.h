// Other clubs' offers for the user's players: three at most, and six attempts a day to get one.
#pragma once
#include <optional>
#include <vector>

struct Bid {
    int player = -1, club = -1, price = -1;
    bool operator==(const Bid&) const = default;
};

struct BidLogic {
    enum class Answer { Sold, InGamePlan, Gone };

    static std::vector<Bid> Pending();  // in the order of their slots
    // Drops the offers for players who have left. Then, if an attempt is due, counts it, and makes an offer if the squad allows one.
    static void CheckTimeOffer();
    static Answer AnswerTo(const Bid& bid);  // what a yes would bring
    static Answer Accept(const Bid& bid);    // only the offer for one who is in the game plan stays
    static void Reject(const Bid& bid);

    static int GetPricePlayerOffer(int ovr, int percent);  // a rating outside the table counts as the nearest in it
    static std::optional<Bid> OfferPlayer();               // draws one; nothing is stored
};

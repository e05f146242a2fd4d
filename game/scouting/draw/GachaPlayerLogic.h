// The draws of one contract or banner.
//
//     const Purchase scouted = GachaPlayerLogic(kind, today).Scout(10);
#pragma once
#include "scouting/data/GachaConfig.h"
#include "scouting/data/GachaPools.h"
#include "state/wallet/Purchase.h"

class GachaPlayerLogic {
public:
    GachaPlayerLogic(ContactTypeEnum kind, const PoolPlayerSilverContact& today);

    // Takes the tickets, draws, and stores counters, history, mission and players: all of it or nothing.
    Purchase Scout(int quantityGacha) const;

    struct Drawn {
        int id;
        DropRatePlayerEnum playerClass;
    };
    // One player. It moves these counters on, and changes nothing else.
    Drawn Draw(TotalContactUsed::Counters& counters) const;

    static DropRatePlayerEnum GachaTypePlayerByRate(const DropRatePlayer& dropRatePlayer);
    // Which of so many banner players a lot from 0 to below the sum of the weights falls on.
    static std::size_t PlaceInBanner(const std::vector<int>& weights, std::size_t players, int lot);

private:
    int GachaPlayerIdByListQuantity(DropRatePlayerEnum playerClass) const;
    void Record(const std::vector<int>& players) const;

    const ScoutContract& contract;
    const PoolPlayerSilverContact* silver;  // none for the other kinds
    PlayerPool banner, wishlist;
};

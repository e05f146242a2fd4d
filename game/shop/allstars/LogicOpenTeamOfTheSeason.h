// The all-star team of one league: twenty players, each of whom can be drawn once.
#pragma once
#include "state/wallet/Purchase.h"
#include "storage/Preference.h"

class LogicOpenTeamOfTheSeason {
public:
    explicit LogicOpenTeamOfTheSeason(int chapter);  // 0 England, 1 Spain, 2 France, 3 Italy, 4 Germany

    const Ints& Team() const { return pool->Default(); }
    Ints Left() const { return pool->Get(); }
    int GoldOpeningsLeft() const;
    std::string PlayersLeftText() const;  // "19/20"
    std::string GoldOpeningsText() const;

    Offer OpenPackX1() const { return Draw(1, 300); }
    Offer OpenPackX5() const { return Draw(5, 1400); }
    Offer OpenCardByGold() const;  // one player for less, three times

private:
    Offer Draw(int count, int gems) const;
    std::size_t chapter;
    const Preference<Ints>* pool;
};

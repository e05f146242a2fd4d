// What all pages of the transfer market share: prices, lists of players, stored moments.
#pragma once
#include "base/time/DateTime.h"
#include "data/players/PlayerRows.h"

struct MarketLogic {
    static float GetIndexPrice(int id);  // what his condition makes of his price
    static int GetMarketValue(int id, int ovr);

    // Their rows of the catalogue by rating. Ids that it doesn't know, like the 0 of an empty slot, are left out.
    static std::vector<PlayersUse> BestFirst(const std::vector<int>& ids);
    static std::vector<int> IdsOf(const std::vector<PlayersUse>& players);
    static int GroupOf(std::string_view position);  // 1 GK, 2 DF, 3 MF, 4 FW; 0 for what is no position

    // Stored as the text of their ticks. One that is missing or can't be read is the first day of all.
    static DateTime GetMoment(const char* key);
    static void SetMoment(const char* key, DateTime moment);
};

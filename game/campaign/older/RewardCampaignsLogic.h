// What the chapter map pays, once, for beating every club of a league.
#pragma once
#include <optional>

#include "state/wallet/Purchase.h"

struct RewardCampaignsLogic {
    struct Row {
        int low, high;  // the player's rating lies between the two
        int pack;       // its picture
        int coins;      // as much experience for keepers, three times as much for each other line
        int exp;
    };
    static std::optional<Row> Of(int leagueId);  // only the leagues 1 to 33 have one
    static Reward AmountsOf(const Row& row);

    static bool IsFinished(int leagueId);
    static bool IsClaimed(int leagueId);
    static Purchase Claim(int leagueId);  // with a player from the transfer pool
};

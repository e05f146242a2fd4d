// Each ranked match costs a ticket. The user's file in the cloud counts; between two loads three preferences are the working copy.
// Nothing here may be called before the server has told the time.
#pragma once
#include "ranking/api/RankingCloud.h"
#include "state/wallet/Purchase.h"

struct RankingTicketLogic {
    static constexpr int perDay = 5, purchasesPerDay = 3, priceInGems = 20;

    static int Held();
    static int PurchasesLeft();
    static std::string Label();  // "3/5"

    static RankingFile Read();
    // Takes over what an answered read has brought. A missing file is made. False for a damaged one: then the working copy goes on.
    static bool Load(const RankingFile& file);
    // A new day fills the tickets up and allows new purchases.
    static void CheckDay();

    static Purchase BuyTickets(int count);
    // Takes one ticket, together with what `begin` stores.
    static Purchase Spend(const std::function<void()>& begin);
};

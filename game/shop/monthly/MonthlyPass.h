// The silver and the golden pass. Each is taken once, gives its bonus at once, and from the next day on a reward every day.
#pragma once
#include "state/wallet/Purchase.h"
#include "storage/Preference.h"

struct MonthlyPass {
    int type;  // 1 silver, 2 golden
    int packId;
    Price price;
    Reward bonus, daily;
    const Preference<DateTime>* lastClaim;  // absent while the pass isn't taken

    static const std::array<MonthlyPass, 2>& All();
    static const MonthlyPass& Get(int type) { return All().at(type - 1); }
    static bool IsOffered();    // one of them isn't taken yet
    static int FirstToClaim();  // its type; 0 if neither has a reward waiting

    bool IsTaken() const { return lastClaim->Has(); }
    // On a later day than the last claim; never before the clock is synchronised.
    bool CanClaim() const;
    Offer GetOffer() const;
    Purchase Claim() const;

private:
    void MarkToday() const;
};

/*
 * Sells the two passes and pays their daily rewards. Their whole state is the time in lastClaim:
 * absent means not taken, and both buying and claiming set it to now. The day of purchase thus
 * counts as claimed, and the first daily reward waits on the next date.
 */
#include "shop/monthly/MonthlyPass.h"

#include "state/clock/CustomTimeManager.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"

const std::array<MonthlyPass, 2>& MonthlyPass::All() {
    static const std::array<MonthlyPass, 2> passes{
        {{1, 56, Price::Coins(100'000), {.gems = 720, .silver = 10}, {.gems = 60}, &RewardPreferences::TimeClaimMonthlyPass1Key},
         {2, 57, Price::Coins(200'000), {.gems = 1200, .gold = 10}, {.gold = 2}, &RewardPreferences::TimeClaimMonthlyPass2Key}}};
    return passes;
}

bool MonthlyPass::IsOffered() { return !std::ranges::all_of(All(), &MonthlyPass::IsTaken); }

int MonthlyPass::FirstToClaim() {
    const auto found = std::ranges::find_if(All(), &MonthlyPass::CanClaim);
    return found == All().end() ? 0 : found->type;
}

// Dates count, not hours: after a claim at 23:50 the next is open at 00:10. IsTaken comes first so
// that an absent time isn't read.
bool MonthlyPass::CanClaim() const { return IsTaken() && lastClaim->Get().Date() < CustomTimeManager::GetCurrentTime().Date(); }

void MonthlyPass::MarkToday() const { lastClaim->Set(CustomTimeManager::GetCurrentTime()); }

// The lambdas keep this, so the pass must outlive the offer, as the static ones of All() do.
Offer MonthlyPass::GetOffer() const {
    return {.price = price, .reward = bonus, .inStock = [this] { return !IsTaken(); }, .mark = [this] { MarkToday(); }, .needsDate = true};
}

Purchase MonthlyPass::Claim() const {
    return Buy({.reward = daily, .inStock = [this] { return CanClaim(); }, .mark = [this] { MarkToday(); }, .needsDate = true});
}

static const bool hasMonthlyPassDot = Dots::Add("StoreScreen/MonthlyPasses", [] { return MonthlyPass::FirstToClaim() != 0; });

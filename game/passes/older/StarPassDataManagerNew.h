// The second star pass: a standard and a premium tab, each with its own experience, missions, and a default and a special track.
// Its season is prepared when its screen opens.
#pragma once
#include "passes/PassStrip.h"
#include "passes/StarPassRecords.h"
#include "passes/StarPassRewards.h"
#include "passes/older/DateCheckerNew.h"
#include "state/wallet/Purchase.h"

// Entry i of a track belongs to level i + 1.
struct HistoryClaimStarPassSeasonNew {
    int totalExpStandard = 0, totalExpPremium = 0;
    HistoryClaimPackStarPass defaultStandard, defaultPremium, StandardHistory, PremiumHistory;
    int currentMonth = 10;
    RECORD(HistoryClaimStarPassSeasonNew, totalExpStandard, totalExpPremium, defaultStandard, defaultPremium, StandardHistory,
           PremiumHistory, currentMonth)

    int& TotalExp(int tab) { return tab == 0 ? totalExpStandard : totalExpPremium; }
    std::array<HistoryClaimPackStarPass*, 4> Packs() { return {&defaultStandard, &StandardHistory, &defaultPremium, &PremiumHistory}; }
};

class StarPassDataManagerNew : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<StarPassDataManagerNew> Instance;
    Ref<DateCheckerNew> dateChecker;
    enum Tab { Standard, Premium };
    enum Track { Default, Special };

    // Brings season, week and day up to the clock. Does nothing before it is synchronised.
    void InitDataOnStart();
    bool CompletedInit() const { return season.has_value(); }
    DateTime END_DAY() const;
    static HistoryClaimStarPassSeasonNew HISTORY_CLAIM_STAR_PASS_SEASON();

    PassStrip Strip(int tab) const;
    // Each is all or nothing.
    Purchase ClaimLevel(int tab, int track, int index) const;
    static Purchase BuyLevels(int tab, int levels);
    static int ClaimMission(int id);  // the experience that its first waiting stage paid to its tab; 0 if none waited

private:
    std::optional<DateTime> season;                // its first day
    std::array<RewardStarPassTypePack, 4> tracks;  // in the order of the history's packs
    REFLECTED
};

// The contracts and banners: what each costs, how it draws and where it keeps its counts.
#pragma once
#include "scouting/data/GachaRecords.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/RewardKinds.h"

// Platinum tickets can be held, but nothing is drawn with them.
enum class ContactTypeEnum {
    Standard_Contact,
    Silver_Contact,
    Gold_Contact,
    Banner_Contact,
    Banner_Legend_1,
    Banner_Legend_2,
    Platinum_Contact
};

struct DropRatePlayer {
    double NormalPlayerRate = 0, ProPlayerRate = 0, StarPlayerRate = 0, SuperStarPlayerRate = 0;
};

struct ScoutContract {
    const char* name;  // in the events of the analytics
    RewardKind ticket;
    int gemsForTicket;
    DropRatePlayer rates;
    TotalContactUsed::Counters TotalContactUsed::*counters;
    HistoryRecentGacha::List HistoryRecentGacha::*history;
    AdQuotas::Quota adQuota = nullptr;
    int superStarAt = 0;         // the draw on which one is certain; 0: nothing ever is
    bool alsoLater = false;      // and on each one after it
    std::vector<int> banner{};   // its only Super Stars
    std::vector<int> weights{};  // of those, from the best down

    bool HasGuarantees() const { return superStarAt > 0; }
    bool IsBanner() const { return !banner.empty(); }
};

namespace GachaConfig {
constexpr int starAt = 10;  // the draw on which a Star is certain
constexpr int CostOf(int players) { return players == 10 ? 9 : players; }
const ScoutContract& Of(ContactTypeEnum kind);  // raises std::out_of_range for Platinum
}  // namespace GachaConfig

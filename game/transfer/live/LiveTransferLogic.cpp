/*
 * Draws the live list, stores it and makes the offers for it. The stored moment of the next reset
 * tells IsDue when to draw again. Redraw replaces the list, and Reset adds the daily mission and
 * sorts the ids. Purchases move an id from one stored list to the other. These methods change
 * stored data only, so a page has to show the result itself.
 */
#include "transfer/live/LiveTransferLogic.h"

#include "base/Random.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/pools/TransferPool8Repository.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/MarketPreferences.h"
#include "state/wallet/AdQuotas.h"
#include "storage/Storage.h"
#include "transfer/MarketLogic.h"

namespace {

constexpr const char* nextResetKey = "TimeNextReset";

struct Band {
    int lowest, highest;  // ratings, both included
};
// The bands overlap, so a player rated 79 fits three of them.
constexpr std::array<Band, 7> bands{{{70, 74}, {75, 79}, {78, 80}, {79, 81}, {80, 90}, {81, 90}, {82, 90}}};

struct Group {
    std::vector<std::string_view> positions;
    std::array<int, 7> counts;  // players from each band
};
// The counts add up to 11, 11, 11 and 5, which makes 38.
const std::array<Group, 4> groups{{{{"CB", "RB", "LB"}, {3, 4, 2, 1, 0, 1, 0}},
                                   {{"CF", "LWF", "RWF", "SS"}, {3, 4, 2, 1, 0, 0, 1}},
                                   {{"AMF", "CMF", "DMF", "RMF", "LMF"}, {3, 4, 2, 1, 0, 0, 1}},
                                   {{"GK"}, {2, 1, 1, 0, 1, 0, 0}}}};

}  // namespace

// At 09:59:55 the moment ten seconds on is past 10:00, so the answer is 22:00. From 21:59:50 it is
// 10:00 of the next day, 34 hours after midnight.
DateTime LiveTransferLogic::GetNextTimeToReset(DateTime now) {
    const DateTime soon = now.AddSeconds(10), today = now.Date();
    for (const int hour : {10, 22})
        if (soon < today.AddHours(hour)) return today.AddHours(hour);
    return today.AddHours(24 + 10);
}

std::vector<int> LiveTransferLogic::Draw(const std::vector<TransferPool8Use>& pool) {
    RandomStream& chance = Random("live transfers");
    std::vector<int> drawn;
    for (const Group& group : groups) {
        std::vector<const TransferPool8Use*> candidates;
        for (const TransferPool8Use& player : pool)
            if (std::ranges::find(group.positions, player.POSITION) != group.positions.end()) candidates.push_back(&player);
        for (std::size_t band = 0; band < bands.size(); band++)
            for (int i = 0; i < group.counts[band] && !candidates.empty(); i++) {
                std::vector<const TransferPool8Use*> inBand;
                std::ranges::copy_if(candidates, std::back_inserter(inBand), [&](const TransferPool8Use* player) {
                    return player->OVR >= bands[band].lowest && player->OVR <= bands[band].highest;
                });
                // If nobody fits the band, anyone left in the group will do, so the count is still
                // met. That may use up a player whom a later band would have wanted.
                const TransferPool8Use* const pick = chance.Pick(inBand.empty() ? candidates : inBand);
                drawn.push_back(pick->ID);
                // Keeps him from being drawn again through an overlapping band.
                std::erase(candidates, pick);
            }
    }
    return drawn;
}

DateTime LiveTransferLogic::NextReset() { return MarketLogic::GetMoment(nextResetKey); }

bool LiveTransferLogic::IsDue() {
    if (!CustomTimeManager::IsSynchronised()) return false;
    const double ahead = (NextReset() - CustomTimeManager::GetCurrentTime()).TotalSeconds();
    // A missing moment lies far in the past and is due. The upper limit is the longest regular
    // wait: a list drawn at 09:59:50 is stored for 22:00, 12 hours and 10 seconds ahead. The ten
    // seconds exceed the 2 here, so a list redrawn just before the hour isn't due again at once.
    return ahead <= 2 || ahead > 12 * 3600 + 10;
}

void LiveTransferLogic::Redraw() {
    Transaction transaction;
    // Without a synchronised clock the old moment stays, though the list is new.
    if (CustomTimeManager::IsSynchronised()) MarketLogic::SetMoment(nextResetKey, GetNextTimeToReset(CustomTimeManager::GetCurrentTime()));
    MarketPreferences::SetTransferLiveDeActive({});
    MarketPreferences::SetTransferLiveCanBuy(Draw(TransferPool8Repository::GetListTransferPlayerPool8()));
    // Tells LiveTransferMgr::OnStart that a list exists.
    MarketPreferences::SetResetTransferLive(1);
    transaction.Commit();
}

void LiveTransferLogic::Reset() {
    Transaction transaction;
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::MarketRefreshes, 1);
    Redraw();
    // Stores the ids again in order of rating, without those the catalogue doesn't know.
    MarketPreferences::SetTransferLiveCanBuy(MarketLogic::IdsOf(ForSale()));
    transaction.Commit();
}

std::vector<PlayersUse> LiveTransferLogic::ForSale() { return MarketLogic::BestFirst(MarketPreferences::GetTransferLiveCanBuy()); }

Offer LiveTransferLogic::OfferOf(const PlayersUse& player) {
    const int id = player.ID;
    return {.price = Price::Coins(MarketLogic::GetMarketValue(id, player.OVR)),
            .reward = {.players = {id}},
            .inStock = [id] { return std::ranges::count(MarketPreferences::GetTransferLiveCanBuy(), id) > 0; },
            .mark =
                [id] {
                    // Read afresh at the purchase, since the list may have changed after the offer
                    // was made.
                    Ints left = MarketPreferences::GetTransferLiveCanBuy(), sold = MarketPreferences::GetTransferLiveDeActive();
                    std::erase(left, id);
                    sold.push_back(id);
                    MarketPreferences::SetTransferLiveCanBuy(left);
                    MarketPreferences::SetTransferLiveDeActive(sold);
                }};
}

int LiveTransferLogic::RedrawsLeft() {
    const QuantityDailyAds left = AdQuotas::Today();
    // One less than the sum of both counters: 1 and 3 give 3, while 0 and 1 give 0, so the last
    // one for gems is open only if the advertisement wasn't used.
    return std::max(left.Transfer + left.ResetTransferByGold - 1, 0);
}

bool LiveTransferLogic::AllowsAdvertisement() { return AdQuotas::Allow(&QuantityDailyAds::Transfer) && RedrawsLeft() > 0; }

bool LiveTransferLogic::ResetForAdvertisement() {
    if (!AllowsAdvertisement()) return false;
    Transaction transaction;
    AdQuotas::Spend(&QuantityDailyAds::Transfer);
    Reset();
    transaction.Commit();
    return true;
}

Offer LiveTransferLogic::RedrawOffer() {
    const int counter = AdQuotas::Today().ResetTransferByGold;
    // The price is fixed when the offer is made, while stock is looked up later. Make a new offer
    // after each redraw, or the old price stays.
    return {.price = Price::Gems(counter == 3   ? 50
                                 : counter == 2 ? 100
                                                : 200),
            .inStock = [] { return RedrawsLeft() > 0; },
            .mark =
                [] {
                    AdQuotas::Spend(&QuantityDailyAds::ResetTransferByGold);
                    Reset();
                },
            .needsDate = true};
}

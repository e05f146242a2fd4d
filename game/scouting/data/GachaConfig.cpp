/*
 * Holds the fixed table of contracts and banners that the draws go by. Each row names its price,
 * rates and guarantee, and points to the members of the saved records where its counters and
 * history are kept, so one piece of drawing code serves all rows. The Gold contract and the
 * banners take the same ticket but count separately.
 */
#include "scouting/data/GachaConfig.h"

namespace {
using Used = TotalContactUsed;
using History = HistoryRecentGacha;

// The rates needn't add up to 1: the draw rounds each to thousandths and takes a lot from their
// sum, here 687 + 268 + 39 + 5 = 999.
constexpr DropRatePlayer LIST_RATE_STANDARD_CONTACT{0.68699999, 0.26799999, 0.039399999, 0.004999999};
constexpr DropRatePlayer LIST_RATE_SILVER_CONTACT{0, 0.958499999, 0.0299999999, 0.0071999999};
constexpr DropRatePlayer LIST_RATE_GOLD_CONTACT{0, 0.851999999, 0.119999999, 0.0279999999};
constexpr DropRatePlayer LIST_RATE_GOLD_CONTACT_BANNER = LIST_RATE_GOLD_CONTACT;

// clang-format off
const std::array<ScoutContract, 6> contracts{{
    {"Standard", RewardKind::Standard, 80, LIST_RATE_STANDARD_CONTACT, &Used::StandardContact, &History::ListHistoryStandard,
     &QuantityDailyAds::GachaStandard},
    {"Silver", RewardKind::Silver, 120, LIST_RATE_SILVER_CONTACT, &Used::SilverContact, &History::ListHistorySilver,
     &QuantityDailyAds::GachaSilver, 60, true},
    {"Gold", RewardKind::Gold, 240, LIST_RATE_GOLD_CONTACT, &Used::GoldContact, &History::ListHistoryGold,
     &QuantityDailyAds::GachaGold, 50, false},
    {"Banner", RewardKind::Gold, 240, LIST_RATE_GOLD_CONTACT_BANNER, &Used::BannerContact, &History::ListHistoryBanner,
     &QuantityDailyAds::GachaGold, 40, true, {8401, 7802, 7861, 7920, 7801, 7834}, {167, 167, 167, 167, 167, 167}},
    {"Banner_Legend1", RewardKind::Gold, 240, LIST_RATE_GOLD_CONTACT_BANNER, &Used::BannerContactLegend1, &History::ListHistoryBannerLegend1,
     nullptr, 40, true, {8424, 8425, 8426, 7919, 8410, 8004}, {167, 167, 167, 167, 167, 167}},
    // One weight more than players: it falls to the last of them.
    {"Banner_Legend2", RewardKind::Gold, 240, LIST_RATE_GOLD_CONTACT_BANNER, &Used::BannerContactLegend2, &History::ListHistoryBannerLegend2,
     nullptr, 50, false, {8398, 8399, 7648, 7643, 8407, 8404}, {10, 165, 165, 165, 165, 165, 165}}}};
// clang-format on
}  // namespace

// The enum's value is the index, so the rows must stay in the order of ContactTypeEnum.
const ScoutContract& GachaConfig::Of(ContactTypeEnum kind) { return contracts.at(static_cast<std::size_t>(kind)); }

/*
 * Lists the packs of the week or the month with a countdown to the end of the period. Refresh
 * reads how many of each are left, sorts the sold-out ones to the back, and fills the cards in
 * that order. A tap passes on the pack's place in the original list, not its place on the shelf.
 */
#include "shop/store/panels/WeeklyPackPanel.h"

#include <numeric>

#include "base/Figures.h"
#include "base/Texts.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/sound/SoundMaster.h"
#include "shop/offers/OfferCard.h"
#include "shop/offers/WeeklyAndMonthly.h"
#include "shop/store/PopupStore.h"
#include "state/clock/CustomTimeManager.h"

COMPONENT(WeeklyPackPanel, OfferShelf, FIELDS(timeRemainText) OPTIONAL(isMonthly))

// The best thing in it, in front of coins.
static std::vector<std::string> HeapOf(const WeeklyAndMonthlyRewardModel& pack) {
    if (pack.Price == 0) return {"icons/gift"};
    // Without fw the last entry of Amounts counts as the best. A pack with a price must therefore
    // hold something, as back() needs a list that isn't empty.
    const RewardKind best = pack.contents.fw > 0 ? RewardKind::AllExp : pack.contents.Amounts().back().first;
    return {RewardIcon(best).Name(), "icons/coin", "icons/coin"};
}

static void OnSoldOut() {
    SoundMaster::SoundClick();
    PopupStore::ShowNotice("Sold Out");
}

static std::string BonusOf(const WeeklyAndMonthlyRewardModel& pack) {
    const std::string bonus = pack.BonusString;
    // Only a bonus that ends in a percent sign is formatted: \"50%\" goes to Percent as \"50\",
    // and other words stay as they are. An empty bonus passes through unchanged.
    return bonus.ends_with('%') ? Percent(bonus.substr(0, bonus.size() - 1)) : bonus;
}

void WeeklyPackPanel::Refresh() {
    const auto list = isMonthly ? WeeklyAndMonthly::Monthly : WeeklyAndMonthly::Weekly;
    const auto& packs = WeeklyAndMonthly::Packs(list);
    const std::vector<int> left = WeeklyAndMonthly::Left(list);
    timeRemainText->Start(WeeklyAndMonthly::End(list, CustomTimeManager::GetCurrentTime()));

    std::vector<std::size_t> order(packs.size());
    std::iota(order.begin(), order.end(), 0);
    // The partition is stable, so packs keep their order within both halves: with 0, 2 and 1 left,
    // the order becomes 1, 2, 0.
    std::ranges::stable_partition(order, [&](std::size_t i) { return left[i] > 0; });
    for (int place = 0; const std::size_t i : order) {
        const bool isLeft = left[i] > 0;
        // place counts cards while i still names the pack, and the two differ as soon as something
        // is sold out.
        OfferCard& offer = Card(place++);
        offer.Show({.name = packs[i].NamePack,
                    .pictures = HeapOf(packs[i]),
                    .contents = packs[i].contents,
                    .bonus = BonusOf(packs[i]),
                    .limit = Texts::Find("Limit:") + " " + std::to_string(left[i]),
                    .isSoldOut = !isLeft,
                    .hasDot = isLeft && packs[i].Price == 0});
        // The values are copied, as the loop's locals are gone when the card is tapped. They hold
        // until the next Refresh sets them anew. A sold-out card still answers, but with a notice.
        offer.Opens(Price::Gems(packs[i].Price),
                    [=] { isLeft ? PopupStore::Instance->ActivePopupWeeklyMonthly(list, static_cast<int>(i)) : OnSoldOut(); });
    }
}

/*
 * Holds the shop's fixed offers and sells them against stored allowances. An Item's shelf picks
 * the list and its slot the entry in it; Left reads that entry, and Take checks it, passes price
 * and reward to Buy, and supplies the step that lowers it.
 */
#include "events/timeline/shop/EventShop.h"

#include "events/timeline/TimelineLogic.h"
#include "services/Services.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/session/Dots.h"
#include "state/wallet/AdQuotas.h"

using namespace EventShop;

static Price Exchange(int amount) { return {RewardKind::WinterExchange, amount}; }

static const Preference<Ints>& AllowancesOf(Shelf shelf) {
    using Stored = PlayerPreferConfigNew;
    // Stands in the order of Shelf, whose value is the index: Resources is 2 and picks the third
    // list.
    return *std::array{&Stored::LimitFree_EventKey, &Stored::LimitWinterPoint_Exchange_EventKey, &Stored::LimitResource_EventKey,
                       &Stored::LimitPlayer_EventKey, &Stored::LimitContact_EventKey}
                .at(shelf);
}

const std::vector<Item>& EventShop::All() {
    // Built once and kept, so references to the entries stay valid. The three packs must stay
    // first and in Pack's order, because PackOf uses the Pack value as an index here. A new slot
    // also needs an entry in its shelf's allowances, which Left reads with at().
    static const std::vector<Item> items{
        {Packs, OncePack, "Winter gift", {}, {.coins = 500, .winterPoints = 50, .winterExchange = 50}, "Claim_Free_Pack"},
        {Packs, AdPack, "Video pack", {}, {.coins = 350, .winterPoints = 20, .winterExchange = 10}, "Watch_Daily_Pack"},
        {Packs, DailyPack, "Daily gift", {}, {.winterPoints = 20}, "Claim_Daily_Free_Pack"},
        {Currencies, 0, "Winter Point", Price::Gems(10), {.winterPoints = 15}, "Exchange_Winter_Point"},
        {Currencies, 1, "Winter Exchange", Price::Gems(10), {.winterExchange = 10}, "Exchange_Winter_Exchange"},
        {Resources, 0, "Cash", Exchange(60), {.coins = 1000}, "Exchange_Cash"},
        {Resources, 1, "FW EXP", Exchange(60), {.fw = 10}, "Exchange_FWEXP"},
        {Resources, 2, "MF EXP", Exchange(60), {.mf = 10}, "Exchange_MFEXP"},
        {Resources, 3, "DF EXP", Exchange(60), {.df = 10}, "Exchange_DFEXP"},
        {Resources, 4, "GK EXP", Exchange(60), {.gk = 10}, "Exchange_GKEXP"},
        {Players, 0, "Event Player", Exchange(8000), {.players = {8399}}, "Exchange_Corin_Vadell"},
        {Players, 1, "Event Player", Exchange(8000), {.players = {8400}}, "Exchange_Elio_Brandt"},
        {Contracts, 0, "Standard contract", Exchange(480), {.standard = 1}, "Exchange_Standard"},
        {Contracts, 1, "Silver contract", Exchange(720), {.silver = 1}, "Exchange_Silver_Contact"},
        {Contracts, 2, "Gold contract", Exchange(1440), {.gold = 1}, "Exchange_Gold_Contact"},
    };
    return items;
}

const Item& EventShop::PackOf(Pack pack) { return All().at(pack); }

int EventShop::Left(const Item& item) {
    // Compares the reward with one that has the same winter points and nothing else. The daily
    // gift, 20 points alone, is equal and so is of use only while NeedsPoints holds; the winter
    // gift adds 500 coins and differs. An offer of no use counts as sold out, whatever its
    // allowance.
    const bool bringsMore = item.reward != Reward{.winterPoints = item.reward.winterPoints};
    const bool isOfUse = bringsMore || TimelineLogic::NeedsPoints();
    return isOfUse ? AllowancesOf(item.shelf).Get().at(item.slot) : 0;
}

bool EventShop::HasPack(Pack pack) { return Left(PackOf(pack)) > 0 && (pack != AdPack || AdQuotas::Allow()); }

Purchase EventShop::Take(const Item& item, int amount) {
    // Recognised by address, so callers have to pass the entry of All() itself, not a copy.
    const bool needsView = &item == &PackOf(AdPack);
    if (amount < 1 || amount > Left(item) || (needsView && !AdQuotas::Allow())) return {Purchase::Refusal::SoldOut};
    // Three lots of cash at 60 cost 180, and the loop below adds up 3000 coins.
    Offer offer{.price = {item.price.kind, item.price.amount * amount}, .countsAsSigning = false};
    for (int i = 0; i < amount; i++) offer.reward += item.reward;
    // Reads and writes the whole list so that the shelf's other slots keep their values. It
    // captures locals by reference, so it is valid just while Take runs.
    offer.mark = [&] {
        Ints left = AllowancesOf(item.shelf).Get();
        left.at(item.slot) -= amount;
        AllowancesOf(item.shelf).Set(left);
        if (needsView) AdQuotas::Spend();
    };
    const Purchase purchase = Buy(offer);
    // One event is sent for a purchase, whatever the amount.
    if (purchase) Analytics::Get().Send(item.event);
    return purchase;
}

// Registered during static initialisation; the video pack has a path of its own, apart from the
// two gifts that need no view.
static const bool hasEventShopDots =
    Dots::Add("EventNewScreen/EventShop/EventGifts", [] { return HasPack(OncePack) || HasPack(DailyPack); }) &&
    Dots::Add("EventNewScreen/EventShop/EventVideoPack", [] { return HasPack(AdPack); });

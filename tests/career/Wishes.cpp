// What he spends his gems on: he saves for one wish after the other, and each brings him a player.
#include "events/europack/LogicPackEuroEvent.h"
#include "shop/allstars/LogicOpenTeamOfTheSeason.h"
#include "shop/packs/PackConfig.h"
#include "state/session/HubGates.h"
#include "tests/career/Cards.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"
#include "transfer/agents/AgentLogic.h"
#include "transfer/pack/TransferPackLogic.h"

using namespace Hands;

namespace {

// The name is also the key in the diary by which a wish counts as fulfilled, so two wishes must
// not share one. A wish that isn't open is passed over and not waited for.
struct Wish {
    std::string name;
    Price price;
    std::function<void()> buy;  // from the hub
    bool isOpen = true;
};

void BuyPack(const Pack& pack) {
    Enter("StoreScreen");
    // The "Welcome packs" button serves as the sign that the tab is unfolded.
    if (!Find("Welcome packs")) OpenStoreTab("Limited");
    if (!Find("Welcome packs")) OpenStoreTab("Limited");  // the tab folds and unfolds
    if (pack.stock == Pack::Stock::Starter) {
        Tap("Starter packs");
        Enter(pack.name, "StarterScreen");
        Tap("btnOffer");
        Tap("btnOpen");
    } else {
        Tap(pack.stock == Pack::Stock::Cards ? "Bundles" : "Welcome packs");
        Tap(pack.name);
        Tap("BuyOne");
    }
}

void HireAgent(int tier) {
    Enter("TransferMarketScreen");
    OpenMarketTab("Agents");
    // Relies on one button for each agent in the order of the tiers; a tier without a button
    // throws.
    Tap(All("btnHandle").at(tier));
    Tap("Continue");
}

void OpenTransferPack() {
    Enter("TransferMarketScreen");
    Tap("Pack");
    Tap("btnBuy");
}

void DrawAllStar() {
    Enter("StoreScreen");
    OpenStoreTab("All-stars");
    Enter("Choose a league", "TeamOfTheSeasonScreen");
    Tap("ClickBuyGold");
    Tap("btnBuy");
}

void DrawEuropean() {
    Enter("EventNewScreen");
    Enter("European pack", "EuroPackScreen");
    Tap("ClickBuyGold");
    Tap("btnBuy");
}

Wish OfPack(int id) {
    const Pack& pack = PackConfig::Get(id);
    // The pack is captured by reference, so PackConfig must keep it for as long as the wish is in
    // use.
    return {pack.name, pack.price, [&pack] { BuyPack(pack); }};
}

Wish OfAgent(int tier) {
    return {"agent " + std::to_string(tier + 1), AgentLogic::OfferOf(tier).price, [tier] { HireAgent(tier); },
            HubGates::IsOpen(HubGates::Transfers)};
}

// Returns the first open wish that the diary doesn't know, whether or not he can pay for it. The
// order of the list is thus the order of buying.
std::optional<Wish> NextWish() {
    const Wish allStar{"all-star pack", LogicOpenTeamOfTheSeason(0).OpenCardByGold().price, DrawAllStar};
    const Wish european{"European pack", LogicPackEuroEvent::OpenCardByGold().price, DrawEuropean, ManagerLevel() >= eventLevel};
    const Wish transferPack{"transfer pack", TransferPackLogic::PackOffer().price, OpenTransferPack, HubGates::IsOpen(HubGates::Transfers)};
    // The welcome packs and what costs as little, the starter packs, then the dearer things and a bundle.
    for (const Wish& wish : {OfPack(11), OfPack(12), OfAgent(0), allStar, european, OfPack(13), OfPack(14), OfPack(15), OfPack(8),
                             OfPack(9), OfPack(10), transferPack, OfAgent(1), OfPack(16), OfAgent(2)})
        if (wish.isOpen && !Diary::HasDone(wish.name)) return wish;
    // Empty once each wish is either fulfilled or not open yet; Scouting then feels free to spend
    // gems.
    return {};
}

}  // namespace

bool HasWishes() { return NextWish().has_value(); }

void Errands::Wishes() {
    // Stops at the first wish that he can't pay for, even if a later one costs less. That is how
    // he saves.
    for (auto wish = NextWish(); wish && wish->price.CanBePaid(); wish = NextWish()) {
        const int gems = Held(RewardKind::Gems), squad = Cards::SquadSize();
        wish->buy();
        // With 1,000 gems and a price of 300 exactly 700 must be left, and the squad must have
        // changed in size. This holds only for wishes that are priced in gems and bring a player.
        if (Held(RewardKind::Gems) != gems - wish->price.amount || Cards::SquadSize() == squad) throw Stuck(wish->name + " wasn't sold");
        // Must be noted before the next NextWish, which would otherwise return the same wish and
        // buy it twice.
        Diary::Did(wish->name);
        // Each purchase starts from a button of the hub.
        GoHome();
    }
}

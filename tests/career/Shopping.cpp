#include <ranges>

#include "buildings/BuildingLogic.h"
#include "shell/hub/HubBadges.h"
#include "shell/hub/HubGates.h"
#include "shop/ads/AdsReward.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/offers/OfferCard.h"
#include "shop/offers/WeeklyAndMonthly.h"
#include "shop/packs/PackConfig.h"
#include "shop/packs/PackLogic.h"
#include "tests/career/Cards.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"
#include "transfer/MarketLogic.h"
#include "transfer/cards/CardTransfers.h"
#include "transfer/live/LiveTransferLogic.h"
#include "transfer/offers/BidLogic.h"

using namespace Hands;

static void OpenTab(const char* tab) {
    Tap(tab, Last("tabColumn"));
    Wait(0.3);
}

static void TakeFreePacks() {
    if (PackConfig::Free().Left() > 0) {
        OpenTab("Daily");
        Tap("PurchaseFreePack");
        Dismiss();
        Diary::Did("free pack");
    }
    for (const auto& [list, tab] : {std::pair{WeeklyAndMonthly::Weekly, "Weekly"}, {WeeklyAndMonthly::Monthly, "Monthly"}}) {
        if (!WeeklyAndMonthly::HasFreePack(list)) continue;
        OpenTab(tab);
        Tap("btnFree");
        Tap("OnPurchase");
        Dismiss();
        Diary::Did("free pack");
    }
}

static void WatchStoreAdvertisements() {
    OpenTab("Ads");
    for (const AdsReward& offer : AdsReward::All() | std::views::reverse)
        for (int watched = 0; offer.IsAllowed(); watched++) {
            if (watched == 6) throw Stuck("the advertisements have no end");
            if (!Find("ShowAds")) Tap(With<OfferCard>([&](OfferCard& card) { return !All(offer.name, card.object()).empty(); }));
            Tap("ShowAds");
            Dismiss();
            Diary::Did("advertisement");
            if (!offer.IsAllowed() && Find("ShowAds")) Back();
        }
}

// Gems go into the welcome packs, then into the starter packs, and after those into scouting.
static const Pack* NextPackToBuy() {
    for (const int id : {11, 12, 13, 14, 15, 8, 9, 10})
        if (const Pack& pack = PackConfig::Get(id); pack.Left() > 0) return &pack;
    return nullptr;
}

static void BuyPack(const Pack& pack) {
    if (!Find("Welcome packs")) OpenTab("Limited");
    if (!Find("Welcome packs")) OpenTab("Limited");  // the tab folds and unfolds
    if (pack.stock == Pack::Stock::Starter) {
        Tap("Starter packs");
        Enter(pack.name, "StarterScreen");
        Tap("btnOffer");
        Tap("btnOpen");
    } else {
        Tap("Welcome packs");
        Tap(pack.name);
        Tap("BuyOne");
    }
    LeaveFor("StoreScreen");
    if (pack.Left() > 0) throw Stuck(pack.name + " wasn't sold");
    Diary::Did(pack.stock == Pack::Stock::Starter ? "starter pack" : "welcome pack");
}

void Errands::FreeRewards() {
    if (Diary::DidToday("free reward")) return;
    Enter("OnOpen", "FreeRewardScreen");
    Tap("btnGift");
    Wait(2);
    Dismiss();
    Diary::Did("free reward");
}

void Errands::Store() {
    const auto isDue = [](const MonthlyPass& pass) { return !pass.IsTaken() && pass.price.CanBePaid(); };
    const auto canBuyPack = [] { return NextPackToBuy() && NextPackToBuy()->price.CanBePaid(); };
    if (!HubBadges::Store() && !canBuyPack() && std::ranges::none_of(MonthlyPass::All(), isDue)) return;
    Enter(HubButton::STORE, "StoreScreen");
    TakeFreePacks();
    OpenTab("Campaign pass");
    if (const int claimed = TapEach("Claim")) Diary::Did("campaign pass", claimed);
    OpenTab("Monthly pass");
    for (const MonthlyPass& pass : MonthlyPass::All()) {
        if (pass.CanClaim()) Tap(pass.type == 1 ? "ClickClaimSilver" : "CLickClaimGolden");
        if (!isDue(pass)) continue;
        Tap(All("listBtnTake").front());
        Dismiss();
        Diary::Did("monthly pass " + std::to_string(pass.type));
    }
    if (HubBadges::Store()) WatchStoreAdvertisements();
    while (canBuyPack()) BuyPack(*NextPackToBuy());
}

void Errands::Scouting() {
    using enum RewardKind;
    const bool buysTickets = !NextPackToBuy() && Held(Gems) >= 2500;
    if (!buysTickets && Held(Standard) + Held(Silver) + Held(Gold) == 0) return;
    Enter("tileScouting", "GachaScreen");
    for (const auto& [kind, tab] : {std::pair{Standard, "tabStandard"}, {Silver, "tabSilver"}, {Gold, "tabGold"}}) {
        if (Held(kind) > 0 || kind == Gold) Tap(tab);
        if (kind == Gold && buysTickets && Held(Gold) < 10) {
            Tap("OnScoutX10");
            Tap("OnClickConfirmButton");
            Dismiss();
        }
        while (const int tickets = Held(kind)) {
            Tap(tickets >= 10 ? "OnScoutX10" : "OnScoutX1");
            Expect("OpenCardBattlePassScreen");
            Dismiss();
            Diary::Did("scouting", tickets - Held(kind));
        }
    }
}

// The best whom he can pay, if he promises clearly more than one of his group.
static std::optional<PlayersUse> BestSigning() {
    const std::vector<Footballer> starters = Cards::Prospects(SpareCoins() > 200'000 ? 2 : 1);
    for (const PlayersUse& player : LiveTransferLogic::ForSale()) {
        const auto isWeaker = [&](const Footballer& starter) {
            return MarketLogic::GroupOf(starter.POSITION) == MarketLogic::GroupOf(player.POSITION) &&
                   Cards::Promise(starter) + 3 <= Cards::Promise(player);
        };
        if (LiveTransferLogic::OfferOf(player).price.amount <= SpareCoins() && std::ranges::any_of(starters, isWeaker)) return player;
    }
    return {};
}

static void AnswerOffers() {
    Tap("ShowOffers");
    Wait(0.5);
    while (!BidLogic::Pending().empty()) {
        const std::vector<Footballer> spares = Cards::Spares();
        const bool sells = std::ranges::count(spares, BidLogic::Pending().front().player, &Footballer::ID) > 0;
        Last("btnAccept");
        Tap(All(sells ? "btnAccept" : "btnReject").front());
        Tap("ClickOke");
        Diary::Did(sells ? "offer accepted" : "offer rejected");
    }
    Back();
}

void Errands::Market() {
    if (!HubGates::IsOpen(HubGates::Transfers)) return;
    Enter(HubButton::DT_TRANSFERMARKETNEWS, "TransferMarketScreen");
    if (!BestSigning() && LiveTransferLogic::AllowsAdvertisement()) {
        Tap("OnClickResetByAdsButton");
        Wait(4);
        Diary::Did("new transfer list");
    }
    if (const auto player = BestSigning()) {
        TapEntry([&] { return With<CardTransfers>([&](const auto& row) { return row.GetData().ID == player->ID; }); });
        Tap("ClickBuy");
        Tap("btnOke");
        Tap("Continue");
        Diary::Did("signing");
    }
    AnswerOffers();
}

/*
 * Taps through the store, the daily gift and the scouting screen, and notes what was gained in the
 * diary. Each errand first asks the game's data whether there is anything to get, and returns
 * without a tap if not. The helpers of the store's errand only switch tabs, so the store must be
 * open before they run. After a tap the data are read again, which is how the loops know that they
 * are done.
 */
#include <ranges>

#include "campaign/ladder/CampaignLogic.h"
#include "passes/campaign/CampaignPassLogic.h"
#include "scouting/data/GachaConfig.h"
#include "shop/ads/AdsReward.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/offers/OfferCard.h"
#include "shop/offers/WeeklyAndMonthly.h"
#include "shop/packs/PackConfig.h"
#include "state/session/Dots.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"

using namespace Hands;

static void TakeFreePacks() {
    if (PackConfig::Free().Left() > 0) {
        OpenStoreTab("Daily");
        Tap("PurchaseFreePack");
        Dismiss();
        Diary::Did("free pack");
    }
    // Both lists take the same taps; a list without a free pack costs no change of tab.
    for (const auto& [list, tab] : {std::pair{WeeklyAndMonthly::Weekly, "Weekly"}, {WeeklyAndMonthly::Monthly, "Monthly"}}) {
        if (!WeeklyAndMonthly::HasFreePack(list)) continue;
        OpenStoreTab(tab);
        Tap("btnFree");
        Tap("OnPurchase");
        Dismiss();
        Diary::Did("free pack");
    }
}

static void WatchStoreAdvertisements() {
    OpenStoreTab("Ads");
    for (const AdsReward& offer : AdsReward::All() | std::views::reverse)
        for (int watched = 0; offer.IsAllowed(); watched++) {
            // Rounds 0 to 5 are six views. If the offer is still allowed after them, the seventh
            // round throws, so the loop ends even if the game never uses the offer up.
            if (watched == 6) throw Stuck("the advertisements have no end");
            // A "ShowAds" that is already there belongs to the offer opened in an earlier round.
            // Otherwise the offer's card is found by its name, which must stand somewhere inside
            // the card.
            if (!Find("ShowAds")) Tap(With<OfferCard>([&](OfferCard& card) { return !All(offer.name, card.object()).empty(); }));
            Tap("ShowAds");
            Dismiss();
            Diary::Did("advertisement");
            // The used-up offer has to be closed, or the next offer would find this button, skip
            // its own card and watch for the wrong one.
            if (!offer.IsAllowed() && Find("ShowAds")) Back();
        }
}

static void ClaimCampaignPass(int type) {
    const std::vector<CampaignPass>& rows = StoreConfig::ListCampaignPasses(type);
    // Asks for the state of each row again at every call, so the same check serves before and
    // after the claims.
    const auto isWaiting = [&] { return std::ranges::count(rows, PassCell::Ready, CampaignPassLogic::StateOf) > 0; };
    if (!isWaiting()) return;
    const int before = CampaignPassLogic::CountClaimed(type);
    OpenStoreTab("Campaign pass");
    Tap(CampaignLogic::listNameType.at(type));
    Wait(0.6);
    TapEach("Claim");
    if (isWaiting()) throw Stuck("a row of the campaign pass can't be claimed");
    // With 3 rows claimed before and 5 now, take(5) and drop(3) leave the rows at 3 and 4. This
    // counts on rows being claimed in the order of the list.
    for (const CampaignPass& row : rows | std::views::take(CampaignPassLogic::CountClaimed(type)) | std::views::drop(before))
        Diary::Did(row.isPay ? "pay row of campaign pass " + std::to_string(type + 1) : "campaign pass");
}

void Errands::FreeRewards() {
    if (Diary::DidToday("free reward")) return;
    Enter("FreeRewardScreen");
    Tap("btnGift");
    Wait(2);
    Dismiss();
    Diary::Did("free reward");
}

void Errands::Store() {
    const auto isDue = [](const MonthlyPass& pass) { return !pass.IsTaken() && pass.price.CanBePaid(); };
    // A pass that he can pay for is reason enough to go, even while the store's dot is dark.
    if (!Dots::IsLit("StoreScreen") && std::ranges::none_of(MonthlyPass::All(), isDue)) return;
    Enter("StoreScreen");
    TakeFreePacks();
    for (int type = 0; type < StoreConfig::types; type++) ClaimCampaignPass(type);
    OpenStoreTab("Monthly pass");
    for (const MonthlyPass& pass : MonthlyPass::All()) {
        if (pass.CanClaim()) Tap(pass.type == 1 ? "ClickClaimSilver" : "CLickClaimGolden");
        if (!isDue(pass)) continue;
        const auto offers = All("listBtnTake");
        if (offers.empty()) throw Stuck("no monthly pass is for sale");
        Tap(offers.front());
        Dismiss();
        Diary::Did("monthly pass " + std::to_string(pass.type));
    }
    if (Dots::IsLit("Ads")) WatchStoreAdvertisements();
}

void Errands::Scouting() {
    using enum RewardKind;
    constexpr int ten = GachaConfig::CostOf(10);
    // Gems go into scouting only when no wish is left to save for.
    const bool buysTickets = !HasWishes() && Held(Gems) >= 2500;
    if (!buysTickets && Held(Standard) + Held(Silver) + Held(Gold) == 0) return;
    Enter("tileScouting", "GachaScreen");
    for (const auto& [kind, tab] : {std::pair{Standard, "tabStandard"}, {Silver, "tabSilver"}, {Gold, "tabGold"}}) {
        // The gold tab is opened even without a ticket, because the purchase with gems starts
        // there.
        if (Held(kind) > 0 || kind == Gold) Tap(tab);
        if (kind == Gold && buysTickets && Held(Gold) < ten) {
            Tap("OnScoutX10");
            Tap("OnClickConfirmButton");
            Dismiss();
        }
        // The tickets are counted anew each round, and the diary gets the difference, so it counts
        // tickets spent and not taps.
        while (const int tickets = Held(kind)) {
            Tap(tickets >= ten ? "OnScoutX10" : "OnScoutX1");
            Expect("OpenCardBattlePassScreen");
            Dismiss();
            Diary::Did("scouting", tickets - Held(kind));
        }
    }
}

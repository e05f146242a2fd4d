/*
 * Shows one shop item for taking, as a free pack or as an exchange by amount, and carries out the
 * purchase. Open remembers the item and chooses the popup by its shelf; the handlers then pass
 * that item to EventShop::Take. The ad button takes the ad pack by its slot instead. Their results
 * meet in ShowOutcome, which reports a refusal or closes both popups, refreshes the event screen
 * and shows the reward.
 */
#include "events/timeline/shop/PopupShopEventNew.h"

#include "events/timeline/EventNewScreen.h"
#include "events/timeline/popups/PopupEventNewController.h"
#include "rewards/shown/RewardCells.h"
#include "shell/frames/ExchangePanel.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shop/ads/AdmobAdsScript.h"
#include "shop/offers/CatalogueCard.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "state/wallet/AdQuotas.h"

COMPONENT(PopupShopEventNew, Component,
          FIELDS(popupPurchaseEvent, btnClaim, btnAds, objPlayer, popupExchangeEventNew, txtPack, txtExchange, contents, card)
              HANDLERS(OnClickConfirmButton, OnClickButtonPurchase, CLickButtonAds))

void PopupShopEventNew::Open(const EventShop::Item& offered) {
    SoundMaster::SoundClick();
    // Only the address is kept, so the item has to stay alive until the purchase is confirmed.
    item = &offered;
    item->shelf == EventShop::Packs ? OpenPack() : OpenExchange();
}

void PopupShopEventNew::OpenPack() {
    popupPurchaseEvent->SetActive(true);
    txtPack->SetKey(item->title);
    contents->Show(item->reward);
    btnClaim->SetActive(item->slot != EventShop::AdPack);
    btnAds->object().SetActive(item->slot == EventShop::AdPack);
    AdQuotas::Allow() ? btnAds->SwitchToYellow() : btnAds->SwitchToGray();
}

void PopupShopEventNew::OpenExchange() {
    ExchangePanel::Terms terms{.each = item->price, .most = EventShop::Left(*item)};
    const bool isPlayer = item->shelf == EventShop::Players;
    // For a player, kind and perPiece keep their defaults. Anything else is described by its first
    // amount, so its reward must hold at least one.
    if (!isPlayer) std::tie(terms.kind, terms.perPiece) = item->reward.Amounts().front();
    popupExchangeEventNew->Open(terms);
    txtExchange->SetKey(item->title);
    objPlayer->SetActive(isPlayer);
    if (isPlayer) ShowCatalogueCard(*card, item->reward.players.front());
}

void PopupShopEventNew::OnClickConfirmButton() { ShowOutcome(EventShop::Take(*item, popupExchangeEventNew->Amount())); }
void PopupShopEventNew::OnClickButtonPurchase() { ShowOutcome(EventShop::Take(*item)); }

// The answer comes later, and pays this pack whatever is open by then.
void PopupShopEventNew::CLickButtonAds() {
    if (!AdQuotas::Allow()) return PopupEventNewController::NoticeNotAds();
    // The two callbacks share this result: pay fills it in and show reads it. Neither pay nor the
    // result refers to the popup, so paying doesn't depend on what it displays.
    const auto purchase = std::make_shared<Purchase>();
    AdmobAdsScript::ShowRewardedAdsFreePackEvent({.pay = [purchase] { *purchase = EventShop::Take(EventShop::PackOf(EventShop::AdPack)); },
                                                  .owner = this,
                                                  .show = [this, purchase] { ShowOutcome(*purchase); },
                                                  .failed = PopupEventNewController::NoAdsEvent});
}

void PopupShopEventNew::ShowOutcome(const Purchase& purchase) {
    // A refusal returns before anything is closed, so the popup stays open for another try.
    if (!purchase) return PopupEventNewController::NoticeRefusal(purchase);
    popupPurchaseEvent->SetActive(false);
    popupExchangeEventNew->Close();
    EventNewScreen::Instance->LoadData();
    if (purchase.reward.players.empty()) return purchase.reward.Show();
    OpenCardBattlePassScreen::Open(purchase.reward);
}

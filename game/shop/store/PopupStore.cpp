/*
 * Opens the store's popups from their templates and holds the current one in popupCurrent. Each
 * opening method goes through Open, which replaces the popup before it, and then fills the new one
 * with its data. Disible hides the popup and refreshes the store above, while SetActiveComplete
 * does that and then shows what was received.
 */
#include "shop/store/PopupStore.h"

#include "base/Texts.h"
#include "rewards/shown/RewardCells.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/ads/AdmobRewardPopup.h"
#include "shop/store/StoreScreen.h"
#include "shop/store/popups/PopupExchange.h"
#include "shop/store/popups/PopupPurchaseObtainCard.h"
#include "shop/store/popups/PurchaseWeeklyMonthlyPopUp.h"
#include "shop/store/popups/popPurchase.h"

COMPONENT(PopupStore, Component,
          FIELDS(popPurchaseCoinOrGem, popupExchange, popupPurchaseObtainCard, purchaseWeeklyMonthlyPopUp, admobRewardPopup,
                 popupAnnoucementComplete) HANDLERS(Disible))

Object& PopupStore::Open(const Template& popup, UiSound sound) {
    SoundMaster::SoundClick(sound);
    // A popup closed by Disible is only hidden and still held here, so this is also where it is
    // finally destroyed.
    if (popupCurrent) popupCurrent->Destroy();
    popupCurrent = popup.Instantiate(&object());
    return *popupCurrent;
}

void PopupStore::ActivePopupBuyNotMoney(const ExpPack& pack) { Open(popPurchaseCoinOrGem).Find<popPurchase>()->Show(pack); }
void PopupStore::ActivePopupExchange(const ItemExchange& item) { Open(popupExchange).Find<PopupExchange>()->Show(item); }
// It opens with another sound than the default click, which the other offers use.
void PopupStore::ActivePopupAds(RewardAdsEnum type) { Open(admobRewardPopup, UiSound::Back).Find<AdmobRewardPopup>()->InitUiOnOpen(type); }

void PopupStore::ActivePopupBuyMoneyObtainCard(const Pack& pack) {
    Analytics::Get().Send("Store_Click_Welcome_Pack");
    Open(popupPurchaseObtainCard).Find<PopupPurchaseObtainCard>()->SetDataCard(pack);
}

void PopupStore::ActivePopupWeeklyMonthly(int list, int index) {
    Open(purchaseWeeklyMonthlyPopUp).Find<PurchaseWeeklyMonthlyPopUp>()->SetUi(static_cast<WeeklyAndMonthly::List>(list), index);
}

void PopupStore::SetActiveComplete(const Reward& received) {
    // The store is refreshed before the reward is shown. Open then destroys the popup that was
    // hidden here, so received must not belong to that popup.
    Disible();
    Open(popupAnnoucementComplete, UiSound::Reward).FindBelow<RewardCells>()->Show(received);
}

void PopupStore::Disible() {
    SoundMaster::SoundClick();
    if (popupCurrent) popupCurrent->SetActive(false);
    // This component has to sit below a StoreScreen in the scene, for that is where the refresh is
    // sent.
    object().FindAbove<StoreScreen>()->LoadAfterPurchase();
}

void PopupStore::ShowNotice(const std::string& nameNotice) {
    // Callers may pass a text key or finished words: what isn't known as a key is shown as it
    // stands.
    Overlay::Notice(Texts::Has(nameNotice) ? Texts::Find(nameNotice) : nameNotice);
}

void PopupStore::ActiveListComplete(int j) {
    static constexpr std::array notices{"You have this reward already", "Win this match first", "Claim the golden row before it first"};
    SoundMaster::SoundClick();
    // Only 0 to 2 have a notice; at() throws for any other number.
    ShowNotice(notices.at(j));
}

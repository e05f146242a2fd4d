/*
 * Shows one weekly or monthly pack and buys it by the list and index that SetUi stored, so SetUi
 * must come before OnPurchase.
 */
#include "shop/store/popups/PurchaseWeeklyMonthlyPopUp.h"

#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "shop/store/PopupStore.h"

COMPONENT(PurchaseWeeklyMonthlyPopUp, Component, FIELDS(namePackText, contents, purchaseButton) HANDLERS(OnPurchase))

void PurchaseWeeklyMonthlyPopUp::SetUi(WeeklyAndMonthly::List type, int index) {
    _type = type;
    _index = index;
    const WeeklyAndMonthlyRewardModel& pack = WeeklyAndMonthly::Packs(type).at(index);
    namePackText->SetKey(pack.NamePack);
    contents->Show(pack.contents);
    // A free pack gets the word for claiming and returns early, so no price is set over it.
    if (pack.Price == 0) return purchaseButton->SetWords(Texts::Find("Claim"));
    purchaseButton->SetPrice(pack.Price, Price::Gems(pack.Price).CanBePaid());
}

void PurchaseWeeklyMonthlyPopUp::OnPurchase() {
    const Purchase purchase = WeeklyAndMonthly::Buy(_type, _index);
    if (purchase) {
        // The popup is closed and the store refreshed before the reward appears. Disible makes the
        // click sound itself, which is why only the refusal below plays one.
        PopupStore::Instance->Disible();
        return purchase.reward.Show();
    }
    SoundMaster::SoundClick();
    PopupStore::ShowNotice(purchase.refusal == Purchase::Refusal::TooDear ? "Not Enough Gold!" : purchase.Notice());
}

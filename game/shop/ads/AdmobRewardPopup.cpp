/*
 * Shows one store advertisement with its remaining count and possible rewards, and plays it on
 * request. InitUiOnOpen must come first, as it stores the type that ShowAds uses. After a payment
 * the popup either refreshes itself or closes, and then the reward is shown.
 */
#include "shop/ads/AdmobRewardPopup.h"

#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "shop/ads/AdsReward.h"
#include "shop/store/PopupStore.h"
#include "shop/store/StoreScreen.h"

COMPONENT(AdmobRewardPopup, Component, FIELDS(iconImage, nameTypeText, descriptionText, limitText, items, buttonShowAds) HANDLERS(ShowAds))

void AdmobRewardPopup::InitUiOnOpen(RewardAdsEnum type) {
    const AdsReward ad = AdsReward::Of(type);
    _rewardAdsEnum = type;
    iconImage->SetPicture(ad.picture);
    nameTypeText->SetKey(ad.name);
    descriptionText->SetKey(ad.description);
    limitText->SetText(Texts::Find("Limit:") + " " + std::to_string(ad.Left()));
    items->ShowOneOf(ad.outcomes);
    ad.IsAllowed() ? buttonShowAds->SwitchToYellow() : buttonShowAds->SwitchToGray();
}

void AdmobRewardPopup::ShowAds() {
    SoundMaster::SoundClick(UiSound::Back);
    const AdsReward ad = AdsReward::Of(_rewardAdsEnum);
    // The quota is asked again at the press, since it may have changed since the popup was filled.
    if (!ad.IsAllowed()) return PopupStore::ShowNotice("There is no more Ads");
    // Carries the drawn reward from the payment to the showing, which are separate callbacks.
    const auto paid = std::make_shared<Reward>();
    const auto show = [this, paid] {
        // The quota has been spent by now, so this asks about a next advertisement, not the one
        // just watched.
        AdsReward::Of(_rewardAdsEnum).IsAllowed() ? InitUiOnOpen(_rewardAdsEnum) : PopupStore::Instance->Disible();
        StoreScreen::ShowGrant(*paid);
    };
    AdmobAdsScript::ShowAdsRewardManager(ad.type, {.pay = [ad, paid] { *paid = ad.Pay(); },
                                                   .owner = this,
                                                   .show = show,
                                                   .failed = [] { PopupStore::ShowNotice("Ads is not ready"); }});
}

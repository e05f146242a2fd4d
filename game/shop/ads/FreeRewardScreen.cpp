/*
 * Runs the screen for the free gift and the energy refill. Every change of panel goes through
 * ShowOnly, which also refreshes counts and buttons, so a panel shown after a payment has the new
 * numbers. AdmobAdsScript does the paying and calls back only while the screen lives.
 */
#include "shop/ads/FreeRewardScreen.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "shop/ads/AdmobAdsScript.h"
#include "shop/store/PopupStore.h"
#include "shop/store/StoreScreen.h"
#include "state/session/Dots.h"
#include "state/wallet/EnergyRecovery.h"
#include "state/wallet/Wallet.h"

COMPONENT(FreeRewardScreen, BaseScreen,
          FIELDS(objMainAds, objDetailAds, objEnergyMain, objEnergyReceive, AdsPopup, txtNumberMain, txtenergyCurrent, txtNumberEnergy,
                 btnGift, btnEnergy, gifts)
              HANDLERS(ShowMainAdmob, ShowDetailAdmob, ShowEnergyMain, ShowStoreScreen, CLick, CLickEnergy, Close))

namespace {
void TellNotReady() { PopupStore::ShowNotice("Ads is not ready"); }

// The dots follow the same two tests that enable the buttons.
const bool hasFreeDots = Dots::Add("FreeRewardScreen/FreeGift", [] { return AdmobAdsScript::GiftsLeft() > 0; }) &&
                         Dots::Add("FreeRewardScreen/EnergyRefill", [] { return AdmobAdsScript::WhyNoEnergyRefill().empty(); });
}  // namespace

void FreeRewardScreen::ShowOnly(Object& panel) {
    // Settled before the refill is judged, because the energy held decides whether there is
    // anything to fill.
    EnergyRecovery::Settle();  // the date may have come just now
    const int giftsLeft = AdmobAdsScript::GiftsLeft();
    txtNumberMain->SetText(Texts::Format("Left today: {0}", giftsLeft));
    const std::string why = AdmobAdsScript::WhyNoEnergyRefill();
    const bool isLeft = AdmobAdsScript::HasEnergyRefill();
    // An unused refill that is blocked shows its reason; an available one shows 1. A used one
    // shows 0 rather than its reason.
    for (const auto& text : txtNumberEnergy)
        text->SetText(isLeft && !why.empty() ? Texts::Find(why) : Texts::Format("Left today: {0}", isLeft ? 1 : 0));
    btnGift->SetResponsive(giftsLeft > 0);
    btnEnergy->SetResponsive(why.empty());
    // The panel already open is not switched off and on again. On the first call there is none to
    // hide.
    if (currentPopup && currentPopup.Get() != &panel) currentPopup->SetActive(false);
    currentPopup = panel;
    panel.SetActive(true);
}

bool FreeRewardScreen::Reload() {
    // Needs an open panel, which OnCreate provides through ShowMainAdmob.
    ShowOnly(*currentPopup);
    return true;
}

void FreeRewardScreen::ShowMainAdmob() { ShowOnly(*objMainAds); }
void FreeRewardScreen::ShowEnergyMain() { ShowOnly(*objEnergyMain); }

void FreeRewardScreen::ShowDetailAdmob() {
    ShowOnly(*objDetailAds);
    gifts->ShowOneOf(AdmobAdsScript::Gifts());
}

void FreeRewardScreen::ShowEnergyReceive() {
    ShowOnly(*objEnergyReceive);
    // Written after ShowOnly, which has settled the energy, so the text shows the settled amount
    // against the cap.
    txtenergyCurrent->SetText(N0(Wallet::Held(RewardKind::Energy)) + "/" + N0(EnergyRecovery::Cap()));
}

void FreeRewardScreen::ShowStoreScreen() {
    // This screen is hidden before the store opens.
    Close();
    StoreScreen::Open(StoreScreen::Ads);
}

void FreeRewardScreen::CLick() {
    const auto show = [this](const Reward& gift) {
        // The panel is made active before Show starts its animation, and the count of gifts left
        // is already lowered.
        ShowOnly(AdsPopup->object());
        AdsPopup->Show(gift);
    };
    AdmobAdsScript::ShowRewardedAdButton(*this, show, TellNotReady);
}

void FreeRewardScreen::CLickEnergy() {
    // The screen passes itself as owner, so neither callback runs after it is gone.
    AdmobAdsScript::ShowRewardedAdsEnergy(
        *this, [this] { ShowEnergyReceive(); }, TellNotReady);
}

void FreeRewardScreen::Close() {
    SoundMaster::SoundClick();
    HideScreen();
}

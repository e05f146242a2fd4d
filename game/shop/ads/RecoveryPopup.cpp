/*
 * Offers the energy refill and closes itself once it is paid. SetUi and ShowAds ask for the same
 * reason, so the button's colour agrees with what a press does.
 */
#include "shop/ads/RecoveryPopup.h"

#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"
#include "shop/ads/AdmobAdsScript.h"

COMPONENT(RecoveryPopup, Component, FIELDS(remainAdsText, btnWatch) HANDLERS(ShowAds, ClickClose))

void RecoveryPopup::SetUi() {
    remainAdsText->SetText(Texts::Format("({0} more use possible)", AdmobAdsScript::HasEnergyRefill() ? 1 : 0));
    AdmobAdsScript::WhyNoEnergyRefill().empty() ? btnWatch->SwitchToYellow() : btnWatch->SwitchToGray();
}

void RecoveryPopup::ShowAds() {
    SoundMaster::SoundClick();
    // The grey button can still lead here; the reason is then shown and no advertisement is asked
    // for.
    if (const std::string why = AdmobAdsScript::WhyNoEnergyRefill(); !why.empty()) return Notify(why);
    AdmobAdsScript::ShowAdsRecoverEnergy(
        *this, [this] { ClickClose(); }, [this] { Notify("Ads is not ready"); });
}

void RecoveryPopup::ClickClose() {
    // With a handler set, removing the popup is left to that handler.
    if (closeEvent)
        closeEvent();
    else
        object().Destroy();
}

// The key is translated here, so a handler of noAdsRemain receives text ready to show.
void RecoveryPopup::Notify(const std::string& key) { (noAdsRemain ? noAdsRemain : Overlay::Notice)(Texts::Find(key)); }

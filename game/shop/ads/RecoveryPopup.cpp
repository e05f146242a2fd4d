#include "shop/ads/RecoveryPopup.h"

#include "base/Texts.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"
#include "shop/ads/AdmobAdsScript.h"

COMPONENT(RecoveryPopup, Component, FIELDS(remainAdsText, btnWatch) HANDLERS(ShowAds, ClickClose))

static bool IsUsedUp() {
    AdmobAdsScript::RenewFreeAds();
    return !AdmobAdsScript::HasEnergyRefill();
}

void RecoveryPopup::SetUi() {
    const bool isLeft = !IsUsedUp();
    remainAdsText->SetText(Texts::Format("({0} more use possible)", isLeft ? 1 : 0));
    isLeft ? btnWatch->SwitchToYellow() : btnWatch->SwitchToGray();
}

void RecoveryPopup::ShowAds() {
    SoundMaster::SoundClick();
    if (IsUsedUp()) return Notify("No ad remain!");
    AdmobAdsScript::ShowAdsRecoverEnergy(
        *this, [this] { ClickClose(); }, [this] { Notify("Ads is not ready"); });
}

void RecoveryPopup::ClickClose() {
    if (closeEvent)
        closeEvent();
    else
        object().Destroy();
}

void RecoveryPopup::Notify(const std::string& key) { (noAdsRemain ? noAdsRemain : Overlay::Notice)(Texts::Find(key)); }

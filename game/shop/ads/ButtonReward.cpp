#include "shop/ads/ButtonReward.h"

#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shop/ads/AdsReward.h"

COMPONENT(ButtonReward, Component, FIELDS(dot) HANDLERS(OnOpen))

bool ButtonReward::HasReward() { return std::ranges::any_of(AdsReward::All(), &AdsReward::IsAllowed); }

void ButtonReward::OnCreate() { AdmobAdsScript::RenewFreeAds(); }

void ButtonReward::OnOpen() {
    SoundMaster::SoundClick();
    ScreenManager::Instance->ShowScreen("FreeRewardScreen");
}

#include "shop/ads/ButtonReward.h"

#include "shop/ads/AdsReward.h"

COMPONENT(ButtonReward, Component, FIELDS(dot))

bool ButtonReward::HasReward() { return std::ranges::any_of(AdsReward::All(), &AdsReward::IsAllowed); }

void ButtonReward::OnCreate() { AdmobAdsScript::RenewFreeAds(); }

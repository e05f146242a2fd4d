/*
 * Asks for the renewal of the day's free advertisements on creation.
 */
#include "shop/ads/ButtonReward.h"

#include "shop/ads/AdmobAdsScript.h"

COMPONENT(ButtonReward, Component)

void ButtonReward::OnCreate() { AdmobAdsScript::RenewFreeAds(); }

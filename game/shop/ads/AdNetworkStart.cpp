/*
 * Starts the advertisements and the installation count when their components start, taking keys
 * from the settings.
 */
#include "shop/ads/AdNetworkStart.h"

#include "services/Attribution.h"
#include "services/Settings.h"
#include "shop/ads/AdmobAdsScript.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(AdNetworkStart, Component)
COMPONENT(AppsFlyerObjectScript, Component)

void AdNetworkStart::OnStart() { AdmobAdsScript::Start(); }

void AppsFlyerObjectScript::StartAppsFlyerAfterLogin() {
    // The player's id is read at each call, so a call after a sign-in passes the current one.
    // Debugging is on only for the exact text "true".
    Attribution::Get().Start({.userId = ProfilePreferences::GetUserIdPlayer(),
                              .developerKey = Settings::Get("attributionKey"),
                              .appId = Settings::Get("attributionAppId"),
                              .isDebug = Settings::Get("attributionDebug") == "true"});
}

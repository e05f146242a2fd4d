/*
 * Signs in with Facebook and reports the app's activation. SignWithFacebook keeps the two
 * callbacks while the login is open; authStatusCallback takes them out and hands the access token
 * to the back end's sign-in.
 */
#include "account/providers/FacebookLoginManager.h"

#include "base/Log.h"
#include "scene/Frame.h"
#include "services/IdentityProviders.h"

COMPONENT(FacebookLoginManager, Component, )

static void ReportActivation() { Facebook::Get().ActivateApp(); }

void FacebookLoginManager::OnStart() {
    if (Facebook::Get().IsInitialized())
        ReportActivation();
    else
        Facebook::Get().Init(initCallback, onHideUnity);
}

void FacebookLoginManager::OnPause(bool paused) {
    if (paused) return;
    // If the SDK is still not initialized after a pause, this tries again and reports the
    // activation when that is done.
    if (Facebook::Get().IsInitialized())
        ReportActivation();
    else
        Facebook::Get().Init(ReportActivation);
}

void FacebookLoginManager::initCallback() {
    ReportActivation();
    if (!Facebook::Get().IsInitialized()) Log::Warning("Something went wrong to Initialize the Facebook SDK");
}

// Coming back sets the scale to 1, whatever it was before.
void FacebookLoginManager::onHideUnity(bool isGameShown) { Frame::SetTimeScale(isGameShown ? 1 : 0); }

void FacebookLoginManager::SignWithFacebook(const Callback& success, const Callback& failure) {
    _successEvent = success;
    _failedEvent = failure;
    if (!Facebook::Get().IsInitialized()) Log::Warning("Init FB Failed before Login!");
    Facebook::Get().LogInWithReadPermissions({"email", "public_profile"}, [this] { authStatusCallback(); });
}

void FacebookLoginManager::authStatusCallback() {
    // Both members are emptied before anything else, so a cancelled login keeps no callbacks. A
    // second answer would find them empty, and AutheticateFirebase stops at that with a warning.
    const Callback success = std::exchange(_successEvent, {}), failure = std::exchange(_failedEvent, {});
    if (!Facebook::Get().IsLoggedIn()) return Log::Info("User cancelled login");
    AutheticateFirebase({"facebook", Facebook::Get().AccessToken()}, success, failure);
}

#pragma once
#include "account/providers/SignInManager.h"

// Also tells the provider's statistics when the game is used, and stops its time while the provider's screens cover it.
class FacebookLoginManager : public SignInManager {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<FacebookLoginManager> Instance;

    // The callbacks of a later request take the place of these, even if this one is answered first.
    void SignWithFacebook(const Callback& success, const Callback& failure);

private:
    void OnStart() override;
    void OnPause(bool paused) override;
    void authStatusCallback();
    static void initCallback();
    static void onHideUnity(bool isGameShown);

    Callback _successEvent, _failedEvent;
    REFLECTED
};

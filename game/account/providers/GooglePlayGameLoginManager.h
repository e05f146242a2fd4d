/*
 * A component that signs in with Google Play Games and finishes in the base class.
 */
#pragma once
#include "account/providers/SignInManager.h"

class GooglePlayGameLoginManager : public SignInManager {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<GooglePlayGameLoginManager> Instance;

    void SignWithGooglePlayGame(const Callback& success, const Callback& failure);
    REFLECTED
};

/*
 * A component that signs in with Apple and leaves the last step, at the back end, to its base
 * class.
 */
#pragma once
#include "account/providers/SignInManager.h"

class AppleSignInManager : public SignInManager {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<AppleSignInManager> Instance;

    void SignInWithApple(const Callback& success, const Callback& failure);
    // So many letters and digits that nobody can guess.
    static std::string GenerateRandomNonce(int length);

private:
    // Calls the Apple library's Update, so the component has to stay active during a sign-in.
    void OnUpdate() override;
    static void AuthenicateFirebase(const std::string& appleIdToken, const std::string& rawNonce, const Callback& success,
                                    const Callback& failure);
    REFLECTED
};

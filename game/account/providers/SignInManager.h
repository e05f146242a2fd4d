#pragma once
#include "scene/Component.h"
#include "services/SignIn.h"

// Turns a provider's sign-in into one of the back end. At most one of the two callbacks comes, on the main thread. None comes when the
// player has turned away; then nobody holds them any more.
class SignInManager : public Component {
public:
    using Callback = std::function<void()>;
    static SignIn& Auth() { return SignIn::Get(); }

protected:
    // The last step, from the main thread. With an empty token it fails at once.
    static void AutheticateFirebase(const SignIn::Credential& credential, const Callback& success, const Callback& failure);
    static void Fail(const std::string& reason, const Callback& failure);
    // In the next frame, from any thread.
    static void InvokeOnMainThread(Callback action);
};

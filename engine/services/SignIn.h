// Who the user is, as the back end's user authentication knows him. It hands out a secret token, which goes along with every call of a
// cloud function.
//
// The built-in one can do without a provider. Its account is the setting "account", which is as secret as a password: two devices that
// name the same one are one user. Without that setting the device makes up an account of its own, and keeps it.
#pragma once
#include <vector>

#include "services/Services.h"

class SignIn : public Service<SignIn> {
public:
    // Those that the login scene offers: what the setting "signIn" names of "playGames", "facebook", "apple" and "gameCenter". Without it
    // there is only "local", the built-in account.
    virtual std::vector<std::string> Providers();
    // With the built-in account. `done` is called however it ends: with the user's id, or with none.
    virtual void Start(std::function<void(std::optional<std::string> id)> done);

    // What a provider has handed out (IdentityProviders.h).
    struct Credential {
        std::string provider, token;
        std::string rawNonce = {};  // whose checksum the token holds
    };
    struct Result {
        bool isCancelled = false;
        std::string error = {};              // empty if it didn't fail
        std::optional<std::string> id = {};  // the user's
    };
    virtual bool IsReady() { return true; }
    // `done` is called on any thread.
    virtual void SignInWithCredential(const Credential& credential, std::function<void(const Result&)> done);

    // Both are empty while nobody is signed in. The token is kept from run to run beside the save, never in it or in the log.
    virtual std::string Token();
    std::string UserId() { return UserOf(Token()); }
    // A save that was copied here came without its user's token.
    bool Proves(const std::string& userId) { return !userId.empty() && UserId() == userId; }
    virtual void End();

    // Whose token it is; empty if it is nobody's. The id doesn't give the token away.
    virtual std::string UserOf(const std::string& token);

    // By which a provider's stand-in knows the built-in account.
    static std::string SecretFor(const std::string& provider);
};

// Who the user is. A provider proves it and hands out a secret token, which goes along with every call of a cloud function.
//
// The built-in one asks nobody. Its account is the setting "account", which is as secret as a password: two devices that name the same
// one are one user. Without that setting the device makes up an account of its own, and keeps it.
#pragma once
#include <vector>

#include "services/Services.h"

class SignIn : public Service<SignIn> {
public:
    // Those that are set up: "playGames", "facebook", "apple", "gameCenter". The built-in one has only "local".
    virtual std::vector<std::string> Providers() { return {"local"}; }
    // `done` is called however it ends: with the user's id, or with none.
    virtual void Start(const std::string& provider, std::function<void(std::optional<std::string> id)> done);
    // Both are empty while nobody is signed in. The token is kept from run to run beside the save, never in it or in the log.
    virtual std::string Token();
    std::string UserId() { return UserOf(Token()); }
    virtual void End();

    // Whose token it is; empty if it is nobody's. The id doesn't give the token away.
    virtual std::string UserOf(const std::string& token);
};

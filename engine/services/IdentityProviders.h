// The sign-in providers' own libraries, as far as the game needs them. Each class is the built-in stand-in, which shows no page of its own:
// it signs in whom the setting "account" names. Whoever has the real library overrides the class:
//
//     AppleAuthManager::Use(std::make_unique<RealAppleAuthManager>());
//
// Which of them the login scene offers, SignIn::Providers tells. All answer on the main thread, or not at all once the player has
// turned away.
#pragma once
#include "services/Services.h"

class AppleAuthManager : public Service<AppleAuthManager> {
public:
    struct Request {
        bool fullName, email;  // asked for
        std::string nonce;     // comes back in the identity token
    };
    struct Credential {
        std::optional<std::string> identityToken;  // none: it isn't one of an Apple ID
    };
    virtual bool IsConnected() { return true; }
    // Answers from inside Update.
    virtual void LoginWithAppleId(const Request& request, std::function<void(const Credential&)> succeeded,
                                  std::function<void(const std::string& error)> failed);
    virtual void Update();

private:
    std::vector<std::function<void()>> answers;
};

class Facebook : public Service<Facebook> {
public:
    virtual bool IsInitialized() { return isInitialized; }
    // `covers` hears false when the provider's own screens cover the game, and true when it is seen again.
    virtual void Init(std::function<void()> done, std::function<void(bool isGameShown)> covers = {});
    virtual void ActivateApp() {}  // for its statistics
    virtual void LogInWithReadPermissions(const std::vector<std::string>& permissions, std::function<void()> done);
    virtual bool IsLoggedIn() { return !token.empty(); }
    virtual std::string AccessToken() { return token; }

private:
    bool isInitialized = false;
    std::string token;
};

class PlayGames : public Service<PlayGames> {
public:
    enum class Status { Success, InternalError, Canceled };
    virtual void Authenticate(std::function<void(Status)> done);
    // A code with which the back end, and nobody else, learns who he is.
    virtual void RequestServerSideAccess(bool forceRefreshToken, std::function<void(const std::string& code)> done);
};

// What the phone itself knows of its player's games.
class SocialPlatform : public Service<SocialPlatform> {
public:
    virtual void AuthenticateLocalUser() {}
};

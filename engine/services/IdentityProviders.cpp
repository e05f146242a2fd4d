/*
 * Lets the built-in providers answer without a page: what they hand out is an IdentityToken,
 * signed with the secret that SignIn derives for the provider from the built-in account. Facebook
 * and PlayGames answer through Jobs::Post, while Apple's answers wait in a list until Update runs
 * them.
 */
#include "services/IdentityProviders.h"

#include "base/Checksum.h"
#include "base/Secret.h"
#include "base/time/DateTime.h"
#include "scene/Jobs.h"
#include "services/IdentityToken.h"
#include "services/SignIn.h"

static std::string StandInToken(const std::string& provider, const std::string& nonce) {
    const DateTime until = DateTime::UtcNow() + TimeSpan::FromMinutes(10);
    return IdentityToken{provider, nonce, until.Ticks()}.SignedWith(SignIn::SecretFor(provider));
}

void AppleAuthManager::LoginWithAppleId(const Request& request, std::function<void(const Credential&)> succeeded,
                                        std::function<void(const std::string&)>) {
    // The token is made when the answer runs, so its ten minutes begin in Update and not at the
    // request.
    answers.push_back([nonce = request.nonce, succeeded = std::move(succeeded)] { succeeded({StandInToken("apple", nonce)}); });
}

void AppleAuthManager::Update() {
    // The list is emptied before the first answer runs. An answer that asks for another login
    // therefore appends to a fresh list, and waits for the next Update.
    for (const auto& answer : std::exchange(answers, {})) answer();
}

void Facebook::Init(std::function<void()> done, std::function<void(bool)>) {
    isInitialized = true;
    Jobs::Post(std::move(done));
}

void Facebook::LogInWithReadPermissions(const std::vector<std::string>&, std::function<void()> done) {
    token = StandInToken("facebook", "");
    Jobs::Post(std::move(done));
}

void PlayGames::Authenticate(std::function<void(Status)> done) {
    Jobs::Post([done = std::move(done)] { done(Status::Success); });
}

void PlayGames::RequestServerSideAccess(bool, std::function<void(const std::string&)> done) {
    Jobs::Post([done = std::move(done), code = StandInToken("playGames", Checksum(SecretBytes(32)))] { done(code); });
}

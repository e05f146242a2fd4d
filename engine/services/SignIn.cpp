/*
 * Keeps the account and the token as files in a folder beside the save, and derives the rest by
 * checksums: a provider's secret from its name and the account, the user's id from the token.
 * Start takes the secret for "local" as the token, while SignInWithCredential takes the back end's
 * answer. Both store the token first, because UserId reads it back from the file.
 */
#include "services/SignIn.h"

#include "base/Assets.h"
#include "base/Checksum.h"
#include "base/Guard.h"
#include "base/Secret.h"
#include "base/Split.h"
#include "scene/Jobs.h"
#include "services/Http.h"
#include "services/Settings.h"
#include "storage/File.h"
#include "storage/Storage.h"

// A folder that only the device's user may open.
static std::filesystem::path SecretsFolder() { return Storage::Folder() / "sign-in"; }

static void KeepSecret(const std::string& name, const std::string& secret) {
    std::filesystem::create_directories(SecretsFolder());
    // The folder is closed to others before the secret is written into it.
    std::filesystem::permissions(SecretsFolder(), std::filesystem::perms::owner_all);
    File::Replace(SecretsFolder() / name, secret);
}

static std::string Account() {
    if (const std::string named = Settings::Get("account"); !named.empty()) return named;
    // The made-up account has to be found again in the next run: a new one would give other
    // secrets, and so another user.
    if (const auto kept = Assets::Read(SecretsFolder() / "account")) return *kept;
    const std::string account = Checksum(SecretBytes(32));
    KeepSecret("account", account);
    return account;
}

std::string SignIn::SecretFor(const std::string& provider) { return Checksum(provider + ":" + Account()); }

std::vector<std::string> SignIn::Providers() {
    const std::vector<std::string> named = Words(Settings::Get("signIn"));
    return named.empty() ? std::vector<std::string>{"local"} : named;
}

void SignIn::Start(std::function<void(std::optional<std::string>)> done) {
    Jobs::Post([this, done = std::move(done)] {
        const bool worked = Guard("sign-in", [&] { KeepSecret("token", SecretFor("local")); });
        done(worked ? std::optional(UserId()) : std::nullopt);
    });
}

void SignIn::SignInWithCredential(const Credential& credential, std::function<void(const Result&)> done) {
    const HttpParameters parameters{
        {"provider", credential.provider}, {HttpFunction::credential, credential.token}, {"nonce", credential.rawNonce}};
    Http::Call("signInWithCredential", parameters, 10).Then([this, done = std::move(done)](const HttpAnswer& answer) {
        if (!answer.Succeeded()) return done({.error = answer.Error()});
        // Checked before anything is kept, so a strange answer doesn't replace the token of an
        // earlier sign-in.
        if (UserOf(answer.Body()).empty()) return done({.error = "a strange answer"});
        if (!Guard("sign-in", [&] { KeepSecret("token", answer.Body()); })) return done({.error = "the token can't be kept"});
        done({.id = UserId()});
    });
}

std::string SignIn::Token() { return Assets::Read(SecretsFolder() / "token").value_or(""); }

void SignIn::End() { std::filesystem::remove(SecretsFolder() / "token"); }

std::string SignIn::UserOf(const std::string& token) { return token.size() == 64 ? Checksum(token).substr(0, 24) : ""; }

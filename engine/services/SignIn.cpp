#include "services/SignIn.h"

#include <random>

#include "base/Assets.h"
#include "base/Checksum.h"
#include "base/Guard.h"
#include "scene/Jobs.h"
#include "services/Settings.h"
#include "storage/File.h"
#include "storage/Storage.h"

// A folder that only the device's user may open.
static std::filesystem::path SecretsFolder() { return Storage::Folder() / "sign-in"; }

static void KeepSecret(const std::string& name, const std::string& secret) {
    std::filesystem::create_directories(SecretsFolder());
    std::filesystem::permissions(SecretsFolder(), std::filesystem::perms::owner_all);
    File::Replace(SecretsFolder() / name, secret);
}

static std::string Account() {
    if (const std::string named = Settings::Get("account"); !named.empty()) return named;
    if (const auto kept = Assets::Read(SecretsFolder() / "account")) return *kept;
    std::random_device chance;
    std::string account;
    for (int i = 0; i < 8; ++i) account += std::to_string(chance());
    KeepSecret("account", account);
    return account;
}

void SignIn::Start(const std::string& provider, std::function<void(std::optional<std::string>)> done) {
    Jobs::Post([this, provider, done = std::move(done)] {
        const bool worked = Guard("sign-in", [&] { KeepSecret("token", Checksum(provider + ":" + Account())); });
        done(worked ? std::optional(UserId()) : std::nullopt);
    });
}

std::string SignIn::Token() { return Assets::Read(SecretsFolder() / "token").value_or(""); }

void SignIn::End() { std::filesystem::remove(SecretsFolder() / "token"); }

std::string SignIn::UserOf(const std::string& token) { return token.size() == 64 ? Checksum(token).substr(0, 24) : ""; }

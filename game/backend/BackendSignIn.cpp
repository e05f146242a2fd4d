// Takes what a sign-in provider has handed out, and answers with the token of a user of our own. It knows the stand-ins' credentials;
// those of the real providers are for a hosted back end.
#include "backend/Backend.h"
#include "base/Checksum.h"
#include "base/Secret.h"
#include "base/time/DateTime.h"
#include "services/IdentityToken.h"

namespace {
// Whoever knows it could sign in as anybody who came through a provider.
std::string SecretOfUsers() {
    const std::string path = "secret";
    if (const auto kept = Backend::Read(Backend::allServers, path)) return *kept;
    const std::string secret = Checksum(SecretBytes(32));
    Backend::Write(Backend::allServers, {{path, secret}});
    return secret;
}

void UseUp(const IdentityToken& identity) {
    const std::string path = "credentials/" + Checksum(identity.key) + ".json";
    const std::int64_t now = DateTime::UtcNow().Ticks();
    std::map<std::string, std::int64_t> used;  // by nonce, until they run out
    if (const auto text = Backend::Read(Backend::allServers, path)) Json::Fill(used, *text);
    std::erase_if(used, [&](const auto& one) { return one.second <= now; });
    if (!used.emplace(identity.nonce, identity.until).second) throw HttpRefusal(HttpRefusal::Unauthorized, "it was used before");
    Backend::Write(Backend::allServers, {{path, Json::Write(used)}});
}

std::string SignInWithCredential(const BackendRequest& request) {
    const std::string& provider = request.Value("provider");
    const auto identity = IdentityToken::Read(request.Value(HttpFunction::credential));
    const bool isApple = provider == "apple";
    if (!identity || identity->provider != provider || identity->until <= DateTime::UtcNow().Ticks() ||
        (isApple && identity->nonce != Checksum(request.Value("nonce"))))
        throw HttpRefusal(HttpRefusal::Unauthorized, "no such credential");
    if (isApple || provider == "playGames") UseUp(*identity);  // an access token of the third is good until it runs out
    return Checksum(SecretOfUsers() + provider + identity->key);
}

const bool signsIn = Backend::AddChange("signInWithCredential", SignInWithCredential);
}  // namespace

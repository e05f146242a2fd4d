// Takes what a sign-in provider has handed out, and answers with the token of a user of our own. It knows the stand-ins' credentials;
// those of the real providers are for a hosted back end.
#include "backend/Backend.h"
#include "base/Checksum.h"
#include "base/Secret.h"
#include "base/time/DateTime.h"
#include "services/IdentityToken.h"

namespace {
bool IsSecret(const std::optional<std::string>& text) {
    return text && text->size() == 64 && text->find_first_not_of("0123456789abcdef") == text->npos;
}

// Whoever knows it could sign in as anybody who came through a provider. With another one all of them would be somebody else, so it is
// kept twice.
std::string SecretOfUsers() {
    const std::string paths[] = {"secret", "secret.copy"};
    const std::optional<std::string> kept[] = {Backend::Read(Backend::allServers, paths[0]), Backend::Read(Backend::allServers, paths[1])};
    const auto whole = std::ranges::find_if(kept, IsSecret);
    const bool isNone = whole == std::end(kept);
    if (isNone && (kept[0] || kept[1])) throw std::runtime_error("the users' secret is damaged");
    const std::string secret = isNone ? Checksum(SecretBytes(32)) : **whole;
    if (kept[0] != secret || kept[1] != secret) Backend::Write(Backend::allServers, {{paths[0], secret}, {paths[1], secret}});
    return secret;
}

void UseUp(const IdentityToken& identity) {
    const std::string path = "credentials/" + Checksum(identity.key) + ".json";
    const std::int64_t now = DateTime::UtcNow().Ticks();
    auto used = Backend::ReadRecord<std::map<std::string, std::int64_t>>(Backend::allServers, path);  // by nonce, until they run out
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

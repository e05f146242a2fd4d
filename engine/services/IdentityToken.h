// Somebody's statement of who he is, which nobody else can make: he signs it with a key of his own. Where a provider's token is expected,
// the stand-ins of the providers (IdentityProviders.h) hand out one of these.
#pragma once
#include "storage/Record.h"

struct IdentityToken {
    std::string provider;
    std::string nonce;       // what makes it good for one use
    std::int64_t until = 0;  // the ticks of a moment
    std::string key = {};    // the public half of his key, by which he is known
    RECORD(IdentityToken, provider, nonce, until, key)

    // The secret is what his key is made of.
    std::string SignedWith(const std::string& secret) const;
    // None if it is forged.
    static std::optional<IdentityToken> Read(const std::string& text);
};

/*
 * Fills a string with OpenSSL's random bytes; a failure throws, so the zeros it starts with are
 * never returned.
 */
#include "base/Secret.h"

#include <openssl/rand.h>

#include <stdexcept>

std::string SecretBytes(std::size_t count) {
    std::string bytes(count, '\0');
    if (RAND_bytes(reinterpret_cast<unsigned char*>(bytes.data()), static_cast<int>(count)) != 1)
        throw std::runtime_error("no chance left");
    return bytes;
}

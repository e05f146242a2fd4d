/*
 * Hashes the text in one call and writes each byte as two digits, high half first: 10 becomes
 * "0a".
 */
#include "base/Checksum.h"

#include <openssl/sha.h>

std::string Checksum(std::string_view text) {
    unsigned char bytes[SHA256_DIGEST_LENGTH];
    SHA256(reinterpret_cast<const unsigned char*>(text.data()), text.size(), bytes);
    std::string digits;
    for (const unsigned char byte : bytes) digits += {"0123456789abcdef"[byte >> 4], "0123456789abcdef"[byte & 15]};
    return digits;
}

/*
 * Writes and reads a signed statement as one text: 88 letters of Base64 for the signature, then
 * the JSON that was signed. The JSON carries the public key, so Read proves only that the holder
 * of its private half wrote the text. Whether provider, nonce, time and key are the expected ones
 * is left to the caller.
 */
#include "services/IdentityToken.h"

#include <openssl/evp.h>

#include "base/Checksum.h"
#include "storage/JsonFromOutside.h"

namespace {
// Ed25519 has raw keys of 32 bytes and signatures of 64. In Base64 the latter take (64 + 2) / 3 *
// 4 = 88 letters.
constexpr std::size_t keySize = 32, signatureSize = 64, signatureLetters = 88;

using IdentityKey = std::unique_ptr<EVP_PKEY, decltype(&EVP_PKEY_free)>;
using IdentityWork = std::unique_ptr<EVP_MD_CTX, decltype(&EVP_MD_CTX_free)>;

unsigned char* BytesOf(std::string& text) { return reinterpret_cast<unsigned char*>(text.data()); }
const unsigned char* BytesOf(std::string_view text) { return reinterpret_cast<const unsigned char*>(text.data()); }

std::string LettersOf(std::string_view bytes) {
    std::string letters((bytes.size() + 2) / 3 * 4, ' ');
    // It also writes a closing zero, which falls on the string's own terminator.
    EVP_EncodeBlock(BytesOf(letters), BytesOf(bytes), static_cast<int>(bytes.size()));
    return letters;
}

// Empty if there are fewer.
std::string BytesFrom(std::string_view letters, std::size_t size) {
    std::string bytes(letters.size() + 1, '\0');
    // The padding is counted as zero bytes, so 88 letters give 66 and the resize cuts them to 64.
    // Letters that aren't Base64 give -1, which ends as an empty result.
    const int found = EVP_DecodeBlock(BytesOf(bytes), BytesOf(letters), static_cast<int>(letters.size()));
    if (found < static_cast<int>(size)) return "";
    bytes.resize(size);
    return bytes;
}
}  // namespace

std::string IdentityToken::SignedWith(const std::string& secret) const {
    // The same secret gives the same seed, and so the same public key each time.
    const std::string seed = Checksum(secret).substr(0, keySize);
    const IdentityKey pair(EVP_PKEY_new_raw_private_key(EVP_PKEY_ED25519, nullptr, BytesOf(std::string_view(seed)), keySize),
                           EVP_PKEY_free);
    std::string half(keySize, '\0'), signature(signatureSize, '\0');
    std::size_t halfSize = keySize, size = signatureSize;
    IdentityToken stated = *this;
    const IdentityWork work(EVP_MD_CTX_new(), EVP_MD_CTX_free);
    if (!pair || EVP_PKEY_get_raw_public_key(pair.get(), BytesOf(half), &halfSize) != 1) throw std::runtime_error("no key");
    // The key goes in before the JSON is written, so that the signature covers it too.
    stated.key = LettersOf(half);
    const std::string text = Json::Write(stated);
    if (EVP_DigestSignInit(work.get(), nullptr, nullptr, nullptr, pair.get()) != 1 ||
        EVP_DigestSign(work.get(), BytesOf(signature), &size, BytesOf(std::string_view(text)), text.size()) != 1)
        throw std::runtime_error("can't sign");
    return LettersOf(signature) + text;
}

std::optional<IdentityToken> IdentityToken::Read(const std::string& text) {
    if (text.size() <= signatureLetters) return {};
    const std::string_view stated = std::string_view(text).substr(signatureLetters);
    const auto token = Json::TryRead<IdentityToken>(std::string(stated));
    if (!token) return {};
    const std::string half = BytesFrom(token->key, keySize);
    const std::string signature = BytesFrom(std::string_view(text).substr(0, signatureLetters), signatureSize);
    if (half.empty() || signature.empty()) return {};
    const IdentityKey key(EVP_PKEY_new_raw_public_key(EVP_PKEY_ED25519, nullptr, BytesOf(std::string_view(half)), keySize), EVP_PKEY_free);
    const IdentityWork work(EVP_MD_CTX_new(), EVP_MD_CTX_free);
    if (!key || EVP_DigestVerifyInit(work.get(), nullptr, nullptr, nullptr, key.get()) != 1) return {};
    // The signature is checked against the bytes as they came. JSON written anew from the token
    // might differ in them.
    const bool isHis =
        EVP_DigestVerify(work.get(), BytesOf(std::string_view(signature)), signatureSize, BytesOf(stated), stated.size()) == 1;
    return isHis ? token : std::nullopt;
}

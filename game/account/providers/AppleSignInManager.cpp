/*
 * Signs in with Apple and trades the identity token for a sign-in at the back end. SignInWithApple
 * makes a fresh nonce and sends its checksum with the request; AuthenicateFirebase then passes on
 * the token together with the nonce itself.
 */
#include "account/providers/AppleSignInManager.h"

#include "base/Checksum.h"
#include "base/Log.h"
#include "base/Secret.h"
#include "services/IdentityProviders.h"

COMPONENT(AppleSignInManager, Component, )

void AppleSignInManager::OnUpdate() { AppleAuthManager::Get().Update(); }

std::string AppleSignInManager::GenerateRandomNonce(int length) {
    constexpr std::string_view alphabet = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";
    std::string nonce = SecretBytes(length);
    // Each random byte picks one of the 62 signs by its remainder: 200 % 62 is 14, an "o". Without
    // the cast a negative char would become a huge index.
    for (char& sign : nonce) sign = alphabet[static_cast<unsigned char>(sign) % alphabet.size()];
    return nonce;
}

void AppleSignInManager::SignInWithApple(const Callback& success, const Callback& failure) {
    if (!AppleAuthManager::Get().IsConnected()) return Fail("null Auth", failure);
    const std::string nonce = GenerateRandomNonce(32);
    // Apple sees just the checksum; the lambda keeps the raw nonce, so that the back end can
    // compare the two.
    AppleAuthManager::Get().LoginWithAppleId(
        {.fullName = true, .email = true, .nonce = Checksum(nonce)},
        [nonce, success, failure](const AppleAuthManager::Credential& credential) {
            if (credential.identityToken) AuthenicateFirebase(*credential.identityToken, nonce, success, failure);
        },
        [failure](const std::string& error) {
            Log::Warning("Sign in with Apple failed: " + error);
            InvokeOnMainThread(failure);
        });
}

void AppleSignInManager::AuthenicateFirebase(const std::string& appleIdToken, const std::string& rawNonce, const Callback& success,
                                             const Callback& failure) {
    if (appleIdToken.empty()) return Fail("appleIdToken is null or empty.", failure);
    if (rawNonce.empty()) return Fail("rawNonce is null or empty.", failure);
    AutheticateFirebase({"apple", appleIdToken, rawNonce}, success, failure);
}

/*
 * Signs in with Google Play Games in two steps: the player is authenticated, then a code for
 * server-side access is requested, which serves as the token of the back end's credential.
 */
#include "account/providers/GooglePlayGameLoginManager.h"

#include "services/IdentityProviders.h"

COMPONENT(GooglePlayGameLoginManager, Component, )

void GooglePlayGameLoginManager::SignWithGooglePlayGame(const Callback& success, const Callback& failure) {
    SocialPlatform::Get().AuthenticateLocalUser();
    PlayGames::Get().Authenticate([success, failure](PlayGames::Status status) {
        if (status != PlayGames::Status::Success) return;
        PlayGames::Get().RequestServerSideAccess(true, [success, failure](const std::string& code) {
            AutheticateFirebase({"playGames", code}, success, failure);
        });
    });
}

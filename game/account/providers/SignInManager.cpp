/*
 * The part that the providers share: it takes a provider's credential to the back end, logs how
 * that ended and posts the matching callback as a job.
 */
#include "account/providers/SignInManager.h"

#include "account/DataSeverSaveLoad.h"
#include "base/Log.h"
#include "scene/Jobs.h"

void SignInManager::InvokeOnMainThread(Callback action) {
    // An empty callback is dropped here, since calling an empty std::function throws.
    if (action) Jobs::Post(std::move(action));
}

// Calls back at once and not through a job, so the caller must already be on the main thread.
void SignInManager::Fail(const std::string& reason, const Callback& failure) {
    Log::Warning(reason);
    if (failure) failure();
}

void SignInManager::AutheticateFirebase(const SignIn::Credential& credential, const Callback& success, const Callback& failure) {
    if (!Auth().IsReady()) return Fail("The back end's authentication isn't there.", failure);
    if (!success || !failure) return Log::Warning("One of the events is null.");
    if (credential.token.empty()) return Fail("Failed to get OAuth credential.", failure);
    Auth().SignInWithCredential(credential, [success, failure](const SignIn::Result& result) {
        if (result.isCancelled || !result.error.empty()) {
            Log::Warning(result.isCancelled ? "The back end's sign-in was cancelled." : "The back end's sign-in failed: " + result.error);
            InvokeOnMainThread(failure);
        } else if (!result.id) {
            Log::Warning("Task completed but result is null.");
        } else {
            Log::Info("User signed in successfully");  // the log names nobody
            InvokeOnMainThread([success] {
                // The caller's callback runs first, then the loading of the account's data starts,
                // both in the same job.
                success();
                if (DataSeverSaveLoad::Instance) DataSeverSaveLoad::Instance->SignIn();
            });
        }
    });
}

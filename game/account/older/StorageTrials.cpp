#include "account/older/StorageTrials.h"

#ifndef NDEBUG
#include "account/cloud/CloudPaths.h"
#include "account/cloud/RequestServerFirebase.h"
#include "base/Log.h"
#include "services/SignIn.h"

COMPONENT(FirebaseTestScript, Component)
COMPONENT(TestNewBucket, Component, HANDLERS(Download))

// What a file holds belongs to its user, so the log never tells. Nobody may write outside his own folder.
void FirebaseTestScript::TestPushData(const std::string& fileName, const std::string& text) {
    const std::string path = CloudPaths::UserFolder(SignIn::Get().UserId()) + fileName;
    RequestServerFirebase::WriteFiles(1, {{path, text}}).Then([](const HttpAnswer& answer) {
        if (CloudFiles::IsStored(answer)) Log::Info("File uploaded successfully.");
    });
}

void TestNewBucket::Download() {
    RequestServerFirebase::ReadFile(1, "users/UpdateInformation.json").Then([](const HttpAnswer& answer) {
        if (answer.Succeeded()) Log::Info("File downloaded: Test Download");
    });
}
#endif

#include "account/older/StorageTrials.h"

#include "account/cloud/CloudPaths.h"
#include "account/cloud/RequestServerFirebase.h"
#include "base/Log.h"
#include "services/SignIn.h"

COMPONENT(FirebaseTestScript, Component, FIELDS(fileNameInput, textInput) HANDLERS(Upload))
COMPONENT(TestNewBucket, Component, HANDLERS(Download))

// What a file holds belongs to its user, so the log never tells. Nobody may write outside his own folder.
void FirebaseTestScript::TestPushData(const std::string& fileName, const std::string& text) {
    const std::string path = CloudPaths::UserFolder(SignIn::Get().UserId()) + fileName;
    RequestServerFirebase::WriteFiles(1, {{path, text}}).Then([](const HttpAnswer& answer) {
        Log::Info(CloudFiles::IsStored(answer) ? "File uploaded successfully." : "File upload failed: " + std::to_string(answer.Status()));
    });
}

// This file is the same for all users, so the log may show it.
void TestNewBucket::Download() {
    RequestServerFirebase::ReadFile(1, "users/UpdateInformation.json").Then([](const HttpAnswer& answer) {
        if (!answer.Succeeded()) return;  // the request has logged why
        Log::Info("json data: " + answer.Body());
        Log::Info("File downloaded: Test Download");
    });
}

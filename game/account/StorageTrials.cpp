/*
 * Debug builds can write one file to the cloud storage and read one back; the outcome goes to the
 * log, without the content.
 */
#include "account/StorageTrials.h"

#ifndef NDEBUG
#include "base/Log.h"
#include "services/Services.h"

COMPONENT(FirebaseTestScript, Component)
COMPONENT(TestNewBucket, Component, HANDLERS(Download))

// What a file holds belongs to its user, so the log never tells.
void FirebaseTestScript::TestPushData(const std::string& fileName, const std::string& text) {
    CloudFiles::Get().Write("users/" + fileName, text, [](bool worked) {
        worked ? Log::Info("File uploaded successfully.") : Log::Error("File upload failed: the storage refused it");
    });
}

void TestNewBucket::Download() {
    CloudFiles::Get().Read("users/UpdateInformation.json", [](const std::optional<std::string>& content) {
        // 1048576 is 1024 * 1024 bytes, and a file of exactly that size still passes. The size is
        // checked after the content has arrived, so this doesn't shorten the transfer.
        constexpr std::size_t limit = 1048576;
        if (content && content->size() <= limit)
            Log::Info("File downloaded: Test Download");
        else
            Log::Error(content ? "Download failed: the file is too large" : "Download failed: there is no such file");
    });
}
#endif

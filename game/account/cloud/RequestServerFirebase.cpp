/*
 * Wraps the cloud's calls so that they share one time limit and log their failures. Each function
 * hands back the answer it has attached its logging to, so the caller can still wait for it and
 * must look at the result itself. Paths get the server's bucket in front here, so callers pass
 * them without it.
 */
#include "account/cloud/RequestServerFirebase.h"

#include "account/cloud/CloudPaths.h"
#include "base/Log.h"

HttpAnswer RequestServerFirebase::DownloadFileAsync(const std::string& function, const std::string& key, const std::string& value,
                                                    std::function<void()> successEvent, std::function<void()> failEvent) {
    return Http::Call(function, {{key, value}}, timeLimit).Then([successEvent, failEvent](const HttpAnswer& answer) {
        if (!answer.Succeeded()) {
            Log::Warning("HTTP Error: " + answer.Error());
        } else
            try {
                if (successEvent) successEvent();
                // Leaves before the call of failEvent below. An HTTP error and an exception from
                // successEvent both fall through to it, so one of the two events runs, or both if
                // successEvent raises.
                return;
            } catch (const std::exception& failure) {
                Log::Warning(std::string("Exception occurred: ") + failure.what());
            }
        if (failEvent) failEvent();
    });
}

HttpAnswer RequestServerFirebase::ReadFile(int server, const std::string& path) {
    return CloudFiles::Read(CloudPaths::Bucket(server) + path, timeLimit).Then([](const HttpAnswer& answer) {
        if (!answer.Succeeded()) Log::Warning("Download failed: " + answer.Error());
    });
}

HttpAnswer RequestServerFirebase::WriteFiles(int server, const CloudFiles::Files& files) {
    CloudFiles::Files named;
    for (const auto& [path, content] : files) named[CloudPaths::Bucket(server) + path] = content;
    return CloudFiles::Write(named, timeLimit).Then([](const HttpAnswer& answer) {
        // An answer can succeed as HTTP and still not confirm the write, hence the separate test
        // and the text for that case.
        if (!CloudFiles::IsStored(answer))
            Log::Warning("File upload failed: " + (answer.Succeeded() ? "a strange answer" : answer.Error()));
    });
}

// How the game reaches its cloud. Every failure is logged here, without what was sent or answered.
//
//     auto answer = RequestServerFirebase::DownloadFileAsync("getBanState", "DataSummary", id);
//     co_await answer;                      // or answer.Then(…)
//     Use(answer.Body());                   // empty after any failure
#pragma once
#include "services/CloudFiles.h"

struct RequestServerFirebase {
    static constexpr double timeLimit = 10;

    // Calls a cloud function with one value, which is escaped on its way. `failEvent` also runs when `successEvent` raises.
    static HttpAnswer DownloadFileAsync(const std::string& function, const std::string& key, const std::string& value,
                                        std::function<void()> successEvent = {}, std::function<void()> failEvent = {});

    // Files of a game server, by their CloudPaths. A missing file is answered with 404; ask CloudFiles::IsStored about a write.
    static HttpAnswer ReadFile(int server, const std::string& path);
    static HttpAnswer WriteFiles(int server, const CloudFiles::Files& files);
};

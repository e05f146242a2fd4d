/*
 * Asks for the size of one file and writes another, both in the storage of the user's game server.
 */
#include "account/older/SingleFiles.h"

#include "account/cloud/CloudPaths.h"
#include "account/leaderboard/SharedFile.h"
#include "base/Numbers.h"

void SingleFiles::GetFileSizeAsync(const std::string& path, std::function<void(int)> done) {
    const std::string name = CloudPaths::Bucket(SharedFile::Server()) + path;
    CloudFiles::Size(name, RequestServerFirebase::timeLimit).Then([done](const HttpAnswer& answer) {
        int size = 0;
        // The answer's body must be a whole number. Text that is none, or a negative number, is
        // logged and gives 0.
        if (ReadNumber(answer.Body(), size) && size >= 0) return done(size);
        Log::Warning("Failed to get file size: " + (answer.Succeeded() ? "a strange answer" : answer.Error()));
        done(0);
    });
}

void SingleFiles::UploadAllUserIdFileAsync(const std::string& filename, const std::string& data) {
    SharedFile::Upload("users/" + filename, data, "Upload AllUserId Successfully");
}

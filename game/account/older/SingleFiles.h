// One file of the user's game server. The game itself needs neither of these.
#pragma once
#include <functional>
#include <string>

struct SingleFiles {
    // `done` always comes, in a later frame: with the file's bytes, or with 0 after any failure.
    static void GetFileSizeAsync(const std::string& path, std::function<void(int)> done);
    // To "users/" and that name. What lies there beside his own folder is the back end's to refuse.
    static void UploadAllUserIdFileAsync(const std::string& filename, const std::string& data);
};

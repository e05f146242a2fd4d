/*
 * Reads and replaces whole files through POSIX calls, and raises a failed read or write as
 * std::system_error with errno and the path. New text goes to a neighbouring file, which is synced
 * and closed before it is renamed over the old one.
 */
#include "storage/File.h"

#include <fcntl.h>
#include <unistd.h>

#include <system_error>

#include "base/Assets.h"

namespace {
struct Handle {
    int number;
    ~Handle() { close(number); }
};
[[noreturn]] void Fail(const std::filesystem::path& file) { throw std::system_error(errno, std::generic_category(), file.string()); }

// Half a file would only take the room that is lacking.
[[noreturn]] void GiveUp(const std::filesystem::path& file) {
    // unlink may set errno itself, so the reason is put back before Fail reads it.
    const int reason = errno;
    unlink(file.c_str());
    errno = reason;
    Fail(file);
}
}  // namespace

namespace File {
std::string Read(const std::filesystem::path& file) {
    errno = 0;
    std::optional<std::string> text = Assets::Read(file);
    if (!text) Fail(file);
    return std::move(*text);
}

void Replace(const std::filesystem::path& file, std::string_view text) {
    const std::filesystem::path fresh = file.string() + ".new";
    {
        const Handle handle{open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644)};
        if (handle.number < 0) Fail(fresh);
        while (!text.empty()) {
            const ssize_t count = write(handle.number, text.data(), text.size());
            if (count < 0) GiveUp(fresh);
            // write may take fewer bytes than it was given; the loop goes on with the rest.
            text.remove_prefix(static_cast<std::size_t>(count));
        }
        if (fsync(handle.number) != 0) GiveUp(fresh);
    }
    std::filesystem::rename(fresh, file);
}

void WaitForFolder(const std::filesystem::path& folder) {
    const Handle handle{open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)};
    fsync(handle.number);  // not every file system can
}

bool IsInside(const std::filesystem::path& path) {
    // Normalising first turns a/../../b into ../b, which is refused, while a/../b becomes b.
    const std::filesystem::path plain = path.lexically_normal();
    return !plain.empty() && plain.is_relative() && *plain.begin() != "..";
}
}  // namespace File

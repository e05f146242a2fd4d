#include "storage/File.h"

#include <fcntl.h>
#include <unistd.h>

#include <system_error>

namespace {
struct Handle {
    int number;
    ~Handle() { close(number); }
};
[[noreturn]] void Fail(const std::filesystem::path& file) { throw std::system_error(errno, std::generic_category(), file.string()); }
}  // namespace

namespace File {
std::string Read(const std::filesystem::path& file) {
    const Handle handle{open(file.c_str(), O_RDONLY | O_CLOEXEC)};
    if (handle.number < 0) Fail(file);
    std::string text;
    char part[65536];
    for (ssize_t count; (count = read(handle.number, part, sizeof part)) != 0;) {
        if (count < 0) Fail(file);
        text.append(part, static_cast<std::size_t>(count));
    }
    return text;
}

void Replace(const std::filesystem::path& file, std::string_view text) {
    const std::filesystem::path fresh = file.string() + ".new";
    {
        const Handle handle{open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644)};
        if (handle.number < 0) Fail(fresh);
        while (!text.empty()) {
            const ssize_t count = write(handle.number, text.data(), text.size());
            if (count < 0) Fail(fresh);
            text.remove_prefix(static_cast<std::size_t>(count));
        }
        if (fsync(handle.number) != 0) Fail(fresh);
    }
    std::filesystem::rename(fresh, file);
}
}  // namespace File

/*
 * Locates the assets folder, checks names that come from data and reads whole files. Folder
 * follows the program's own link in /proc once, so the working directory doesn't matter. Read
 * doesn't call IsName, so callers must check names from data first.
 */
#include "base/Assets.h"

#include <fstream>

namespace Assets {

const std::filesystem::path& Folder() {
    static const std::filesystem::path folder = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "assets";
    return folder;
}

bool IsName(std::string_view path) {
    // Starting as if behind a slash refuses a leading slash and an empty name.
    char before = '/';
    for (const char letter : path) {
        const bool plain = (letter >= 'a' && letter <= 'z') || (letter >= 'A' && letter <= 'Z') || (letter >= '0' && letter <= '9') ||
                           letter == '_' || letter == '-';
        if (!plain && !(letter == '/' && before != '/')) return false;
        before = letter;
    }
    return before != '/';
}

std::optional<std::string> Read(const std::filesystem::path& file) {
    std::ifstream stream(file, std::ios::binary);
    if (!stream) return {};
    std::string content;
    std::error_code noSize;  // a pipe has none
    if (const auto size = std::filesystem::file_size(file, noSize); !noSize) content.reserve(size);
    char block[1 << 14];
    while (stream.read(block, sizeof block).gcount() > 0) content.append(block, static_cast<std::size_t>(stream.gcount()));
    return content;
}

}  // namespace Assets

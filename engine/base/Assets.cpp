#include "base/Assets.h"

#include <fstream>
#include <sstream>

namespace Assets {

const std::filesystem::path& Folder() {
    static const std::filesystem::path folder = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "assets";
    return folder;
}

bool IsName(std::string_view path) {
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
    std::ostringstream content;
    content << stream.rdbuf();
    return std::move(content).str();
}

}  // namespace Assets

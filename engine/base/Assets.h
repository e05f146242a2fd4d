// The files that come with the game, found beside the program.
#pragma once
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

namespace Assets {
const std::filesystem::path& Folder();
// Names from data may hold letters, digits, "_" and "-", in folders parted by "/". Anything else isn't a file of ours.
bool IsName(std::string_view path);
// The whole file, or none.
std::optional<std::string> Read(const std::filesystem::path& file);
}  // namespace Assets

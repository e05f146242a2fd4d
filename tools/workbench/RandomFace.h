#pragma once
#include <filesystem>

// Gives every player of the catalogue's working copy a portrait. The file names each nation's pool: "Ghana", a tab, "BLACK" or "WHITE".
struct RandomFace {
    static void Assign(const std::filesystem::path& nations);
};

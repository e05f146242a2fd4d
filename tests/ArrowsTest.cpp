// The layers of the program, read from its includes.
#include <doctest/doctest.h>

#include <fstream>

#include "base/Assets.h"

namespace {
// Listed from the bottom up. MayInclude compares these values, so a new layer must be put in at
// its height.
enum class Layer { Engine, Stored, Floor, Feature, Roof };

const std::filesystem::path root = std::filesystem::canonical(Assets::Folder()).parent_path();

bool IsIn(const std::string& file, std::initializer_list<const char*> folders) {
    return std::ranges::any_of(folders, [&](const char* folder) { return file.starts_with(folder); });
}

// The first match decides, so the Roof folders inside game/shell/ are tested before game/shell/
// itself; the other way round NewHomeScreen.h would count as Floor. A path outside engine and game
// is Roof, which no lower layer may include.
Layer LayerOf(const std::string& file) {
    if (IsIn(file, {"engine/"})) return Layer::Engine;
    if (IsIn(file, {"game/data/", "game/state/", "game/art/"})) return Layer::Stored;
    if (IsIn(file, {"game/shell/start/", "game/shell/hub/", "game/shell/levelup/", "game/shell/profile/", "game/shell/settings/"}))
        return Layer::Roof;
    if (IsIn(file, {"game/shell/"})) return Layer::Floor;
    return IsIn(file, {"game/"}) ? Layer::Feature : Layer::Roof;
}

// Paths from the project's root, found as the compiler finds them.
std::vector<std::string> IncludesOf(const std::string& file) {
    constexpr std::string_view include = "#include \"";
    std::vector<std::string> found;
    std::ifstream stream(root / file);
    for (std::string line; std::getline(stream, line);) {
        if (!line.starts_with(include)) continue;
        const std::string name = line.substr(include.size(), line.find('"', include.size()) - include.size());
        // The includer's own folder comes first, and the first hit ends the search. A name that
        // exists under none of the four is left out.
        for (const std::filesystem::path& from : {std::filesystem::path(file).parent_path(), {""}, {"engine"}, {"game"}})
            if (std::filesystem::exists(root / from / name)) {
                // The normal form removes steps upward, since LayerOf looks at how a path begins:
                // game/shell/screens/../hub/NewHomeScreen.h would otherwise pass as Floor.
                found.push_back((from / name).lexically_normal());
                break;
            }
    }
    return found;
}

bool MayInclude(const std::string& file, const std::string& header) { return LayerOf(header) <= LayerOf(file); }
}  // namespace

TEST_CASE("No arrow between the layers points up") {
    int arrows = 0;
    for (const char* folder : {"engine", "game"})
        for (const auto& entry : std::filesystem::recursive_directory_iterator(root / folder)) {
            if (!entry.is_regular_file()) continue;
            const std::string file = entry.path().lexically_relative(root);
            for (const std::string& header : IncludesOf(file)) {
                arrows++;
                if (!MayInclude(file, header))
                    FAIL_CHECK(file << " includes " << header << ": move what is shared down, or tell upward by an event");
            }
        }
    // If includes were no longer recognised, the loop would find nothing to complain of; this
    // keeps such a run from passing.
    CHECK(arrows > 1000);
}

// MayInclude goes by the paths alone, so these files needn't exist.
TEST_CASE("An arrow that points up is known as one") {
    CHECK_FALSE(MayInclude("engine/ui/Text.cpp", "game/data/tables/FormationConfig.h"));
    CHECK_FALSE(MayInclude("game/data/players/AbilityRepository.cpp", "game/gameplan/TacticConfig.h"));
    CHECK_FALSE(MayInclude("game/state/clock/CustomTimeManager.cpp", "game/passes/StarPassDataManager.h"));
    CHECK_FALSE(MayInclude("game/data/store/CarryOver.cpp", "game/shell/screens/BaseScreen.h"));
    CHECK_FALSE(MayInclude("game/shell/screens/Popup.cpp", "game/shell/hub/NewHomeScreen.h"));
    CHECK_FALSE(MayInclude("game/shop/StoreScreen.cpp", "game/shell/hub/NewHomeScreen.h"));
}

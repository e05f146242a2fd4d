/*
 * Keeps the settings in one map, read at the first use from the assets' file and then from the one
 * beside the save, so that the later value of a name wins.
 */
#include "services/Settings.h"

#include "base/Assets.h"
#include "base/Split.h"
#include "storage/Storage.h"

namespace Settings {

static std::map<std::string, std::string, std::less<>> Read() {
    std::map<std::string, std::string, std::less<>> values;
    for (const auto& folder : {Assets::Folder(), Storage::Folder()}) {
        for (const std::string& line : Split(Assets::Read(folder / "settings.txt").value_or(""), '\n')) {
            // The first '=' divides the line, so a value may hold more of them: "a = b=c" sets a
            // to "b=c".
            const size_t equals = line.find('=');
            if (line.starts_with('#') || equals == line.npos) continue;
            values[std::string(Trimmed(line.substr(0, equals)))] = Trimmed(line.substr(equals + 1));
        }
    }
    return values;
}
static auto& All() {
    static auto values = Read();
    return values;
}

std::string Get(std::string_view name) {
    const auto found = All().find(name);
    return found == All().end() ? "" : found->second;
}
void Set(const std::string& name, const std::string& value) { All()[name] = value; }

}  // namespace Settings

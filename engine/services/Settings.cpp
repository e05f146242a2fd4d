#include "services/Settings.h"

#include "base/Assets.h"
#include "storage/Storage.h"

namespace Settings {

static std::map<std::string, std::string, std::less<>> Read() {
    std::map<std::string, std::string, std::less<>> values;
    for (const auto& folder : {Assets::Folder(), Storage::Folder()}) {
        const std::string whole = Assets::Read(folder / "settings.txt").value_or("");
        std::string_view rest = whole;
        while (!rest.empty()) {
            const std::string_view line = rest.substr(0, rest.find('\n'));
            rest.remove_prefix(std::min(rest.size(), line.size() + 1));
            const size_t equals = line.find('=');
            if (line.starts_with('#') || equals == line.npos) continue;
            const auto trimmed = [](std::string_view text) {
                const size_t from = text.find_first_not_of(" \t\r"), to = text.find_last_not_of(" \t\r");
                return from == text.npos ? std::string() : std::string(text.substr(from, to - from + 1));
            };
            values[trimmed(line.substr(0, equals))] = trimmed(line.substr(equals + 1));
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

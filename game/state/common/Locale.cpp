#include "state/common/Locale.h"

#include "state/preferences/ProfilePreferences.h"
#include "ui/Script.h"

COMPONENT(Locale, Component, )

static constexpr std::array<std::string_view, 9> codes{"ar", "en", "fr", "pt", "es", "tr", "vi", "ja", "ko"};
static std::optional<int> ofScript;  // stands in for the stored language until the player chooses one

static const bool tellsScripts = [] {
    Script::speak = [](std::string_view code) {
        const auto found = std::ranges::find(codes, code);
        if (found == codes.end()) throw std::runtime_error("no language '" + std::string(code) + "'");
        Locale::SetLocale(static_cast<int>(found - codes.begin()));
        ofScript = static_cast<int>(found - codes.begin());
    };
    return true;
}();

void Locale::OnStart() { SetLocale(current = ofScript.value_or(ProfilePreferences::GetLanguageGame(true))); }

void Locale::SetLocale(int id) {
    if (id != ofScript) ofScript.reset();
    if (id < 0 || id >= std::ssize(codes)) return;
    Texts::Select(static_cast<int>(std::ranges::find(Texts::languages, codes[id]) - Texts::languages.begin()));
}

#include "state/common/Locale.h"

#include "state/preferences/ProfilePreferences.h"
#include "ui/script/Script.h"

COMPONENT(Locale, Component, )

static constexpr std::array<std::string_view, 9> codes{"ar", "en", "fr", "pt", "es", "tr", "vi", "ja", "ko"};
static std::optional<int> ofScript;  // chosen before there was a scene, and a save to keep it in

static const bool tellsScripts = [] {
    Script::speak = [](std::string_view code) {
        const auto id = static_cast<int>(std::ranges::find(codes, code) - codes.begin());
        if (id == std::ssize(codes)) throw std::runtime_error("no language '" + std::string(code) + "'");
        if (Object::Root().FindBelow<Locale>())
            ProfilePreferences::SetLanguageGame(id);
        else
            ofScript = id;
        Locale::SetLocale(id);
    };
    return true;
}();

void Locale::OnStart() {
    if (const auto chosen = std::exchange(ofScript, {})) ProfilePreferences::SetLanguageGame(*chosen);
    SetLocale(current = ProfilePreferences::GetLanguageGame(true));
}

void Locale::Choose(int id) {
    ProfilePreferences::SetLanguageGame(id);  // what follows the change reads it
    SetLocale(id);
}

void Locale::SetLocale(int id) {
    if (id < 0 || id >= std::ssize(codes)) return;
    Texts::Select(static_cast<int>(std::ranges::find(Texts::languages, codes[id]) - Texts::languages.begin()));
}

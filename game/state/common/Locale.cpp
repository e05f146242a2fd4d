/*
 * Applies the stored language when a scene starts and lets scripts switch it by code. A script's
 * choice made without a Locale in the scene waits in ofScript until OnStart stores it.
 */
#include "state/common/Locale.h"

#include "state/preferences/ProfilePreferences.h"
#include "ui/script/Script.h"

COMPONENT(Locale, Component, )

static std::optional<int> ofScript;  // chosen before there was a scene, and a save to keep it in

static const bool tellsScripts = [] {
    Script::speak = [](std::string_view code) {
        // An unknown code yields the list's size and throws before anything is stored or shown.
        const auto id = static_cast<int>(std::ranges::find(Texts::languages, code) - Texts::languages.begin());
        if (id == std::ssize(Texts::languages)) throw std::runtime_error("no language '" + std::string(code) + "'");
        if (Object::Root().FindBelow<Locale>())
            ProfilePreferences::SetLanguageGame(id);
        else
            ofScript = id;
        Locale::SetLocale(id);
    };
    return true;
}();

void Locale::OnStart() {
    // The exchange empties ofScript, so a later scene start can't undo a newer choice.
    if (const auto chosen = std::exchange(ofScript, {})) ProfilePreferences::SetLanguageGame(*chosen);
    SetLocale(current = ProfilePreferences::GetLanguageGame(true));
}

void Locale::Choose(int id) {
    ProfilePreferences::SetLanguageGame(id);  // what follows the change reads it
    SetLocale(id);
}

#include "state/common/Locale.h"

#include "state/preferences/ProfilePreferences.h"

COMPONENT(Locale, Component, )

void Locale::OnStart() { SetLocale(current = ProfilePreferences::GetLanguageGame(true)); }

void Locale::SetLocale(int id) {
    static constexpr std::array<std::string_view, 9> codes{"ar", "en", "fr", "pt", "es", "tr", "vi", "ja", "ko"};
    if (id < 0 || id >= std::ssize(codes)) return;
    Texts::Select(static_cast<int>(std::ranges::find(Texts::languages, codes[id]) - Texts::languages.begin()));
}

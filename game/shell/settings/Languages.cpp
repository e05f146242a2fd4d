/*
 * Marks the stored language's button when the page opens, and on a click moves the mark at once
 * while SetLocale applies the language.
 */
#include "shell/settings/Languages.h"

#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Choices.h"
#include "state/common/Locale.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(Languages, Component, FIELDS(languages) HANDLERS(Selected))

void Languages::OnEnable() { SetStart(ProfilePreferences::GetLanguageGame(true)); }

// A stored number without a button marks none.
void Languages::SetStart(int index) {
    // Clears them all, because current may not be the button that is marked.
    for (const auto& button : languages) Choices::Mark(button, false);
    if (index >= 0 && index < std::ssize(languages)) Choices::Move(languages, current, index);
}

void Languages::Selected(int index) {
    SoundMaster::SoundClick();
    Choices::Move(languages, current, index);
    SetLocale(index);
}

// Choosing waits until the texts are ready, so it may happen frames after the click.
Routine Languages::SetLocale(int id) {
    while (!Texts::IsReady()) co_await NextFrame{};
    Locale::Choose(id);
}

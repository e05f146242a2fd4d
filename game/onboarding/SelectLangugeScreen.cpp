/*
 * Shows the stored language in the menu and as a picture, and stores a new choice through Locale.
 * A click runs the same set-up again, so the display follows what was stored.
 */
#include "onboarding/SelectLangugeScreen.h"

#include "shell/frames/DropDownMenu.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/Locale.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(SelectLangugeScreen, Component, FIELDS(languageMenu, iconLanguageImage, listSpriteNation) HANDLERS(ClickLanguage))

void SelectLangugeScreen::InitOnStart() {
    constexpr int english = 1;
    const int stored = ProfilePreferences::GetLanguageGame(true);
    // An index without a picture, such as -1, falls back to 1.
    const int language = stored >= 0 && stored < std::ssize(listSpriteNation) ? stored : english;
    languageMenu->Select(language);
    iconLanguageImage->SetPicture(listSpriteNation.at(language));
}

void SelectLangugeScreen::ClickLanguage(int index) {
    SoundMaster::SoundClick(UiSound::Select);
    Locale::Choose(index);
    InitOnStart();
}

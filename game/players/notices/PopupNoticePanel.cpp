/*
 * Builds a notice from its number, counted from 1, in the player's language, with English in place
 * of a missing text.
 */
#include "players/notices/PopupNoticePanel.h"

#include "state/preferences/ProfilePreferences.h"

COMPONENT(PopupNoticePanel, Component, FIELDS(tmpNotice))

void PopupNoticePanel::SetNotice(int idx, int type) {
    static constexpr std::array<const char*, 4> groups{" GK EXP", " DF EXP", " MF EXP", " FW EXP"};
    constexpr std::size_t english = 1;
    if (idx < 1 || idx > static_cast<int>(texts.size())) return;
    const auto& languages = texts[static_cast<std::size_t>(idx - 1)];
    const Texts& own = languages.at(static_cast<std::size_t>(ProfilePreferences::GetLanguageGame(false)));
    const Texts& shown = own.text ? own : languages[english];
    std::string text = shown.text;
    if (shown.after) text += std::to_string(type) + shown.after;
    // The group follows the text: type 2 adds " MF EXP". Other types add nothing.
    if ((idx == 2 || idx == 3) && type >= 0 && type < 4) text += groups[static_cast<std::size_t>(type)];
    tmpNotice->SetText(text);
}

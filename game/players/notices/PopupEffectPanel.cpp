#include "players/notices/PopupEffectPanel.h"

#include "gameplan/cards/PlayerFormationScript.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(PopupEffectPanel, Component, FIELDS(spEffect, imgEffect, tmpTitle, tmpLevel, tmpInfo) OPTIONAL(playerCaptain))

bool PopupEffectPanel::ShowPicture(int idx) {
    if (playerCaptain) playerCaptain->object().SetActive(false);
    imgEffect->SetPicture(spEffect.at(static_cast<std::size_t>(idx)));
    return idx >= 0 && idx <= 2;
}

void PopupEffectPanel::SetInfo(int idx, int value, float x, float y, float /*z*/) {
    if (!ShowPicture(idx)) return;
    Bubble().rect.SetWorldPosition({x, y});
    ShowTexts(idx, value, false);
}

void PopupEffectPanel::SetInfoGamePlan(int idx, int value) {
    if (!ShowPicture(idx)) return;
    Place(idx);
    ShowTexts(idx, value, true);
}

void PopupEffectPanel::ShowHolder(const PlayerFormation& player, bool isCaptain) {
    playerCaptain->object().SetActive(true);
    playerCaptain->SetDataMatch(std::make_shared<PlayerFormation>(player), player._role);
    playerCaptain->SetCaptain(isCaptain);
}

void PopupEffectPanel::Place(int idx) {
    static constexpr std::array<float, 3> heights{-77, -164, -246};
    Bubble().rect.SetLocalPosition({-836, heights[static_cast<std::size_t>(idx)]});
}

void PopupEffectPanel::ShowTexts(int idx, int value, bool isGamePlan) {
    static constexpr std::array<int, 3> amounts{10, 1, 2};
    constexpr int japanese = 7;
    const auto effect = static_cast<std::size_t>(idx);
    const int language = ProfilePreferences::GetLanguageGame(false);
    const Texts& text = texts[effect].at(static_cast<std::size_t>(language));
    std::string after = text.after;
    if (isGamePlan && idx == 1 && language == japanese) after.erase(0, 1);  // written there with one space less
    tmpTitle->SetText(text.title);
    tmpLevel->SetText(text.level + std::to_string(value));
    tmpInfo->SetText(text.before + std::to_string(std::clamp(value, 0, 3) * amounts[effect]) + after);
}

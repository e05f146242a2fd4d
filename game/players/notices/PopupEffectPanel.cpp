/*
 * Fills the effect bubble with picture, title, level and a sentence with the bonus worked out. The
 * two ways in differ in placing: SetInfo uses a world position from the caller, SetInfoGamePlan a
 * fixed local one for each effect. Both go through ShowPicture first, and its range check protects
 * the unchecked array accesses in Place and ShowTexts.
 */
#include "players/notices/PopupEffectPanel.h"

#include "base/Texts.h"
#include "gameplan/cards/PlayerFormationScript.h"

COMPONENT(PopupEffectPanel, Component, FIELDS(spEffect, imgEffect, tmpTitle, tmpLevel, tmpInfo) OPTIONAL(playerCaptain))

bool PopupEffectPanel::ShowPicture(int idx) {
    // Hides the player of an earlier call, so ShowHolder has to come after the effect is set.
    if (playerCaptain) playerCaptain->object().SetActive(false);
    imgEffect->SetPicture(spEffect.at(idx));
    return idx >= 0 && idx <= 2;
}

void PopupEffectPanel::SetInfo(int idx, int value, float x, float y, float /*z*/) {
    if (!ShowPicture(idx)) return;
    Bubble().rect.SetWorldPosition({x, y});
    ShowTexts(idx, value);
}

void PopupEffectPanel::SetInfoGamePlan(int idx, int value) {
    if (!ShowPicture(idx)) return;
    Place(idx);
    ShowTexts(idx, value);
}

void PopupEffectPanel::ShowHolder(const PlayerFormation& player, bool isCaptain) {
    playerCaptain->object().SetActive(true);
    // The card gets its own copy, so the caller's player needn't outlive the popup.
    playerCaptain->SetDataMatch(std::make_shared<PlayerFormation>(player), player._role);
    playerCaptain->SetCaptain(isCaptain);
}

void PopupEffectPanel::Place(int idx) {
    static constexpr std::array<float, 3> heights{-77, -164, -246};
    Bubble().rect.SetLocalPosition({-836, heights[idx]});
}

void PopupEffectPanel::ShowTexts(int idx, int value) {
    static constexpr struct {
        const char *title, *info;
        int perLevel;
    } effects[] = {{"Cash", "Added {0}% Cash bonus per match", 10},
                   {"Condition", "Increase condition {0} random player(s)", 1},
                   {"Team Spirit", "Increases {0} points Team Spirit", 2}};
    const auto& effect = effects[idx];
    tmpTitle->SetKey(effect.title);
    tmpLevel->SetText(Texts::Format("Level {0}", value));
    // Level 2 of Cash gives 20%, level 3 of Team Spirit gives 6 points. The bonus counts levels 0
    // to 3 only, while the line above prints the value as given.
    tmpInfo->SetText(Texts::Format(effect.info, std::clamp(value, 0, 3) * effect.perLevel));
}

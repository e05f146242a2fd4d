/*
 * Puts one row for each player into the list and lets the confirm button glide in. Rows start in
 * pairs: players 0 and 1 at once, 2 and 3 after 0.2, 4 and 5 after 0.4.
 */
#include "matchday/result/PlayerLevelUpPanel.h"

#include "matchday/result/PlayerLevelUpEndMatch.h"
#include "matchday/rules/MatchExperience.h"
#include "motion/Tween.h"

COMPONENT(PlayerLevelUpPanel, Component, FIELDS(listPlayerLevelUp, buttonConfirm, pbPlayer))

void PlayerLevelUpPanel::SetUi(const std::vector<PlayerLevelUpInformation>& players) {
    MoveButtonConfirmOnStart();
    listPlayerLevelUp->DestroyChildren();
    for (std::size_t i = 0; i < players.size(); i++)  // in pairs
        pbPlayer.Make<PlayerLevelUpEndMatch>(listPlayerLevelUp.Get())->SetUi(players[i], static_cast<float>(i / 2) * 0.2f);
}

void PlayerLevelUpPanel::MoveButtonConfirmOnStart() {
    // Read before the tween moves the button, so the glide ends where the layout had put it.
    const Vec2 targetPos = buttonConfirm->rect.Position();
    Tween::Move(buttonConfirm, targetPos, 1).From(targetPos - Vec2{0, 200}).Ease(Ease::InOutQuad);
}

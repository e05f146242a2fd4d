/*
 * Dresses a dot as a given player and keeps the name beside the dot that has the ball.
 * SituationsManager fills the dots again whenever the deck changes or the ends are swapped, so a
 * dot is not tied to one player.
 */
#include "match/live/PlayerDot.h"

#include "match/live/MatchTimer.h"
#include "match/live/Rehearsed.h"
#include "match/live/StaminaBar.h"
#include "match/rules/Stamina.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(PlayerDot, Component, FIELDS(dotImage, imgFace, tmpPlayerName, stamina, onBall, objName))

void PlayerDot::SetDataDot(const PlayerMatch& shown, bool isUsers, bool isGoalKeeper) {
    player = shown;
    dotImage->SetLook(isUsers ? (isGoalKeeper ? "dotKeeper" : "dotUser") : (isGoalKeeper ? "dotRivalKeeper" : "dotRival"));
    imgFace->SetPicture(ResourceLoadUtils::LoadPlayersHead(player.imgId));
    tmpPlayerName->SetText(player.displayName);
    stamina->object().SetActive(isUsers);
    onBall->Rehearse();
}

void PlayerDot::ShowStamina() { stamina->Show(Stamina::OnPitch(player, MatchTimer::GetTimeMin(), MatchTimer::IsSecondHalf())); }

void PlayerDot::SetOnBall(bool value) {
    // An unchanged state must not reorder the dots again.
    if (onBall->IsShown() == value) return;
    onBall->Show(value);
    if (value) object().MoveToLast();
}

// Near the lines his name stays on the grass.
void PlayerDot::OnUpdate() {
    if (!onBall->IsShown()) return;
    const Vec2 at = rect().Position();
    // With a name 100 wide the limit is 550, so at x = 580 the name shifts by -30. Above y = 255
    // it hangs below the dot. The clamp needs a name no wider than 1200.
    const float farthest = 600 - objName->rect.Width() / 2;
    objName->rect.SetLocalPosition({std::clamp(at.x, -farthest, farthest) - at.x, at.y > 255 ? -62.0f : 54.0f});
}

/*
 * Draws one player of a match on a card and hands its drags and taps to the table above. A drag
 * starts at DragLayer and goes through OnLift and OnHover to OnLetGo, which calls the table's
 * SwapPlayer if there is a valid target. The cards of a table share its isDragging, so no second
 * drag or tap gets through while a card is in the air.
 */
#include "match/plan/PlayerPitch.h"

#include "base/Texts.h"
#include "gameplan/cards/CardViews.h"
#include "match/live/MatchCard.h"
#include "match/live/MatchTimer.h"
#include "match/live/StaminaBar.h"
#include "match/rules/MatchDeck.h"
#include "match/rules/Stamina.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/common/HomeAsset.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(PlayerPitch, Component, FIELDS(playerCard, views, stamina, imgForm, lblName, objMain, captainObj, bgBlack, objSwap, objTarget))

static float StaminaOf(const PlayerMatch& player) {
    // Before the start everybody is full, and the clock isn't asked.
    if (!MatchDeck::HasStarted()) return 1;
    const int minute = MatchTimer::GetTimeMin();
    return player.state == MatchDeck::Pitch ? Stamina::OnPitch(player, minute, MatchTimer::IsSecondHalf())
                                            : Stamina::OnBench(player, minute);
}

void PlayerPitch::SetData(const PlayerMatch& shown, Kind kind, bool isUsers) {
    // Compared before player is overwritten. The card face is filled again only for another player
    // or another rating, while form, stamina and marks are set each time.
    const bool isNew = shown.id != player.id || shown.attribute != player.attribute;
    player = shown;
    eTypePlayer = kind;
    if (isNew) FillMatchCard(*playerCard, player, isUsers);
    lblName->SetText(player.displayName);
    imgForm->SetPicture(HomeAsset::spCondition.at(player.condition));
    stamina->Show(StaminaOf(player));
    stamina->object().SetActive(kind != Kind::NONE);
    const MatchPlayers& roles = LocalCachingMatch::listRoleFootballer;
    // The captain is whoever holds the first role. He is marked only on the pitch of the user's
    // side, and the check for an empty list has to stand before front().
    captainObj->SetActive(isUsers && kind == Kind::PITCH && !roles.empty() && roles.front()->id == player.id);
    bgBlack->SetActive(player.wasSwap);
    // Cards are used again for other players, so an old mark is cleared here. Whoever wants a mark
    // sets it after SetData.
    MarkSwap(false);
}

void PlayerPitch::ShowComingOn() {
    MarkSwap(true);
    if (player.timeIn == -1) stamina->Show(1);
}

void PlayerPitch::ActiveTransform(int view) {
    views->Show(view, player.id);
    // The share is held between 0 and 1 and rounded, so 0.456 is shown as 46.
    if (view == CardViews::Energy && MatchDeck::HasStarted())
        views->SetValueEnergy(static_cast<int>(std::lround(std::clamp(StaminaOf(player), 0.0f, 1.0f) * 100)));
    objMain->SetActive(view == CardViews::Main);
}

void PlayerPitch::ActiveChemistry(int type, int id) { views->ActiveChemistry(type, id, player.id); }
void PlayerPitch::DeActiveChemistry() { views->DeActiveChemistry(); }

void CardTable::Refuse(int substitutions) {
    // A swap refused for any other reason passes without a notice.
    if (substitutions >= MatchDeck::limit) Overlay::Notice(Texts::Find("You have made all five substitutions."));
}

Ref<Object> PlayerPitch::DragLayer() {
    // The card of a role gives no layer and can't be lifted, though AsTarget still accepts it for
    // a drop.
    return IsMovable() && !table->isDragging && eTypePlayer != Kind::NONE ? Ref<Object>(table->object()) : nullptr;
}

void PlayerPitch::OnLift() {
    SoundMaster::SoundClick(UiSound::PickUp);
    table->isDragging = true;
    table->OnLift(*this);
}

Ref<PlayerPitch> PlayerPitch::AsTarget(const Ref<DragCard>& card) const {
    const Ref<PlayerPitch> target = card ? card->Find<PlayerPitch>() : nullptr;
    // The target has to belong to the same table and be movable itself, which rules out a player
    // with wasSwap set.
    return target && target->table.Get() == table.Get() && target->IsMovable() ? target : nullptr;
}

void PlayerPitch::OnHover(const Ref<DragCard>& target) {
    // The old mark goes first, because the new target may be the same card or none.
    if (hovered) hovered->objTarget->SetActive(false);
    hovered = AsTarget(target);
    if (hovered) hovered->objTarget->SetActive(true);
}

void PlayerPitch::OnLetGo(const Ref<DragCard>& target) {
    SoundMaster::SoundClick(UiSound::Drop);
    // Cleared even without a target, or the table would refuse the drags and taps that follow.
    table->isDragging = false;
    if (const Ref<PlayerPitch> other = AsTarget(target)) table->SwapPlayer(*this, *other);
}

void PlayerPitch::OnTap(const Touch&) {
    if (table && !table->isDragging) table->Tap(*this);
}

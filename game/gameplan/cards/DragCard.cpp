/*
 * Carries a card from touch to touch: lifting moves it to the drag layer, dragging tracks the card
 * below, and letting go puts it back under its old parent before OnLetGo reports the target.
 * isActiveDrag and the finger's number tie the three steps together, so a second finger can
 * neither lift nor move a card in the air.
 */
#include "gameplan/cards/DragCard.h"

#include "ui/Group.h"

void DragCard::GlideTo(Vec2 place, double seconds) { gliding = Tween::MoveLocal(*this, place, seconds).Ease(Ease::OutCubic); }

void DragCard::SetLifted(bool isLifted) {
    isActiveDrag = isLifted;
    Tween::Fade(Find<Group>(), isLifted ? 0.6f : 1, 0.1);
    Tween::Scale(*this, isLifted ? 1.12f : 1, 0.12);
}

void DragCard::OnBeginDrag(const Touch& touch) {
    const Ref<Object> layer = isActiveDrag ? nullptr : DragLayer();
    if (!layer) return;
    // Ends a running glide first, so that originalPos is the card's proper place and not a point
    // on the way.
    gliding.Complete();
    finger = touch.finger;
    originalParent = object().Parent();
    originalIndex = object().Index();
    originalPos = rect().LocalPosition();
    grip = rect().WorldPosition() - touch.start;
    object().SetParent(layer.Get());
    SetLifted(true);
    OnLift();
}

void DragCard::OnDrag(const Touch& touch) {
    if (!isActiveDrag || touch.finger != finger) return;
    rect().SetWorldPosition(touch.position + grip);
    Ref<Object> hit = Touches::HitTest(rect().WorldPosition(), playerTag, &object());
    if (!hit) hit = Touches::HitTest(touch.position, playerTag, &object());  // it may be held by its edge
    const Ref<DragCard> target = hit ? hit->Find<DragCard>() : nullptr;
    // OnHover is called only when the target changes, not on every move.
    if (std::exchange(objtemp, target) != target) OnHover(target);
}

void DragCard::OnEndDrag(const Touch& touch) {
    if (!isActiveDrag || touch.finger != finger) return;
    const Ref<DragCard> under = std::exchange(objtemp, nullptr), target = touch.phase == Touch::Phase::Ended ? under : nullptr;
    if (under) OnHover(nullptr);
    if (target) rect().SetWorldPosition(target->rect().WorldPosition());  // it brings the other player home
    SetLifted(false);
    if (originalParent) {
        object().SetParent(originalParent.Get());
        object().SetIndex(originalIndex);
        GlideTo(originalPos, 0.2);
    }
    OnLetGo(target);
    // The parent went away during the drag, so there is no place to return to; this comes last
    // because OnLetGo still uses the card.
    if (!originalParent) object().Destroy();
}

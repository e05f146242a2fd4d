// A card that a finger carries over a screen and lets go on another one. It always returns to its place: players move between cards.
// Its object takes touches and stands in no row or grid; cards that can be dropped on have the tag "PlayerItem".
#pragma once
#include "motion/Tween.h"
#include "ui/Touch.h"

class DragCard : public Component, public TouchHandler {
public:
    static constexpr const char* playerTag = "PlayerItem";
    bool isActiveDrag = false;

    // Its new place, in its parent's space.
    void GlideTo(Vec2 place, double seconds = 0.25);

protected:
    // What it is carried on, above all else: the screen. None while it may not be lifted.
    virtual Ref<Object> DragLayer() = 0;
    virtual void OnLift() {}
    // The card under its middle, or else under the finger, is another one now, or none.
    virtual void OnHover(const Ref<DragCard>& /*target*/) {}
    // It is at home again. There is no target when the touch was lost or the game paused.
    virtual void OnLetGo(const Ref<DragCard>& /*target*/) {}

private:
    bool TakesDrag() override { return true; }
    void OnBeginDrag(const Touch& touch) override;
    void OnDrag(const Touch& touch) override;
    void OnEndDrag(const Touch& touch) override;
    void SetLifted(bool isLifted);

    int finger = 0;
    Ref<Object> originalParent;
    int originalIndex = 0;
    Vec2 originalPos, grip;
    Ref<DragCard> objtemp;  // the card under it
    Tween gliding;
};

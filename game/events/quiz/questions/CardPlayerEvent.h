// A player's card that is dragged into a slot. Its home is the place where it was dealt, later the slot that it was put into; where its
// middle lies decides the drop. Two cards that meet stay where they are and exchange their players.
#pragma once
#include "data/events/EventRows.h"
#include "ui/Image.h"
#include "ui/Text.h"
#include "ui/Touch.h"

class TargetCardEvent;

class CardPlayerEvent : public Component, public TouchHandler {
public:
    PlayerEvent PLAYER_EVENT;
    bool CAN_DRAG = true, IS_DRAGGING = false;
    std::function<void(CardPlayerEvent&)> CHECK_CALL_BACK;  // it is about to be lifted
    std::function<void()> CALLBACK;                         // it was put into an empty slot
    std::function<void()> RESET_CALL_BACK;                  // it was let go, wherever

    void SetUi(const PlayerEvent& playerEvent);
    void OnResetPosition();
    void OnResetPositionOnAutoSubmit();  // takes it out of the player's hand

private:
    static constexpr float originalScale = 1.15f, dragScale = 1.35f;

    void OnCreate() override;
    void OnPress(const Touch&) override;
    void OnRelease(const Touch& touch) override;
    bool TakesDrag() override { return !forDisplay && CAN_DRAG && !IS_DRAGGING; }
    void OnBeginDrag(const Touch& touch) override;
    void OnDrag(const Touch& touch) override;
    void OnEndDrag(const Touch&) override;
    void OnPointerUp();
    void Resize(float scale);
    void Drop();
    void PlaceIn(TargetCardEvent& slot);
    void ExchangeWith(CardPlayerEvent& other);
    Ref<TargetCardEvent> HomeSlot() const;

    Ref<Text> namePlayerText, ovrText, positionText;
    Ref<Image> playerImage;
    Vec2 posInTarget;
    bool forDisplay = false, notScale = false, showsName = true;
    Ref<Object> _originalParent;
    Vec2 grip;  // its middle, measured from the finger
    REFLECTED
};

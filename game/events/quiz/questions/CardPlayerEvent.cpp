/*
 * Lets a player's card be lifted, moved and dropped, and keeps its home, _originalParent, up to
 * date. A drag hangs the card under a shared parent of the screen; the drop then either gives it a
 * new home or sends it back, perhaps trading players with another card. The question listens
 * through three callbacks, which must be set before a card can be dragged, as calling an empty one
 * throws.
 */
#include "events/quiz/questions/CardPlayerEvent.h"

#include "data/players/PlayerRepository.h"
#include "events/quiz/MiniGameScreen.h"
#include "events/quiz/questions/TargetCardEvent.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(CardPlayerEvent, Component,
          FIELDS(namePlayerText, ovrText, positionText, playerImage) OPTIONAL(posInTarget, forDisplay, notScale, showsName))

void CardPlayerEvent::OnCreate() {
    _originalParent = object().Parent();
    namePlayerText->object().SetActive(showsName);
    rect().SetScale(originalScale);
}

void CardPlayerEvent::SetUi(const PlayerEvent& playerEvent) {
    const PlayersUse player = PlayerRepository::GetPlayerWithID(playerEvent.ID).value();
    PLAYER_EVENT = playerEvent;
    playerImage->SetPicture(ResourceLoadUtils::LoadPlayersImageID(player.IMAGEID));
    namePlayerText->SetText(player.DISPLAYNAME);
    ovrText->SetText(playerEvent.OVR);
    positionText->SetText(playerEvent.Position);
}

void CardPlayerEvent::Resize(float scale) { rect().SetScale(notScale ? originalScale : scale); }

void CardPlayerEvent::OnPress(const Touch&) {
    Resize(dragScale);
    SoundMaster::SoundClick(UiSound::CardPress);
}

// A press is released when its drag begins, too.
void CardPlayerEvent::OnRelease(const Touch& touch) {
    if (touch.phase == Touch::Phase::Ended) OnPointerUp();
    // Once the drag has begun the card must keep its larger size, so only a plain press shrinks it
    // here.
    if (!IS_DRAGGING) Resize(originalScale);
}

void CardPlayerEvent::OnPointerUp() { SoundMaster::SoundClick(UiSound::CardRelease); }

void CardPlayerEvent::OnBeginDrag(const Touch& touch) {
    // Called while the card is still under its home, so the question sees the slots as they were
    // before the lift.
    CHECK_CALL_BACK(*this);
    IS_DRAGGING = true;
    namePlayerText->object().SetActive(false);
    object().SetParent(MiniGameScreen::Instance->ParentMaxSibling.Get());
    // With the middle at (100, 200) and the touch at (90, 180) the grip is (10, 20). A finger at
    // (300, 400) then puts the middle at (310, 420), so the card doesn't jump to the finger.
    grip = rect().WorldPosition() - touch.start;
    Resize(dragScale);
}

void CardPlayerEvent::OnDrag(const Touch& touch) {
    if (IS_DRAGGING) rect().SetWorldPosition(touch.position + grip);
}

void CardPlayerEvent::OnEndDrag(const Touch&) {
    // If the verdict has already sent the card home, the flag is down and the late end of the drag
    // does nothing. Otherwise RESET_CALL_BACK would make the cards movable again after judging.
    if (!std::exchange(IS_DRAGGING, false)) return;
    OnPointerUp();
    Drop();
    RESET_CALL_BACK();
}

void CardPlayerEvent::Drop() {
    const auto under = [&](std::string_view tag) { return Touches::HitTest(rect().WorldPosition(), tag, &object()); };
    Ref<CardPlayerEvent> other;
    if (const auto hit = under("TargetCardEvent")) {
        const auto slot = hit->Find<TargetCardEvent>();
        if (!slot->CheckHasChild()) return PlaceIn(*slot);
        other = slot->Card();
    } else if (const auto card = under("PlayerEventCard")) {
        other = card->Find<CardPlayerEvent>();
    }
    OnResetPosition();
    // Only a card whose home is a slot trades. One from its dealt place that lands on a filled
    // slot just goes back.
    if (other && HomeSlot()) ExchangeWith(*other);
}

void CardPlayerEvent::PlaceIn(TargetCardEvent& slot) {
    // Read before the home changes, since HomeSlot looks at _originalParent.
    const auto left = HomeSlot();
    _originalParent = slot.object();
    OnResetPosition();
    slot.SetNamePlayerText();
    if (left) left->SetNamePlayerText();
    // Last, because the question now checks whether all slots are filled, and this card must
    // already be in its own.
    CALLBACK();
}

void CardPlayerEvent::ExchangeWith(CardPlayerEvent& other) {
    // A copy, because the next line overwrites the other card's player.
    const PlayerEvent his = other.PLAYER_EVENT;
    other.SetUi(PLAYER_EVENT);
    SetUi(his);
    // The other card may still lie at its dealt place and have no slot whose name needs renewing.
    for (const auto& slot : {other.HomeSlot(), HomeSlot()})
        if (slot) slot->SetNamePlayerText();
}

Ref<TargetCardEvent> CardPlayerEvent::HomeSlot() const { return _originalParent->Find<TargetCardEvent>(); }

// A slot shows the player's name itself.
void CardPlayerEvent::OnResetPosition() {
    const bool isInSlot = bool(HomeSlot());
    object().SetParent(_originalParent.Get(), false);
    rect().SetPosition(isInSlot ? posInTarget : Vec2{});
    rect().SetScale(originalScale);
    namePlayerText->object().SetActive(!isInSlot);
}

void CardPlayerEvent::OnResetPositionOnAutoSubmit() {
    IS_DRAGGING = false;
    OnResetPosition();
}

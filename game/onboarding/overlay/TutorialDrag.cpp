/*
 * Plays a looping hand movement between two markers that are fitted onto real objects. StartTween
 * restarts it, Drag waits and then repeats the movement, and OnDisable ends it and hides the
 * pieces.
 */
#include "onboarding/overlay/TutorialDrag.h"

#include "onboarding/overlay/FxForcusTargetTutorial.h"

COMPONENT(TutorialDrag, Component, FIELDS(oriObject, targetObject, handImage) OPTIONAL(timeWait) HANDLERS(StartTween))

void TutorialDrag::SetPositionForOri(Ref<Object> target) { FitOnto(*oriObject, *target); }
void TutorialDrag::SetPositionForTarget(Ref<Object> target) { FitOnto(*targetObject, *target); }

void TutorialDrag::StartTween() {
    // If it was active, turning it off runs OnDisable, which cancels the old loop before a new one
    // starts.
    object().SetActive(false);
    object().SetActive(true);
    Drag();
}

void TutorialDrag::OnDisable() {
    loop.Cancel();
    for (Object* each : {oriObject.Get(), targetObject.Get(), &handImage->object()}) each->SetActive(false);
}

static Vec2 MiddleOf(const Object& marker) { return marker.rect.Local().Apply(marker.rect.Bounds().Center()); }

Routine TutorialDrag::Drag() {
    co_await RealSeconds{timeWait};
    for (Object* each : {oriObject.Get(), targetObject.Get(), &handImage->object()}) each->SetActive(true);
    // Read once, after the wait, so markers must be in place by then; later moves don't change the
    // hand's way.
    const Vec2 from = MiddleOf(*oriObject), to = MiddleOf(*targetObject);
    while (true) {
        // The last round left the hand faded out at its goal, so both place and opacity are set
        // back. One round takes 1.5 + 0.5 seconds.
        handImage->rect().SetLocalPosition(from);
        handImage->SetOpacity(1);
        loop = Tween::Sequence(*this).Append(Tween::MoveLocal(handImage, to, 1.5)).Append(Tween::Fade(handImage, 0, 0.5));
        co_await loop;
    }
}

bool TutorialDrag::IsTeaching() {
    std::vector<Ref<TutorialDrag>> hands;
    Object::Root().FindAll(hands);
    return std::ranges::any_of(hands, [](const auto& hand) { return hand->IsActive(); });
}

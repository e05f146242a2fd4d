/*
 * Leads the player through the parts of a tutorial and decides when one gives way to the next. The
 * parts are sorted on first use into ordered steps and hints, and a hint stands in front of the
 * current step until it is dismissed. Show clears what the last part left and sets up the new one.
 * Each update then follows the target, which may come late or vanish, and ties the advance to a
 * click on the button that is meant.
 */
#include "onboarding/overlay/TutorialController.h"

#include "base/Log.h"
#include "onboarding/overlay/TutorialOverlay.h"
#include "scene/Frame.h"
#include "ui/BackKey.h"
#include "ui/Layout.h"

COMPONENT(TutorialController, Widget,
          OPTIONAL(finished) HANDLERS(InitTutorialOnStart, Next, OnNextStepTutorial, OnNextStepTutorialCompletedAllBefore,
                                      SetCompletedTutorialPart, CompletedAllStep, TurnOffStep, TurnOffAllMessage, TurnOnTutorialPartByIndex,
                                      TurnOnOffArrowObject, SetAlphaHideScreen, SetAlphaUnMask, SetStateOutSideRaycast))

// Made by the first call, which may come before the tutorial was ever shown.
TutorialOverlay& TutorialController::Overlay() {
    if (overlay) return *overlay;
    std::vector<Ref<TutorialPart>> parts;
    object().FindAll(parts);
    for (const auto& part : parts) {
        (part->isHint ? listTabTutorialPart : listTutorialPart).push_back(part);
        part->object().SetActive(false);
    }
    overlay = Template::Load("onboarding/overlay/TutorialOverlay").Make<TutorialOverlay>(&object());
    // As the first child it is drawn before the parts, which therefore lie on top of it.
    overlay->object().MoveToFirst();
    return *overlay;
}

const std::vector<Ref<TutorialPart>>& TutorialController::ListTutorialPart() {
    // The list is filled by Overlay, so reading it without this call could find it empty.
    Overlay();
    return listTutorialPart;
}

int TutorialController::IndexOf(const Ref<TutorialPart>& part) {
    const auto& parts = ListTutorialPart();
    // Only steps are searched. A hint ends in the log and gives -1, on which the callers do
    // nothing.
    const auto found = std::ranges::find(parts, part.Get(), &Ref<TutorialPart>::Get);
    if (found != parts.end()) return static_cast<int>(found - parts.begin());
    Log::Error("there is no tutorial part valid");
    return -1;
}

int TutorialController::CurrentIndex() { return current ? IndexOf(current) : -1; }

// ---- From part to part.

void TutorialController::InitTutorialOnStart(int index) {
    // Taken first because an index out of range throws here, before anything has changed.
    TutorialPart& part = Part(index);
    // Otherwise an object handed on by an earlier part would take the place of this part's own
    // target.
    handedOn = {};
    EnterNextStep(index);
    part.EventTutorialPart.Raise();
}

void TutorialController::Next() {
    // A hint is closed by itself; the current part then shows again and isn't left.
    if (hint)
        TurnOnTutorialPartByIndex(-1);
    else if (current)
        OnNextStepTutorial(current);
}

void TutorialController::OnNextStepTutorial(Ref<TutorialPart> tutorialPart) {
    const int index = IndexOf(tutorialPart);
    if (index < 0 || tutorialPart->IsCompleted) return;
    // Settled before the events are raised, since their listeners may change the parts.
    const bool isLast = tutorialPart->isLast || index + 1 == std::ssize(listTutorialPart);
    // The order matters to listeners: `passed` comes while nothing is shown, and the part's own
    // event only when the next part has been entered. After the last part that event still comes
    // before the controller hides itself.
    QuitCurrentStep(index);
    tutorialPart->passed.Raise();
    if (!isLast) EnterNextStep(index + 1);
    tutorialPart->EventTutorialPart.Raise();
    if (isLast) Finish();
}

void TutorialController::OnNextStepTutorialCompletedAllBefore(Ref<TutorialPart> tutorialPart) {
    const int index = IndexOf(tutorialPart);
    for (int i = 0; i < index; i++)
        if (!Part(i).IsCompleted) return;
    // For index 2, parts 0 and 1 must be completed. An unknown part has index -1: the loop doesn't
    // run, and this check stops it.
    if (index >= 0) OnNextStepTutorial(tutorialPart);
}

void TutorialController::SetCompletedTutorialPart(Ref<TutorialPart> tutorialPart) {
    if (IndexOf(tutorialPart) >= 0) tutorialPart->IsCompleted = true;
}

void TutorialController::CompletedAllStep() {
    for (const auto& part : ListTutorialPart()) part->IsCompleted = true;
    current = hint = {};
    Show({});
}

void TutorialController::QuitCurrentStep(int index) {
    // The object named by the part that is left becomes the target of the next one. It is turned
    // on, as a hidden one couldn't be pointed at.
    handedOn = Part(index).RectTransform;
    if (handedOn) handedOn->SetActive(true);
    current = hint = {};
    Show({});
}

void TutorialController::EnterNextStep(int index) {
    TutorialPart& part = Part(index);
    hint = {};
    Show(current = part);
    part.entered.Raise();
}

void TutorialController::TurnOnTutorialPartByIndex(int index) {
    Overlay();
    // Without a hint, Shown falls back to the current part, so -1 brings that part back.
    hint = index == -1 ? nullptr : listTabTutorialPart.at(index);
    Show(Shown());
}

void TutorialController::Finish() {
    // With this cleared, showing the controller again goes through the same start as the first
    // time.
    hasBegun = false;
    object().SetActive(false);
    finished.Raise();
}

// ---- What is shown.

// Until its first update nobody knows where it begins, and nothing below may be touched.
void TutorialController::OnEnable() {
    if (!hasBegun) Overlay().Cover();
}

void TutorialController::Show(Ref<TutorialPart> part) {
    Overlay().Rest();
    // The button awaited for the last part must no longer advance anything.
    tap.End();
    hasBegun = true;
    isLost = false;
    missingFor = 0;
    // Emptied so that Follow points the overlay anew even if the target is the same as before. A
    // part without a target needs no such call, because Rest has already pointed at nothing.
    followed = followedEnd = {};
    for (const auto* parts : {&listTutorialPart, &listTabTutorialPart})
        for (const auto& each : *parts) each->object().SetActive(each.Get() == part.Get());
    // A pause keeps its own object active but gets no cover, no bubble and no target.
    if (!part || part->IsPause()) return;
    overlay->Cover();
    overlay->cover->open = part->isOpen;
    overlay->focus->SetAngleRotate(part->arrow);
    Follow(*part);
    Speak(*part);
}

void TutorialController::Speak(TutorialPart& part) {
    // The bubble offers an answer to tap if the target is lost, or if a part that doesn't wait
    // either asks for a tap or has nothing to point at. In the other cases the way on is the
    // target itself or a call from the screen.
    const bool isTap = isLost || (!part.waits && (part.IsTap || !(handedOn || part.HasTarget())));
    const bool isLast = part.isHint || part.isLast || &part == listTutorialPart.back().Get();
    overlay->Say(part.Message(), !isTap ? "" : isLast ? "Got it" : "Continue");
}

// Climbs from `other` to the branch that hangs on the nearest parent it shares with `object`. Of
// the two branches under that parent, the one that comes first among the children is drawn first.
static bool IsDrawnBefore(const Object& object, const Object& other) {
    const Object* at = &other;
    while (!object.IsBelow(*at->Parent())) at = at->Parent();
    for (const auto& child : at->Parent()->Children())
        if (child.get() == at || object.IsBelow(*child)) return child.get() != at;
    return false;
}

// Something else has opened over it, and the tutorial's cover keeps the player from closing that. What lies on the cover he can close, and
// what a tap in the light closes is gone before the next one.
static bool IsHidden(const Object& target, const Object& tutorial) {
    // Only the middle of the target is tried; something that covers just its edge doesn't count.
    const Ref<Object> hit = Touches::HitTest(target.rect.World().Apply(target.rect.Bounds().Center()), {}, &tutorial);
    return hit && !hit->IsBelow(target) && !target.IsBelow(*hit) && !hit->Find<BackKey>() && IsDrawnBefore(*hit, tutorial);
}

// The target may be made later, or made anew. One that doesn't come, or can't be reached, must not keep the player behind the cover.
void TutorialController::Follow(TutorialPart& part) {
    constexpr double patience = 3;
    // A hint ignores what was handed on, which is meant for the step behind it.
    const Ref<Object> target = handedOn && !part.isHint ? handedOn : part.Target(), end = part.DragEnd();
    // Only on a change, because PointAt turns the hand off and so would restart its drag on every
    // update.
    if (target.Get() != followed.Get() || end.Get() != followedEnd.Get())
        overlay->PointAt(followed = target, followedEnd = end, !part.IsTap);
    const bool isTouched = !part.IsTap && !part.IsDrag() && !overlay->cover->open;
    const bool isMissing = part.HasTarget() && (!(target && target->IsActiveInTree()) || (isTouched && IsHidden(*target, object())));
    // A single update adds at most 0.1 seconds, so a stall of five seconds can't use up the
    // patience at once. As soon as the target is back the count starts from zero.
    missingFor = isMissing ? missingFor + std::min(Frame::RealDelta(), 0.1) : 0;
    // Goes on only when the state flips. Speaking on every update would start the bubble over each
    // time; now the answer appears once when the target is lost and goes once when it returns.
    if (isLost == (missingFor > patience)) return;
    isLost = !isLost;
    Speak(part);
}

// The button does its own work first: the one under the finger, or the target itself, which the back key presses without any.
void TutorialController::AwaitTap(TutorialPart& part) {
    const Ref<Object> target = overlay->cover->Target();
    if (!target) return;
    const auto isMeant = [&](const Object& pressed) {
        // The press must be outside the tutorial and on a button that lies in the target or around
        // it. If the target belongs to the tutorial itself, a button anywhere outside will do.
        return !pressed.IsBelow(object()) && pressed.Find<Button>() &&
               (pressed.IsBelow(*target) || target->IsBelow(pressed) || target->IsBelow(object()));
    };
    const Ref<Object> touched = Touches::Pressed(isMeant), pressed = touched ? touched : target;
    if (!isMeant(*pressed)) return;
    // This runs on every update, so the old subscription ends first; otherwise one click would
    // advance several times.
    tap.End();
    tap = pressed->Find<Button>()->onClick.Add(*this, [this, awaited = Ref<TutorialPart>(part)] {
        // The button's own work may already have changed the part, and a further step would then
        // skip one.
        if (Shown().Get() == awaited.Get()) Next();
    });
}

void TutorialController::OnUpdate() {
    if (!hasBegun && !ListTutorialPart().empty() && !Part(0).IsCompleted) InitTutorialOnStart(0);
    // With no parts, or with the first one completed, there is nothing to begin. This takes away
    // the cover that OnEnable laid and sets hasBegun, so that it isn't repeated on each update.
    if (!hasBegun) Show({});
    const auto part = Shown();
    if (!part || part->IsPause()) return;
    Follow(*part);
    // Parts that wait and drags don't advance by a click; they need a call to one of the step
    // methods.
    if (!part->waits && !part->IsDrag()) AwaitTap(*part);
}

void TutorialController::TurnOffStep(int index) {
    if (index == -1) return;
    Part(index).TurnOnOffMessage(false);
    Part(index).object().SetActive(false);
}
void TutorialController::TurnOffAllMessage() { Overlay().Hush(); }
void TutorialController::TurnOnOffArrowObject(bool state) { Focus().SwitchArrowState(state); }
void TutorialController::SetAlphaHideScreen(float alpha) { UnmaskRaycastFilter().SetOpacity(alpha / 255); }
void TutorialController::SetAlphaUnMask(float alpha) { Focus().unmaskImage->SetOpacity(alpha / 255); }
void TutorialController::SetStateOutSideRaycast(bool state) { UnmaskRaycastFilter().open = state; }
CutOut& TutorialController::UnmaskRaycastFilter() { return *Overlay().cover; }
FxForcusTargetTutorial& TutorialController::Focus() { return *Overlay().focus; }

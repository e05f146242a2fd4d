/*
 * Shows one tutorial step: a dark cover with a hole, the frame and its arrow, the speech bubble
 * and, for a drag, the hand. PointAt sets the targets and Say fills the bubble; each update then
 * fits everything to where the targets are now. For a drag two half covers replace the single one,
 * whose target becomes a span around both ends, so the bubble can be placed the same way in both
 * cases.
 */
#include "onboarding/overlay/TutorialOverlay.h"

#include "media/TextShape.h"
#include "motion/Animator.h"
#include "onboarding/overlay/SideCover.h"
#include "scene/Frame.h"
#include "ui/lists/ScrollView.h"

COMPONENT(TutorialOverlay, Component, FIELDS(cover, shade, startCover, endCover, focus, drag, span, bubble, speech, words, answerText))

void TutorialOverlay::Rest() {
    PointAt({}, {}, true);
    Hush();
    // Has to come last, because PointAt without a drag turns the cover on.
    cover->object().SetActive(false);
}

void TutorialOverlay::Cover() {
    cover->open = false;
    cover->object().SetActive(true);
}

void TutorialOverlay::PointAt(Ref<Object> target, Ref<Object> end, bool isFramed) {
    dragStart = target;
    // An end without a start is dropped, so a drag always has both.
    dragEnd = target ? end : nullptr;
    framed = isFramed && !dragEnd;
    cover->SetTarget(dragEnd ? span : target);
    cover->object().SetActive(!dragEnd);
    startCover->SetTarget(dragStart);
    endCover->SetTarget(dragEnd);
    shade->object().SetActive(bool(dragEnd));
    shade->SetOpacity(1);
    // Turned off here so that the update below, or a later one, starts the hand afresh between the
    // new ends.
    drag->object().SetActive(false);
    OnUpdate();
}

void TutorialOverlay::Say(const std::string& message, const std::string& answer) {
    constexpr float around = 76, forAnswer = 44, beside = 284, narrowest = 620, widest = 1040;
    Hush();
    // The old bubble is already hidden at this point, so an empty message leaves none.
    if (message.empty() && answer.empty()) return;
    // As large as the whole text needs, so that it doesn't grow while it is typed; a centred one's lines are evenly long.
    TextStyle even = words->Style();
    even.align = Align::Center;
    const Vec2 size = TextShape::Make(message, even, {widest - beside, 0})->Size();
    bubble->rect.SetWidth(std::clamp(size.x + beside, narrowest, widest));
    bubble->rect.SetHeight(size.y + around + (answer.empty() ? 0 : forAnswer));
    if (!answer.empty()) answerText->SetKey(answer);
    speech->Prepare(message, !answer.empty());
    speech->object().SetActive(true);
    bubble->Find<Animator>()->Trigger("ShowUp");
    PlaceBubble();
}

void TutorialOverlay::Hush() { speech->object().SetActive(false); }

// Takes two opposite corners in whatever order and gives a box whose size isn't negative.
static Box Around(Vec2 a, Vec2 b) {
    const Vec2 low{std::min(a.x, b.x), std::min(a.y, b.y)};
    return {low, Vec2{std::max(a.x, b.x), std::max(a.y, b.y)} - low};
}

Box TutorialOverlay::BoxOf(const Object& other) const {
    const Placement own = rect().World(), world = other.rect.World();
    const Box box = other.rect.Bounds();
    // Both corners go through world space into the overlay's own. A mirrored transform may swap
    // them, which Around puts right.
    return Around(own.Undo(world.Apply(box.corner)), own.Undo(world.Apply(box.corner + box.size)));
}

// Through the hole its list can be scrolled until the hole is out of sight, and with it the only way on: once let go, it comes back.
static void KeepInSight(const Ref<Object>& target) {
    if (!target || !target->IsActiveInTree()) return;
    const Vec2 middle = target->rect.World().Apply(target->rect.Bounds().Center());
    // Goes all the way up, since lists can lie within lists. A list moves only if the target's
    // middle is outside it and no finger holds anything in it, so it doesn't pull against the
    // player.
    for (const Object* above = target->Parent(); above; above = above->Parent())
        if (const auto list = above->Find<ScrollView>();
            list && !above->rect.Covers(middle) && !Touches::Pressed([&](const Object& held) { return held.IsBelow(*above); })) {
            list->Stop();
            list->ScrollTo(target);
        }
}

void TutorialOverlay::OnUpdate() {
    // BoxOf undoes this transform, which can't be done for a flat one.
    if (rect().World().IsFlat()) return;
    // While the cover lets all touches pass, the player may scroll as he likes.
    if (!cover->open) KeepInSight(dragStart), KeepInSight(dragEnd);
    if (dragStart && dragEnd) {
        const Box a = BoxOf(*dragStart), b = BoxOf(*dragEnd);
        const Box highs = Around(a.corner + a.size, b.corner + b.size);
        // From the lowest corner of the two boxes to the highest: ends at 0 to 10 and 30 to 50
        // give a span of 0 to 50.
        const Box both = Around(Around(a.corner, b.corner).corner, highs.corner + highs.size);
        ShareScreen(a, b);
        span->rect.SetSize(both.size);
        span->rect.SetLocalPosition(both.Center());
        drag->SetPositionForOri(dragStart);
        drag->SetPositionForTarget(dragEnd);
        // Only after the markers have been fitted, and only if the hand isn't running yet.
        if (IsActive() && !drag->IsActive()) drag->StartTween();
    }
    const Ref<Object> target = cover->Target();
    focus->targetRectTransform = target;
    focus->object().SetActive(framed && target && target->IsActiveInTree() && cover->object().IsActive());
    PlaceBubble();
}

// The two covers meet in the widest gap between their holes. They thin out under a finger, which carries its card through the dark.
void TutorialOverlay::ShareScreen(const Box& start, const Box& end) {
    constexpr float far = 8000, thin = 0.25f, perSecond = 6;
    const Vec2 way = end.Center() - start.Center(), reach = (start.size + end.size) * 0.5f;
    // Compares the gap between the holes across and upright; the wider one is where the covers
    // meet.
    const bool isBeside = std::abs(way.x) - reach.x > std::abs(way.y) - reach.y;
    const Vec2 onward = isBeside ? Vec2{std::copysign(1.0f, way.x), 0} : Vec2{0, std::copysign(1.0f, way.y)};
    // The middle between the two facing edges. A start 100 wide at 0 and an end 60 wide at 300
    // face each other at 50 and 270, and (300 + 20) / 2 = 160.
    const Vec2 meeting = (start.Center() + end.Center() + onward * (start.size - end.size) * 0.5f) * 0.5f;
    // A square so large that it reaches past the screen, with one edge running through the meeting
    // point.
    const auto sideOf = [&](Vec2 towards) { return Box{meeting + towards * far - Vec2{far, far}, Vec2{far, far} * 2}; };
    startCover->side = sideOf(onward * -1);
    endCover->side = sideOf(onward);
    for (const auto& half : {startCover, endCover}) {
        half->open = cover->open;
        half->SetColor(cover->Color());
    }

    const bool isHeld(Touches::Pressed([this](const Object& held) { return !held.IsBelow(object()); }));
    // Real time, so the fade doesn't depend on the game's speed. From 1 down to 0.25 takes 0.125
    // seconds.
    const float step = perSecond * static_cast<float>(Frame::RealDelta());
    shade->SetOpacity(std::max(thin, shade->Opacity() + (isHeld ? -step : step)));
}

// On the side of the hole that has the most room to spare, beyond the arrow, and never off the screen.
void TutorialOverlay::PlaceBubble() {
    constexpr float forArrow = 150, margin = 56, coach = 232;  // his cap stands out above a short bubble
    if (rect().World().IsFlat()) return;
    const Vec2 screen = rect().Size() * 0.5f, half = bubble->rect.Size() * 0.5f;
    // How far the bubble's middle may lie from the screen's. Zero at the least, as a bubble larger
    // than the screen would otherwise give the clamp below a reversed range.
    const Vec2 reach{std::max(0.0f, screen.x - half.x - margin), std::max(0.0f, screen.y - half.y - margin)};
    Vec2 place{0, -screen.y * 0.4f};
    if (const Ref<Object> target = cover->Target(); target && target->IsActiveInTree()) {
        const Box hole = BoxOf(*target);
        // Points from the hole towards the middle of the screen, where there is more room.
        const Vec2 middle = hole.Center(), away{middle.x > 0 ? -1.0f : 1.0f, middle.y > 0 ? -1.0f : 1.0f};
        const float gap = framed ? forArrow : margin;
        // Below the hole the cap needs the space: a bubble 120 high asks for 232 - 120 = 112
        // instead of the margin of 56, while the gap for the arrow is already enough.
        const float forCap = away.y < 0 ? std::max(gap, coach - half.y * 2) : gap;
        const Vec2 beyond = middle + away * (hole.size * 0.5f + half + Vec2{gap, forCap});
        // What is left between the wished place and the limit on each axis. Below zero, the clamp
        // would push the bubble back towards the hole.
        const Vec2 spare = reach - beyond * away;
        // Above or below is preferred. The bubble goes beside the hole only if it doesn't fit
        // there and the sides have more room.
        const bool isBeside = spare.y < 0 && spare.x > spare.y;
        place = isBeside ? Vec2{beyond.x, middle.y} : Vec2{middle.x, beyond.y};
        // The arrow is put on the same side as the bubble, in the gap kept for it.
        focus->SuggestAngle(isBeside ? (away.x > 0 ? 0.0f : 180.0f) : (away.y > 0 ? 90.0f : 270.0f));
    }
    bubble->rect.SetPosition({std::clamp(place.x, -reach.x, reach.x), std::clamp(place.y, -reach.y, reach.y)});
}

/*
 * Collects what the window or a script reports and, once a frame, turns it into touches and calls
 * of handlers. Begin, Move, End, Wheel and Back only append to `reports`; the function added to
 * the touch stage ages `touches` and passes the reports to Take in their order. Take finds the
 * object with HitTest, and a Finger remembers what is pressed or dragged until LetGo or Cancel. A
 * report that comes too early for its finger goes back into the queue.
 */
#include "ui/Touch.h"

#include "scene/Frame.h"
#include "ui/Widget.h"

// Grows evenly to both sides: a box of 40 x 100 gets 48 more in width and none in height, so its
// corner moves 24 to the left and it becomes 88 x 100.
Box FingerSized(const Box& box) {
    constexpr float least = 88;
    const Vec2 more{std::max(0.0f, least - box.size.x), std::max(0.0f, least - box.size.y)};
    return {box.corner - more * 0.5f, box.size + more};
}

namespace Touches {

// Compared with the straight distance from the start, not with the length of the path.
constexpr float dragsAfter = 12;

struct Report {
    enum class Kind { Begin, Move, End, Wheel, Back } kind;
    int finger;
    Vec2 point, turned;
    // Noted when the report is made, so a touch from the swallowed time stays without effect even
    // if it is taken later.
    bool swallowed = IsSwallowing();
};
struct Finger {
    // At most one of the two is set: Release empties `pressed` before `dragged` is filled.
    Ref<Object> pressed, dragged;
    bool decided = false;  // it stays a press, or is a drag
};

Event<> onBack;
static std::vector<Report> reports;
static std::vector<Touch> touches;
static std::map<int, std::shared_ptr<Finger>> fingers;  // shared: a handler may cancel them all
static double swallowsUntil = 0;

// The later end wins, so a short call can't cut a longer one that is still running.
void Swallow(double seconds) { swallowsUntil = std::max(swallowsUntil, Frame::RealNow() + seconds); }
bool IsSwallowing() { return Frame::RealNow() < swallowsUntil; }

void Begin(int finger, Vec2 point) { reports.push_back({Report::Kind::Begin, finger, point, {}}); }
void Move(int finger, Vec2 point) { reports.push_back({Report::Kind::Move, finger, point, {}}); }
void End(int finger, Vec2 point) { reports.push_back({Report::Kind::End, finger, point, {}}); }
void Wheel(Vec2 point, Vec2 turned) { reports.push_back({Report::Kind::Wheel, 0, point, turned}); }
void Back() { reports.push_back({Report::Kind::Back, -1, {}, {}}); }

const std::vector<Touch>& All() { return touches; }

Ref<Object> Pressed(const std::function<bool(const Object&)>& isMeant) {
    for (const auto& [number, finger] : fingers)
        if (const Ref<Object> held = finger->dragged ? finger->dragged : finger->pressed; held && isMeant(*held)) return held;
    return {};
}

// Tells every handler on the object; stops at the first that returns true.
template <class Work>
static bool Tell(const Ref<Object>& object, Work work) {
    if (!object) return false;
    // Goes through a copy, because a handler may add or remove components; IsGone then leaves out
    // those that an earlier handler removed.
    for (const auto& component : std::vector(object->Components()))
        if (auto* handler = dynamic_cast<TouchHandler*>(component.get()); handler && !component->IsGone()) {
            bool done = false;
            Guard(object->name, [&] {
                if constexpr (std::is_same_v<decltype(work(*handler)), bool>)
                    done = work(*handler);
                else
                    work(*handler);
            });
            if (done) return true;
        }
    return false;
}

// Begins with the object itself and climbs until a handler returns true. The work must return a
// bool, or nothing would ever be found.
template <class Work>
static Ref<Object> FirstAbove(const Ref<Object>& object, Work work) {
    for (Object* at = object.Get(); at; at = at->Parent())
        if (Tell(*at, work)) return *at;
    return {};
}

struct Search {
    std::string_view tag;
    const Object* except;
    Object* beside = nullptr;  // a small control that the point only nearly hits

    // `outside` is in the parent's space; undone, it is in the object's own and becomes `outside`
    // for the children. They are asked last to first and before the object itself, so the topmost
    // hit comes first.
    Object* Find(Object& object, Vec2 outside) {
        if (!object.IsActiveInTree() || &object == except) return nullptr;
        const Placement placement = object.rect.Local();
        if (placement.IsFlat()) return nullptr;
        const Vec2 point = placement.Undo(outside);
        for (const auto& component : object.Components())
            if (Widget* widget = component->AsWidget(); widget && !widget->IsOpenAt(point)) return nullptr;
        for (auto child = object.Children().rbegin(); child != object.Children().rend(); ++child)
            if (Object* found = Find(**child, point)) return found;
        // Asked after the children, since an object without the tag may hold one that has it.
        if (!tag.empty() && object.tag != tag) return nullptr;
        for (const auto& component : object.Components()) {
            Widget* widget = component->AsWidget();
            if (!widget || !widget->touch) continue;
            if (object.rect.Bounds().Contains(point)) return &object;
            // A near hit doesn't end the search: an exact one further on may still count for more.
            // The first near hit is kept.
            if (!beside && widget->TouchArea().Contains(point)) beside = &object;
        }
        return nullptr;
    }
};

// A near hit wins if nothing was hit exactly, or only something without a handler. Just beside a
// small button on a plain panel the button is found; on a neighbouring button, that one.
Ref<Object> HitTest(Vec2 point, std::string_view tag, const Object* except) {
    Search search{tag, except};
    Object* const found = search.Find(Object::Root(), point);
    const auto isControl = [](TouchHandler&) { return true; };
    return search.beside && !(found && Tell(*found, isControl)) ? search.beside : found;
}

// One refusing widget anywhere above is enough. Null gives true, which is harmless here because
// Tell does nothing without an object.
static bool Answers(const Object* object) {
    for (; object; object = object->Parent())
        for (const auto& component : object->Components())
            if (Widget* widget = component->AsWidget(); widget && !widget->AnswersTouches()) return false;
    return true;
}

bool CanPress(const Object& object) {
    const Box box = object.rect.Bounds();
    return Answers(&object) && std::ranges::any_of(std::array{Vec2{0.5f, 0.5f}, Vec2{0.01f, 0.01f}, Vec2{0.99f, 0.99f}}, [&](Vec2 share) {
               return HitTest(object.rect.World().Apply(box.corner + box.size * share)) == &object;
           });
}

// Empties `pressed` before the handlers run, so a Cancel from inside OnRelease can't release it
// twice.
static void Release(Finger& finger, const Touch& touch) {
    const auto pressed = std::exchange(finger.pressed, {});
    Tell(pressed, [&](TouchHandler& handler) { handler.OnRelease(touch); });
}

static void DragOn(Finger& finger, const Touch& touch) {
    const Vec2 way = touch.position - touch.start;
    // From 100,100 to 107,109 is 11.4 units and still a press; 109,109 is 12.7 and decides, once
    // for this finger. If nobody takes the drag, `pressed` stays and a tap is still possible.
    if (!finger.decided && std::hypot(way.x, way.y) >= dragsAfter) {
        finger.decided = true;
        auto dragged = FirstAbove(finger.pressed, [&](TouchHandler& handler) { return handler.Scrolls(way); });
        if (!dragged) dragged = FirstAbove(finger.pressed, [](TouchHandler& handler) { return handler.TakesDrag(); });
        if (dragged) {
            Release(finger, touch);
            finger.dragged = dragged;
            Tell(dragged, [&](TouchHandler& handler) { handler.OnBeginDrag(touch); });
        }
    }
    if (finger.dragged)
        Tell(finger.dragged, [&](TouchHandler& handler) { handler.OnDrag(touch); });
    else
        Tell(finger.pressed, [&](TouchHandler& handler) { handler.OnMove(touch); });
}

static void LetGo(Finger& finger, const Touch& touch) {
    if (const auto dragged = finger.dragged) {
        // The dragged object usually lies under the finger itself, so the search leaves it out
        // with its children.
        if (const auto below = HitTest(touch.position, {}, dragged.Get()); Answers(below.Get()))
            Tell(below, [&](TouchHandler& handler) { handler.OnDrop(touch, *dragged); });
        return void(Tell(dragged, [&](TouchHandler& handler) { handler.OnEndDrag(touch); }));
    }
    // Kept here because Release empties the finger's own. The hit test comes after OnRelease, so
    // what that hides or moves away gets no tap.
    const auto pressed = finger.pressed;
    Release(finger, touch);
    if (pressed && HitTest(touch.position) == pressed) Tell(pressed, [&](TouchHandler& handler) { handler.OnTap(touch); });
}

// Points into `touches` and holds only until that changes, which is why handlers are given copies.
static Touch* Find(int finger) {
    const auto found = std::find_if(touches.begin(), touches.end(), [&](const Touch& touch) { return touch.finger == finger; });
    return found == touches.end() ? nullptr : &*found;
}

// False if it must wait for the next frame, so that every phase can be seen for one.
static bool Take(const Report& report) {
    const bool isSwallowed = report.swallowed || IsSwallowing();  // by a tap of this very frame, which may have been a long one
    if (report.kind == Report::Kind::Back) {
        if (!isSwallowed) onBack.Raise();
        return true;
    }
    if (report.kind == Report::Kind::Wheel) {
        FirstAbove(HitTest(report.point), [&](TouchHandler& handler) { return handler.OnWheel(report.turned); });
        return true;
    }
    Touch* touch = Find(report.finger);
    if (report.kind == Report::Kind::Begin) {
        // If the old touch ended in this frame, the new one waits until the next frame has removed
        // it.
        if (touch) return touch->phase != Touch::Phase::Ended;  // a second begin without an end means nothing
        touches.push_back({report.finger, Touch::Phase::Began, report.point, report.point, {}});
        const Touch now = touches.back();
        const auto finger = fingers[report.finger] = std::make_shared<Finger>();
        // A swallowed touch is still listed, but its finger has nothing pressed, so its moves and
        // its end reach no handler.
        if (const auto hit = HitTest(report.point); !isSwallowed && Answers(hit.Get())) {
            const auto coasting = FirstAbove(hit, [](TouchHandler& handler) { return handler.Coasts(); });
            finger->pressed = coasting ? coasting : hit;
        }
        Tell(finger->pressed, [&](TouchHandler& handler) { handler.OnPress(now); });
        return true;
    }
    if (!touch || touch->phase == Touch::Phase::Ended) return true;
    // A tap whose begin and end arrive together shows Began in this frame and Ended in the next.
    if (touch->phase == Touch::Phase::Began) return false;
    const Vec2 moved = report.point - touch->position;
    touch->moved = touch->moved + moved;
    touch->position = report.point;
    touch->phase = report.kind == Report::Kind::End ? Touch::Phase::Ended : Touch::Phase::Moved;
    Touch now = *touch;
    // Two moves of 3 and 4 units in a frame add up to 7 in All(), while the handlers get 3 and
    // then 4.
    now.moved = moved;
    const auto finger = fingers[report.finger];
    if (moved != Vec2{}) DragOn(*finger, now);
    // Nothing is left to erase if a handler in DragOn cancelled the fingers; LetGo must not end
    // them again.
    if (now.phase == Touch::Phase::Ended && fingers.erase(report.finger)) LetGo(*finger, now);
    return true;
}

static const bool handsOut = Frame::Add(Frame::Stage::Touch, [] {
    std::erase_if(touches, [](const Touch& touch) { return touch.phase == Touch::Phase::Ended; });
    for (Touch& touch : touches) {
        touch.phase = Touch::Phase::Still;
        touch.moved = {};
    }
    // Emptied first, so what handlers report meanwhile, and what has to wait, is for the next
    // frame.
    const auto now = std::exchange(reports, {});
    // Once one report waits, the later ones of that finger wait too, or an end could overtake its
    // move.
    std::set<int> waiting;
    for (const Report& report : now)
        if (waiting.contains(report.finger) || !Take(report)) {
            waiting.insert(report.finger);
            reports.push_back(report);
        }
});

// Takes the fingers out before telling anyone, so a second Cancel from a handler finds none. The
// touches are marked as ended, not removed, and stay in All() until the next touch stage.
void Cancel() {
    reports.clear();
    for (auto& [number, finger] : std::exchange(fingers, {})) {
        const Touch* touch = Find(number);
        const Touch last = touch ? *touch : Touch{};
        Release(*finger, last);
        Tell(finger->dragged, [&](TouchHandler& handler) { handler.OnEndDrag(last); });
    }
    for (Touch& touch : touches) touch.phase = Touch::Phase::Ended;
}

}  // namespace Touches

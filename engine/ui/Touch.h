// Fingers on the screen, in canvas units. The mouse is one finger.
//
// The topmost object under a finger that takes touches (`touch` of its Widget) is told about them: every component on
// it that derives from TouchHandler. After 12 units a touch becomes a drag and no tap follows. It goes to the first
// object from there upward that scrolls in the drag's first direction, else to the first one that takes drags.
#pragma once
#include <string_view>
#include <vector>

#include "base/Event.h"
#include "base/Geometry.h"
#include "base/Ref.h"

class Object;

struct Touch {
    enum class Phase { Began, Moved, Still, Ended };
    int finger = 0;
    Phase phase = Phase::Began;
    Vec2 position, start;
    Vec2 moved;  // since the last frame
};

// The same middle, but never smaller than a finger.
Box FingerSized(const Box& box);

class TouchHandler {
public:
    virtual ~TouchHandler() = default;
    virtual void OnPress(const Touch&) {}
    virtual void OnMove(const Touch&) {}
    virtual void OnRelease(const Touch&) {}  // always follows a press, before the tap, and when a drag begins
    virtual void OnTap(const Touch&) {}

    // It moves by itself: a press stops it, and nothing that lies on it is meant.
    virtual bool Coasts() { return false; }
    virtual bool Scrolls(Vec2 /*direction*/) { return false; }
    virtual bool TakesDrag() { return false; }
    virtual void OnBeginDrag(const Touch&) {}
    virtual void OnDrag(const Touch&) {}
    virtual void OnEndDrag(const Touch&) {}  // always follows, also when the touch is lost or the app is paused
    // On what lies under the finger when it lets go, before the dragged object's OnEndDrag.
    virtual void OnDrop(const Touch&, Object& /*dragged*/) {}
    // In units, up is positive. False leaves it to those above.
    virtual bool OnWheel(Vec2 /*turned*/) { return false; }
};

namespace Touches {

// Those down now, and those that ended in this frame.
const std::vector<Touch>& All();
// The topmost object at a point that takes touches; only one with that tag, and nothing of `except`.
Ref<Object> HitTest(Vec2 point, std::string_view tag = {}, const Object* except = nullptr);
// A finger could press it. One that fills the screen lies around what it closes, so its corners count too.
bool CanPress(const Object& object);
// What a finger pressed or drags, if it is meant: others may only rest on the screen.
Ref<Object> Pressed(const std::function<bool(const Object& object)>& isMeant);
// Escape or the back key of the phone.
extern Event<> onBack;
// For so long new touches and the back key mean nothing: something comes or goes. As it stands, for the second of two quick taps.
void Swallow(double seconds = 0.3);
bool IsSwallowing();

// What the window or a script reports; it is handed out in the frame's touch stage.
void Begin(int finger, Vec2 point);
void Move(int finger, Vec2 point);
void End(int finger, Vec2 point);
void Wheel(Vec2 point, Vec2 turned);
void Back();
// All fingers are lost: drags end, nothing is tapped.
void Cancel();

}  // namespace Touches

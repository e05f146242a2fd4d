// One step of a tutorial. What it waits for follows from what it names:
//
//     <TutorialPart says="Welcome!"/>                                        a tap anywhere
//     <TutorialPart says="Our bench." target="bench" IsTap="true"/>          the same, with the bench lit
//     <TutorialPart says="Tap Play." target="btnPlay"/>                      a tap on that button
//     <TutorialPart says="Bring him on." target="bench/4" dragTo="pitch/10"/>    the screen's call of Next(); a hand shows the drag
//     <TutorialPart/>                                                        a pause: nothing is shown until the screen calls
//
// `says` is a key of the language table; "a|b" are alternatives. A target is the name or field of the nearest object that is shown,
// "/4" behind it its fifth child; a part with a placement of its own is its own target. Elements inside it are shown with it.
//   entered, passed     calls, as it begins and as it is left
//   waits="true"        only the screen's call ends it         isOpen="true"    the whole screen can be touched
//   isLast="true"       the tutorial ends after it             isHint="true"    outside the order: see TurnOnTutorialPartByIndex
//   arrow="180"         the arrow's side, in degrees anticlockwise from the right; else the side with the most room
#pragma once
#include "ui/Widget.h"

class TutorialPart : public Widget {
public:
    void SetTarget(Ref<Object> value) { chosen = value; }  // in place of the layout's
    void SetMessage(int index);                            // one of the alternatives, for the next showing
    void TurnOnOffMessage(bool state);

    Ref<Object> RectTransform;  // where the hole goes when this part is left, in place of the next part's own target
    bool IsTap = false, IsCompleted = false;
    Event<> EventTutorialPart;  // when the tutorial starts at this part, and when it is left

private:
    friend class TutorialController;
    std::string Message() const;
    bool HasTarget() const { return chosen || !target.empty() || IsPlaced(); }
    bool IsPlaced() const { return rect().Size() != object().Parent()->rect.Size(); }
    bool IsPause() const { return says.empty() && !HasTarget() && object().ChildCount() == 0; }
    bool IsDrag() const { return !dragTo.empty(); }
    Ref<Object> Target();
    Ref<Object> DragEnd() { return Seek(dragTo, foundEnd); }
    Ref<Object> Seek(const std::string& path, Ref<Object>& known) const;

    std::vector<std::string> says;
    std::string target, dragTo;
    Event<> entered, passed;
    float arrow = -1;
    bool waits = false, isOpen = false, isLast = false, isHint = false;
    std::size_t message = 0;
    Ref<Object> chosen, found, foundEnd;
    REFLECTED
};

// All that a tutorial shows: the cover with its hole, the frame or the hand, and the coach's bubble, which keeps clear of the hole.
#pragma once
#include "onboarding/overlay/FxForcusTargetTutorial.h"
#include "onboarding/overlay/TutorialDrag.h"
#include "onboarding/overlay/TutorialTabEvent.h"
#include "ui/Group.h"

class SideCover;

class TutorialOverlay : public Component {
public:
    void Rest();   // nothing is shown, and everything can be touched
    void Cover();  // without a hole
    // With an end each of the two has a hole, and a hand goes from one to the other.
    void PointAt(Ref<Object> target, Ref<Object> end, bool isFramed);
    // With an answer (a key) the bubble has a button, and a tap anywhere presses it.
    void Say(const std::string& message, const std::string& answer);
    void Hush();

    Ref<CutOut> cover;
    Ref<FxForcusTargetTutorial> focus;

private:
    void OnUpdate() override;
    Box BoxOf(const Object& other) const;
    void ShareScreen(const Box& start, const Box& end);
    void PlaceBubble();

    Ref<Group> shade;  // for a drag, in place of the cover
    Ref<SideCover> startCover, endCover;
    Ref<TutorialDrag> drag;
    Ref<Object> span, bubble;
    Ref<TutorialTabEvent> speech;
    Ref<Text> words, answerText;
    Ref<Object> dragStart, dragEnd;
    bool framed = true;
    REFLECTED
};

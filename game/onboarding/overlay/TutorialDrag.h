// A hand that shows a drag, again and again, until it is hidden. A tutorial's part with `dragTo` has one; by itself it is
//
//     <Include src="onboarding/overlay/DragHand" field="TutorialDrag"/>
#pragma once
#include "motion/Tween.h"
#include "scene/Routine.h"
#include "ui/Image.h"

class TutorialDrag : public Component {
public:
    void SetPositionForOri(Ref<Object> target);
    void SetPositionForTarget(Ref<Object> target);
    void StartTween();  // shows it; the hand's way is fixed after a short wait
    // The cards of such a lesson can be tapped too. What a tap would open there could not be closed: the cover lies over it.
    static bool IsTeaching();

private:
    void OnDisable() override;
    Routine Drag();

    Ref<Object> oriObject, targetObject;
    Ref<Image> handImage;
    float timeWait = 0.5f;
    Tween loop;
    REFLECTED
};

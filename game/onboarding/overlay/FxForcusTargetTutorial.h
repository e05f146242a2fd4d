// A frame that follows a control, with an arrow that points at it. It can stand in a layout by itself:
//
//     <Include src="onboarding/overlay/FocusFrame" field="focus"/>      focus->targetRectTransform = button->object();
#pragma once
#include "ui/Image.h"

// Gives a rectangle the place, size, turn and scale that another has on the screen.
void FitOnto(Object& fitted, const Object& target);

// Its picture points to the right; it is a child of the frame.
class ArrowRotationTutorial : public Component {
public:
    // On that side of the frame: degrees, anticlockwise from the right.
    void SetNewPosition(const Rectangle& frame, float angleRotate);

private:
    REFLECTED
};

class FxForcusTargetTutorial : public Component {
public:
    void SetAngleRotate(float newAngle);  // shows the arrow; below 0 leaves its side to SuggestAngle
    void SuggestAngle(float angle) { suggested = angle; }
    void SwitchArrowState(bool state) { arrowRotationTutorial->object().SetActive(state); }
    void SetAlphaFxFrame(float alpha);  // 0 to 255
    void FitTo(Ref<Object> target);

    Ref<Object> targetRectTransform;
    Ref<Image> unmaskImage;   // a white veil over the target, unseen at first
    bool isFixUpdate = true;  // it follows its target

private:
    void OnEnable() override { OnUpdate(); }
    void OnUpdate() override;

    Ref<ArrowRotationTutorial> arrowRotationTutorial;
    Ref<Image> fxFrameImage;
    float _angleRotate = -1, suggested = 90;
    REFLECTED
};

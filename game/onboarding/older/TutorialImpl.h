// For tutorials that are a chain of popups: fades them in, one after another. Each popup is a Group.
#pragma once
#include "scene/Routine.h"

class ITutorial {
public:
    virtual ~ITutorial() = default;
    virtual Routine ActiveTutorial(Ref<Object> currentPopup) = 0;                 // after a moment
    virtual Routine ActiveTutorial(Ref<Object> currentPopup, float timeTut) = 0;  // slides in after that time
    // The first goes at once, the second comes after that time.
    virtual Routine ActiveTutorial(Ref<Object> currentPopup, Ref<Object> imgArrOrText, float time) = 0;
    // The first slides in after timeTut, the second joins it `time` later.
    virtual Routine ActiveTutorialFade(Ref<Object> currentPopup, Ref<Object> imgArrOrText, float timeTut, float time) = 0;
    virtual void CloseTutorial(Ref<Object> currentPopup) = 0;
    virtual void DeActiveWithFade(Ref<Object> currentPopup) = 0;  // it is gone at once
};

class TutorialImpl : public Component, public ITutorial {
public:
    Routine ActiveTutorial(Ref<Object> currentPopup) override;
    Routine ActiveTutorial(Ref<Object> currentPopup, float timeTut) override;
    Routine ActiveTutorial(Ref<Object> currentPopup, Ref<Object> imgArrOrText, float time) override;
    Routine ActiveTutorialFade(Ref<Object> currentPopup, Ref<Object> imgArrOrText, float timeTut, float time) override;
    void CloseTutorial(Ref<Object> currentPopup) override { DeActiveWithFade(currentPopup); }
    void DeActiveWithFade(Ref<Object> currentPopup) override { currentPopup->SetActive(false); }
    void ActiveWithFade(Ref<Object> currentPopup, bool trans = false);  // trans: it slides in too

    bool LOR = false;  // popups slide in from the right, not from the left

private:
    REFLECTED
};

// Announces a feature that has just opened: its picture, its name, then the hint to tap.
class UnlockFeature : public Component {
public:
    void ActiveUnlock();

private:
    Routine Announce();

    Ref<Object> objUnlock, objName, objTap;
    REFLECTED
};

// The arrow and the frame that mark a button.
class ActiveTutButton : public Component {
public:
    void ActiveTut() { Mark(true); }
    void DeActiveTut() { Mark(false); }

private:
    void Mark(bool isOn);

    Ref<Object> objArrow, objFr;
    REFLECTED
};

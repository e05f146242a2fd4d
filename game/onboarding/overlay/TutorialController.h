// A screen's tutorial: the assistant coach speaks, the screen is dimmed, and only what he points at can be touched.
// It stands last in the screen's layout (in a frame with slot="over"), with its parts (see TutorialPart.h) inside:
//
//     <TutorialController field="tutorial" active="false" finished="OnCompletedTutorial">
//         <TutorialPart says="This is where we train."/>
//         <TutorialPart says="Tap here to begin." target="btnTrain"/>
//     </TutorialController>
//
// Shown, it begins with its first part, unless it is told another. After the last one it hides itself and raises `finished`.
// It stores nothing: the screen knows whether it is due.
#pragma once
#include "onboarding/overlay/TutorialPart.h"

class CutOut;
class FxForcusTargetTutorial;
class TutorialOverlay;

class TutorialController : public Widget {
public:
    const std::vector<Ref<TutorialPart>>& ListTutorialPart();
    TutorialPart& Part(int index) { return *ListTutorialPart().at(index); }
    int CurrentIndex();  // -1 while no part is the current one

    void InitTutorialOnStart(int index);
    void Next();  // leaves the current part
    // Leaves this part, whichever is the current one, and enters the one after it. A completed part can't be left.
    void OnNextStepTutorial(int index) { OnNextStepTutorial(Part(index)); }
    void OnNextStepTutorial(Ref<TutorialPart> tutorialPart);
    void OnNextStepTutorialCompletedAllBefore(Ref<TutorialPart> tutorialPart);
    void SetCompletedTutorialPart(Ref<TutorialPart> tutorialPart);
    void CompletedAllStep();

    // The two halves of an advance, and single pieces of what is shown.
    void QuitCurrentStep(int index);
    void EnterNextStep(int index);
    void TurnOffStep(int index);  // -1 is none
    void TurnOffAllMessage();
    void TurnOnTutorialPartByIndex(int index);  // one of the hints, in front of the current part; -1 is none
    void TurnOnOffArrowObject(bool state);
    void SetAlphaHideScreen(float alpha);     // 0 to 255
    void SetAlphaUnMask(float alpha);         // of a white veil over the hole
    void SetStateOutSideRaycast(bool state);  // true lets all touches pass, until the next part

    CutOut& UnmaskRaycastFilter();  // SetTarget moves the hole and its frame
    FxForcusTargetTutorial& Focus();

private:
    friend class TutorialPart;
    void OnEnable() override;
    void OnUpdate() override;
    TutorialOverlay& Overlay();
    int IndexOf(const Ref<TutorialPart>& part);
    Ref<TutorialPart> Shown() const { return hint ? hint : current; }
    void Show(Ref<TutorialPart> part);
    void Speak(TutorialPart& part);
    void Follow(TutorialPart& part);
    void AwaitTap(TutorialPart& part);
    void Finish();

    Event<> finished;
    std::vector<Ref<TutorialPart>> listTutorialPart, listTabTutorialPart;
    Ref<TutorialOverlay> overlay;
    Ref<TutorialPart> current, hint;
    Ref<Object> handedOn;  // the target that the part before has named
    Ref<Object> followed, followedEnd;
    Subscription tap;
    double missingFor = 0;  // seconds without the target
    bool hasBegun = false, isLost = false;
    REFLECTED
};

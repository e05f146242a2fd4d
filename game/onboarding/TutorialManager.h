// The onboarding screen: three pages under a header of progress. It opens at the page that the stored progress calls for.
#pragma once
#include "shell/screens/BaseScreen.h"

class UpUiProgressTutorialElement;

// What follows a button of the onboarding. Its object bears the button's name, by which the step is reported.
class TutorialStep : public Component {
public:
    Ref<Object> StepUI;
    Event<> EventNextStep;
    int Step = 0, Level = 0;
    REFLECTED
};

// A page.
class TutorialLevel : public Component {
public:
    std::vector<Ref<TutorialStep>> listTutorialSteps;
    REFLECTED
};

class TutorialManager : public BaseScreen {
public:
    void OnOpenTutorial();
    void TriggerEventTutorial(Ref<TutorialStep> tutorialStep);
    void OnUpdateStepTutorial(Ref<TutorialStep> tutorialStep);  // shows it, and nothing else
    void OnClickChooseStepTutorial(int index);                  // back to a page that is done
    void Back();
    void OpenContract();

    void SetTextUpInformation(int step);
    void SetProgressUpUi(int index);
    void LoadDataStartGame();
    void GoToPath(const std::string& page);  // in the browser; it is named as in the settings
    void SendEventTutorial(const std::string& eventString);

private:
    void OnCreate() override;
    const std::vector<Ref<TutorialStep>>& StepsOf(int level) const;
    void ShowIntro(bool isShown);

    std::vector<Ref<TutorialLevel>> listTutorialLevels;
    std::vector<Ref<UpUiProgressTutorialElement>> upUiProgressTutorialElements;
    int _indexLevel = 0, _indexStep = 0;
    Ref<Object> introObject, afterIntroObject;
    REFLECTED
};

// The club's ground.
#pragma once
#include "shell/screens/BaseScreen.h"

class BuildingScreen : public BaseScreen {
public:
    static inline Ref<BuildingScreen> Instance;

    static void OpenTrainingTactic();  // right after the screen was asked for
    bool Reload() override;
    void BackToHome();

    bool CheckStateTutorial() const;  // it runs
    void OnCompletedTutorial();
    void OnCloseTutorialSpeedUp();

private:
    void OnStart() override { CheckOpenTutorial(); }
    void CheckOpenTutorial();

    Ref<class TutorialController> tutorialController;
    REFLECTED
};

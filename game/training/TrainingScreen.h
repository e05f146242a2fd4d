// One footballer at the left, and beside him four ways to make more of him. It is shown with that Footballer as its data.
#pragma once
#include "data/players/PlayerRows.h"
#include "shell/screens/BaseScreen.h"

class LeftPanelTraining;

class TrainingScreen : public BaseScreen {
public:
    static inline Ref<TrainingScreen> Instance;

    static void LoadData(const Footballer& footballer);  // from now on the screen trains this one
    void ReLoadData();                                   // after he has reached a level or a star
    void OnShow() override;
    bool Reload() override;  // what is selected for him stays

    void GoToBack();
    void GoToHome();
    void OnCompletedTutorial();

    Footballer _footballer;
    Ref<LeftPanelTraining> leftPanelTraining;

private:
    void CheckOpenTutorial();
    static void Leave();

    Ref<Object> tutorialController;
    REFLECTED
};

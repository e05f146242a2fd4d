#pragma once
#include "motion/Tween.h"
#include "ui/Button.h"

// Start-up: the first scene from the intro to the tap that opens the game.
class ProcessLoginManager : public Component {
public:
    void OpenHomeScene();
    void OnAgree();
    void OnReject();
    // Everything on this device is lost but who plays; the first scene starts again with a new game.
    void DeleteAndInitializeData();
    void Quit();

protected:
    void OnStart() override;

private:
    void SetTabToPlayButtonEvent();
    void SetUpUiLoginOnStart();
    void LoadDataStartGame();
    void StartAlphaTween();
    void PerformFinalAction();

    Ref<Object> termOfUseObject, loginPanelObject, loadingObject, introObject;
    Ref<Button> tabToPlayButton;
    Ref<Image> targetImage;  // the cover that the intro fades
    REFLECTED
};

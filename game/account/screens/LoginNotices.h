// Two notices of the login scene. Neither keeps anybody from playing.
#pragma once
#include "scene/Routine.h"
#include "ui/Text.h"

// A newer version is out. The cloud is asked once, when a user is signed in.
class CheckVersionOnOpenGame : public Component {
public:
    void OpenStorePage();

private:
    void OnStart() override { WaitFirebaseReady(); }
    Routine WaitFirebaseReady();

    Ref<Object> checkPanel;
    Ref<Text> titleText, informationText;
    REFLECTED
};

// The device has no network. It is looked at in the beginning, and whenever the game comes to the front again.
class InternetCheckingManager : public Component {
public:
    void CheckingInternet();

private:
    void OnCreate() override { CheckingInternet(); }
    void OnFocus(bool gained) override;

    Ref<Object> notInternetObject;
    REFLECTED
};

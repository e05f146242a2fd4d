// Covers the way from the onboarding's last page to the hub.
#pragma once
#include "scene/Routine.h"

class Animator;

class LoadingTapToNextScreen : public Component {
public:
    static inline Ref<LoadingTapToNextScreen> Instance;
    void OnOpenLoadinScreen();

private:
    Routine DeactiveLoadingScreen();
    Routine ShowNextScreen();

    Ref<Object> loadingScreen;
    Ref<Animator> animatorLoading;
    REFLECTED
};

/*
 * Starts the base class's fade with 0.01 in place of the time asked for, and closes by fading out
 * both objects.
 */
#include "gameplan/older/ITutorialHandleImpl.h"

COMPONENT(ITutorialHandleImpl, TutorialImpl, )

Routine ITutorialHandleImpl::ActiveTutorial(Ref<Object> currentPopup, Ref<Object> imgArrOrText, float /*time*/) {
    return TutorialImpl::ActiveTutorial(currentPopup, imgArrOrText, 0.01f);
}

void ITutorialHandleImpl::CloseTutorial(Ref<Object> currentPopup, Ref<Object> imgArrOrText) {
    DeActiveWithFade(currentPopup);
    DeActiveWithFade(imgArrOrText);
}

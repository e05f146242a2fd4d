/*
 * Carries a screen through its life: ScreenManager calls Initialize, later ActiveScreen and at
 * last DeActiveScreen, and the last two run the virtual hooks. The transition flags are raised
 * here and lowered by the base OnAnimationIn and OnAnimationOut, and the manager's queue waits on
 * them. Requests to hide, show or sort go back to the manager.
 */
#include "shell/screens/BaseScreen.h"

#include "shell/screens/ScreenManager.h"

COMPONENT(BaseScreen, Component,
          OPTIONAL(onShow, onHide, hideCurrent, showAfterBeforeScreensDone, getControlOfRaycastChatching, isPopup, showsToday,
                   _sortingOrder) HANDLERS(HideScreen, ShowScreen))

void BaseScreen::SetSortingOrder(int order) {
    _sortingOrder = order;
    ScreenManager::Instance->SortScreens();
}

void BaseScreen::OnAnimationIn() {
    // Lowered before the event, so a handler already sees the screen as settled.
    _isTransitioningIn = false;
    onShow.Raise(*this);
}

void BaseScreen::OnAnimationOut() {
    _isTransitioningOut = false;
    object().MoveToFirst();
    onHide.Raise(*this);
}

void BaseScreen::HideScreen() { ScreenManager::Instance->Hide(*this); }
void BaseScreen::ShowScreen(const std::string& name) { ScreenManager::Instance->Show(name); }

void BaseScreen::Initialize() {
    canvasGroup = Find<Group>();
    // Another screen's coming or going can change which one is current, so the touches are settled
    // anew on both events.
    ScreenManager::onScreenShow.Add(*this, [this](BaseScreen&) { OnScreensChanged(); });
    ScreenManager::onScreenHide.Add(*this, [this](BaseScreen&) { OnScreensChanged(); });
}

void BaseScreen::ActiveScreen() {
    IsShowing = _isTransitioningIn = true;
    object().SetActive(true);
    object().MoveToLast();
    // A failing hook must not leave the screen half shown: every later request would wait for it.
    if (!Guard(object().name + " in", [&] { OnAnimationIn(); })) _isTransitioningIn = false;
    Guard(object().name + " show", [&] { OnShow(); });
}

void BaseScreen::DeActiveScreen() {
    _isTransitioningOut = true;
    IsShowing = false;
    // Noted before the hooks, since the base OnAnimationOut moves the object to the first place.
    const int place = object().Index();
    Guard(object().name + " out", [&] { OnAnimationOut(); });
    Guard(object().name + " hide", [&] { OnHide(); });
    object().SetIndex(place);  // where its afterimage fades
    object().Destroy();
}

void BaseScreen::OnScreensChanged() {
    if (getControlOfRaycastChatching && canvasGroup) canvasGroup->accepts = ScreenManager::Instance->Current() == this;
}

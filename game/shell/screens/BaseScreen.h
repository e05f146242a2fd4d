// A screen or popup of the game: the root of a layout file, shown and hidden by the scene's ScreenManager.
#pragma once
#include <any>

#include "scene/Component.h"
#include "ui/Group.h"

class BaseScreen : public Component {
public:
    // Set in the layout.
    Event<BaseScreen&> onShow, onHide;
    bool hideCurrent = false;                   // showing this screen first hides the current one
    bool showAfterBeforeScreensDone = true;     // ... and waits until no showing screen is transitioning
    bool getControlOfRaycastChatching = false;  // takes touches only while it is the current screen
    bool isPopup = false;                       // a second copy doesn't hide the first
    bool showsToday = false;                    // something of the day: a new one loads it anew
    int _sortingOrder = 0;                      // higher is drawn above

    std::any transitionData;  // of the show request; there from OnShow on
    Ref<Group> canvasGroup;
    bool IsShowing = false;
    bool IsTransitioning() const { return _isTransitioningIn || _isTransitioningOut; }
    void SetSortingOrder(int order);

    // A screen that animates calls the base version when its animation has ended; until then it is transitioning.
    virtual void OnShow() {}
    virtual void OnHide() {}
    virtual void OnAnimationIn();
    virtual void OnAnimationOut();
    // Brings what it shows up to date, after a match or on a new day. False: it wants to be shown afresh instead.
    virtual bool Reload() { return false; }
    // The screens above it are gone: they may have changed what it shows. One whose Reload does more brings just that up to date.
    virtual void OnUncovered() { Reload(); }

    void HideScreen();
    void ShowScreen(const std::string& name);

protected:
    friend class ScreenManager;
    void Initialize();
    void ActiveScreen();
    void DeActiveScreen();
    void OnScreensChanged();

    bool _isTransitioningIn = false, _isTransitioningOut = false;
    bool isCovered = false;  // and not brought up to date since
    REFLECTED
};

// Shows and hides the screens of a scene. Requests are queued and done one at a time, each at least two frames after the last.
#pragma once
#include <deque>

#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"

class ScreenManager : public Component {
public:
    static inline Ref<ScreenManager> Instance;
    static inline Event<BaseScreen&> onScreenShow, onScreenHide;
    // Where screens come from: name -> layout. Every layout of the game can be shown by its file's name.
    static std::map<std::string, std::string> (*layouts)();

    // The copy exists at once, on top and active; its OnShow, where it finds the data, comes when its turn in the queue does.
    // Throws for a name that no layout has.
    Ref<BaseScreen> Show(const std::string& screenName, std::any data = {});
    void ShowScreen(const std::string& screenName) { Show(screenName); }
    Ref<BaseScreen> ShowEndMatch(const std::string& screenName, std::any data = {}) { return Show(screenName, std::move(data)); }
    void ShowScreenEndMatch(const std::string& screenName) { ShowScreen(screenName); }
    void ShowDefault();

    // Whom a request hides is settled in the call. The hub is never hidden by its name.
    void Hide(Ref<BaseScreen> screen);
    void Hide(const std::string& screenName);
    void HideCurrent() { Hide(Current()); }
    void HideAll();      // all but the hub, which is loaded afresh at once
    void HideAllHome();  // the hub too
    // After a match: the current screen brings itself up to date or is shown afresh, as the hub always is.
    void ReloadScreen();
    void ShowLoading();  // a cover over everything
    void HideLoading();

    // The showing screen that is drawn last.
    Ref<BaseScreen> Current() const;
    Ref<BaseScreen> GetScreenByName(const std::string& screenName) const;
    // The name of the screen whose layout has this class or one derived from it, for Show, Hide and IsShowingScreen.
    std::string GetScreenByType(const std::string& className) const;
    bool IsShowingScreen(const std::string& screenName) const { return bool(GetScreenByName(screenName)); }
    // Lower sorting orders are drawn first; screens of one order keep theirs.
    void SortScreens();

private:
    void OnCreate() override;
    void OnUpdate() override;
    HeldRoutine ShowSteps(Ref<BaseScreen> screen, std::any data);
    HeldRoutine HideSteps(Ref<BaseScreen> screen);
    HeldRoutine ReloadSteps();
    void ShowToday();
    Routine Run(HeldRoutine steps);
    void TellUncovered();
    std::vector<Ref<BaseScreen>> ShowingInDrawingOrder() const;

    std::map<std::string, std::string> screensDict;  // name -> layout path
    std::vector<Ref<BaseScreen>> showingScreens;     // in the order they were shown
    std::vector<Ref<BaseScreen>> ofYesterday;        // these are brought up to date once they are on top
    std::deque<HeldRoutine> queue;
    Routine running;
    std::vector<Ref<Object>> listLoading;
    std::string defaultScreen;
    REFLECTED
};

/*
 * Runs a scene's screens through one queue of held coroutines. Show makes the copy at once and
 * queues ShowSteps, and Hide queues HideSteps; OnUpdate takes the next when none is running, and
 * Run carries it to its end. showingScreens lists the screens whose turn has come, but the drawing
 * order is that of the manager's children, so Current is the last showing child. When the queue
 * runs dry, a screen that was covered and is now on top is told so, and one left from yesterday is
 * renewed.
 */
#include "shell/screens/ScreenManager.h"

#include "base/Guard.h"
#include "base/Log.h"
#include "media/Picture.h"
#include "media/Window.h"
#include "motion/Animator.h"
#include "state/clock/ClockEvents.h"
#include "ui/Layout.h"
#include "ui/Touch.h"
#include "ui/layout/LayoutFile.h"
#include "ui/script/Script.h"

COMPONENT(ScreenManager, Component, OPTIONAL(defaultScreen) HANDLERS(ShowScreen, HideCurrent, HideAll))

static constexpr const char* hub = "NewHomeScreen";

// Initialised for its effect: it lets Script ask for the current screen's name, which is empty
// while there is no manager or no screen.
static const bool tellsScripts = [] {
    Script::currentScreen = [] {
        const auto current = ScreenManager::Instance ? ScreenManager::Instance->Current() : nullptr;
        return current ? current->object().name : std::string();
    };
    return true;
}();

// The key is what follows the last slash, so a path "shell/screens/Loading" gives "Loading", and a
// path without a slash is its own key. Of two paths with one name the first is kept.
std::map<std::string, std::string> (*ScreenManager::layouts)() = [] {
    std::map<std::string, std::string> paths;
    for (const std::string& path : Layout::All()) {
        const auto [first, isNew] = paths.emplace(path.substr(path.rfind('/') + 1), path);
        if (!isNew) Log::Error("[ScreenManager] Two layouts of one name: " + first->second + " and " + path);
    }
    return paths;
};

void ScreenManager::OnCreate() {
    // The children are read as screens in drawing order, so what the layout placed here goes
    // before the first Show.
    object().DestroyChildren();
    screensDict = layouts();
    // This only notes the screens. ShowToday renews each one when it is current and nothing is
    // queued.
    ClockEvents::OnDayRenewed.Add(*this, [this] {
        for (const auto& child : object().Children())  // also those whose turn to be shown is still to come
            if (const auto screen = child->Find<BaseScreen>(); screen && screen->showsToday) ofYesterday.push_back(screen);
    });
    ShowDefault();
}

void ScreenManager::ShowDefault() {
    if (!defaultScreen.empty()) Show(defaultScreen);
}

static std::string NotFound(const std::string& name) { return "[ScreenManager] Could Not Find Screen With Key " + name; }

Ref<BaseScreen> ScreenManager::Show(const std::string& screenName, std::any data) {
    Log::Info("screensDict = " + std::to_string(screensDict.size()) + " screenName = " + screenName);
    const auto found = screensDict.find(screenName);
    if (found == screensDict.end()) throw std::out_of_range(NotFound(screenName));
    const Ref<Object> copy = Layout::Instantiate(found->second, &object());
    // GetScreenByName and the checks for the hub compare this name, so it has to be the key.
    copy->name = screenName;
    copy->rect.Stretch();
    copy->rect.SetScale(1);
    copy->SetActive(true);
    const Ref<BaseScreen> screen = copy->Find<BaseScreen>();
    if (!screen) {  // nobody could take it away again
        copy->Destroy();
        throw std::out_of_range(NotFound(screenName));
    }
    // Done before the screen's turn, so that it also hears the onScreenShow raised for itself.
    screen->Initialize();
    queue.push_back(ShowSteps(screen, std::move(data)));
    return screen;
}

HeldRoutine ScreenManager::ShowSteps(Ref<BaseScreen> screen, std::any data) {
    // The new copy isn't in showingScreens yet, so this can only find an earlier one.
    if (const auto older = GetScreenByName(screen->object().name); older && !older->isPopup) {
        auto hiding = HideSteps(older);
        co_await hiding;
    }
    if (screen && screen->hideCurrent) {
        auto hiding = HideSteps(Current());
        co_await hiding;
    }
    const auto isTransitioning = [](const Ref<BaseScreen>& showing) { return showing && showing->IsTransitioning(); };
    while (screen && screen->showAfterBeforeScreensDone && std::ranges::any_of(showingScreens, isTransitioning)) co_await NextFrame{};
    // The screen may have been destroyed during the waits, so it is tested again before anything
    // is done with it.
    if (!screen) co_return;
    // Listed before ActiveScreen, so that its hooks already find it through Current and
    // SortScreens.
    showingScreens.push_back(screen);
    screen->transitionData = std::move(data);
    screen->ActiveScreen();
    SortScreens();
    onScreenShow.Raise(*screen);
}

// Two requests may name the same screen: the first erases it from the list, and the second finds
// nothing and ends. A null screen ends the same way.
HeldRoutine ScreenManager::HideSteps(Ref<BaseScreen> screen) {
    while (screen && screen->IsTransitioning()) co_await NextFrame{};
    const auto at = std::ranges::find(showingScreens, screen);
    if (!screen || at == showingScreens.end()) co_return;
    // Off the list before its hooks run, so Current no longer returns it there.
    showingScreens.erase(at);
    screen->DeActiveScreen();
    Pictures::FreeUnused();
    onScreenHide.Raise(*screen);
}

void ScreenManager::Hide(Ref<BaseScreen> screen) { queue.push_back(HideSteps(screen)); }

void ScreenManager::Hide(const std::string& screenName) {
    if (screenName == hub) return;
    // An unknown name throws, while a known one that isn't showing queues a step without effect.
    if (!screensDict.contains(screenName)) throw std::out_of_range(NotFound(screenName));
    Hide(GetScreenByName(screenName));
}

// Those who look for a lost screen search the log for its name.
static void HideNamed(const Ref<BaseScreen>& screen) {
    Log::Info(screen->object().name);
    ScreenManager::Instance->Hide(screen);
}

void ScreenManager::HideAll() {
    // Hide only queues, so the list doesn't change under this loop.
    for (const auto& screen : showingScreens)
        if (screen && screen->object().name != hub) HideNamed(screen);
    if (const auto home = GetScreenByName(hub)) {
        home->Reload();
        // The hub has just been reloaded, so it needs no OnUncovered when the others are gone.
        home->isCovered = false;
    }
}

void ScreenManager::HideAllHome() {
    for (const auto& screen : showingScreens)
        if (screen) HideNamed(screen);
}

void ScreenManager::ReloadScreen() { queue.push_back(ReloadSteps()); }

HeldRoutine ScreenManager::ReloadSteps() {
    co_await Seconds{0.1};
    const auto current = Current();
    if (!current) co_return;
    const std::string name = current->object().name;
    Log::Info(name);
    // The hub skips Reload and gets a new copy, and ShowSteps then hides the older one of that
    // name unless it is a popup. Other screens get a new copy only if Reload returns false.
    if (name == hub || !current->Reload()) Show(name);
    current->isCovered = false;
}

void ScreenManager::ShowLoading() {
    const Ref<Object> overlay = Layout::Instantiate("shell/screens/Loading", &object());
    overlay->Find<Animator>()->Trigger("OnLoading");
    listLoading.push_back(overlay);
}

void ScreenManager::HideLoading() {
    // One call removes the covers of all ShowLoading calls so far.
    for (const auto& overlay : std::exchange(listLoading, {}))
        if (overlay) overlay->Destroy();
}

void ScreenManager::ShowToday() {
    const auto current = ofYesterday.empty() ? nullptr : Current();
    // The erase both asks and forgets: 0 means that the current screen isn't of yesterday. Noted
    // screens further down stay in the list until they are on top.
    if (!current || std::erase(ofYesterday, current) == 0) return;
    Touches::Swallow();  // whoever was about to tap meant what stood there
    if (current->Reload()) return;
    // The new copy gets the data of the old one, or it would open without what it was asked to
    // show.
    Show(current->object().name, current->transitionData);
}

void ScreenManager::OnUpdate() {
    if (running.IsRunning()) return;
    // A phone may be unfolded. The layouts follow in this frame, and after it the screen looks again, for what it has measured.
    static bool isTablet = Window::IsTablet();
    if (isTablet != Window::IsTablet()) {
        isTablet = Window::IsTablet();
        if (const auto current = Current()) current->isCovered = true;
        // Run calls TellUncovered after this empty step too, if nothing else is queued, and the
        // mark set above makes the current screen get its OnUncovered.
        queue.push_front(HideSteps(nullptr));  // changes nothing, and tells it
    }
    if (queue.empty()) return ShowToday();
    HeldRoutine next = std::move(queue.front());
    queue.pop_front();
    running = Run(std::move(next));
}

Routine ScreenManager::Run(HeldRoutine steps) {
    co_await NextFrame{};
    steps.Start();
    while (steps.IsRunning()) co_await NextFrame{};
    if (queue.empty()) TellUncovered();  // a screen on the way to another one isn't seen
}

// With a list opened over the hub, the hub is marked as covered. Once the list is hidden the hub
// is current, its mark is cleared and OnUncovered runs once. A screen that was never covered isn't
// told.
void ScreenManager::TellUncovered() {
    const auto current = Current();
    for (const auto& screen : showingScreens)
        if (screen && screen != current) screen->isCovered = true;
    if (!current || !std::exchange(current->isCovered, false)) return;
    Guard(current->object().name + " uncovered", [&] { current->OnUncovered(); });
}

// Sorting moves the children but not the entries of showingScreens, so the order is taken from the
// children. Copies still waiting in the queue are children too, and the search leaves them out.
std::vector<Ref<BaseScreen>> ScreenManager::ShowingInDrawingOrder() const {
    std::vector<Ref<BaseScreen>> screens;
    for (const auto& child : object().Children())
        if (const auto screen = child->Find<BaseScreen>(); screen && std::ranges::find(showingScreens, screen) != showingScreens.end())
            screens.push_back(screen);
    return screens;
}

Ref<BaseScreen> ScreenManager::Current() const {
    Ref<BaseScreen> current;
    for (const auto& screen : ShowingInDrawingOrder())
        if (screen->IsShowing) current = screen;
    return current;
}

// Looks at the layouts' roots, so the screen needn't be showing. Names are tried in the map's
// sorted order and the first match wins; an unknown class ends in the throw below.
std::string ScreenManager::GetScreenByType(const std::string& className) const {
    if (className == "BaseScreen") throw std::invalid_argument("[ScreenManager] You Can't Get Screen With Type Of BaseScreen");
    if (const Kind* wanted = Kind::Find(className))
        for (const auto& [name, path] : screensDict)
            if (const auto& root = LayoutFile::Get(path).root)
                if (std::ranges::any_of(root->components, [&](const Kind* kind) { return kind->Is(*wanted); })) return name;
    throw std::out_of_range("[ScreenManager] Screen With Type Of " + className + " Could Not Found");
}

Ref<BaseScreen> ScreenManager::GetScreenByName(const std::string& screenName) const {
    const auto found =
        std::ranges::find_if(showingScreens, [&](const auto& screen) { return screen && screen->object().name == screenName; });
    return found == showingScreens.end() ? nullptr : *found;
}

void ScreenManager::SortScreens() {
    auto screens = ShowingInDrawingOrder();
    if (std::ranges::is_sorted(screens, {}, [](const auto& screen) { return screen->_sortingOrder; })) return;
    std::ranges::stable_sort(screens, {}, [](const auto& screen) { return screen->_sortingOrder; });
    // Moving each to the end in turn rebuilds the order: A, B, C with orders 0, 5, 0 become A, C,
    // B.
    for (const auto& screen : screens) screen->object().MoveToLast();
}

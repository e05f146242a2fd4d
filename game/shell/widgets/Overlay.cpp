/*
 * Keeps one copy per layout name, places it under the current scene's object and reuses it for
 * later calls. Notices go through the same path.
 */
#include "shell/widgets/Overlay.h"

#include "scene/Scenes.h"
#include "shell/widgets/SpeedUpNotcePopup.h"
#include "state/clock/CustomTimeManager.h"
#include "state/wallet/Purchase.h"
#include "ui/Layout.h"

static Object& Scene() {
    for (const auto& child : Object::Root().Children())
        if (!child->name.empty() && child->name == Scenes::Current()) return *child;
    // Without a child named after the current scene, the root takes its place.
    return Object::Root();
}

Ref<Object> Overlay::Get(const std::string& layout) {
    static std::map<std::string, Ref<Object>> copies;
    // A reference into the map, so that the assignment below also stores the new copy for later
    // calls.
    Ref<Object>& copy = copies[layout];
    if (!copy) copy = Layout::Instantiate(layout, &Scene());
    copy->MoveToLast();
    return copy;
}

void Overlay::Notice(const std::string& text) { Get<SpeedUpNotcePopup>("shell/widgets/Toast")->OnClickSpeedUpButton(text); }

bool Overlay::LacksDate() {
    if (CustomTimeManager::KnowsDate()) return false;
    Notice(Purchase{Purchase::Refusal::NoDate}.Notice());
    return true;
}

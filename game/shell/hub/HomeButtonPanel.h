// Turns a tapped button of the hub into the screen that it opens.
//
//     <Button component="HomeDirectionComponent" HomeDirectionComponent.eHomeScreenButtonPanel="CAMPAIGN"
//     click="ButtonFunctionCall(this)"/>
#pragma once
#include "scene/Component.h"
#include "state/common/EnumManager.h"

// Which button it is.
class HomeDirectionComponent : public Component {
public:
    EnumManager::EHomeScreenButtonPanel eHomeScreenButtonPanel{};
    REFLECTED
};

class HomeButtonPanel : public Component {
public:
    void ButtonFunctionCall(Ref<HomeDirectionComponent> button);
    // For the buttons of features that have to be unlocked.
    void ButtonFunctionCallHome(Ref<HomeDirectionComponent> button);
    REFLECTED
};

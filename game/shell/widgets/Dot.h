// The red dot on what leads to something that waits (state/session/Dots.h). In a ScreenButton it goes by the screen that this opens:
//
//     <ScreenButton key="Store" screen="StoreScreen"><Dot right="-8" top="-8"/></ScreenButton>
//     <Button key="Campaign pass" click="…"><Dot of="CampaignPass" right="-8" top="-8"/></Button>
//
// The mark that is seen is called "dot:" and the step, as in "dot:StoreScreen". It asks again by itself, while its screen is on top.
#pragma once
#include "scene/Component.h"

class BaseScreen;

class Dot : public Component {
public:
    void Ask(const std::string& of);  // for a row that learns later what it leads to

private:
    void OnCreate() override;
    void OnEnable() override;
    void OnUpdate() override;
    bool IsSeen() const;

    Ref<Object> mark;
    std::string step;
    Ref<BaseScreen> screen;
    int asked = -1;
    REFLECTED
};

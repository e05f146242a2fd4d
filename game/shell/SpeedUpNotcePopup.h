// A short notice over a screen. The caller shows the object first; it hides itself.
#pragma once
#include "scene/Routine.h"
#include "ui/Group.h"
#include "ui/Text.h"

class SpeedUpNotcePopup : public Component {
public:
    void OnClickSpeedUpButton(const std::string& description);
    void OnClickShowScale(const std::string& description);  // rises while it shows
    void SetDefault();

private:
    Routine Show();
    Routine ShowRising();
    Ref<Text> tmpNotice;
    Ref<Group> objBox, objNotice;
    REFLECTED
};

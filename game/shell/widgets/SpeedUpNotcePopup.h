// The short text of Overlay::Notice, gone as soon as it can have been read.
#pragma once
#include "scene/Routine.h"
#include "ui/Group.h"
#include "ui/Text.h"

class SpeedUpNotcePopup : public Component {
public:
    void OnClickSpeedUpButton(const std::string& description);
    void OnClickShowScale(const std::string& description);  // rises and grows on its way
    void SetDefault();

private:
    void OnDisable() override { object().SetActive(false); }  // also with its screen, which may come back
    void Open(const std::string& description);
    double TimeToRead() const;
    Routine Show();
    Routine Rise();

    Ref<Text> tmpNotice;
    Ref<Group> objBox, objNotice;
    REFLECTED
};

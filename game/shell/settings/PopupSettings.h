// Shows and closes the popups attached to it, above every screen of the home scene. The first one is the settings.
//
//     <Button click="PopupSettings.OpenSettings"/>
#pragma once
#include "scene/Component.h"

class PopupSettings : public Component {
public:
    static inline Ref<PopupSettings> Instance;

    void OpenSettings() { ActivePopup(ltPopUp.at(0)); }
    void OpenAccount();
    void ActivePopup(Ref<Object> popup);
    void DeActivePopup(Ref<Object> popup);
    void CheckDayExhibition();

private:
    void OnCreate() override;
    void OnStart() override { CheckDayExhibition(); }

    std::vector<Ref<Object>> ltPopUp;
    REFLECTED
};

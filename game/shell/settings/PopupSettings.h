// Shows and closes the popups attached to it, above every screen of the home scene. The first one is the settings.
//
//     <Button click="PopupSettings.OpenSettings"/>
#pragma once
#include "scene/Routine.h"

class PopupSettings : public Component {
public:
    static inline Ref<PopupSettings> Instance;
    static constexpr int interfaceLayer = 5;  // of the popups that have the close button

    void OpenSettings() { ActivePopup(ltPopUp.at(0)); }
    void ActivePopup(Ref<Object> popup);
    void DeActivePopup(Ref<Object> popup);
    void CheckDayExhibition();

private:
    void OnStart() override { CheckDayExhibition(); }
    Routine Disible(Ref<Object> popup);

    Ref<Object> BG, btn;
    std::vector<Ref<Object>> ltPopUp;
    Ref<Component> claimCoins;  // coins flying to the daily reward's owner
    REFLECTED
};

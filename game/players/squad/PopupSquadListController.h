// The popups over the squad list. Its layout, players/squad/SquadPopups, lies above everything else of the screen.
#pragma once
#include "scene/Component.h"

class PopupSquadListController : public Component {
public:
    static inline Ref<PopupSquadListController> Instance;

    void OpenPopup();  // the sale
    void ClosePopup();
    void OpenMergePopup();
    void CloseMergePopup();
    void OpenPopupEffect(int idx, int value, float x, float y, float z);
    void ClosePopupEffect();
    void OpenPopupInfo(Ref<Object> popup);
    void ClosePopupInfo();
    void OpenPopupCompare();
    void ClosePopupCompare();

private:
    void Open(const Ref<Object>& popup);
    void Close(const Ref<Object>& popup);

    Ref<Object> objSellPlayer, objMergePlayer, objPopupEffect, objPopupCompare;
    Ref<Object> _currentPopup;  // opened by OpenPopupInfo
    REFLECTED
};

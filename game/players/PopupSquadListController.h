#pragma once
#include "scene/Component.h"

// The popups over the squad list.
class PopupSquadListController : public Component {
public:
    static inline Ref<PopupSquadListController> Instance;
    void OpenPopup();
    void OpenMergePopup();
    void ClosePopupCompare();
    REFLECTED
};

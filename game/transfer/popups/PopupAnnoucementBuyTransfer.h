// Says that a price can't be paid, and shows the way to the store.
#pragma once
#include "scene/Component.h"

class PopupAnnoucementBuyTransfer : public Component {
public:
    void GoToStore();
    void ClickToClosePopup();

private:
    REFLECTED
};

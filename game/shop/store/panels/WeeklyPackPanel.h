#pragma once
#include "shell/widgets/Countdown.h"
#include "shop/store/panels/StorePanel.h"

// The packs of the week or of the month, and the time until they come back. Those that are sold out stand last.
class WeeklyPackPanel : public OfferShelf {
public:
    void Refresh() override;

private:
    bool isMonthly = false;
    Ref<Countdown> timeRemainText;
    REFLECTED
};

/*
 * Shows the waiting rewards one after another: PopupRewardMonthlyPass claims its own and calls
 * ShowNextReward again, until FirstToClaim gives 0 and the popup is hidden.
 */
#include "shop/monthly/PopupNewHomeController.h"

#include "shop/monthly/MonthlyPass.h"
#include "shop/monthly/PopupRewardMonthlyPass.h"

COMPONENT(PopupNewHomeController, Component, FIELDS(popup))

void PopupNewHomeController::ShowNextReward() {
    if (const int pass = MonthlyPass::FirstToClaim())
        ShowPopupRewardMonthlyPass(pass);
    else
        HidePopupRewardMonthlyPass();
}

void PopupNewHomeController::ShowPopupRewardMonthlyPass(int type) {
    // One popup serves both passes, as InitDataPanel fills it anew.
    if (!popupRewardMonthlyPass) popupRewardMonthlyPass = popup.Make<PopupRewardMonthlyPass>(&object());
    popupRewardMonthlyPass->object().SetActive(true);
    popupRewardMonthlyPass->InitDataPanel(type);
}

void PopupNewHomeController::HidePopupRewardMonthlyPass() {
    // It doesn't exist if no reward has been shown yet.
    if (popupRewardMonthlyPass) popupRewardMonthlyPass->object().SetActive(false);
}

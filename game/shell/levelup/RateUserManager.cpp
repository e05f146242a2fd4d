/*
 * Leads the player from a choice of stars to a page and then to the thanks panel. Each choice
 * gives the button a new action, so the last one tapped counts.
 */
#include "shell/levelup/RateUserManager.h"

#include "motion/Animator.h"
#include "services/Device.h"
#include "services/Settings.h"
#include "shell/widgets/ButtonSwitch.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(DownUiRatePopUp, Component, FIELDS(rateButton))
COMPONENT(RateUserManager, Component,
          FIELDS(downUiRatePopup, animatorRate, ratePanel, thanksPanel) HANDLERS(ActiveAnimRate, OnCloseRatePanel, SetUnEnableRateState))

void DownUiRatePopUp::SetUi(bool isEnabled) {
    const auto look = rateButton->Find<ButtonSwitch>();
    isEnabled ? look->SwitchToGreen() : look->SwitchToGray();
}

void RateUserManager::ActiveAnimRate(int stars) {
    animatorRate->Trigger(std::to_string(stars) + "StarAnimation");
    auto& tapped = downUiRatePopup->rateButton->onClick;
    // Without this, the actions of earlier choices would stay: 3 stars and then 5 would open both
    // pages.
    tapped.Clear();
    tapped.Add(*this, [this, stars] { stars == 5 ? GoToStoreByLink() : GoToFanpageByLink(); });
    downUiRatePopup->SetUi(true);
}

void RateUserManager::GoToStoreByLink() {
    Device::OpenPage(Settings::Get("storePage"));
    // Stored on the way to the store only; the fan page leaves the rating state as it was.
    ProfilePreferences::SetRatingState(1);
    Thank();
}

void RateUserManager::GoToFanpageByLink() {
    Device::OpenPage(Settings::Get("fanPage"));
    Thank();
}

void RateUserManager::Thank() {
    ratePanel->SetActive(false);
    thanksPanel->SetActive(true);
}

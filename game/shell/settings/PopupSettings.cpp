/*
 * Opens and closes popups with a click sound, and brings up the account page when a sign-in is
 * needed. At the start it also renews the two counters kept per exhibition period.
 */
#include "shell/settings/PopupSettings.h"

#include "shell/screens/ScreenButton.h"
#include "shell/settings/SettingsController.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(PopupSettings, Component, FIELDS(ltPopUp) HANDLERS(OpenSettings, ActivePopup, DeActivePopup))

void PopupSettings::OnCreate() {
    ScreenButton::onSignInNeeded.Add(*this, [this] { OpenAccount(); });
}

void PopupSettings::OpenAccount() {
    OpenSettings();
    // Selected clicks as well, but SoundMaster begins a sound once per frame.
    ltPopUp.at(0)->Find<SettingsController>()->Selected(SettingsController::account);
}

void PopupSettings::CheckDayExhibition() {
    if (!DatetimePreferConfig::ExhibitionDayKey.Has()) return;
    const TimeSpan since = DateTime::Now().Date() - DatetimePreferConfig::GetExhibitionDay().Date();
    // Counts calendar days in both directions: stored on the 10th, the 12th changes nothing, the
    // 13th or the 7th resets.
    if (std::abs(since.Days()) < 3) return;
    DatetimePreferConfig::SetExhibitionDay(DateTime::Now());
    ProfilePreferences::SetLoadData(0);
    ProfilePreferences::SetSaveData(0);
}

void PopupSettings::ActivePopup(Ref<Object> popup) {
    SoundMaster::SoundClick();
    popup->SetActive(true);
}

void PopupSettings::DeActivePopup(Ref<Object> popup) {
    SoundMaster::SoundClick();
    popup->SetActive(false);
    // Returning to the first page also stops the credits if they were open.
    if (const auto settings = popup->Find<SettingsController>()) settings->Selected(0);
}

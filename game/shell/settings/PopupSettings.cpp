#include "shell/settings/PopupSettings.h"

#include "shell/settings/SettingsController.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(PopupSettings, Component, FIELDS(BG, btn, ltPopUp) OPTIONAL(claimCoins) HANDLERS(OpenSettings, ActivePopup, DeActivePopup))

void PopupSettings::CheckDayExhibition() {
    if (!DatetimePreferConfig::SetExhibitionDayKey.Has()) return;
    const TimeSpan since = DateTime::Now().Date() - DatetimePreferConfig::GetExhibitionDay().Date();
    if (std::abs(since.Days()) < 3) return;
    DatetimePreferConfig::SetExhibitionDay(DateTime::Now());
    ProfilePreferences::SetLoadData(0);
    ProfilePreferences::SetSaveData(0);
}

void PopupSettings::ActivePopup(Ref<Object> popup) {
    SoundMaster::SoundClick(3);
    BG->SetActive(true);
    if (popup->layer == interfaceLayer) btn->SetActive(true);
    popup->SetActive(true);
}

void PopupSettings::DeActivePopup(Ref<Object> popup) {
    SoundMaster::SoundClick(3);
    if (claimCoins) claimCoins->StopRoutines();
    Disible(popup);
}

Routine PopupSettings::Disible(Ref<Object> popup) {
    popup->SetActive(false);
    if (popup->layer == interfaceLayer) {
        btn->SetActive(false);
        co_await Seconds{0.1};
        SettingsController::Instance->Selected(0);
    } else {
        co_await Seconds{0.2};
    }
    BG->SetActive(false);
}

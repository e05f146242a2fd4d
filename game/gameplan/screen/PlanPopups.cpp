#include "gameplan/screen/PlanPopups.h"

#include "motion/Tween.h"
#include "onboarding/overlay/TutorialDrag.h"

COMPONENT(PlanPopups, Component, FIELDS(BG, shade, reserves) HANDLERS(ClickToBG, DeActiveWithFade))

bool PlanPopups::Open(const Ref<Object>& popup, bool showsPitch, UiSound sound) {
    // A lesson's hole travels with its card, also over a button; nobody could close the popup under the cover.
    if (current || !isFree() || TutorialDrag::IsTeaching()) return false;
    SoundMaster::SoundClick(sound);
    onOpen.Raise(popup);
    current = popup;
    BG->SetActive(showsPitch);  // the others bring their own cover
    if (showsPitch) Tween::Fade(shade, 0.88f, 0.18).From(0);
    popup->SetActive(true);
    return true;
}

void PlanPopups::DeActiveWithFade() {
    const auto popup = std::exchange(current, nullptr);
    if (!popup) return;
    BG->SetActive(false);
    popup->SetActive(false);
    onClose.Raise(popup);
}

void PlanPopups::ClickToBG() {
    if (current != reserves) DeActiveWithFade();
}

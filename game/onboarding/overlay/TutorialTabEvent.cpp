/*
 * Times when a bubble's button starts to respond. Prepare sets the text and the wait, and has to
 * come before the bubble is enabled, since OnEnable starts the wait from them. A tap that comes
 * while the typewriter is worth skipping replaces the running wait with a short one and completes
 * the text.
 */
#include "onboarding/overlay/TutorialTabEvent.h"

#include "shell/sound/SoundMaster.h"

COMPONENT(TutorialTabEvent, Component,
          FIELDS(typewriterUIV2) OPTIONAL(noticeObject, timeWait) HANDLERS(SkipTextWriterDuration, TurnOffNoticeObject))

static void Click() { SoundMaster::SoundClick(); }

void TutorialTabEvent::OnCreate() { Find<Button>()->onClick.Add(*this, Click); }

void TutorialTabEvent::Prepare(const std::string& message, bool asksForTap) {
    constexpr float least = 0.6f;  // longer than a double tap
    typewriterUIV2->writer = message;
    // Twenty characters at 0.1 s each give 2 s; three would give 0.3 s and are raised to 0.6 s.
    timeWait = std::max(least, static_cast<float>(typewriterUIV2->Duration()));
    Find<Button>()->touch = asksForTap;
}

void TutorialTabEvent::OnEnable() {
    Find<Button>()->SetResponsive(false);
    TurnOffNoticeObject();
    if (Find<Button>()->touch) GetReady();
}

Routine TutorialTabEvent::GetReady() {
    co_await RealSeconds{timeWait};
    Find<Button>()->SetResponsive(true);
    if (noticeObject) noticeObject->SetActive(true);
}

void TutorialTabEvent::SkipTextWriterDuration() {
    if (!IsActive() || !typewriterUIV2->CheckCompletedOrNot()) return;
    Click();
    // Ends the old wait before the new one starts; the other way round it would stop both.
    StopRoutines();
    timeWait = 0.35f;
    GetReady();
    typewriterUIV2->CompletedText();
}

void TutorialTabEvent::TurnOffNoticeObject() {
    if (noticeObject) noticeObject->SetActive(false);
}

/*
 * Shows a text bit by bit in the label beside it. Every start goes through StartTypewriter, which
 * stops the running routine first, so that two never write to the same label. Type works out from
 * real time how much to show, and CompletedText ends it early with the whole text.
 */
#include "onboarding/overlay/typewriterUI_v2.h"

#include "base/Utf8.h"
#include "scene/Frame.h"

COMPONENT(typewriterUI_v2, Component,
          OPTIONAL(delayBeforeStart, timeBtwChars, leadingChar, leadingCharBeforeDelay, startOnShow, clearAtStart, startOnCollision,
                   collisionExitOptions) HANDLERS(StartTypewriter, CompletedText))

void typewriterUI_v2::OnCreate() {
    if (writer.empty()) writer = Find<Text>()->GetText();
}

void typewriterUI_v2::OnEnable() {
    if (startOnShow) StartTypewriter();
}

void typewriterUI_v2::OnStart() {
    if (clearAtStart) Find<Text>()->SetText("");
}

void typewriterUI_v2::StartTypewriter() {
    StopRoutines();
    Type();
}

// Counted in UTF-16 units, as in Type and CheckCompletedOrNot, so a character outside the basic
// plane takes two steps.
double typewriterUI_v2::Duration() const { return delayBeforeStart + timeBtwChars * static_cast<double>(Utf16Length(writer)); }

// By the time that has passed, so that slow frames don't slow it.
Routine typewriterUI_v2::Type() {
    const auto label = Find<Text>();
    label->SetText(leadingCharBeforeDelay ? leadingChar : "");
    const double begun = Frame::RealNow();
    while (Frame::RealNow() - begun < Duration()) {
        const double typing = Frame::RealNow() - begun - delayBeforeStart;
        // The first character appears as soon as the delay is over: with 0.1 s a character, 0.25 s
        // of typing shows 1 + 2 = 3, with the cursor behind them.
        if (typing >= 0) label->SetText(CutToUtf16(writer, 1 + static_cast<std::size_t>(typing / timeBtwChars)) + leadingChar);
        co_await NextFrame{};
    }
    // The loop may end on a cut text, so the whole one is set here, without the cursor.
    label->SetText(writer);
}

bool typewriterUI_v2::CheckCompletedOrNot() const {
    const std::size_t shown = Utf16Length(Find<Text>()->GetText());
    // Of 20 units, 9 to 14 shown count as worth skipping, the cursor included; a text of 14 or
    // fewer never does.
    return shown >= 9 && shown + 5 < Utf16Length(writer);
}

void typewriterUI_v2::CompletedText() {
    StopRoutines();
    Find<Text>()->SetText(writer);
}

void typewriterUI_v2::OnCollisionEnter() {
    if (startOnCollision) StartTypewriter();
}

void typewriterUI_v2::OnCollisionExit() {
    StopRoutines();
    Find<Text>()->SetText(collisionExitOptions == complete ? writer : "");
}

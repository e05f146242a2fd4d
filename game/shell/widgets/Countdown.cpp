/*
 * Keeps a moment and the clock to measure it by, and rewrites the text each frame while running.
 * When the time is up, it raises the layout's event and then the code's.
 */
#include "shell/widgets/Countdown.h"

#include "base/Texts.h"
#include "base/time/TimeSpanText.h"
#include "state/clock/CustomTimeManager.h"
#include "ui/Text.h"

COMPONENT(Countdown, Component, OPTIONAL(format, end))

std::string Countdown::TextOf(TimeSpan left, const std::string& format) {
    // The size of the rest picks the format: 26 hours give "1d 2h", 90 minutes "1h 30m".
    const char* const fitting = left.ticks >= TimeSpan::day ? "{d}d {h}h" : left.ticks >= TimeSpan::hour ? "{h}h {mm}m" : "{m}m {ss}s";
    return ToText(left, Texts::Find(format.empty() ? fitting : format));
}

void Countdown::Start(DateTime until) { Run(until, false); }
// Left() compares with the device's UTC time, so a local time is converted first.
void Countdown::StartOnDevice(DateTime until) { Run(until.ToUtc(), true); }

void Countdown::Run(DateTime until, bool byDevice) {
    moment = until;
    isOnDevice = byDevice;
    isRunning = true;
    Show();
}

bool Countdown::KnowsTime() const { return isOnDevice || CustomTimeManager::IsSynchronised(); }

TimeSpan Countdown::Left() const {
    return std::max(TimeSpan{}, moment - (isOnDevice ? DateTime::UtcNow() : CustomTimeManager::GetCurrentTime()));
}

void Countdown::Show() { Find<Text>()->SetText(KnowsTime() ? TextOf(Left(), format) : "--:--"); }

void Countdown::OnEnable() {
    if (isRunning) Show();
}

void Countdown::OnUpdate() {
    if (!isRunning) return;
    Show();
    if (!KnowsTime() || Left().ticks > 0) return;
    // Cleared before the events, so that a handler can call Start again and its new run isn't
    // stopped here.
    isRunning = false;
    end.Raise();
    onEnd.Raise();
}

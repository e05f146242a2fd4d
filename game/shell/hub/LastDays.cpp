/*
 * Looks at the deadline again when the value of Dots::Asked changes, and shows the plate if the
 * loss falls within the next three days.
 */
#include "shell/hub/LastDays.h"

#include "shell/screens/ScreenButton.h"
#include "shell/widgets/Countdown.h"
#include "state/clock/CustomTimeManager.h"
#include "state/session/Dots.h"

COMPONENT(LastDays, Component, FIELDS(plate, timeLeft))

static constexpr int days = 3;

void LastDays::OnUpdate() {
    if (std::exchange(asked, Dots::Asked()) == Dots::Asked()) return;
    const DateTime now = CustomTimeManager::GetCurrentTime();
    const auto end = Dots::LostBefore(now.AddDays(days), object().FindAbove<ScreenButton>()->Screen());
    plate->SetActive(end.has_value());
    if (!end) return;
    // Twenty minutes left are raised to a full hour and read 1h.
    const TimeSpan left = std::max(*end - now, TimeSpan{TimeSpan::hour});
    timeLeft->SetText(Countdown::TextOf(left, left.ticks < TimeSpan::day ? "{h}h" : "{d}d"));
}

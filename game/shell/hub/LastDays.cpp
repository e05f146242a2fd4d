#include "shell/hub/LastDays.h"

#include "shell/screens/ScreenButton.h"
#include "shell/widgets/Countdown.h"
#include "state/clock/CustomTimeManager.h"
#include "state/session/Dots.h"

COMPONENT(LastDays, Component, FIELDS(plate, timeLeft))

static constexpr int days = 3;

void LastDays::OnUpdate() {
    if (std::exchange(asked, Dots::Asked()) == Dots::Asked()) return;
    const auto end = Dots::EndOf(object().FindAbove<ScreenButton>()->Screen());
    const TimeSpan left = end ? *end - CustomTimeManager::GetCurrentTime() : TimeSpan();
    const bool isSoon = left.ticks > 0 && left.Days() < days;
    plate->SetActive(isSoon);
    if (isSoon) timeLeft->SetText(Countdown::TextOf(left, "{d}d {h}h"));
}

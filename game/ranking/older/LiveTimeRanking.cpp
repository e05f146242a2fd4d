/*
 * Stores the start of the running cycle as UTC ticks, so that a later start of the component can
 * work out what is left of it.
 */
#include "ranking/older/LiveTimeRanking.h"

#include <charconv>

#include "shell/widgets/Countdown.h"
#include "storage/Preferences.h"

COMPONENT(LiveTimeRanking, Component, FIELDS(timeCountRemaining) HANDLERS(ResetTimer))

constexpr TimeSpan ladderCycle{6 * TimeSpan::hour};
constexpr const char* cycleStartKey = "DateQuitLiveRanking";

void LiveTimeRanking::SetDataTimer() {
    const std::string stored = Preferences::GetText(cycleStartKey);
    std::int64_t ticks = 0;
    // If no number can be read, `ticks` stays 0, a start so long ago that a new cycle begins.
    std::from_chars(stored.data(), stored.data() + stored.size(), ticks);
    const DateTime start(ticks, DateTime::Kind::Utc), now = DateTime::UtcNow();
    // A start in the future, as after the clock was set back, also begins a new cycle.
    if (start > now || start + ladderCycle <= now) return ResetTimer();
    timeCountRemaining->StartOnDevice(start + ladderCycle);
}

void LiveTimeRanking::ResetTimer() {
    Preferences::SetText(cycleStartKey, std::to_string(DateTime::UtcNow().Ticks()));
    timeCountRemaining->StartIn(ladderCycle);
}

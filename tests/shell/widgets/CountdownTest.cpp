/*
 * Checks how time spans turn into text and back, then how a Countdown writes the remaining time
 * into the Text it sits on. The clock moves only as the tests set or step it, so each expected
 * label can be worked out by hand.
 */
#include "base/time/TimeSpanText.h"
#include "shell/widgets/Countdown.h"
#include "state/clock/CustomTimeManager.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/Text.h"

TEST_CASE("Widgets: lengths of time as text and back") {
    // 90061.5 is 86400 + 3600 + 60 + 1.5, so one day, hour, minute and second and a half. A
    // fraction is written with seven digits, or left out when it is zero.
    const std::pair<double, const char*> stored[] = {
        {0, "00:00:00"}, {3723, "01:02:03"}, {90061.5, "1.01:01:01.5000000"}, {-0.0000001, "-00:00:00.0000001"}};
    for (const auto& [seconds, text] : stored) {
        CHECK(ToText(TimeSpan::FromSeconds(seconds)) == text);
        CHECK(ParseTimeSpan(text) == TimeSpan::FromSeconds(seconds));
    }
    CHECK(ParseTimeSpan("00:00:01.25") == TimeSpan::FromSeconds(1.25));
    for (const char* wrong : {"", "5", "1.", "24:00:00", "00:60:00", "00:00:00.", "00:00:00.12345678", "99999999.00:00:00", "--00:00:01"})
        CHECK_MESSAGE(!ParseTimeSpan(wrong), wrong);

    // 86400 + 7200 + 180 + 9.9: without {d} the day goes into the hours, 24 + 2 = 26, and seconds
    // are cut, not rounded. A negative span reads as zero.
    const TimeSpan span = TimeSpan::FromSeconds(93789.9);
    CHECK(ToText(span, "{d}d {h}h") == "1d 2h");
    CHECK(ToText(span, "{h}h{mm}m{ss}s") == "26h03m09s");
    CHECK(ToText(-span, "{mm}:{ss}") == "00:00");
}

TEST_CASE("Widgets: a countdown keeps its moment and tells once") {
    Clock::Set(DateTime(2024, 5, 1, 10));
    const auto label = MakeLayout(R"(<Text component="Countdown"/>)")->Find<Text>();
    const auto countdown = label->Find<Countdown>();
    int ends = 0;
    countdown->onEnd.Add([&] { ends++; });
    countdown->StartIn(TimeSpan::FromHours(2));
    CHECK(label->GetText() == "2h 00m");
    // 7200 - 7000.5 leaves 199.5 seconds, shown as 3m 19s.
    Frame::Step(7000.5);  // the phone slept
    CHECK(label->GetText() == "3m 19s");
    // The end passes while the label is inactive: onEnd waits until it is active again and a frame
    // has run.
    label->object().SetActive(false);
    Frame::Step(500);
    CHECK(ends == 0);
    label->object().SetActive(true);
    CHECK(label->GetText() == "0m 00s");
    Pass(1);
    CHECK(ends == 1);
}

TEST_CASE("Widgets: no countdown runs out before the game's clock is set") {
    const auto countdown = MakeLayout(R"(<Text component="Countdown"/>)")->Find<Countdown>();
    countdown->object().SurviveScenes();
    countdown->Start(DateTime());
    Pass(1);
    CHECK(countdown->IsRunning());
    CHECK(countdown->Find<Text>()->GetText() == "--:--");
    StartWith(0);
    CHECK(!countdown->IsRunning());
}

// Makes its Text show the time that is left until a moment.
//
//     <Text component="Countdown" field="timeLeft" Countdown.format="{hh}:{mm}:{ss}" on.end="Renew" cells="true"/>
//     timeLeft->Start(midnight);
//
// The format (see TimeSpanText.h) is looked up in the language table, so it may be a sentence: "Ends in {d}d {h}h".
// Without one the two largest parts are shown: "2d 5h", "5h 03m", "3m 09s".
#pragma once
#include "base/time/DateTime.h"
#include "scene/Component.h"

class Countdown : public Component {
public:
    void SetFormat(const std::string& pattern) { format = pattern; }
    void Start(DateTime end);          // by the game's clock; until that is synchronised it shows dashes and doesn't run out
    void StartOnDevice(DateTime end);  // by the device's clock: a local time, or one in UTC
    void StartIn(TimeSpan length) { StartOnDevice(DateTime::UtcNow() + length); }
    void Stop() { isRunning = false; }  // the text stays
    bool IsRunning() const { return isRunning; }
    TimeSpan Left() const;  // never less than nothing

    // Once for each start, never inside it, and only while the label is shown: a hidden one tells when it is back.
    Event<> onEnd;

    // The same text for those that show a length of time standing still.
    static std::string TextOf(TimeSpan left, const std::string& format = {});

private:
    void OnEnable() override;
    void OnUpdate() override;
    void Run(DateTime until, bool byDevice);
    bool KnowsTime() const;
    void Show();

    std::string format;
    Event<> end;  // the layout's
    DateTime moment;
    bool isRunning = false, isOnDevice = false;
    REFLECTED
};

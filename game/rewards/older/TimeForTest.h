// For developers: takes a date and starts the star pass's season again. Only debug builds have it.
#pragma once
#include "base/time/DateTime.h"
#include "ui/InputField.h"

class TimeForTest : public Component {
public:
    static inline std::optional<DateTime> dateTimeTest;  // the last one applied; the rules go by the game's clock all the same

    void GetTimeFromText();  // a month or a day that doesn't exist is the first
    void CloseTest() { object().SetActive(false); }

private:
    Ref<InputField> yearInputField, monthInputField, dayInputField;
    REFLECTED
};

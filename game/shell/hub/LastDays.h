#pragma once
#include "ui/Text.h"

// On a button of the hub: the time that is left, once what waits behind it is soon lost.
class LastDays : public Component {
    void OnUpdate() override;

    Ref<Object> plate;
    Ref<Text> timeLeft;
    int asked = -1;
    REFLECTED
};

// The phone's vibration.
#pragma once
#include "services/Device.h"

// Passes vibration requests straight on to Device; IsAndroid is a fixed answer.
struct Vibrator {
    static void Vibrate(long milliseconds) { Device::Vibrate(milliseconds); }
    static void Cancel() { Device::StopVibration(); }
    static bool IsAndroid() { return true; }
};

// Marks a close or back button: Escape and the phone's back key press the topmost one that a finger could press.
//
//     <Button component="BackKey" key="Cancel" click="Cancel"/>
//
// What it closes comes with it: the second of the two taps that opened it means nothing.
#pragma once
#include "scene/Component.h"

class BackKey : public Component {
    void OnEnable() override;
    REFLECTED
};

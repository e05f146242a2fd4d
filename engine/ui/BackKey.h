// Marks a close or back button: Escape and the phone's back key press the topmost one that a finger could press.
//
//     <Button component="BackKey" key="Cancel" click="Cancel"/>
#pragma once
#include "scene/Component.h"

class BackKey : public Component {
    REFLECTED
};

#pragma once
#include "base/Pending.h"
#include "scene/Component.h"

// Tells on the hub which missions were finished.
class NoticeMissionPanel : public Component {
public:
    void CheckNoticeMission() { PENDING(void(), "notices of finished missions"); }
    REFLECTED
};

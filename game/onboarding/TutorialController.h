#pragma once
#include "scene/Component.h"

// Leads a new player through the hub, part by part.
class TutorialController : public Component {
public:
    void InitTutorialOnStart(int part);

private:
    void PassOver(int part);
    REFLECTED
};

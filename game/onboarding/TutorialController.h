#pragma once
#include "scene/Component.h"

// Leads a new player through the hub, part by part.
class TutorialController : public Component {
public:
    void InitTutorialOnStart(int part);
    void SetMessage(int part, int index);  // which of its bubbles a part will show

private:
    void PassOver(int part);
    REFLECTED
};

// The name of the track that plays: it slides in after a moment, and on.
#pragma once
#include "scene/Routine.h"
#include "ui/Group.h"
#include "ui/Text.h"

class MusicPlate : public Component {
public:
    Routine Show();

private:
    Ref<Group> musicPlat;
    Ref<Text> tmpMusic;
    REFLECTED
};

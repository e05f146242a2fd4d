// The name of the track that plays: it slides in after a moment, and on.
#pragma once
#include "scene/Routine.h"
#include "ui/Group.h"
#include "ui/Text.h"

class MusicPlate : public Component {
public:
    void Show();  // one that is on its way goes on

private:
    void OnCreate() override { place = musicPlat->rect().Position().x; }
    Routine PassBy();

    Routine passing;
    float place = 0;
    Ref<Group> musicPlat;
    Ref<Text> tmpMusic;
    REFLECTED
};

#pragma once
#include "scene/Component.h"

// The game's music and sounds.
class SoundMaster : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<SoundMaster> Instance;

    static void SoundClick(int i);  // an interface sound by its number
    REFLECTED
};

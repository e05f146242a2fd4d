#pragma once
#include "scene/Component.h"

// The cloud save.
class DataSeverSaveLoad : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<DataSeverSaveLoad> Instance;

    int StateLogin = 0;            // 1: the user asked to sign in again
    bool isFirebaseReady = false;  // the storage of the chosen game server can be used
    REFLECTED
};

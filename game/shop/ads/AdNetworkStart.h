// What a scene starts beside the game. Keys and units are settings; the built-in providers need none.
#pragma once
#include "scene/Component.h"

class AdNetworkStart : public Component {
    void OnStart() override;
    REFLECTED
};

// Tells the service that counts installations who is playing: nobody, before the first sign-in.
class AppsFlyerObjectScript : public Component {
public:
    void StartAppsFlyerAfterLogin();

private:
    void OnStart() override { StartAppsFlyerAfterLogin(); }
    REFLECTED
};

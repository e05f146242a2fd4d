// A button that opens a screen, named like its layout:
//
//     <ScreenButton class="tile" screen="SquadListScreen" gate="SquadList"/>
//
// While the gate is closed, a tap says what is missing, or leads to the sign-in if that is all. A <Dot/> in it tells what waits on that
// screen. Its `click` comes first, for what has to be done before. One without a name is called like its screen, so that a journey can tap
// it.
#pragma once
#include "shell/sound/SoundMaster.h"
#include "state/session/HubGates.h"
#include "ui/Button.h"

class ScreenButton : public Button {
public:
    const std::string& Screen() const { return screen; }
    HubGates::Gate Gate() const { return gate; }
    static inline Event<> onSignInNeeded;

private:
    void OnCreate() override;
    void Open();

    std::string screen;
    HubGates::Gate gate = HubGates::None;
    UiSound sound = UiSound::Select;
    REFLECTED
};

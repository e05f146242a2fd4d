// Asks whether a candidate shall be captain, signs him, and says so. After that there is no way back.
#pragma once
#include "scene/Routine.h"
#include "ui/Button.h"

class PlayerCardSquadlistScript;
struct PlayersUse;

class ConfirmCaptainTutorial : public Component {
public:
    void SetUiOnOpen(const PlayersUse& playersUse);
    void OnConfirmEvent();
    void Cancel();

private:
    Routine AfterReceiveEvent();

    Ref<PlayerCardSquadlistScript> playerCardSquadListScript;
    Ref<Text> confirmText, receiveText;
    Ref<Button> confirmButton, cancelButton, nextStepButton;
    int playerId = 0;
    REFLECTED
};

// The last step after a match: what each player has learnt.
#pragma once
#include "ui/Layout.h"

struct PlayerLevelUpInformation;

class PlayerLevelUpPanel : public Component {
public:
    void SetUi(const std::vector<PlayerLevelUpInformation>& players);

private:
    void MoveButtonConfirmOnStart();
    Ref<Object> listPlayerLevelUp, buttonConfirm;
    Template pbPlayer;
    REFLECTED
};

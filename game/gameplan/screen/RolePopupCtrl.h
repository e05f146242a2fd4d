// The captain and those who take penalties, free kicks and corners. A starter who is dropped on a card takes over its role.
#pragma once
#include "gameplan/cards/PlayerFormationScript.h"

class RolePopupCtrl : public Component {
public:
    void FillData();  // from the home cache
    int RoleOf(const PlayerFormationScript& card) const;

private:
    std::vector<Ref<PlayerFormationScript>> ltPlayerRole;
    REFLECTED
};

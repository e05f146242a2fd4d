/*
 * Fills the role cards from the cached list, entry i on card i, and turns a card back into that
 * index.
 */
#include "gameplan/screen/RolePopupCtrl.h"

#include "state/session/LocalCachingHome.h"

COMPONENT(RolePopupCtrl, Component, FIELDS(ltPlayerRole))

void RolePopupCtrl::FillData() {
    const DeckPlayers& roles = LocalCachingHome::ListRoleFootballer;
    for (std::size_t i = 0; i < std::min(roles.size(), ltPlayerRole.size()); i++) ltPlayerRole[i]->SetDataMatch(roles[i], roles[i]->_role);
}

// Cards are compared by address. One that isn't a role card gives the number of role cards, one
// past the last role.
int RolePopupCtrl::RoleOf(const PlayerFormationScript& card) const {
    return static_cast<int>(std::ranges::find(ltPlayerRole, &card, &Ref<PlayerFormationScript>::Get) - ltPlayerRole.begin());
}

/*
 * Writes a slot's position name on its labels and colours the lower one by line.
 */
#include "gameplan/cards/PlayerPrefabSlot.h"

#include "data/lineup/ERole.h"

COMPONENT(PlayerPrefabSlot, Component, FIELDS(txtRoleBelow) OPTIONAL(lblName))

Color PlayerPrefabSlot::ColorOf(int role) {
    // The ranges rest on the numbering of Roles; whatever falls outside them gets the midfield's
    // colour.
    if (role == Roles::GK) return {0xff, 0xeb, 0x7b};
    if (role >= Roles::LB && role <= Roles::RB) return {0x8f, 0xce, 0xff};
    if (role >= Roles::LWF && role <= Roles::CF) return {0xff, 0x6f, 0x6f};
    return {0x8a, 0xfb, 0x74};
}

void PlayerPrefabSlot::SetDataSlot(int role) {
    for (const auto& label : {lblName, txtRoleBelow})
        if (label) label->SetText(std::string(RoleName(role)));
    txtRoleBelow->SetColor(ColorOf(role));
}

/*
 * Looks up a placed player's rating by the name of his slot's role.
 */
#include "data/lineup/LineUp.h"

#include "data/players/PositionAttributeRepository.h"

int PlayerFormation::GetCurrentAttribute() const {
    const auto ratings = PositionAttributeRepository::GetPositionAttributeByID(_id);
    return ratings ? ratings->GetValue(RoleName(roleInPitch)) : 0;
}

/*
 * Gives a player's rating for his present role on the pitch, or 0 without ratings.
 */
#include "gameplan/LineUp.h"

#include "data/PositionAttributeRepository.h"

int PlayerFormation::GetCurrentAttribute() const {
    const auto ratings = PositionAttributeRepository::instance->GetPositionAttributeByID(_id);
    return ratings ? ratings->GetValue(RoleName(roleInPitch)) : 0;
}

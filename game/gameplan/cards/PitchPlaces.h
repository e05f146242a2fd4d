#pragma once
#include "base/Geometry.h"
#include "data/lineup/LineUp.h"

// Where the card of a slot stands on a pitch of this size, from its middle. From 980 x 912 on no card covers another.
inline Vec2 PlaceOnPitch(const PlayerFormationParse& slot, Vec2 pitchSize) {
    constexpr Vec2 reach{480, 262};  // of the layouts' slots
    constexpr Vec2 margin{88, 106};
    constexpr float nameBelow = 10;
    return {slot._localposX / reach.x * (pitchSize.x / 2 - margin.x), slot._localposY / reach.y * (pitchSize.y / 2 - margin.y) + nameBelow};
}

// Enumerations that screens of several subsystems share. Their values are stored and exchanged.
#pragma once

namespace EnumManager {
// Where a player card sits in a deck.
enum class EPlayer : int { NONE, PITCH, SUB, RESERVE };
// The side a panel slides in from.
enum class EAnimUx : int { Left, Right, Top, Bottom, Mid };
// The state of the scouting shop.
enum class EStateTransferScouting : int { Shop, OpenCard, Souting };
// The kind of a level-up reward.
enum class ERewardPlayerLevel : int { Energy, Coin, Gem, Tactic, Formation };
}  // namespace EnumManager

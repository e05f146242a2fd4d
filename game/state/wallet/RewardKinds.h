// The kinds of things that a player can get, hold and pay with. Screens and tables number them in four ways; here they stand side by side.
#pragma once
#include <optional>

// The values are the codes of the resource bubble and the reward cell.
enum class RewardKind : int {
    GK,
    DF,
    MF,
    FW,  // training experience
    Coins,
    ManagerExp,
    AllExp,  // training experience for every position
    Gems,
    Standard,
    Silver,
    Gold,
    Platinum,  // contract tickets
    RandomCoins,
    RandomExp,
    ChapterExp,
    WinterPoints = 16,
    WinterExchange,
    TacticBooks,
    StarPoints,  // of the daily missions
    Bond,
    RankingTickets,
    Energy = 25,
    PassExp,  // the bubble doesn't explain these two
    Player
};

namespace RewardKinds {
int PictureSlot(RewardKind kind);  // of HomeAsset::spReward
// Its position in the list that the reward animation plays; none for what stands for several kinds.
std::optional<int> AnimationSlot(RewardKind kind);
constexpr int animationSlots = 22;

// These two raise std::out_of_range for a number that means nothing.
RewardKind OfAnimationSlot(int slot);
RewardKind OfMatchCode(int code);  // of the cells after a match, 0 to 8
}  // namespace RewardKinds

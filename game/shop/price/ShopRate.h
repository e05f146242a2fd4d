// What coins, gems and training experience are worth to each other. An offer that never runs out costs exactly that; only what can be
// bought so many times may cost less.
#pragma once

namespace ShopRate {
constexpr int coinsForGem = 12, coinsForPoint = 6;  // of experience
}

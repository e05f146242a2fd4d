/*
 * Computes at compile time what each level needs: 25 more per level up to 200 at level 8, then
 * steps from 275 to 500.
 */
#include "state/wallet/LevelLogic.h"

namespace {

// Index 0 stays 0, since levels start at 1.
constexpr std::array<int, 251> Curve() {
    std::array<int, 251> curve{};
    for (std::size_t level = 1; level < curve.size(); level++)
        curve[level] = level < 9    ? static_cast<int>(level) * 25
                       : level < 19 ? 275
                       : level < 29 ? 325
                       : level < 39 ? 375
                       : level < 49 ? 425
                                    : 500;
    return curve;
}

}  // namespace

constinit const std::array<int, 251> LevelLogic::xpValueByLevel = Curve();

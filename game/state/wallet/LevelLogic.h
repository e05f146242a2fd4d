#pragma once
#include <array>

struct LevelLogic {
    // The experience a manager needs from each level to the next. Levels start at 1; nothing leads beyond 250.
    static const std::array<int, 251> xpValueByLevel;
};

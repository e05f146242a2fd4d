// The fixed tables of the daily match.
#pragma once
#include <array>
#include <string_view>

struct DailyMatchConfig {
    // One starter must have one of the two values. A value "-1" isn't tested.
    struct Condition {
        enum Type { Nation = 1, TeamRole } type;
        std::array<std::string_view, 2> values;
    };
    static const std::array<Condition, 6> ListCondition;
    static const std::array<std::string_view, 6> ListConditionName;  // keys of the language table

    struct Reward {
        int S, A, B;  // cash by rank
        int coins = 10, experience = 10;
    };
    static Reward GetReward(int level);  // a level without a row gets the highest
};

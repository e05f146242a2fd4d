#pragma once
#include <array>
#include <string>

// The five strategies, each a choice of two. Option o of strategy a is the coach's node 2a + o. The names are keys of the language table.
struct StrategyConfig {
    struct Axis {
        const char* name;
        std::array<const char*, 2> options;
    };
    static constexpr std::array<Axis, 5> axes{{{"Attacking Style", {"Possession Ball", "Counter Attack"}},
                                               {"Build Up", {"Short Ball", "Long Ball"}},
                                               {"Area Attack", {"Middle", "Wide"}},
                                               {"Defensive Style", {"Frontline Pressure", "All-out Defense"}},
                                               {"Pressure", {"Convertion", "Aggression"}}}};

    static std::string PictureOf(int axis, int option, bool isGray = false) {
        return "strategies/" + std::to_string(2 * axis + option) + (isGray ? "-gray" : "");
    }
};

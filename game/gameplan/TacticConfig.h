#pragma once
#include <array>
#include <string>
#include <string_view>

// The tactics, in the order in which they open. Decks store a tactic's index; 1, 4 and 6 belong to none.
struct TacticConfig {
    struct Tactic {
        int index;
        std::string_view name;  // a key of the language table
        int level;              // the manager's level from which on it can be played
        std::array<std::string_view, 3> bestFormations;
    };
    static constexpr std::array<Tactic, 6> all{{{0, "Down Middle", 1, {"3-2-3-2", "3-4-1-2", " "}},
                                                {2, "Long Ball", 5, {"4-1-2-3", "4-2-3-1", "3-4-2-1"}},
                                                {3, "Possession Ball", 10, {"4-3-3", "4-2-1-3", "4-2-3-1"}},
                                                {5, "All-Out Defence", 15, {"5-3-2", "4-3-2-1", " "}},
                                                {7, "Out Wide", 20, {"4-2-3-1", "4-1-2-3", " "}},
                                                {8, "Counter Attack", 25, {"4-1-2-3", "4-3-1-2", "5-3-2"}}}};

    static constexpr const Tactic* Find(int index) {
        for (const Tactic& tactic : all)
            if (tactic.index == index) return &tactic;
        return nullptr;
    }

    // A tactic wears the picture of the strategy that it is named after.
    static std::string PictureOf(int index) {
        constexpr std::array strategies{4, 3, 0, 7, 5, 1};
        const Tactic* tactic = Find(index);
        return tactic ? "strategies/" + std::to_string(strategies[tactic - all.data()]) : "";
    }
};

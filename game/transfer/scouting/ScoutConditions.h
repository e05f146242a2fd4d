// What a scout is told to look for. Each of the four is a code from 1; 0 is not chosen.
#pragma once
#include <array>
#include <string_view>
#include <vector>

#include "base/Geometry.h"

struct ScoutConditions {
    enum Kind { Position, Specific, League, Budget, Kinds };
    static constexpr int anyPosition = 5, anySpecific = 14, anyLeague = 12;
    std::array<int, Kinds> codes{};

    bool IsComplete() const { return std::ranges::count(codes, 0) == 0; }
    // With nothing to go by the search takes twice as long.
    bool IsWorldwide() const { return codes[Position] == anyPosition && codes[Specific] == anySpecific && codes[League] == anyLeague; }
    int Hours() const { return IsWorldwide() ? 16 : 8; }
    std::vector<int> Choices(int kind) const;              // the specific positions are those of the chosen group
    std::vector<std::string_view> GetPosCodition() const;  // none means any. League and budget don't narrow the search.

    static constexpr std::string_view notChosen = "Not chosen";
    static std::string_view Word(int kind, int code);  // notChosen for what is no code
    // On the map, whose y goes up. The codes are not the ids of the table of leagues.
    static Vec2 PlaceOf(int league);
};

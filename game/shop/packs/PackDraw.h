// How a pack finds its players. They come from the transfer pool, and stay in it.
#pragma once
#include <array>
#include <vector>

struct PackDraw {
    using Odds = std::array<int, 3>;  // percent for the ratings 82, 83 and 84
    static constexpr int lowestRolled = 82;

    int count = 1;                // different players; fewer if there aren't enough
    int lowest = 0, highest = 0;  // their ratings, both included
    Odds odds{};                  // with these the rating is rolled first, for each player
    int league = 0;               // 1 to 3: instead, one of those whom this league's pack still features; he leaves that list

    std::vector<int> Draw() const;
    std::vector<int> Candidates() const;  // everybody of its ratings, the best first
    bool IsRolled() const { return odds != Odds{}; }
    int RatingOfRoll(int roll) const;  // 0 to 100: the best rating has one roll more than its share

    static std::vector<int> GetRandomPlayers(std::vector<int> ids, int count);
};

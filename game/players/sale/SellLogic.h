// Selling: a player leaves the club for training experience of his position group.
#pragma once
#include <array>
#include <string>
#include <vector>

struct Footballer;

struct SellLogic {
    // Goalkeepers, defenders, midfielders, forwards: the order of the stored training experience.
    using Experience = std::array<int, 4>;
    static constexpr int fewestPlayers = 20, mostAtOnce = 5;

    static int GetSellValue(int ovr);
    static Experience GetExperience(const std::vector<Footballer>& footballers);

    // Everything at once, or nothing: they leave, the experience is credited, the missions advance. False if they aren't free to go.
    static bool Sell(const std::vector<Footballer>& footballers);
    // All of them are in the squad, and none is a starter or substitute of the saved deck.
    static bool AreFree(const std::vector<Footballer>& footballers);
};

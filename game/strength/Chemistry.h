#pragma once
#include <array>
#include <vector>

struct PlayersUse;

// One of the slots that the user fills with a club (five), a nation (four) or a league (three). Starters who belong to it add strength.
struct Chemistry {
    enum Type { Club, National, League };
    static constexpr int legend = -2;  // the legend club and the legend league; 0 is an empty slot

    int index = 0, _id = 0, type = Club, level = 0;
    int valueBuff = 0;    // the strength it adds
    int valuePlayer = 0;  // the starters who belong to it

    static bool Belongs(const PlayersUse& player, int type, int id);  // to that club, nation or league

    static constexpr int maxLevel = 10;
    // The level of a club, nation or league, from 0 to 10.
    static int GetLevel(int type, int id);
    // The ids in the slots of a type.
    static std::vector<int> GetChosen(int type);
    static void Choose(int type, int slot, int id);  // 0 empties the slot
    // What raising its level costs, and whether that much bond is enough. Nothing can be raised in an empty slot or beyond level 10.
    static int GetUpgradeCost(int type, int id);
    static bool CanUpgrade(int type, int id, int bond);
    static void Upgrade(int type, int id);  // pays with the user's bond
    // How many starters a slot needs for each of its three buffs, and what they are at this chemistry's level.
    static const std::array<int, 3>& GetNeeded(int type);
    static const std::array<int, 3>& GetLevelBuffs(int type, int id);
    static const std::array<int, 3>& GetNextBuffs(int type, int id);  // a level higher, if there is one

    // How many of these players belong to each slot, and what each slot adds.
    static std::vector<int> Count(int type, const std::vector<int>& playerIds);
    static std::vector<int> GetBuffs(int type, const std::vector<int>& playerIds);
    static int GetSum(const std::vector<int>& playerIds);  // over all slots of all types
};

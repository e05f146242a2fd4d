// The six tactics as the club trains them. Their ids are those of the stored levels: long ball, counter attack, out wide, possession,
// down middle, all-out defence.
#pragma once
#include <array>
#include <string>

struct Tactical;

struct TacticTraining {
    static constexpr int topLevel = 10;
    static constexpr std::array deckIndexes{2, 8, 7, 3, 0, 5};                                         // what a deck calls each
    static constexpr std::array<int, topLevel> listMatchRequest{2, 3, 5, 8, 13, 21, 34, 55, 89, 144};  // to leave a level

    static std::string GetTextNameTeamRole(int id);  // a key of the language table
    static std::string Icon(int id);
    static std::string Description(int id);
    static std::string BestFormations(int id);  // one on each line
    static int Level(int id);
    // Why the game plan doesn't have it yet; empty if it has.
    static std::string LockText(int id);
    static std::string PeriodText(int level);  // how long the next level takes
    static std::array<int, 6> Proficiencies(const Tactical& tactical);
    static std::array<int, 6> ValuesOf(std::array<int, 6> styleSums);  // how well a squad of 23 suits each
    static std::array<int, 6> SquadValues();                           // those of deck 1

    // Leads to the club's building for it, or says when the club opens.
    static void Open();
};

#pragma once
#include <array>

// Goals of the two sides of a match.
struct ScoreMatch {
    int homeScore = 0, awayScore = 0;
};

struct LevelLogic {
    // The experience a manager needs from each level to the next. Levels start at 1; nothing leads beyond 250.
    static const std::array<int, 251> xpValueByLevel;
};

// Which players are open to a new contract.
struct PlayerInformationLogic {
    static int GetNumberPlayersInContract(int numberPlayer);
    // The part of the score below that depends on the age.
    static float GetHeSoTuoi(int age);
    static float CalculatorAVG(int stamina, int ovr, int age);
};

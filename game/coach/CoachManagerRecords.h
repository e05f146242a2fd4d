// What is stored of the coach. Lists of ten go by node: nodes 2k and 2k + 1 are the two sides of strategy k.
#pragma once
#include "storage/Record.h"

enum class TypeManagerEnum : int { None, TikiTaka, BuildUpPlay, Gegenpressing, AttackingFullBacks, CounterAttack };
enum class CoachDivisionEnum : int { None, Beginner, Amatuer, Debutant, Semi_pro, Professonal, RisingStar, WorldStar, Icon, Boss, Legend };
enum class NegotiatePositionEnum : int { None, Fw, Mf, Df, Gk };

struct ManagerStyleType {
    int Type = 0;
    std::vector<int> ListLevelTactics;  // ten nodes, each 0 to 10
    RECORD(ManagerStyleType, Type, ListLevelTactics)
};

struct ManagerStyleModelSaveLoad {
    int SelectedType = 1;
    std::vector<int> ListLevelTactics;  // five styles, each 0 to 9
    ManagerStyleType TikiTaka, BuildUpPlay, Gegenpressing, AttackingFullBack, CounterAttack;
    RECORD(ManagerStyleModelSaveLoad, SelectedType, ListLevelTactics, TikiTaka, BuildUpPlay, Gegenpressing, AttackingFullBack,
           CounterAttack)
};

struct CoachManagerNegotiateSaveLoad {
    int LevelFw = 1, LevelDf = 1, LevelMf = 1, LevelGk = 1;
    RECORD(CoachManagerNegotiateSaveLoad, LevelFw, LevelDf, LevelMf, LevelGk)
};

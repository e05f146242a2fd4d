// A listed club as the screens show it. Whatever its owner has sent, these values are safe to use.
#pragma once
#include "data/lineup/LineUp.h"

struct LeaderBoardDataModel;

struct LeaderBoardElementRanking {
    LeaderBoardElementRanking() = default;
    LeaderBoardElementRanking(const LeaderBoardDataModel& entry, int place);

    // The starters in slot order, read from the catalogue now. One whom it doesn't know leaves an empty place.
    DeckPlayers ListMain() const;
    std::string PlayTimeText() const;  // "26h5m", or that it isn't known

    int rank = 0;  // in the global list, from 1
    std::vector<int> ListIdMain;
    int formation = 0, idClub = 0;
    std::string nameClub, namePlayer;
    int collectiveStrength = 0, idFlag = 0, cost = 0;
    std::string _playTime;
    bool isUser = false;
    std::string UserId;
    int IdHighestPlayer = 0, OvrHighestPlayer = 0, TypeHighestPlayer = 0;
    int Atk = 0, Def = 0, Cre = 0, Sta = 0;
};

// The bounds of what others may claim of their players.
inline int ShownRating(int rating) { return std::clamp(rating, 0, 999); }
inline int ShownStars(int stars) { return std::clamp(stars, 1, 7); }

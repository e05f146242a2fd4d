// The clubs of the older daily ladder.
#pragma once
#include "data/lineup/LineUp.h"

// As the ladder's list stores it.
struct Ranking {
    DeckPlayers listMain, LisSubs;
    int formation = 0, idClub = 0;
    std::string nameClub, namePlayer;
    int rank = 0;  // always 0: the place follows from the Elo
    int elo = 0, collectiveStrength = 0, idFlag = 0;
    std::string _playTime;
    RECORD(Ranking, listMain, LisSubs, formation, idClub, nameClub, namePlayer, rank, elo, collectiveStrength, idFlag, _playTime)
};

// While the ladder is built.
struct InforTeam {
    DeckPlayers listMain, LisSubs, ListRever;
    std::string name;  // the manager's
    int formation = 0, idClub = 0;
    std::string national;  // the club's name
    int teamSpirit = 0, collectiveStrength = 0, elo = 0;
    int rank = 0;  // of the past month; only the user's is known
    int flagNation = 0;
    std::string _playTime;
};

// Sorts by Elo, the highest first, with the user behind all who have as much. Gives his position, from 0.
template <class Club>
int PlaceOnLadder(std::vector<Club>& others, Club own) {
    std::ranges::stable_sort(others, std::greater(), &Club::elo);
    const auto at = std::ranges::upper_bound(others, own.elo, std::greater(), &Club::elo);
    const int position = static_cast<int>(at - others.begin());
    others.insert(at, std::move(own));
    return position;
}

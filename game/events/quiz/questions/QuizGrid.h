// The grid of two clubs by two nations, as the question and its answer show it. Cell k is where club k / 2 meets nation k % 2.
#pragma once
#include "data/events/EventRows.h"
#include "state/common/ResourceLoadUtils.h"
#include "ui/Image.h"

namespace QuizGrid {
inline int ClubOf(const TicTacToe& row, std::size_t cell) { return cell / 2 ? row.TeamID2 : row.TeamID1; }
inline int NationOf(const TicTacToe& row, std::size_t cell) { return cell % 2 ? row.Country2 : row.Country1; }
inline std::vector<int> Players(const TicTacToe& row) { return {row.PlayerID1, row.PlayerID2, row.PlayerID3, row.PlayerID4}; }

inline void ShowHeads(const TicTacToe& row, const std::vector<Ref<Image>>& flags, const std::vector<Ref<Image>>& crests) {
    for (const std::size_t i : {0, 1}) {
        flags.at(i)->SetPicture(ResourceLoadUtils::LoadFlagNationalEventChristmasNewYear(NationOf(row, i)));
        crests.at(i)->SetPicture(ResourceLoadUtils::LoadClubEventChristmasNewYear(ClubOf(row, 2 * i)));
    }
}
}  // namespace QuizGrid

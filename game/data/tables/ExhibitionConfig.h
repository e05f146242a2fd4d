#pragma once
#include <array>
#include <vector>

// The fixed tables of the exhibition cups. Modes: easy, normal, hard, hardest, insane.
struct ExhibitionConfig {
    // Five groups of five club ids; the user's opponent in round r comes from group r.
    using Groups = std::array<std::array<int, 5>, 5>;
    static const Groups ListIDTeamLeagueEasy, ListIDTeamLeagueNormal, ListIDTeamLeagueHard, ListIDTeamLeagueHardest, ListIDTeamLeagueInsane;
    // Cash for winning each round.
    static const std::array<int, 5> ListRewardEasy, ListRewardNormal, ListRewardHard, ListRewardHardest, ListRewardInsane;
    // For each mode: standard, silver and gold contracts, training experience for each position group.
    static const std::array<std::array<int, 4>, 5> listRewardEndMode;
    // The rounds in which the clubs in slots 8 to 15 and 16 to 31 of a bracket go out.
    static const std::array<std::array<int, 8>, 10> listRandom815;
    static const std::array<std::array<int, 16>, 2> listRandom1632;

    // The same values in a random order, no two equal ones side by side. The values must allow it.
    static std::vector<int> ShuffleListWithoutAdjacentDuplicates(std::vector<int> teams);
};

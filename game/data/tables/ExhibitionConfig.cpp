/*
 * Supplies the fixed data of the exhibition cups: opponents by mode and round, the cash and
 * contracts to be won, and patterns of who goes out when. GroupsFrom expands five starting ids
 * into runs of consecutive clubs at build time, so the tables are constants. The shuffle runs
 * during play and works on its own copy of the list.
 */
#include "data/tables/ExhibitionConfig.h"

#include "base/Random.h"

namespace {

// Five ids from each of the given ones on.
constexpr ExhibitionConfig::Groups GroupsFrom(std::array<int, 5> first) {
    ExhibitionConfig::Groups groups{};
    // From {1, 49, 89, 211, 191}, group 1 becomes 49 to 53. The runs of the five modes don't
    // overlap, so no club belongs to two modes.
    for (std::size_t g = 0; g < 5; g++)
        for (std::size_t i = 0; i < 5; i++) groups[g][i] = first[g] + static_cast<int>(i);
    return groups;
}

}  // namespace

constinit const ExhibitionConfig::Groups ExhibitionConfig::ListIDTeamLeagueEasy = GroupsFrom({1, 49, 89, 211, 191});
constinit const ExhibitionConfig::Groups ExhibitionConfig::ListIDTeamLeagueNormal = GroupsFrom({6, 54, 94, 216, 196});
constinit const ExhibitionConfig::Groups ExhibitionConfig::ListIDTeamLeagueHard = GroupsFrom({11, 66, 113, 221, 171});
constinit const ExhibitionConfig::Groups ExhibitionConfig::ListIDTeamLeagueHardest = GroupsFrom({21, 71, 133, 153, 176});
constinit const ExhibitionConfig::Groups ExhibitionConfig::ListIDTeamLeagueInsane = GroupsFrom({30, 76, 148, 162, 181});

constinit const std::array<int, 5> ExhibitionConfig::ListRewardEasy{300, 450, 600, 750, 1000};
constinit const std::array<int, 5> ExhibitionConfig::ListRewardNormal{450, 600, 750, 900, 1200};
constinit const std::array<int, 5> ExhibitionConfig::ListRewardHard{600, 750, 900, 1200, 1500};
constinit const std::array<int, 5> ExhibitionConfig::ListRewardHardest{750, 900, 1200, 1500, 1750};
constinit const std::array<int, 5> ExhibitionConfig::ListRewardInsane{750, 900, 1200, 1500, 1750};

constinit const std::array<std::array<int, 4>, 5> ExhibitionConfig::listRewardEndMode{
    {{1, 1, 0, 100}, {2, 2, 0, 150}, {4, 2, 0, 200}, {1, 0, 1, 250}, {2, 0, 1, 300}}};
// A row must add up as a bracket: one 1 in each pair, one 2 in each four, then one 3 and one 4. In
// the first row slot 9 beats 8, slot 11 beats 10, and 11 loses to 9 in round 2.
constinit const std::array<std::array<int, 8>, 10> ExhibitionConfig::listRandom815{{{1, 3, 1, 2, 4, 1, 1, 2},
                                                                                    {1, 3, 1, 2, 4, 1, 2, 1},
                                                                                    {1, 2, 1, 3, 4, 1, 2, 1},
                                                                                    {1, 3, 1, 2, 2, 1, 4, 1},
                                                                                    {1, 2, 1, 3, 2, 1, 4, 1},
                                                                                    {1, 2, 1, 4, 2, 1, 3, 1},
                                                                                    {1, 4, 1, 2, 3, 1, 1, 2},
                                                                                    {4, 1, 2, 1, 1, 3, 2, 1},
                                                                                    {3, 1, 1, 2, 4, 1, 1, 2},
                                                                                    {3, 1, 2, 1, 1, 4, 2, 1}}};
// The same rule for sixteen slots, with one 5 for the club that loses the final.
constinit const std::array<std::array<int, 16>, 2> ExhibitionConfig::listRandom1632{
    {{1, 2, 1, 3, 1, 4, 1, 2, 2, 1, 1, 3, 1, 2, 5, 1}, {1, 3, 1, 2, 1, 4, 1, 2, 2, 1, 1, 3, 1, 5, 2, 1}}};

std::vector<int> ExhibitionConfig::ShuffleListWithoutAdjacentDuplicates(std::vector<int> teams) {
    // Shuffles the whole list again until no neighbours match. {1, 1, 2} can end as {1, 2, 1}, but
    // {1, 1, 1, 2} has no valid order and would never leave the loop.
    do Random("exhibition bracket").Shuffle(teams);
    while (std::ranges::adjacent_find(teams) != teams.end());
    return teams;
}

/*
 * Lists the ids that can fill a slot and sorts them into drop-down groups, by league for clubs and
 * by continent for nations.
 */
#include "strength/ChemistryGroups.h"

#include "data/competitions/TeamRepository.h"
#include "strength/Chemistry.h"
#include "strength/ChemistryConfig.h"

int ChemistryGroups::GroupOf(int type, int id) {
    constexpr int legendGroup = 12;
    if (type == Chemistry::National) return ChemistryConfig::listContinent.at(id);
    const int league = TeamRepository::GetTeamInDbByIndex(id).value().LEAGUEID;
    // The legends' league id is negative and couldn't serve as an index into the options.
    return league == Chemistry::legend ? legendGroup : league;
}

std::vector<int> ChemistryGroups::Members(int type, int group) {
    static constexpr std::array<int, 3> last{230, 207, 11};
    std::vector<int> ids;
    if (type != Chemistry::National) ids.push_back(Chemistry::legend);
    for (int id = 1; id <= last.at(type); id++) ids.push_back(id);
    // For nations, group 5 keeps the ids whose continent is 5.
    if (group != 0) std::erase_if(ids, [&](int id) { return GroupOf(type, id) != group; });
    return ids;
}

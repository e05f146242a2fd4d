/*
 * Picks the offered leagues out of the database by name, and gives the flag number for a country.
 * The order of the result matters, since the screens refer to a league by its place in it.
 */
#include "onboarding/club/PriorityLeague.h"

static constexpr std::array ListPairPriority{"England League",   "Spain League",      "France League",      "Italy League",
                                             "Turkish League",   "France 2nd League", "England 2nd League", "Netherland League",
                                             "Spain 2nd League", "Argentina League",  "Brazil League"};

std::vector<League> PriorityLeague::InitLeagueByPriority() {
    const std::vector<League> all = LeagueRepository::GetListLeagues();
    std::vector<League> offered;
    // Looping over the names, not the rows, yields the fixed order. Where rows share a name, the
    // first is taken.
    for (const char* name : ListPairPriority)
        if (const auto first = std::ranges::find(all, name, &League::NAME); first != all.end()) offered.push_back(*first);
    return offered;
}

std::optional<int> PriorityLeague::FlagOf(const std::string& country) {
    static const std::map<std::string, int> flags{{"ENGLAND", 186}, {"SPAIN", 165},      {"FRANCE", 61},   {"ITALY", 84},
                                                  {"TURKISH", 180}, {"NETHERLAND", 123}, {"ARGENTINA", 7}, {"BRAZIL", 24}};
    const auto found = flags.find(country);
    // The match is exact: "ENGLAND" gives 186, "England" gives nothing.
    return found == flags.end() ? std::nullopt : std::optional(found->second);
}

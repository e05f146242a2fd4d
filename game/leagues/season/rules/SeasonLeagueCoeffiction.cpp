/*
 * Answers two questions from the season's fixed tables: which division an amount of experience
 * belongs to, and how much a position's skills have gained up to a training level.
 */
#include "leagues/season/rules/SeasonLeagueCoeffiction.h"

const std::array<const char*, Season::clubCount> SeasonLeagueCoeffiction::listCoaches{
    "Edmund Thornwick", "Ramiro Valdecasa",  "Piet Oudenhorst",   "Aurelio Montefalo", "Gaspard Lavernois",
    "Henrik Solvangen", "Tomasz Brzelecki",  "Nuno Carvalhedo",   "Emre Karadelen",    "Colm Dunmorrow",
    "Kenji Harumoto",   "Dario Bellavento",  "Lothar Eichenrode", "Idris Okandele",    "Mateo Arroyuela",
    "Stellan Bjornvik", "Radovan Milutanic", "Bastien Courvalle", "Hamid Benzaroual",  "Wesley Ashgrave"};

EDivision SeasonLeagueCoeffiction::GetDivisionForExperience(int x) {
    // The ranges follow each other without a gap, and an index is the number of its EDivision: 107
    // lies in {54, 107} and gives 1, Amatuer.
    for (std::size_t i = 0; i < ExpPerDivisionDictionary.size(); i++)
        if (ExpPerDivisionDictionary[i].lowest <= x && x <= ExpPerDivisionDictionary[i].highest) return static_cast<EDivision>(i);
    throw std::out_of_range("Experience value is out of range.");
}

const SkillGains& SeasonLeagueCoeffiction::CumulativeGains(const std::string& position, int level) {
    static std::map<std::string, std::deque<SkillGains>> AbilityUpgradeDictionary;
    std::deque<SkillGains>& sums = AbilityUpgradeDictionary[position];
    // Entry n - 1 is the sum for level n, so only levels not asked for before are added. A deque
    // keeps references handed out earlier valid while it grows.
    while (std::ssize(sums) < level) {
        SkillGains next = TrainingLogic::GetListTrainByPosition(position, static_cast<int>(sums.size()) + 1);
        if (!sums.empty()) std::ranges::transform(next, sums.back(), next.begin(), std::plus());
        sums.push_back(next);
    }
    return sums.at(level - 1);
}

/*
 * Moves the coach's career on by one match. LevelUpDivision reads the stored record, adds
 * experience, then settles the level, the win and the division in that order, and stores the
 * record once at the end. The returned step holds what a screen needs to show the change.
 */
#include "coach/CoachDivision.h"

#include "base/Saturate.h"
#include "coach/CoachManagerDataManager.h"
#include "data/club/ExpManagerRepository.h"
#include "state/preferences/RewardPreferences.h"
#include "state/wallet/FinancePreferConfig.h"

namespace {
struct Division {
    const char* name;
    CoachDivision::Condition condition;
};
// The index is the division's number, so row 0 only fills the place of "none". Each condition is
// what it takes to enter that row's division, not to leave it.
constexpr std::array<Division, CoachDivision::Last + 1> Divisions{{{"", {0, 0}},
                                                                   {"Beginner", {0, 0}},
                                                                   {"Amatuer", {75, 25}},
                                                                   {"Debutant", {175, 50}},
                                                                   {"Semi-pro", {250, 75}},
                                                                   {"Professonal", {300, 100}},
                                                                   {"RisingStar", {350, 125}},
                                                                   {"WorldStar", {400, 150}},
                                                                   {"Icon", {475, 175}},
                                                                   {"Boss", {550, 200}},
                                                                   {"Legend", {650, 225}}}};
}  // namespace

// The table keeps a level's experience with the level it leads to, hence the row of level + 1. No
// such row means the last level.
int CoachDivision::NeedToLeave(int level) {
    const auto next = ExpManagerRepository::GetExpCoachManagerByLevel(level + 1);
    return next ? next->EXP : 0;
}

// Throws for a level without a row. LevelUpDivision asks only after a need above 0 has shown that
// the row exists.
static int TomesOf(int level) { return ExpManagerRepository::GetExpCoachManagerByLevel(level).value().TOME; }

CoachDivision::Condition CoachDivision::GetConditionToNextDivisionManager(int division) { return Divisions.at(division).condition; }

std::string CoachDivision::GetDivisionNameString(int division) { return Divisions.at(division).name; }

CoachDivision::Step CoachDivision::LevelUpDivision(bool win) {
    CoachManagerDivision coach = CoachManagerDataManager::GetDataExpManagerDivision();
    int before = coach.Exp, need = NeedToLeave(coach.Level);
    coach.Exp += ExpOfMatch;
    // With 90 experience and a need of 100, a match makes 120: the level rises, 20 stay and the
    // need becomes the next level's. At the last level the need is 0, so experience just adds up.
    if (need > 0 && coach.Exp >= need) {
        coach.Exp -= need;
        need = NeedToLeave(++coach.Level);
        FinancePreferConfig::SetTome(SaturatedSum(FinancePreferConfig::GetTome(), TomesOf(coach.Level)));
        before = 0;
    }
    coach.TotalWin += win;
    bool isPromoted = false;
    if (coach.Division < Last) {
        // Runs after the level and the win were counted, so both count at once: in division 1 at
        // level 25, the 75th win promotes to division 2.
        const auto [wins, level] = GetConditionToNextDivisionManager(coach.Division + 1);
        isPromoted = coach.TotalWin >= wins && coach.Level >= level;
        coach.Division += isPromoted;
    }
    CoachManagerDataManager::SetDataExpCoachDivision(coach);
    return {coach.Division, coach.Level, coach.TotalWin, before, coach.Exp, need, isPromoted};
}

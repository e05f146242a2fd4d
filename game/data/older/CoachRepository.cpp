/*
 * Reads coaches from the COACH table, either one by its TEAMID or all.
 */
#include "data/older/CoachRepository.h"

std::optional<Coach> CoachRepository::GetCoachByID(int ID) { return Database::First<Coach>("SELECT * FROM COACH WHERE TEAMID =?", ID); }
std::vector<Coach> CoachRepository::GetListCoaches() { return Database::Query<Coach>("SELECT * FROM COACH"); }

/*
 * Decides whether a player's next level can be paid for, from one reading of the experience pools
 * and the coins, and registers the squad's dot.
 */
#include "training/TrainingDue.h"

#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/tables/TrainingLogic.h"
#include "state/session/Dots.h"
#include "state/session/HubGates.h"
#include "state/wallet/FinancePreferConfig.h"

static constexpr int lastMarkedLevel = 80;

TrainingDue::TrainingDue() : pools(ProfilePreferences::GetTrainingXp()), coins(FinancePreferConfig::LoadCoinBuget()) {}

bool TrainingDue::Is(const Footballer& player, const FootballerTeamRole& role) const {
    const int* const pool = TrainingLogic::typeXp.find(player.POSITION);
    // The lower limit wins: with a level cap of 90, marks still end at 80. A position without a
    // pool is never due.
    if (!pool || player.LEVEL >= std::min(lastMarkedLevel, TrainingLogic::GetLevelCap(role.TYPE))) return false;
    const int need = TrainingLogic::GetXpMissing(player.LEVEL, role.LEVEL);
    // Multiplied in 64 bits, so a large need can't overflow int.
    return pools.at(*pool) >= need && coins >= std::int64_t{need} * TrainingLogic::coinsPerPoint;
}

bool TrainingDue::HasAny() {
    std::map<int, FootballerTeamRole> roles;  // their LEVEL is the experience inside the present level
    for (const FootballerTeamRole& role : FootballerTeamRoleRepository::GetListFootballerTeamRoles()) roles[role.ID] = role;
    // The capture builds due once, so all players are measured against the same wallet. A player
    // without a role row is skipped.
    return std::ranges::any_of(FootballerRepository::GetListFootballer(), [&, due = TrainingDue()](const Footballer& player) {
        const auto role = roles.find(player.ID);
        return role != roles.end() && due.Is(player, role->second);
    });
}
static const bool hasSquadDot = Dots::Add("SquadListScreen", [] { return HubGates::IsOpen(HubGates::SquadList) && TrainingDue::HasAny(); });

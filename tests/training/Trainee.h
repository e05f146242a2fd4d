// Players to train, and what it takes.
#pragma once
#include "data/players/PlayerRepository.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Holdings.h"
#include "training/TrainedPlayer.h"

namespace Trainee {
// Writes the whole role row at once: what isn't passed goes back to no progress and no picks, so a
// later call for a new star wipes both. The progress is experience banked towards the next level,
// and it lives here, not in the Footballer row.
inline void SetRole(int id, int star, int progress = 0, const std::string& point = "0000000000") {
    FootballerTeamRoleRepository::UpdateFootballerTeamRole({id, 0, star, progress, point});
}

// Only the LEVEL column changes; skills and rating don't grow with it as they do in a real
// training.
inline void SetLevel(int id, int level) { Database::Execute("UPDATE Footballer SET LEVEL = ? WHERE ID = ?", level, id); }

// A player of the catalogue joins the squad, outside the line-up.
inline int Add(const std::string& position, int star = 1) {
    const char* const sql = "SELECT * FROM PlayersUse WHERE ID NOT IN (SELECT ID FROM Footballer) AND POSITION = ? ORDER BY ID";
    const int id = FootballerRepository::AddPlayerToFootballerTable(Database::First<PlayersUse>(sql, position).value(), 1, false);
    SetRole(id, star);
    return id;
}

// Each copy comes from the catalogue entry, not from the Footballer row, so the training and star
// of the original don't carry over.
inline std::vector<int> Copy(int id, int count) {
    std::vector<int> ids;
    while (std::ssize(ids) < count)
        ids.push_back(FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerWithID(id).value(), 1, false));
    return ids;
}

// The same experience in all four pools.
inline void Hold(int experience, int coins) {
    ProfilePreferences::SetTrainingXp({experience, experience, experience, experience});
    FinancePreferConfig::SetCoinBudget(coins, false);
}

inline bool IsThere(int id) { return FootballerRepository::IsFootballerIDExist(id); }
}  // namespace Trainee

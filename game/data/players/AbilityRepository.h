#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The players' skills. Whatever changes the skills of a squad card here also brings its ratings up to date.
class AbilityRepository : public TableRepository<AbilityUse> {
public:
    static std::optional<AbilityUse> GetAbilityInDbByIndex(int index);
    static std::optional<AbilityUse> GetAbilityInFromAbility(int index);  // the shipped values
    static std::vector<AbilityUse> GetAllAbility();
    static std::vector<AbilityUse> GetAbilityInRange(int startId, int endId);

    // The skill at this index of the row grows by one, and the card's training level too.
    static void UpdateAbility(const Footballer& footballer, int idTrain);
    // All skills grow by these increments, and the card's training level by one.
    static void UpdateAbilityNew(const Footballer& footballer, const AbilityUse::Skills& listPlusPoint);
    // What a fresh card's skills are after so many levels of training.
    static AbilityUse Trained(AbilityUse fresh, int level, const std::string& position);
    // Trains a fresh card again up to a saved level.
    static void UpdateAbilityLoad(int idPlayer, int levelPlayer, const std::string& position);

    static void UpdateAbility(const AbilityUse& abilityUse);
    static void UpdateAbilityBackNormal(int id);  // the shipped values again
    static void AddPlayerToTable(const AbilityUse& playerUse) { AddDataToTable(playerUse); }
    static void SetTableDataNew(const std::vector<AbilityUse>& listData) { TableRepository::SetTableData(listData); }
    static void RemoveAbilityById(int id);

    // These leave an existing row with the same id as it is.
    static void AddDataToTableAbilityUse(const AbilityUse& row);
    static void AddDataToTableAbility(const AbilityUse& row);
    static void SetTableData(const std::vector<AbilityUse>& listData);
    static void AddAbilityIn2Table(const std::vector<AbilityUse>& listData);
    // Computes the working catalogue's ratings anew from the skills.
    static void ReReadData();
};

#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The players' skills. Whatever changes the skills of a squad card here also brings its ratings up to date.
class AbilityRepository : public TableRepository<AbilityUse> {
public:
    static inline Ref<AbilityRepository> Instance;
    void init() override { Instance = this; }

    std::optional<AbilityUse> GetAbilityInDbByIndex(int index);
    std::optional<AbilityUse> GetAbilityInFromAbility(int index);  // the shipped values
    std::vector<AbilityUse> GetAllAbility();
    std::vector<AbilityUse> GetAbilityInRange(int startId, int endId);

    // The skill at this index of the row grows by one, and the card's training level too.
    void UpdateAbility(const Footballer& footballer, int idTrain);
    // All skills grow by these increments, and the card's training level by one.
    void UpdateAbilityNew(const Footballer& footballer, const AbilityUse::Skills& listPlusPoint);
    // Trains a fresh card again up to a saved level.
    void UpdateAbilityLoad(int idPlayer, int levelPlayer, const std::string& position);

    void UpdateAbility(const AbilityUse& abilityUse);
    void UpdateAbilityBackNormal(int id);  // the shipped values again
    void AddPlayerToTable(const AbilityUse& playerUse) { AddDataToTable(playerUse); }
    void SetTableDataNew(const std::vector<AbilityUse>& listData) { TableRepository::SetTableData(listData); }
    void RemoveAbilityById(int id);

    // These leave an existing row with the same id as it is.
    void AddDataToTableAbilityUse(const AbilityUse& row);
    void AddDataToTableAbility(const AbilityUse& row);
    void SetTableData(const std::vector<AbilityUse>& listData);
    void AddAbilityIn2Table(const std::vector<AbilityUse>& listData);
    // Computes the working catalogue's ratings anew from the skills.
    void ReReadData();
};

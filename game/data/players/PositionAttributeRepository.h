#pragma once
#include "data/lineup/ERole.h"
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The players' ratings at the 13 positions, which follow from their skills.
class PositionAttributeRepository : public TableRepository<PositionAttributeUse> {
public:
    static inline Ref<PositionAttributeRepository> instance;
    void init() override { instance = this; }

    std::optional<PositionAttributeUse> GetPositionAttributeByID(int id);
    std::optional<PositionAttributeUse> GetPlayerInDbByIndex(int index) { return GetPositionAttributeByID(index); }
    std::optional<PositionAttributeUse> GetPositionAttributeByIDFromPositionAttribute(int id);  // the shipped values
    std::vector<PositionAttributeUse> GetPositionAttributeInRange(int startId, int endId);
    std::vector<PositionAttributeUse> GetAttributeByIDS(const std::vector<int>& ids);
    int GetPositionAttributeByID(int id, ERole _role);
    std::vector<PositionAttributeUse> GetListPlayerByTeamID(ERole role, int id);

    // The rating at a position from the skills alone.
    int CalculatorFirstAttribute(const AbilityUse& abilityUse, const std::string& position, const std::string& positionOrigin);
    // The rating with its bonus. At the card's natural position it also becomes the card's overall rating.
    int CalculatorAttribute(const AbilityUse& abilityUse, const std::string& position, const std::string& positionOrigin, int bonus,
                            int level);
    // All ratings of a squad card. Its training level becomes the given one, or grows by one for -1.
    void UpgradePositionAttribute(const Footballer& footballer, const AbilityUse& upgradeAbilityUse, int level);
    // All ratings without touching the card; returns the one at this position.
    int CalculatorPositionAttributes(const AbilityUse& abilityUse, const std::string& role);
    // How much the automatic pick wants the card.
    float GetPointInSubPos(const Footballer& footballer);

    // Leaves existing rows of the shipped table as they are.
    void AddDataToTablePositionAttribute(const std::vector<PositionAttributeUse>& positionAttributes);
    void AddPositionAttributein2Table(const std::vector<PositionAttributeUse>& listData);
    void UpdateNewPos(const std::vector<PositionAttributeUse>& listData);
    void UpdateListPlayers(const std::vector<int>& playerIds);
    void UpdatePositionAttributeUseBackNormal(int id);  // the shipped values again
    void RemovePositionAttributeUseById(int id);
};

#pragma once
#include "data/lineup/ERole.h"
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The players' ratings at the 13 positions, which follow from their skills.
class PositionAttributeRepository : public TableRepository<PositionAttributeUse> {
public:
    static std::optional<PositionAttributeUse> GetPositionAttributeByID(int id);
    static std::optional<PositionAttributeUse> GetPlayerInDbByIndex(int index) { return GetPositionAttributeByID(index); }
    static std::optional<PositionAttributeUse> GetPositionAttributeByIDFromPositionAttribute(int id);  // the shipped values
    static std::vector<PositionAttributeUse> GetPositionAttributeInRange(int startId, int endId);
    static std::vector<PositionAttributeUse> GetAttributeByIDS(const std::vector<int>& ids);
    static int GetPositionAttributeByID(int id, ERole _role);
    static std::vector<PositionAttributeUse> GetListPlayerByTeamID(ERole role, int id);

    // The rating at a position from the skills alone.
    static int CalculatorFirstAttribute(const AbilityUse& abilityUse, const std::string& position, const std::string& positionOrigin);
    // The rating with its bonus. At the card's natural position it also becomes the card's overall rating.
    static int CalculatorAttribute(const AbilityUse& abilityUse, const std::string& position, const std::string& positionOrigin, int bonus,
                                   int level);
    // All ratings of a squad card. Its training level becomes the given one, or grows by one for -1.
    static void UpgradePositionAttribute(const Footballer& footballer, const AbilityUse& upgradeAbilityUse, int level);
    // All ratings without touching the card; returns the one at this position.
    static int CalculatorPositionAttributes(const AbilityUse& abilityUse, const std::string& role);
    // How much the automatic pick wants the card.
    static float GetPointInSubPos(const Footballer& footballer);

    // Leaves existing rows of the shipped table as they are.
    static void AddDataToTablePositionAttribute(const std::vector<PositionAttributeUse>& positionAttributes);
    static void AddPositionAttributein2Table(const std::vector<PositionAttributeUse>& listData);
    static void UpdateNewPos(const std::vector<PositionAttributeUse>& listData);
    static void UpdateListPlayers(const std::vector<int>& playerIds);
    static void UpdatePositionAttributeUseBackNormal(int id);  // the shipped values again
    static void RemovePositionAttributeUseById(int id);
};

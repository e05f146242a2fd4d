#pragma once
#include "data/players/PlayerRows.h"
#include "scene/Component.h"

struct DataFixUpdate {
    std::vector<PlayersUse> listPlayers;
    std::vector<Information> listInformation;
    std::vector<PositionAttributeUse> listPositionAtribute;
    std::vector<AbilityUse> listAbility;
    RECORD(DataFixUpdate, listPlayers, listInformation, listPositionAtribute, listAbility)
};

// Writes some of the catalogue's players to a file, for developers. Works in a scene that has one.
class FixDataWhenUpdate : public Component {
public:
    void SaveData(const DataFixUpdate& record);

protected:
    void OnStart() override;

private:
    std::string dataSave;  // the file as it was written
    std::vector<int> listUpdateCard;
    REFLECTED
};

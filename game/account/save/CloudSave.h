// A whole game as the cloud keeps it.
#pragma once
#include "account/cloud/CloudPaths.h"
#include "account/save/SaveRecords.h"

struct CloudSave {
    DataBuilding dataBuilding;
    DataCampaign dataCampaign;
    FirebaseDeckData dataDeck;
    DataFormation dataFormation;
    IncreaseMissionMain dataMission;
    StoreData dataStore;

    using Texts = std::array<std::string, CloudPaths::saveFiles.size()>;  // in the order of the files

    // The device's game, all of one moment.
    static CloudSave Gather();
    Texts Write() const;
    // Raises unless all six are what they should be, and tell of a game that can be played. The reason names nothing of the user's.
    static CloudSave RevertDataFromString(const Texts& texts);

    // In place of the device's game, all or nothing. The managers don't know of it yet: see StartOver.
    void Restore() const;
};

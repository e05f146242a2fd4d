#include "account/DataSeverSaveLoad.h"

#include "account/cloud/CloudPaths.h"

COMPONENT(DataSeverSaveLoad, Component, )

void DataSeverSaveLoad::SetStorageRef(int indexServer) {
    if (!CloudPaths::IsServer(indexServer)) throw std::out_of_range("no such game server");
    currentServerIndex = indexServer;
    isFirebaseReady = true;
}

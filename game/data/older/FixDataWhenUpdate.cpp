/*
 * When its scene starts, gathers four kinds of rows for a fixed range of players, writes them as
 * one JSON file into the storage folder and reads that file back into dataSave. Errors are logged
 * and go no further.
 */
#include "data/older/FixDataWhenUpdate.h"

#include "base/Assets.h"
#include "base/Log.h"
#include "data/players/AbilityRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "storage/Json.h"
#include "storage/Storage.h"

COMPONENT(FixDataWhenUpdate, Component, OPTIONAL(listUpdateCard))

void FixDataWhenUpdate::OnStart() {
    // The skills are read with BETWEEN, which takes in both ends.
    constexpr int first = 8065, last = 8075;
    try {
        SaveData({PlayerRepository::GetPlayersInRange(first, last), InformationRepository::GetInformationInRange(first, last),
                  PositionAttributeRepository::GetPositionAttributeInRange(first, last),
                  AbilityRepository::GetAbilityInRange(first, last)});
    } catch (const std::exception& error) {
        Log::Error(std::string("Error in Start: ") + error.what());
    }
}

void FixDataWhenUpdate::SaveData(const DataFixUpdate& record) {
    // Has its own handler, because SaveData can also be called from outside OnStart.
    try {
        const std::filesystem::path file = Storage::Folder() / "DataFix3.json";
        Log::Info("Saving data to: " + file.string());
        Json::Save(file, record);
        Log::Info("Data saved successfully");
        // Raises if the file can't be read back; the handler below logs it and dataSave keeps its
        // earlier content.
        dataSave = Assets::Read(file).value();
        Log::Info("File read into TextAsset successfully");
    } catch (const std::exception& error) {
        Log::Error(std::string("Error in SaveData: ") + error.what());
    }
}

/*
 * Turns the entities of the data editor into rows and loads four of its tables into the game's
 * repositories. Fields and cells are matched by name.
 */
#include "data/older/GoogleSheetDataParse.h"

#include "base/Log.h"
#include "data/players/AbilityRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "data/store/DatabaseManager.h"

void Utilities::Converter::ConvertToObjectFromEntity(const DataTables::Entity& entity, const RecordType& type, void* output) {
    Log::Info("Entity of " + std::to_string(entity.size()) + " fields");
    for (const DataTables::Cell& cell : entity) {
        const auto* field = Fields::Find(type, cell.name);
        // Only an exact match of the name counts, even if Find returns a field under another
        // spelling.
        if (!field || field->name != cell.name) continue;
        // A skipped cell leaves the field at the value it had, which is the default for rows made
        // by Read.
        if (cell.type != DataTables::ValueType::None && cell.type != DataTables::ValueType::Other) Fields::Set(field, output, cell.value);
    }
}

void GoogleSheetDataParse::ClearTable(DataTables& package) {
    package.Clear();
    package.Save();
}

void DatabaseManager::ParseDatabase(const DataTables& package) {
    const GoogleSheetDataParse sheet(package);
    Log::Info("GoogleSheetDataParse");
    // Each table is read completely before its rows are handed on. Skills whose ids are already
    // stored stay unchanged.
    PositionAttributeRepository::AddPositionAttributein2Table(sheet.CrawnerPositionAttribute());
    InformationRepository::SetTableData(sheet.CrawerInformation());
    PlayerRepository::AddPlayerin2Table(sheet.CrawerPlayer());
    AbilityRepository::AddAbilityIn2Table(sheet.CrawlerAbility());
}

/*
 * Fills a record from an entity's cells by field name, and empties a package of data tables.
 */
#include "data/store/GoogleSheetDataParse.h"

#include "base/Log.h"

void Utilities::Converter::ConvertToObjectFromEntity(const DataTables::Entity& entity, const RecordType& type, void* output) {
    Log::Info("Entity of " + std::to_string(entity.size()) + " fields");
    for (const DataTables::Cell& cell : entity) {
        const auto* field = Fields::Find(type, cell.name);
        // Only an exact match of the name counts. Cells of type None or Other leave the field's
        // value untouched.
        if (!field || field->name != cell.name) continue;
        if (cell.type != DataTables::ValueType::None && cell.type != DataTables::ValueType::Other) Fields::Set(field, output, cell.value);
    }
}

void GoogleSheetDataParse::ClearTable(DataTables& package) {
    package.Clear();
    package.Save();
}

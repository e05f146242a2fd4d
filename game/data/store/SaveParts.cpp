/*
 * Judges a save by its tables: whether parts of a begun game are gone, and whether it has all
 * columns of the shipped database. Both only read and leave the repair to the caller.
 */
#include "data/store/SaveParts.h"

#include "data/store/DatabaseManager.h"

static bool HasColumn(const char* table, const char* column) {
    return Database::Scalar<int>("SELECT COUNT(*) FROM pragma_table_info(?) WHERE name = ?", table, column) > 0;
}
// The table is looked for first, as a SELECT from a missing one would fail.
static bool HasRows(const char* table) {
    return Database::TableExists(table) && Database::Scalar<int>("SELECT EXISTS (SELECT * FROM " + Database::Quoted(table) + ")");
}

// Asks the tables, not the preferences in memory: those can't be loaded from a table with other columns.
bool SaveParts::AreHalfGone() {
    const bool hasPreferences = HasColumn("Preference", "Key") && HasColumn("Preference", "Value");
    if (!hasPreferences && Database::TableExists("Preference")) return true;
    // A squad proves that a game was begun, so the rest must be there. Without one, only the
    // HasPickTeamFirstTime preference can tell.
    if (HasRows("Footballer")) return !hasPreferences || !HasRows("Preference") || !HasRows("Players") || !HasColumn("Footballer", "ID");
    return hasPreferences && Database::Scalar<int>("SELECT Value FROM Preference WHERE Key = 'HasPickTeamFirstTime'") != 0;
}

bool SaveParts::LackShippedColumn() {
    struct Column {
        std::string name;
        RECORD(Column, name)
    };
    constexpr const char* query =
        "SELECT upper(t.name || '.' || c.name) AS name FROM sqlite_master AS t, pragma_table_info(t.name) AS c ORDER BY 1";
    // Sorted by the query, as binary_search needs. Names are in capitals on both sides, such as
    // PLAYERS.OVR, so case makes no difference. Extra columns of the save don't count.
    const std::vector<std::string> own = Database::Column<std::string>(query);
    return std::ranges::any_of(Database::QueryFile<Column>(DatabaseManager::ShippedFile(), query),
                               [&](const Column& column) { return !std::ranges::binary_search(own, column.name); });
}

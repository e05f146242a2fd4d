// The game's tables as a whole. Each scene that touches data has one.
#pragma once
#include "scene/Component.h"
#include "storage/Database.h"
#include "storage/Storage.h"

class DatabaseManager : public Component {
public:
    static inline Ref<DatabaseManager> Instance;

    // Carries the user's progress into the tables of a new version. If anything fails, the old ones stay, and the next start tries again.
    void UpdateDataOnUpdate();
    // Puts the shipped tables in place of all tables: the squad, missions, competitions and buildings are gone.
    void OverrideDatabase();

    // Puts the shipped rows of one table in place of its rows.
    template <IsRow T>
    void OverrideTable(const char* table) {
        const std::vector<T> rows = LoadDataFromDatabaseFile<T>();
        Transaction transaction;
        Database::Execute("DELETE FROM " + Database::Quoted(table));
        for (const T& row : rows) Database::Upsert(row, table);
        transaction.Commit();
    }
    template <IsRow T>
    std::vector<T> LoadDataFromDatabaseFile() {
        return Database::QueryFile<T>(ShippedFile(), "SELECT * FROM " + Database::Quoted(T::table.name));
    }
    void initForUpdate();  // repairs the rewards of the manager's levels

    // A tool for developers: takes four tables from the data editor.
    void ParseDatabase(const class DataTables& package);

    static std::filesystem::path ShippedFile();

protected:
    void OnEnable() override;

    REFLECTED
};

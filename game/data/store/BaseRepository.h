// The base of all repositories: each holds the SQL of one table and lives for the whole run.
//
//     PlayerRepository::instance->GetPlayerWithID(id);     // throws before the DatabaseManager has made the repositories
//
// A row that may be missing comes as an optional. Every write is part of the frame's transaction, so there is nothing to commit.
#pragma once
#include "base/Ref.h"
#include "storage/Database.h"

class BaseRepository : public Tracked {
public:
    // Publishes the repository as its class's instance, where it has one. Reads and writes nothing.
    virtual void init() {}

protected:
    static void Drop(const char* table);
    static void Empty(const char* table);
};

// What the repositories of one plain table have in common.
template <IsRow T>
class TableRepository : public BaseRepository {
public:
    void AddDataToTable(const T& row) { Database::Insert(row); }
    void SetTableData(const std::vector<T>& rows) {
        for (const T& row : rows) AddDataToTable(row);
    }
    void DropTable() { Drop(T::table.name); }

protected:
    // An empty table, whatever was there.
    void CreateAgain() {
        DropTable();
        Database::CreateTable<T>();
    }
};

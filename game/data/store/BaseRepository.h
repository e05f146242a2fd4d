// The base of all repositories: each holds the SQL of one table, as plain operations.
//
//     PlayerRepository::GetPlayerWithID(id);
//
// A row that may be missing comes as an optional. Every write is part of the frame's transaction, so there is nothing to commit.
#pragma once
#include "storage/Database.h"

class BaseRepository {
protected:
    static void Drop(const char* table);
    static void Empty(const char* table);
};

// What the repositories of one plain table have in common.
template <IsRow T>
class TableRepository : public BaseRepository {
public:
    static void AddDataToTable(const T& row) { Database::Insert(row); }
    static void SetTableData(const std::vector<T>& rows) {
        for (const T& row : rows) AddDataToTable(row);
    }
    static void DeleteTable() { Empty(T::table.name); }  // its rows
    static void DropTable() { Drop(T::table.name); }

protected:
    // An empty table, whatever was there.
    static void CreateAgain() {
        DropTable();
        Database::CreateTable<T>();
    }
};

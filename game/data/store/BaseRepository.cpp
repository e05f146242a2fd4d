/*
 * Drops or empties a table by name for the repositories built on it.
 */
#include "data/store/BaseRepository.h"

#include "base/Log.h"

void BaseRepository::Drop(const char* table) {
    // A table that doesn't exist is no error here.
    Database::Execute("DROP TABLE IF EXISTS " + Database::Quoted(table));
    Log::Info("Drop Table Success!");
}

void BaseRepository::Empty(const char* table) {
    Database::Execute("DELETE FROM " + Database::Quoted(table));
    Log::Info("Delete Table Success!");
}

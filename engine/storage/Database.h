// The game's SQLite database: one file and one connection for the whole run, used from the main thread only.
//
//   struct Footballer {
//       int ID = 0;
//       std::string POSITION;
//       RECORD(Footballer, ID, POSITION)
//       TABLE("Footballer", KEY(ID))      // AUTOKEY(ID): the database gives the key.  TABLE("News"): a table without one
//   };
//
//   std::vector<Footballer> keepers = Database::Query<Footballer>("SELECT * FROM Footballer WHERE POSITION = ?", "GK");
//   int best = Database::Scalar<int>("SELECT MAX(OVR) FROM Footballer");
//   Database::Execute("DELETE FROM Footballer WHERE ID = ?", id);
//   Database::Insert(footballer);
//
// Rows go to records by field name, whatever its case: unknown columns are ignored, absent ones leave the field as it was made, NULL is 0
// or an empty text. Values from outside are always parameters, never part of the text. What SQLite refuses is raised as DatabaseError.
// The first write of a frame opens a transaction, which Storage::CommitFrame ends (storage/Storage.h).
#pragma once
#include <filesystem>
#include <span>
#include <stdexcept>

#include "storage/Record.h"

struct DatabaseError : std::runtime_error {
    using std::runtime_error::runtime_error;
};

struct TableInfo {
    const char* name;
    const char* key = nullptr;
    bool automatic = false;
};
#define TABLE(...) static constexpr TableInfo table{__VA_ARGS__};
#define KEY(field) #field
#define AUTOKEY(field) #field, true

template <class T>
concept IsRow = IsRecord<T> && requires {
    T::table.name;
};

namespace Database {
// Tools only: from here on everything is in this file. Without a call it is the save's own (see Storage). An absent file is made.
void Open(const std::filesystem::path& file);
// Puts the tables, indexes and automatic keys of another database file in place of all tables here, as part of the frame's transaction.
// The preferences stay.
void ReplaceAll(const std::filesystem::path& source);

// What an attached database would be as a file.
std::string FileOf(const std::string& schema);

bool TableExists(std::string_view table);
std::string Quoted(std::string_view name);  // a table or column name as it may stand in a query

template <class T>
Value ToValue(const T& value) {
    if constexpr (std::is_enum_v<T>)
        return static_cast<std::int64_t>(value);
    else if constexpr (std::is_convertible_v<T, std::string_view>)
        return std::string(std::string_view(value));
    else if constexpr (std::is_integral_v<T>)
        return static_cast<std::int64_t>(value);
    else
        return value;
}

// Runs one statement, calls row for each row of the result, and gives the number of rows it changed.
using Row = std::function<void(std::span<const Value>)>;
int Run(std::string_view query, std::initializer_list<Value> parameters, const Row& row = {});
void Read(std::string_view query, std::initializer_list<Value> parameters, const RecordType& type, const std::function<void*()>& add);
void ReadFile(const std::filesystem::path& file, std::string_view query, const RecordType& type, const std::function<void*()>& add);

template <class... P>
int Execute(std::string_view query, const P&... parameters) {
    return Run(query, {ToValue(parameters)...});
}

template <IsRecord T, class... P>
std::vector<T> Query(std::string_view query, const P&... parameters) {
    std::vector<T> rows;
    Read(query, {ToValue(parameters)...}, T::Description(), [&]() -> void* { return &rows.emplace_back(); });
    return rows;
}

// The same from another database file.
template <IsRecord T>
std::vector<T> QueryFile(const std::filesystem::path& file, std::string_view query) {
    std::vector<T> rows;
    ReadFile(file, query, T::Description(), [&]() -> void* { return &rows.emplace_back(); });
    return rows;
}

// The first row, if there is one.
template <IsRecord T, class... P>
std::optional<T> First(std::string_view query, const P&... parameters) {
    std::vector<T> rows = Query<T>(query, parameters...);
    if (rows.empty()) return {};
    return std::move(rows.front());
}

// The first column of every row, and of the first row (a zero or an empty text when there is none).
template <class T, class... P>
std::vector<T> Column(std::string_view query, const P&... parameters) {
    std::vector<T> column;
    Run(query, {ToValue(parameters)...}, [&](std::span<const Value> row) {
        T value{};
        fieldType<T>.Set(&value, row[0]);
        column.push_back(std::move(value));
    });
    return column;
}
template <class T, class... P>
T Scalar(std::string_view query, const P&... parameters) {
    std::vector<T> column = Column<T>(query, parameters...);
    return column.empty() ? T{} : std::move(column.front());
}

// Whole records. An update or delete addresses the record's key and gives the number of rows it met; an insert gives the row's id.
std::int64_t Insert(const TableInfo& table, const RecordType& type, const void* record, bool replace);
int Update(const TableInfo& table, const RecordType& type, const void* record);
int Delete(const TableInfo& table, const RecordType& type, const void* record);
void CreateTable(const TableInfo& table, const RecordType& type);

// The same for another table of the same columns: Insert(row, "PlayersUse").
template <IsRow T>
TableInfo In(const char* table) {
    return {table ? table : T::table.name, T::table.key, T::table.automatic};
}
// An automatic key is left out, and written back into a record that can change.
template <IsRow T>
void Insert(const T& record, const char* table = nullptr) {
    Insert(In<T>(table), T::Description(), &record, false);
}
template <IsRow T>
void Insert(T& record, const char* table = nullptr) {
    const std::int64_t id = Insert(In<T>(table), T::Description(), &record, false);
    if (T::table.automatic) Fields::Set(record, T::table.key, id);
}
// Takes the place of the row with the same key, if there is one. The key is written as it is.
template <IsRow T>
void Upsert(const T& record, const char* table = nullptr) {
    Insert(In<T>(table), T::Description(), &record, true);
}
template <IsRow T>
int Update(const T& record, const char* table = nullptr) {
    return Update(In<T>(table), T::Description(), &record);
}
template <IsRow T>
int Delete(const T& record, const char* table = nullptr) {
    return Delete(In<T>(table), T::Description(), &record);
}
// One column for each field, in their order. Does nothing when the table exists.
template <IsRow T>
void CreateTable(const char* table = nullptr) {
    CreateTable(In<T>(table), T::Description());
}
}  // namespace Database

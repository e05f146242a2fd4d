/*
 * Runs SQL on one SQLite connection, which opens the save by itself at the first statement.
 * Prepare finds or compiles a statement, Walk binds its parameters and steps through its rows, and
 * ReadRow puts a row into a record; Insert, Update, Delete and CreateTable build their SQL from a
 * record's description. A statement that writes first begins the frame's transaction, which then
 * stays open until it is committed. Connection, prepared statements and transaction flag belong
 * together, so Close drops them together. Source reads other files over connections of its own.
 */
#include "storage/Database.h"

#include <sqlite3.h>

#include <fstream>

#include "base/Log.h"
#include "storage/Connection.h"
#include "storage/SaveChanges.h"
#include "storage/SaveHealth.h"
#include "storage/Storage.h"

namespace {
using Trouble = SaveHealth::Trouble;

// Carries the reason along, so that ConnectToSave can tell damage, which it deals with, from a
// lock or a full disk.
struct UnopenedDatabase : DatabaseError {
    UnopenedDatabase(const std::string& message, Trouble why) : DatabaseError(message), trouble(why) {}
    Trouble trouble;
};

struct Statement {
    sqlite3_stmt* handle = nullptr;
    // Where the columns go in records of this type; found again when SQLite prepared the statement anew.
    const RecordType* type = nullptr;
    // SQLite's count of recompilations at the time when the columns were found.
    int prepared = 0;
    std::vector<const RecordField*> columns;
};

// With is_transparent the map can be searched by a string_view, without making a string for each
// lookup.
struct Hash {
    using is_transparent = void;
    std::size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
};

sqlite3* connection = nullptr;
std::unordered_map<std::string, Statement, Hash, std::equal_to<>> statements;
bool isInTransaction = false;
bool isSave = false;  // the connection is the save's, and has passed its check
constexpr std::size_t maximumOfStatements = 300;

// None where the fault is the statement's.
Trouble TroubleOf(int code) {
    // These are primary codes, which is what sqlite3_errcode gives as long as nobody switches the
    // extended ones on for the connection.
    switch (code) {
        case SQLITE_CORRUPT:
        case SQLITE_NOTADB:
            return Trouble::Damaged;
        case SQLITE_BUSY:
            return Trouble::InUse;
        case SQLITE_FULL:
        case SQLITE_IOERR:
        case SQLITE_READONLY:
        case SQLITE_CANTOPEN:
        case SQLITE_PERM:
        case SQLITE_NOMEM:
            return Trouble::Unwritable;
        default:
            return Trouble::None;
    }
}

[[noreturn]] void Fail() {
    // Message and code are read first, since any further call on the connection may replace them.
    const std::string message = sqlite3_errmsg(connection);
    Trouble trouble = TroubleOf(sqlite3_errcode(connection));
    // A full disk, for one, ends the whole transaction. The preferences follow the rows, so that the two never part.
    if (isInTransaction && sqlite3_get_autocommit(connection)) {
        isInTransaction = false;
        PreferenceChanges::Restore(0);
        // The rows of the whole transaction are gone, so this is reported even where the code
        // alone would blame the statement.
        if (trouble == Trouble::None) trouble = Trouble::Unwritable;
    }
    // While the save is being opened isSave is still false, and Connection::Open makes the report
    // instead.
    if (isSave && trouble != Trouble::None) SaveHealth::Report(trouble, message);
    throw DatabaseError(message);
}

void ForgetStatements() {
    for (auto& [query, statement] : statements) sqlite3_finalize(statement.handle);
    statements.clear();
}

void Command(const std::string& command) {
    if (sqlite3_exec(connection, command.c_str(), nullptr, nullptr, nullptr) != SQLITE_OK) Fail();
}

// Everything runs on the main thread: locks would take a third of the time.
int Open(const std::filesystem::path& file, sqlite3** opened, int how) {
    // SQLite takes this setting only before it is initialized, which the first open does. The
    // static makes it run once, ahead of that.
    [[maybe_unused]] static const int countsNoMemory = sqlite3_config(SQLITE_CONFIG_MEMSTATUS, 0);
    return sqlite3_open_v2(file.c_str(), opened, how | SQLITE_OPEN_NOMUTEX, nullptr);
}

// The first fault in any page, table or index; empty if there is none.
std::string FindDamage() {
    std::string verdict;
    const auto take = [](void* into, int, char** row, char**) {
        *static_cast<std::string*>(into) = row[0] ? row[0] : "";
        return 0;
    };
    if (sqlite3_exec(connection, "PRAGMA integrity_check(1)", take, &verdict, nullptr) != SQLITE_OK) Fail();
    return verdict == "ok" ? "" : verdict;
}

// SQLite takes a wrong number here for a newer format, which it only reads.
bool HasWrongFormat(const std::filesystem::path& file) {
    constexpr int placeOfWriteVersion = 18;
    // This byte of the header is 1 for a rollback journal and 2 for a log ahead of the file. A
    // file that is missing or too short gives the negative end-of-file value, which doesn't count
    // as wrong.
    return std::ifstream(file, std::ios::binary).seekg(placeOfWriteVersion).get() > 2;
}

void Connect(const std::filesystem::path& file, const std::string& journal, bool checks) {
    try {
        if (Open(file, &connection, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE) != SQLITE_OK) Fail();
        // The lock keeps a second run out.
        Command("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = " + journal + "; PRAGMA synchronous = NORMAL");
        // Opening alone doesn't read the file; the SELECT does, so a broken header or the lock of
        // another run shows here. A negative cache size is in KiB.
        Command("PRAGMA temp_store = MEMORY; PRAGMA cache_size = -600; SELECT * FROM sqlite_master");
        if (const std::string damage = checks ? FindDamage() : ""; !damage.empty()) throw DatabaseError(damage);
        Command("PRAGMA cache_size = -2000");                // only now: the check reads every page, and most are never needed again
        Command("PRAGMA cache_spill = OFF");                 // a restore rewrites more than that, and each page only once
        Command("BEGIN; CREATE TABLE trial (a); ROLLBACK");  // fails where nothing can be written
    } catch (const DatabaseError& error) {
        // Read before Close, after which there is no connection left to ask.
        const Trouble trouble = TroubleOf(sqlite3_errcode(connection));
        Connection::Close();
        // A fault that FindDamage found comes without an error code, so None means damage here. A
        // wrong format number looks like a file that can't be written, and is told apart by
        // HasWrongFormat.
        const bool isDamaged = trouble == Trouble::None || (trouble == Trouble::Unwritable && HasWrongFormat(file));
        throw UnopenedDatabase(error.what(), isDamaged ? Trouble::Damaged : trouble);
    }
}

// With a log ahead of the file a commit waits for no disk, yet a kill or a power cut leaves whole commits only.
void ConnectToSave(bool checks) {
    try {
        Connect(Connection::SaveFile(), "WAL", checks);
        if (!SaveHealth::WasFoundDamaged()) return;
    } catch (const UnopenedDatabase& error) {
        // Only a damaged save may be moved aside. One that is locked or can't be written may be
        // sound, and stays where it is.
        if (error.trouble != Trouble::Damaged) throw;
        Log::Error(std::string("The save is damaged: ") + error.what());
    }
    SaveHealth::MoveAside();
    Connect(Connection::SaveFile(), "WAL", false);
}

Statement& Prepare(std::string_view query) {
    Connection::Open();
    if (const auto found = statements.find(query); found != statements.end()) return found->second;
    // Keeps queries of ever new text from filling the map without end. All handles are finalized
    // here, so a Statement& mustn't be kept across a later Prepare.
    if (statements.size() >= maximumOfStatements) ForgetStatements();
    Statement statement;
    const char* rest = nullptr;
    if (sqlite3_prepare_v2(connection, query.data(), static_cast<int>(query.size()), &statement.handle, &rest) != SQLITE_OK) Fail();
    const std::string_view tail(rest, query.data() + query.size());
    // An empty query or a mere comment gives no handle. What follows the statement may be blanks
    // and semicolons: "SELECT 1; " passes, "SELECT 1; SELECT 2" throws.
    if (!statement.handle || tail.find_first_not_of(" \t\r\n;") != tail.npos) {
        sqlite3_finalize(statement.handle);
        throw DatabaseError("one statement expected");
    }
    return statements.emplace(query, std::move(statement)).first->second;
}

Value Get(sqlite3_stmt* statement, int column) {
    switch (sqlite3_column_type(statement, column)) {
        case SQLITE_NULL:
            return {};
        case SQLITE_INTEGER:
            return sqlite3_column_int64(statement, column);
        case SQLITE_FLOAT:
            return sqlite3_column_double(statement, column);
        default: {
            // Texts and blobs both end here. A blob of no bytes comes as null, and taking the
            // length from SQLite preserves zeros inside.
            const auto* text = static_cast<const char*>(sqlite3_column_blob(statement, column));
            return std::string(text ? text : "", static_cast<std::size_t>(sqlite3_column_bytes(statement, column)));
        }
    }
}

// Texts are bound without a copy (SQLITE_STATIC), so the values must outlive the walk. An empty
// Value binds nothing, which SQLite reads as NULL; that relies on the bindings having been cleared
// after the previous use.
void Bind(sqlite3_stmt* statement, int index, const Value& value) {
    int result = SQLITE_OK;
    if (const auto* number = std::get_if<std::int64_t>(&value))
        result = sqlite3_bind_int64(statement, index, *number);
    else if (const auto* real = std::get_if<double>(&value))
        result = sqlite3_bind_double(statement, index, *real);
    else if (const auto* text = std::get_if<std::string>(&value))
        result = sqlite3_bind_text(statement, index, text->data(), static_cast<int>(text->size()), SQLITE_STATIC);
    if (result != SQLITE_OK) Fail();
}

// Runs a statement to its end; step is called at each row.
template <class Step>
int Walk(Statement& statement, std::span<const Value> parameters, const Step& step) {
    sqlite3_stmt* handle = statement.handle;
    // Also runs when step or Fail throws. The cached statement must be rewound for its next use,
    // and must not keep pointers to texts that are gone.
    const std::unique_ptr<sqlite3_stmt, void (*)(sqlite3_stmt*)> reset(handle, [](sqlite3_stmt* used) {
        sqlite3_reset(used);
        sqlite3_clear_bindings(used);
    });
    for (std::size_t i = 0; i < parameters.size(); i++) Bind(handle, static_cast<int>(i + 1), parameters[i]);
    const bool isWriting = !sqlite3_stmt_readonly(handle);
    // Before the first step, or the statement would commit on its own instead of joining the
    // frame's transaction.
    if (isWriting) Connection::Begin();
    // The total also counts rows that triggers change. If it goes from 10 to 13, the walk changed
    // 3.
    const int before = isWriting ? sqlite3_total_changes(connection) : 0;
    int result;
    while ((result = sqlite3_step(handle)) == SQLITE_ROW) step(handle);
    if (result != SQLITE_DONE) Fail();
    const int changed = isWriting ? sqlite3_total_changes(connection) - before : 0;
    if (changed > 0) SaveChanges::count++;
    return changed;
}

void ReadRow(Statement& statement, const RecordType& type, void* record) {
    // The count rises when a changed schema makes SQLite compile the statement again, and then a
    // "SELECT *" may have other columns. The 0 leaves the count as it is, so it can be compared at
    // the next row.
    const int prepared = sqlite3_stmt_status(statement.handle, SQLITE_STMTSTATUS_REPREPARE, 0);
    if (statement.type != &type || statement.prepared != prepared) {
        statement.columns.clear();
        for (int i = 0; i < sqlite3_column_count(statement.handle); i++)
            statement.columns.push_back(type.Find(sqlite3_column_name(statement.handle, i)));
        statement.type = &type;
        statement.prepared = prepared;
    }
    for (int i = 0; i < static_cast<int>(statement.columns.size()); i++)
        Fields::Set(statement.columns[i], record, Get(statement.handle, i));
}

// Another database file. It has a connection of its own, which can only read: a name in a query never means its tables by mistake.
class Source {
public:
    explicit Source(const std::filesystem::path& file) {
        sqlite3* opened = nullptr;
        const int result = Open(file, &opened, SQLITE_OPEN_READONLY);
        // Taken over before the result is looked at: even a failed open usually leaves a
        // connection, which holds the message and has to be closed.
        handle.reset(opened);
        if (result != SQLITE_OK) Fail();
        // A damaged file may have lost the description of one table. With this only the first statement fails for that.
        sqlite3_exec(opened, "PRAGMA writable_schema = ON; SELECT * FROM sqlite_master LIMIT 1", nullptr, nullptr, nullptr);
    }

    template <class Step>
    void Walk(std::string_view query, const Step& step) {
        sqlite3_stmt* statement = nullptr;
        int result = sqlite3_prepare_v2(handle.get(), query.data(), static_cast<int>(query.size()), &statement, nullptr);
        const std::unique_ptr<sqlite3_stmt, int (*)(sqlite3_stmt*)> end(statement, sqlite3_finalize);
        // If preparing failed, the loop is skipped and the code, not being SQLITE_DONE, leads to
        // the same Fail.
        if (result == SQLITE_OK)
            while ((result = sqlite3_step(statement)) == SQLITE_ROW) step(statement);
        if (result != SQLITE_DONE) Fail();
    }

    // Into the table of the same name here.
    void CopyTable(const std::string& table) {
        const std::string name = Database::Quoted(table);
        Statement* insert = nullptr;
        Walk("SELECT * FROM " + name, [&](sqlite3_stmt* row) {
            const int columns = sqlite3_column_count(row);
            // The number of columns is known only at a row: three of them give "?,?,?". A table
            // without rows prepares nothing.
            if (!insert) {
                std::string values = "?";
                for (int i = 1; i < columns; i++) values += ",?";
                insert = &Prepare("INSERT INTO main." + name + " VALUES(" + values + ")");
            }
            // Handed over as SQLite's own values, since a Value would turn a blob into text. Walk
            // gets no parameters and so leaves these in place, then clears them for the next row.
            for (int i = 0; i < columns; i++) sqlite3_bind_value(insert->handle, i + 1, sqlite3_column_value(row, i));
            ::Walk(*insert, {}, [](sqlite3_stmt*) {});
        });
    }

private:
    // Hides the outer Fail: the message comes from this connection, and trouble with the other
    // file isn't reported as the save's.
    [[noreturn]] void Fail() { throw DatabaseError(sqlite3_errmsg(handle.get())); }
    std::unique_ptr<sqlite3, int (*)(sqlite3*)> handle{nullptr, sqlite3_close};
};

// Only plain fields have a column. CreateTable, Insert and Update all choose through here, so that
// they agree on which those are.
std::vector<const RecordField*> Columns(const TableInfo& table, const RecordType& type, bool withKey) {
    std::vector<const RecordField*> columns;
    const RecordField* key = table.key ? type.Find(table.key) : nullptr;
    for (const RecordField& field : type.fields)
        if (field.type->IsPlain() && (withKey || &field != key)) columns.push_back(&field);
    return columns;
}

// Throws as well if the table names a key that the record doesn't have. Without one, Update and
// Delete couldn't tell which row is meant.
const RecordField& Key(const TableInfo& table, const RecordType& type) {
    const RecordField* key = table.key ? type.Find(table.key) : nullptr;
    if (!key) throw DatabaseError(std::string(table.name) + " has no key");
    return *key;
}

// The fields must come in the order of the query's question marks.
int RunFor(const std::string& query, const std::vector<const RecordField*>& fields, const void* record) {
    std::vector<Value> parameters;
    for (const RecordField* field : fields) parameters.push_back(field->type->Get(field->In(record)));
    return Walk(Prepare(query), parameters, [](sqlite3_stmt*) {});
}
}  // namespace

namespace Connection {
std::filesystem::path SaveFile() { return Storage::Folder() / "game.bytes"; }

void Open(bool isKnownSound) {
    // This may also be a file that Database::Open connected. Statements then go there until it is
    // closed, and isSave stays false.
    if (connection) return;
    try {
        ConnectToSave(!isKnownSound);
        isSave = true;
    } catch (const std::exception& error) {
        const auto* unopened = dynamic_cast<const UnopenedDatabase*>(&error);
        // ConnectToSave has already tried to deal with damage, so what else arrives here counts as
        // Unwritable.
        SaveHealth::Report(unopened && unopened->trouble == Trouble::InUse ? Trouble::InUse : Trouble::Unwritable, error.what());
        throw DatabaseError(error.what());
    }
}

bool IsInTransaction() { return isInTransaction; }

void Begin() {
    Connection::Open();
    if (isInTransaction) return;
    Command("BEGIN");
    isInTransaction = true;
}

void Commit() {
    Command("COMMIT");
    // Reached only if the commit worked. Otherwise Fail throws, and clears the flag only if SQLite
    // has ended the transaction itself.
    isInTransaction = false;
}

// Copies the log into the file and cuts the log to nothing. SQLite refuses this while the
// connection is in a writing transaction.
void WaitForDisk() {
    // Nothing is lost: the log keeps what the file has no room for.
    if (connection && sqlite3_exec(connection, "PRAGMA wal_checkpoint(TRUNCATE)", nullptr, nullptr, nullptr) != SQLITE_OK)
        Log::Warning(std::string("Unable to tidy the save: ") + sqlite3_errmsg(connection));
}

// With synchronous = NORMAL a commit to the log isn't synced, so a power cut could take the last
// ones. This syncs the log by hand; without pMethods no log file is open.
void WaitForLog() {
    sqlite3_file* log = nullptr;
    sqlite3_file_control(connection, "main", SQLITE_FCNTL_JOURNAL_POINTER, &log);
    if (log && log->pMethods) log->pMethods->xSync(log, SQLITE_SYNC_NORMAL);
}

void Close() {
    // Must come first: sqlite3_close refuses a connection that still has statements.
    ForgetStatements();
    sqlite3_close(connection);
    connection = nullptr;
    isInTransaction = isSave = false;
}

void SetSavepoint() {
    // Without an open transaction SAVEPOINT would start one itself, which isInTransaction wouldn't
    // know of and RELEASE would commit.
    Begin();
    Command("SAVEPOINT step");
}
void ReleaseSavepoint() { Command("RELEASE step"); }
void RestoreSavepoint() {
    // ROLLBACK TO undoes the changes but leaves the savepoint standing, so it is released as well.
    Command("ROLLBACK TO step; RELEASE step");
    SaveChanges::count++;  // back again
}
}  // namespace Connection

namespace Database {
void Open(const std::filesystem::path& file) {
    // The connection is shared, so the one in use has to go before Connect puts another in its
    // place.
    Storage::Close();
    Connect(file, "DELETE", false);  // one plain file, which can be read where nothing can be written
}

void ReplaceAll(const std::filesystem::path& file) {
    struct Part {
        std::string type, name, sql;
        RECORD(Part, type, name, sql)
    };
    // Tables come first, so their rows are copied before indexes and triggers exist, and no copied
    // row sets off a trigger. Left out are the parts that SQLite makes itself, and two tables that
    // keep their present contents. In LIKE a bare "_" would match any letter, hence the escape.
    const std::string parts =
        "SELECT * FROM sqlite_master WHERE sql IS NOT NULL AND name NOT LIKE 'sqlite\\_%' ESCAPE '\\' "
        "AND name NOT IN ('Preference', 'WaitingFile') "
        "ORDER BY type <> 'table', rowid";
    Source source(file);
    Transaction transaction;
    // Indexes and triggers aren't dropped by name, since they go with their table or view.
    for (const Part& part : Query<Part>(parts))
        if (part.type == "table" || part.type == "view") Execute("DROP " + part.type + " main." + Quoted(part.name));
    for (const Part& part : QueryFile<Part>(file, parts)) {
        Execute(part.sql);
        if (part.type == "table") source.CopyTable(part.name);
    }
    if (TableExists("sqlite_sequence")) {  // the numbers of automatic keys
        // Copying into tables with automatic keys has already put rows here, and a table would be
        // listed twice if they stayed.
        Execute("DELETE FROM sqlite_sequence");
        source.CopyTable("sqlite_sequence");
    }
    transaction.Commit();
}

void ReadFile(const std::filesystem::path& file, std::string_view query, const RecordType& type, const std::function<void*()>& add) {
    Source source(file);
    // Serves only to remember the columns from row to row. The handle belongs to Source::Walk,
    // which finalizes it.
    Statement statement;
    source.Walk(query, [&](sqlite3_stmt* handle) {
        statement.handle = handle;
        ReadRow(statement, type, add());
    });
}

std::string FileOf(const std::string& schema) {
    sqlite3_int64 size = 0;
    // The bytes are SQLite's own allocation, so sqlite3_free must release them. Null comes back
    // for an unknown schema, among other cases.
    const std::unique_ptr<unsigned char, void (*)(void*)> bytes(sqlite3_serialize(connection, schema.c_str(), &size, 0), sqlite3_free);
    if (!bytes) throw DatabaseError("no database " + schema);
    return {reinterpret_cast<const char*>(bytes.get()), static_cast<std::size_t>(size)};
}

bool TableExists(std::string_view table) {
    // NOCASE, because SQLite itself ignores case in the names of tables. Temporary tables aren't
    // in main and don't count.
    return Scalar<int>("SELECT COUNT(*) FROM main.sqlite_master WHERE type = 'table' AND name = ? COLLATE NOCASE", table) > 0;
}

std::string Quoted(std::string_view name) {
    std::string quoted = "\"";
    // A quote inside the name is doubled: a"b becomes "a""b".
    for (const char letter : name) quoted += letter == '"' ? "\"\"" : std::string(1, letter);
    return quoted + '"';
}

int Run(std::string_view query, std::initializer_list<Value> parameters, const Row& row) {
    std::vector<Value> values;
    return Walk(Prepare(query), {parameters.begin(), parameters.end()}, [&](sqlite3_stmt* statement) {
        if (!row) return;
        // One vector serves all rows, so its contents last only until the next row.
        values.clear();
        for (int i = 0; i < sqlite3_column_count(statement); i++) values.push_back(Get(statement, i));
        row(values);
    });
}

void Read(std::string_view query, std::initializer_list<Value> parameters, const RecordType& type, const std::function<void*()>& add) {
    Statement& statement = Prepare(query);
    Walk(statement, {parameters.begin(), parameters.end()}, [&](sqlite3_stmt*) { ReadRow(statement, type, add()); });
}

std::int64_t Insert(const TableInfo& table, const RecordType& type, const void* record, bool replace) {
    // An automatic key is left out of a plain insert, so that SQLite chooses the number, which is
    // then returned. A replacement needs the key, or it would not meet the row that it replaces.
    const std::vector<const RecordField*> fields = Columns(table, type, replace || !table.automatic);
    std::string names, values;
    for (const RecordField* field : fields) {
        names += (names.empty() ? "" : ",") + Quoted(field->name);
        values += values.empty() ? "?" : ",?";
    }
    const std::string verb = replace ? "INSERT OR REPLACE INTO " : "INSERT INTO ";
    RunFor(verb + Quoted(table.name) + "(" + names + ") VALUES(" + values + ")", fields, record);
    return sqlite3_last_insert_rowid(connection);
}

int Update(const TableInfo& table, const RecordType& type, const void* record) {
    const RecordField& key = Key(table, type);
    std::vector<const RecordField*> fields = Columns(table, type, false);
    std::string changes;
    for (const RecordField* field : fields) changes += (changes.empty() ? "" : ",") + Quoted(field->name) + "=?";
    // Last, because its question mark is the last: UPDATE "T" SET "a"=?,"b"=? WHERE "id"=?.
    fields.push_back(&key);
    return RunFor("UPDATE " + Quoted(table.name) + " SET " + changes + " WHERE " + Quoted(key.name) + "=?", fields, record);
}

int Delete(const TableInfo& table, const RecordType& type, const void* record) {
    const RecordField& key = Key(table, type);
    return RunFor("DELETE FROM " + Quoted(table.name) + " WHERE " + Quoted(key.name) + "=?", {&key}, record);
}

void CreateTable(const TableInfo& table, const RecordType& type) {
    std::string columns;
    for (const RecordField* field : Columns(table, type, true)) {
        const FieldType::Kind kind = field->type->kind;
        columns += (columns.empty() ? "" : ", ") + Quoted(field->name);
        columns += kind == FieldType::Kind::Text ? " TEXT" : kind == FieldType::Kind::Real ? " REAL" : " INTEGER";
        // SQLite allows AUTOINCREMENT only on an INTEGER PRIMARY KEY, so an automatic key must be
        // neither text nor real.
        if (table.key && field == type.Find(table.key)) columns += table.automatic ? " PRIMARY KEY AUTOINCREMENT" : " PRIMARY KEY";
    }
    // A table that exists already stays as it is, even if the record has gained fields since.
    Execute("CREATE TABLE IF NOT EXISTS " + Quoted(table.name) + " (" + columns + ")");
}
}  // namespace Database

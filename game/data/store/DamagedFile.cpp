/*
 * Reads as much of a damaged table as it can and hands it on row by row, into a table here or into
 * the preferences. Both copies choose their columns and pass them to one walk. It goes up the
 * table's order and, if an error stops it, comes down from the far end towards the last row it
 * got. Read errors are logged and end in a result of false, while the rows already read are kept.
 */
#include "data/store/DamagedFile.h"

#include "base/Log.h"
#include "storage/Preferences.h"

template <class Row>
bool DamagedFile::Walk(const std::string& columns, const std::string& table, const std::string& order, const std::string& condition,
                       const std::function<void(const Row&)>& take) const {
    // The brackets keep an OR in the condition from swallowing the bound that the second way
    // appends. quote() makes the place a literal which that bound can use as it is, text keys
    // included.
    const std::string start =
        "SELECT quote(" + order + ") AS place, " + columns + " FROM " + table + " NOT INDEXED WHERE (" + condition + ")";
    std::string last;
    const auto walk = [&](const std::string& way) {
        std::vector<Row> rows;
        bool isWhole = true;
        try {
            Database::ReadFile(file, start + way, Row::Description(), [&]() -> void* { return &rows.emplace_back(); });
        } catch (const DatabaseError& error) {
            Log::Warning(table + " of the damaged save: " + error.what());
            isWhole = false;
        }
        // Rows read before an error count too. A failure in `take` isn't caught here: it reaches
        // the caller instead of passing for damage.
        for (const Row& row : rows) take(row);
        if (!rows.empty()) last = rows.back().place;
        return isWhole;
    };
    if (walk(" ORDER BY " + order)) return true;
    // If the first way ended at row 40, this one takes the rows above 40 from the highest down, so
    // none comes twice. If it got no row at all, the whole table is read backwards.
    walk((last.empty() ? "" : " AND " + order + " > " + last) + " ORDER BY " + order + " DESC");
    return false;
}

bool DamagedFile::CopyRows(const std::string& table, const std::string& condition, const std::string& into) const {
    struct Column {
        std::string name;
        RECORD(Column, name)
    };
    struct Row {
        std::string place, literals;
        RECORD(Row, place, literals)
    };
    const auto columnsOf = [](const std::string& name) { return "SELECT name FROM pragma_table_info('" + name + "')"; };
    std::string names, literals;
    try {
        // "second.Players" is looked up as "Players". A name without a dot stays whole, since npos
        // + 1 is 0.
        const std::vector<std::string> here = Database::Column<std::string>(columnsOf(into.substr(into.find('.') + 1)));
        for (const Column& column : Database::QueryFile<Column>(file, columnsOf(table))) {
            if (std::ranges::find(here, column.name) == here.end()) continue;
            const std::string name = Database::Quoted(column.name);
            names += (names.empty() ? "" : ",") + name;
            // Columns A and B give quote(A)||','||quote(B), so a row of 7 and Ann arrives as the
            // text 7,'Ann', ready for VALUES.
            literals += (literals.empty() ? "quote(" : "||','||quote(") + name + ")";
        }
    } catch (const DatabaseError& error) {
        Log::Warning(table + " of the damaged save: " + error.what());
    }
    // The table can't be read there, or the two have no column in common.
    if (names.empty()) return false;
    return Walk<Row>(literals + " AS literals", table, "rowid", condition,
                     [&](const Row& row) { Database::Execute("INSERT INTO " + into + " (" + names + ") VALUES (" + row.literals + ")"); });
}

bool DamagedFile::CopyPreferences(const std::string& table, const std::string& condition) const {
    struct Row {
        std::string place, name, kind;
        int whole = 0;
        float real = 0;
        std::string text;
        RECORD(Row, place, name, kind, whole, real, text)
    };
    return Walk<Row>("Key AS name, typeof(Value) AS kind, Value AS whole, Value AS real, Value AS text", table, "Key", condition,
                     [](const Row& row) {
                         // Value was read as three types, and typeof tells which of them holds.
                         // NULL and blobs are passed over.
                         if (row.kind == "integer") Preferences::SetInt(row.name, row.whole);
                         if (row.kind == "real") Preferences::SetFloat(row.name, row.real);
                         if (row.kind == "text") Preferences::SetText(row.name, row.text);
                     });
}

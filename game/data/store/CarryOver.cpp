#include "data/store/CarryOver.h"

#include "data/missions/MainMissionRepository.h"
#include "data/store/DamagedFile.h"

namespace {
// What belongs to the user, table by table.
struct Part {
    const char* table;
    const char* columns = "";  // none: whole rows
    const char* rows = "";     // none: all of them, in place of the shipped ones
    bool mayBeEmpty = false;
};
constexpr const char* ownCards = "ID > 9999 OR ID IN (SELECT ID FROM Footballer)";
constexpr Part parts[] = {
    // The squad, with everything that was trained and the duplicate cards' own rows.
    {"Footballer"},
    {"FOOTBALLERTEAMROLE"},
    {"PlayersUse", "", ownCards},
    {"AbilityUse", "", ownCards},
    {"PositionAttributeUse", "", ownCards},
    {"Information", "", ownCards},
    {"Tactics"},
    {"PlayerBuilding"},
    {.table = "MailBox", .mayBeEmpty = true},
    // Competitions.
    {"CampaignResult"},
    {"CampaignQuest", "TARGET,COMPLETED,STATUS,CLAIM"},
    {"League", "CLAIM"},
    {"NewLeague"},
    {"RankLeague"},
    {"Exhibition"},
    {"NewExhibition"},
    {"MatchExhibition"},
    {"EventMatch", "MYSCORE,OPPONENDSCORE,STATUS,OLDSCORE,DATE,CLAIM"},
    // Missions: a main mission's row also holds the target, rewards and texts of its current step.
    {"MAINMISSION", "", "TRUE"},
    {"DAILYMISSION", "COMPLETED,STATUS,CLAIM"},
    {"DAILYEVENTMISSION", "COMPLETED,STATUS,CLAIM"},
    {"MissionStarPassNew", "Progress,ListStateClaim"},
};

std::string Kept(const Part& part) { return std::string("temp.Kept") + part.table; }

// For another file, which can't ask what was kept.
std::string IsIn(const std::string& kept) {
    std::string numbers = "-1";
    for (const int id : Database::Column<int>("SELECT ID FROM " + kept)) numbers += "," + std::to_string(id);
    return "ID IN (" + numbers + ")";
}

// A damaged page may hold another table's rows.
std::string RowsInFile(const Part& part) {
    if (part.rows == std::string_view(ownCards)) return "ID > 9999 OR " + IsIn("temp.KeptFootballer");
    return *part.rows ? IsIn("main." + std::string(part.table)) : "TRUE";
}

std::vector<std::string> ColumnsOf(const std::string& schema, const std::string& table) {
    return Database::Column<std::string>("SELECT name FROM pragma_table_info(?, ?)", table, schema);
}

// The columns that old and new table share, as a list for a query.
std::string SharedColumns(const Part& part) {
    const std::vector<std::string> old = ColumnsOf("temp", std::string("Kept") + part.table);
    std::string columns;
    for (const std::string& column : ColumnsOf("main", part.table))
        if (std::ranges::find(old, column) != old.end()) columns += (columns.empty() ? "" : ",") + Database::Quoted(column);
    return columns;
}
}  // namespace

static void DropKept() {
    for (const std::string& table : Database::Column<std::string>("SELECT name FROM sqlite_temp_master WHERE type = 'table'"))
        Database::Execute("DROP TABLE temp." + Database::Quoted(table));
}

void CarryOver::CopyRows(const std::string& prefix) {
    for (const Part& part : parts)
        if (Database::TableExists(part.table))
            Database::Execute("CREATE TABLE " + prefix + part.table + " AS SELECT * FROM main." + part.table + " WHERE " +
                              (*part.rows ? part.rows : "TRUE"));
}

CarryOver::CarryOver() {
    DropKept();
    CopyRows("temp.Kept");
    Database::Execute("CREATE TEMP TABLE KeptNumbers AS SELECT * FROM main.sqlite_sequence");
}

// A table of which nothing can be read stays as it is shipped.
CarryOver::CarryOver(const DamagedFile& file, const DamagedFile& second) : insert("INSERT OR IGNORE INTO ") {  // a row may be doubled
    DropKept();
    const auto copy = [&](const std::string& table, const std::string& kept, const std::string& rows) {
        Database::Execute("CREATE TABLE " + kept + " AS SELECT * FROM main." + table + " LIMIT 0");
        return file.CopyRows(table, rows, kept);
    };
    for (const Part& part : parts) {
        if (!Database::TableExists(part.table)) continue;
        const std::string rows = RowsInFile(part);
        const auto isEmpty = [&] { return Database::Scalar<int>("SELECT COUNT(*) FROM " + Kept(part)) == 0; };
        const bool isRead = copy(part.table, Kept(part), rows);
        isWhole &= isRead;
        if (isRead && (part.mayBeEmpty || !isEmpty())) continue;  // with a wrong first page a table may read as empty
        second.CopyRows(part.table, "(" + rows + ") AND NOT " + IsIn(Kept(part)), Kept(part));
        if (isEmpty()) Database::Execute("DROP TABLE " + Kept(part));
    }
    copy("sqlite_sequence", "temp.KeptNumbers", "TRUE");
}

void CarryOver::Restore() const {
    for (const Part& part : parts) {
        const std::string table = std::string("main.") + part.table;
        if (!Database::TableExists(part.table) || ColumnsOf("temp", std::string("Kept") + part.table).empty()) continue;
        if (*part.columns) {
            Database::Execute("UPDATE " + table + " SET (" + part.columns + ") = (SELECT " + part.columns + " FROM " + Kept(part) +
                              " AS kept WHERE kept.ID = " + part.table + ".ID) WHERE ID IN (SELECT ID FROM " + Kept(part) + ")");
        } else {
            const std::string columns = SharedColumns(part);
            Database::Execute("DELETE FROM " + table + (*part.rows ? " WHERE ID IN (SELECT ID FROM " + Kept(part) + ")" : ""));
            Database::Execute(insert + table + " (" + columns + ") SELECT " + columns + " FROM " + Kept(part));
        }
    }
    MainMissionRepository::RenewTexts();
    // Numbers that were given once aren't given again.
    Database::Execute(
        "UPDATE main.sqlite_sequence SET seq = MAX(seq, IFNULL((SELECT seq FROM temp.KeptNumbers AS kept WHERE kept.name = "
        "sqlite_sequence.name), 0))");
}

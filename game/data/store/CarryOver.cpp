#include "data/store/CarryOver.h"

#include "data/store/DamagedFile.h"

namespace {
// What belongs to the user, table by table.
struct Part {
    const char* table;
    const char* columns = "";  // none: whole rows
    const char* rows = "";     // none: all of them, in place of the shipped ones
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
    {"MailBox"},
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
    // Missions: a main mission's row also holds the texts and rewards of its current step.
    {"MAINMISSION", "", "TRUE"},
    {"DAILYMISSION", "COMPLETED,STATUS,CLAIM"},
    {"DAILYEVENTMISSION", "COMPLETED,STATUS,CLAIM"},
    {"MissionStarPassNew", "Progress,ListStateClaim"},
};

// For a file whose own list of them may be damaged: those that were read from it.
std::string InKeptSquad() {
    std::string numbers = "-1";
    for (const int id : Database::Column<int>("SELECT ID FROM temp.KeptFootballer")) numbers += "," + std::to_string(id);
    return " IN (" + numbers + ")";
}

std::string Kept(const Part& part) { return std::string("temp.Kept") + part.table; }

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

CarryOver::CarryOver() {
    DropKept();
    for (const Part& part : parts) {
        if (!Database::TableExists(part.table)) continue;
        const std::string condition = *part.rows ? std::string(" WHERE ") + part.rows : "";
        Database::Execute("CREATE TEMP TABLE Kept" + std::string(part.table) + " AS SELECT * FROM main." + part.table + condition);
    }
    Database::Execute("CREATE TEMP TABLE KeptNumbers AS SELECT * FROM main.sqlite_sequence");
}

// A table of which nothing can be read stays as it is shipped.
CarryOver::CarryOver(const std::filesystem::path& damaged) : insert("INSERT OR IGNORE INTO ") {  // a row may be doubled
    DropKept();
    const DamagedFile file(damaged);
    const auto copy = [&](const std::string& table, const std::string& kept, const std::string& rows) {
        Database::Execute("CREATE TABLE " + kept + " AS SELECT * FROM main." + table + " LIMIT 0");
        return file.CopyRows(table, rows, kept);
    };
    for (const Part& part : parts) {
        const std::string rows = part.rows == std::string_view(ownCards) ? "ID > 9999 OR ID" + InKeptSquad() : "TRUE";
        if (!Database::TableExists(part.table) || copy(part.table, Kept(part), rows)) continue;
        isWhole = false;
        if (part.table == std::string_view("Footballer")) file.CopyRows(SecondCopyOf(part.table), "NOT ID" + InKeptSquad(), Kept(part));
        if (Database::Scalar<int>("SELECT COUNT(*) FROM " + Kept(part)) == 0) Database::Execute("DROP TABLE " + Kept(part));
    }
    copy("sqlite_sequence", "temp.KeptNumbers", "TRUE");
}

void CarryOver::StoreSecondCopies() {
    for (const char* table : {"Footballer", "Preference"}) {
        Database::Execute("DROP TABLE IF EXISTS " + SecondCopyOf(table));
        Database::Execute("CREATE TABLE " + SecondCopyOf(table) + " AS SELECT * FROM main." + table);
    }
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
    // Numbers that were given once aren't given again.
    Database::Execute(
        "UPDATE main.sqlite_sequence SET seq = MAX(seq, IFNULL((SELECT seq FROM temp.KeptNumbers AS kept WHERE kept.name = "
        "sqlite_sequence.name), 0))");
}

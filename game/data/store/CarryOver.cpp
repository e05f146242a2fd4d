#include "data/store/CarryOver.h"

#include "base/Guard.h"
#include "base/Log.h"
#include "data/store/DamagedFile.h"
#include "data/store/JsonDataManager.h"
#include "storage/File.h"
#include "storage/JsonFromOutside.h"
#include "storage/Preference.h"
#include "storage/PreferenceValues.h"
#include "storage/SavedFiles.h"
#include "storage/Storage.h"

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
    // Missions: a main mission's row also holds the texts and rewards of its current step.
    {"MAINMISSION", "", "TRUE"},
    {"DAILYMISSION", "COMPLETED,STATUS,CLAIM"},
    {"DAILYEVENTMISSION", "COMPLETED,STATUS,CLAIM"},
    {"MissionStarPassNew", "Progress,ListStateClaim"},
};

// A file of the save's folder, as it lies in the second file.
struct SavedFile {
    std::string Name, Text;
    RECORD(SavedFile, Name, Text)
    TABLE("SavedFile")
};

std::string Kept(const Part& part) { return std::string("temp.Kept") + part.table; }
std::string RowsOf(const Part& part) { return *part.rows ? part.rows : "TRUE"; }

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

CarryOver::CarryOver() {
    DropKept();
    for (const Part& part : parts) {
        if (!Database::TableExists(part.table)) continue;
        Database::Execute("CREATE TEMP TABLE Kept" + std::string(part.table) + " AS SELECT * FROM main." + part.table + " WHERE " +
                          RowsOf(part));
    }
    Database::Execute("CREATE TEMP TABLE KeptNumbers AS SELECT * FROM main.sqlite_sequence");
}

// A table of which nothing can be read stays as it is shipped.
CarryOver::CarryOver(const std::filesystem::path& damaged) : insert("INSERT OR IGNORE INTO ") {  // a row may be doubled
    DropKept();
    const DamagedFile file(damaged), second(SecondFile());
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

std::filesystem::path CarryOver::SecondFile() { return Storage::Folder() / "second.bytes"; }

// Line-ups and lessons are made anew from the squad and the level, and an old file mustn't go to the ranking once more.
static bool ComesBack(const std::string& key) {
    constexpr std::array exceptions{
        "Deck", "Deck-Match", "DeckRanking", "TutorialDataSaveLoad", "RankingUnconfirmedFiles", "RankingUnsentCounts"};
    return std::ranges::find(exceptions, key) == exceptions.end();
}

// A list whose text breaks off, or that is always written whole and isn't.
static bool IsCutShort(const PreferenceKey& key, std::size_t length) {
    if (key.kind != PreferenceKey::Kind::Ints || !key.Has()) return false;
    return length % 4 != 0 || (key.options & PreferenceKey::padded && length < std::get<std::string>(key.absent).size());
}

static bool MendPreferences(const std::filesystem::path& second) {
    std::string wanted;
    const auto want = [&](const std::string& condition) { wanted += (wanted.empty() ? "" : " OR ") + condition; };
    for (const std::string& key : DropUnreadable())
        if (ComesBack(key)) want("Key = '" + key + "'");
    for (const PreferenceKey* key : PreferenceKey::All())
        if (const std::size_t length = Preferences::GetText(key->key).size(); IsCutShort(*key, length))
            want("(Key = '" + key->key + "' AND length(Value) > " + std::to_string(length) + ")");
    return wanted.empty() || (DamagedFile(second).CopyPreferences("Preference", wanted) && DropUnreadable().empty());
}

// By name. One that can't be opened is left out.
static std::map<std::string, std::string> SavedTexts() {
    std::map<std::string, std::string> texts;
    for (int i = 0; i < JsonDataManager::CountOfFiles(); i++) {
        const std::string name = JsonDataManager::NameOf(TypeJsonData(i));
        Guard("reading " + name, [&] {
            if (const auto text = SavedFiles::Read(name)) texts[name] = *text;
        });
    }
    return texts;
}

static bool MendFiles(const std::filesystem::path& second) {
    bool isWhole = true;
    for (const auto& [name, text] : SavedTexts()) {
        if (Json::IsText(text)) continue;
        isWhole &= Guard("mending " + name, [&, &name = name] {
            SavedFiles::MoveAside(name);
            for (const SavedFile& file : Database::QueryFile<SavedFile>(second, "SELECT * FROM SavedFile"))
                if (file.Name == name) SavedFiles::Write(name, file.Text);
        });
    }
    return isWhole;
}

bool CarryOver::Mend() {
    const bool hasPreferences = MendPreferences(SecondFile());
    return MendFiles(SecondFile()) && hasPreferences;
}

void CarryOver::StoreSecondFile() {
    Preferences::Flush();
    Storage::CommitFrame();  // a database comes and goes only between two transactions
    Database::Execute("ATTACH ':memory:' AS second");
    for (const Part& part : parts) {
        if (!Database::TableExists(part.table)) continue;
        Database::Execute("CREATE TABLE second." + std::string(part.table) + " AS SELECT * FROM main." + part.table + " WHERE " +
                          RowsOf(part));
    }
    Database::Execute("CREATE TABLE second.Preference AS SELECT * FROM main.Preference");
    Database::Execute("CREATE TABLE second.SavedFile (Name, Text)");
    for (const auto& [name, text] : SavedTexts()) Database::Execute("INSERT INTO second.SavedFile VALUES (?, ?)", name, text);
    Storage::CommitFrame();
    const std::string file = Database::FileOf("second");
    Database::Execute("DETACH second");
    // Without room for it the game can be played all the same, and the one before is better than none.
    try {
        File::Replace(SecondFile(), file);
    } catch (const std::system_error& error) {
        Log::Warning(std::string("No second copy of the club: ") + error.what());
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

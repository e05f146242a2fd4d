#include "data/store/SecondCopy.h"

#include "base/Guard.h"
#include "base/Log.h"
#include "data/store/CarryOver.h"
#include "data/store/DamagedFile.h"
#include "data/store/JsonDataManager.h"
#include "storage/File.h"
#include "storage/JsonFromOutside.h"
#include "storage/Preference.h"
#include "storage/PreferenceValues.h"
#include "storage/SavedFiles.h"
#include "storage/Storage.h"

// A file of the save's folder, as it lies in the copy.
namespace {
struct SavedFile {
    std::string Name, Text;
    RECORD(SavedFile, Name, Text)
    TABLE("SavedFile")
};
}  // namespace

std::filesystem::path SecondCopy::Path() { return Storage::Folder() / "second.bytes"; }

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

static bool MendPreferences() {
    std::string wanted;
    const auto want = [&](const std::string& condition) { wanted += (wanted.empty() ? "" : " OR ") + condition; };
    for (const std::string& key : DropUnreadable())
        if (ComesBack(key)) want("Key = '" + key + "'");
    for (const PreferenceKey* key : PreferenceKey::All())
        if (const std::size_t length = Preferences::GetText(key->key).size(); IsCutShort(*key, length))
            want("(Key = '" + key->key + "' AND length(Value) > " + std::to_string(length) + ")");
    return wanted.empty() || (DamagedFile(SecondCopy::Path()).CopyPreferences("Preference", wanted) && DropUnreadable().empty());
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

static bool MendFiles() {
    bool isWhole = true;
    for (const auto& [name, text] : SavedTexts()) {
        if (Json::IsText(text)) continue;
        isWhole &= Guard("mending " + name, [&, &name = name] {
            SavedFiles::MoveAside(name);
            for (const SavedFile& file : Database::QueryFile<SavedFile>(SecondCopy::Path(), "SELECT * FROM SavedFile"))
                if (file.Name == name) SavedFiles::Write(name, file.Text);
        });
    }
    return isWhole;
}

bool SecondCopy::Mend() {
    const bool hasPreferences = MendPreferences();
    return MendFiles() && hasPreferences;
}

void SecondCopy::Store() {
    Preferences::Flush();
    Storage::CommitFrame();  // a database comes and goes only between two transactions
    Database::Execute("ATTACH ':memory:' AS second");
    CarryOver::CopyRows("second.");
    Database::Execute("CREATE TABLE second.Preference AS SELECT * FROM main.Preference");
    Database::Execute("CREATE TABLE second.SavedFile (Name, Text)");
    for (const auto& [name, text] : SavedTexts()) Database::Execute("INSERT INTO second.SavedFile VALUES (?, ?)", name, text);
    Storage::CommitFrame();
    const std::string file = Database::FileOf("second");
    Database::Execute("DETACH second");
    // Without room for it the game can be played all the same, and the one before is better than none.
    try {
        File::Replace(Path(), file);
    } catch (const std::system_error& error) {
        Log::Warning(std::string("No second copy of the club: ") + error.what());
    }
}

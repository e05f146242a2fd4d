/*
 * Turns the paths of JSON files into names within the save's folder, and reads, writes and deletes
 * the files through SavedFiles. Each operation passes its path through the same check first.
 * Saving reports a bad path as false, while the others let the exception out.
 */
#include "data/store/JsonDataService.h"

#include "storage/File.h"
#include "storage/SavedFiles.h"
#include "storage/Storage.h"

static std::string NameOf(const std::string& relativePath) {
    // "/a/../b.json" becomes "b.json". Normalizing comes before the check, so that ".." steps are
    // resolved by the time it looks.
    const std::filesystem::path path = std::filesystem::path(relativePath).relative_path().lexically_normal();
    if (!File::IsInside(path)) throw std::invalid_argument(relativePath + " is outside the save's folder");
    return path;
}

// The caller chooses the level: a missing file is an error when loading, but mere information when
// asking whether it exists.
static void LogMissing(const std::string& name, void (*log)(std::string_view)) {
    log("Cannot load file at " + (Storage::Folder() / name).string() + ". File does not exist!");
}

// A failure of the database is left to the caller's Transaction: it must not go on to pay for a mark that wasn't made.
bool JsonDataService::Save(const std::string& relativePath, const std::string& text) {
    try {
        const std::string name = NameOf(relativePath);
        Log::Info(SavedFiles::Exists(name) ? "Data exists. Deleting old file and writing a new one" : "Creating file for the first time!");
        SavedFiles::Write(name, text);
        return true;
    } catch (const std::invalid_argument& error) {
        Log::Error(std::string("Unable to save data due to: ") + error.what());
        return false;
    }
}

void JsonDataService::Load(const std::string& relativePath, const FieldType& type, void* data) {
    const std::string name = NameOf(relativePath);
    const std::optional<std::string> text = SavedFiles::Read(name);
    if (!text) {
        LogMissing(name, Log::Error);
        throw std::runtime_error((Storage::Folder() / name).string() + " does not exist!");
    }
    // The text is moved aside before the error goes on, so the caller still learns of the failure.
    // The half-filled object is dropped with LoadData's pointer.
    try {
        Json::Read(*text, type, data);
    } catch (const JsonError& error) {
        Log::Error(std::string("Failed to load data due to: ") + error.what());
        SavedFiles::MoveAside(name);
        throw;
    }
}

bool JsonDataService::CheckExistFile(const std::string& relativePath) {
    const std::string name = NameOf(relativePath);
    const bool exists = SavedFiles::Exists(name);
    if (!exists) LogMissing(name, Log::Info);
    return exists;
}

// A missing file is only logged, so deleting twice does no harm.
void JsonDataService::DeleteFile(const std::string& relativePath) {
    if (CheckExistFile(relativePath)) SavedFiles::Remove(NameOf(relativePath));
}

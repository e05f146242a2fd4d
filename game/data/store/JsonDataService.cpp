#include "data/store/JsonDataService.h"

#include "storage/File.h"
#include "storage/Storage.h"

std::filesystem::path JsonDataService::FullPath(const std::string& relativePath) {
    const std::filesystem::path path = std::filesystem::path(relativePath).relative_path().lexically_normal();
    if (path.empty() || *path.begin() == "..") throw std::invalid_argument(relativePath + " is outside the save's folder");
    return Storage::Folder() / path;
}

static void LogMissing(const std::filesystem::path& path, void (*log)(std::string_view)) {
    log("Cannot load file at " + path.string() + ". File does not exist!");
}

bool JsonDataService::Save(const std::string& relativePath, const std::string& text) {
    try {
        const std::filesystem::path path = FullPath(relativePath);
        Log::Info(std::filesystem::exists(path) ? "Data exists. Deleting old file and writing a new one"
                                                : "Creating file for the first time!");
        File::Replace(path, text);
        return true;
    } catch (const std::exception& error) {
        Log::Error(std::string("Unable to save data due to: ") + error.what());
        return false;
    }
}

void JsonDataService::Load(const std::string& relativePath, const FieldType& type, void* data) {
    const std::filesystem::path path = FullPath(relativePath);
    if (!std::filesystem::exists(path)) {
        LogMissing(path, Log::Error);
        throw std::runtime_error(path.string() + " does not exist!");
    }
    try {
        Json::Load(path, type, data);
    } catch (const std::exception& error) {
        Log::Error(std::string("Failed to load data due to: ") + error.what());
        throw;
    }
}

bool JsonDataService::CheckExistFile(const std::string& relativePath) {
    const std::filesystem::path path = FullPath(relativePath);
    const bool exists = std::filesystem::exists(path);
    if (!exists) LogMissing(path, Log::Info);
    return exists;
}

void JsonDataService::DeleteFile(const std::string& relativePath) {
    const std::filesystem::path path = FullPath(relativePath);
    if (!std::filesystem::remove(path)) LogMissing(path, Log::Info);
}

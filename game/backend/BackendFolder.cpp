// Where the back end keeps its files.
#include "account/cloud/CloudPaths.h"
#include "backend/Backend.h"
#include "base/Assets.h"
#include "base/Guard.h"
#include "services/Settings.h"
#include "storage/File.h"
#include "storage/Json.h"
#include "storage/Storage.h"

namespace {
std::filesystem::path BackendRoot() {
    const std::string named = Settings::Get("cloudFolder");
    return named.empty() ? Storage::Folder() / "cloud" : std::filesystem::path(named);
}

std::string NameInRoot(int server, const std::string& path) {
    if (!CloudPaths::IsPath(path)) throw HttpRefusal(HttpRefusal::BadRequest, "not a path of the cloud");
    return (server == Backend::allServers ? "all/" : CloudPaths::Bucket(server)) + path;
}

std::filesystem::file_time_type LastChange(const std::filesystem::path& folder) {
    return std::filesystem::is_directory(folder) ? std::filesystem::last_write_time(folder) : std::filesystem::file_time_type();
}

// A folder that somebody follows: its last change by this program, and the files that it has written there since he asked.
struct FollowedFolder {
    std::filesystem::file_time_type changed;
    std::set<std::string> written;
};
std::map<std::filesystem::path, FollowedFolder> followedFolders;

void PutInPlace(const CloudFiles::Files& files) {
    for (const auto& [name, content] : files) {
        const std::filesystem::path file = BackendRoot() / name, folder = file.parent_path();
        std::filesystem::create_directories(folder);
        const auto followed = followedFolders.find(folder);
        const bool isKnown = followed != followedFolders.end() && followed->second.changed == LastChange(folder);
        File::Replace(file, content);
        if (!isKnown) continue;
        followed->second.changed = LastChange(folder);
        followed->second.written.insert(file.filename());
    }
}

// Several files are first written down together; from then on they count as stored, and whoever comes next puts them in place.
std::filesystem::path JournalFile() { return BackendRoot() / "journal.json"; }

bool FinishJournal(const CloudFiles::Files& files) {
    return Guard("back end's journal", [&] {
        PutInPlace(files);
        std::filesystem::remove(JournalFile());
    });
}

// Those that a full disk has had no room for yet.
CloudFiles::Files FilesInJournal() {
    const auto journal = Assets::Read(JournalFile());
    if (!journal) return {};
    CloudFiles::Files files;
    Json::Fill(files, *journal);
    return FinishJournal(files) ? CloudFiles::Files() : files;
}
}  // namespace

std::optional<std::string> Backend::Read(int server, const std::string& path) {
    const std::string name = NameInRoot(server, path);
    if (const CloudFiles::Files waiting = FilesInJournal(); waiting.contains(name)) return waiting.at(name);
    const std::filesystem::path file = BackendRoot() / name;
    if (!std::filesystem::is_regular_file(file)) return {};
    return File::Read(file);
}

void Backend::Write(int server, const CloudFiles::Files& files) {
    CloudFiles::Files named;
    for (const auto& [path, content] : files) named[NameInRoot(server, path)] = content;
    if (!FilesInJournal().empty()) throw std::runtime_error("the disk is full");
    if (named.size() < 2) return PutInPlace(named);
    // What can't be put in place must fail now: in the journal it would stop every later request.
    for (const auto& [name, content] : named) {
        std::filesystem::create_directories((BackendRoot() / name).parent_path());
        if (std::filesystem::is_directory(BackendRoot() / name)) throw HttpRefusal(HttpRefusal::BadRequest, "that is a folder");
    }
    File::Replace(JournalFile(), Json::Write(named));
    FinishJournal(named);
}

std::set<std::string> Backend::List(int server, const std::string& folder) {
    const std::filesystem::path place = BackendRoot() / NameInRoot(server, folder);
    std::set<std::string> names;
    for (const auto& [name, content] : FilesInJournal())
        if ((BackendRoot() / name).parent_path() == place) names.insert(std::filesystem::path(name).filename());
    if (std::filesystem::is_directory(place))
        for (const auto& entry : std::filesystem::directory_iterator(place))
            if (entry.path().extension() != ".new") names.insert(entry.path().filename());  // not what a kill left half written
    return names;
}

std::optional<std::set<std::string>> Backend::WrittenSince(int server, const std::string& folder) {
    const std::filesystem::path place = BackendRoot() / NameInRoot(server, folder);
    const auto changed = LastChange(place);
    const auto [followed, isNew] = followedFolders.try_emplace(place, FollowedFolder{changed, {}});
    auto written = std::exchange(followed->second.written, {});
    if (isNew || std::exchange(followed->second.changed, changed) != changed) return {};
    return written;
}

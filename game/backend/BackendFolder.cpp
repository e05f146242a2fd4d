// Where the back end keeps its files.
#include <atomic>
#include <mutex>

#include "account/cloud/CloudPaths.h"
#include "backend/Backend.h"
#include "base/Guard.h"
#include "services/Settings.h"
#include "storage/File.h"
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
std::mutex following;

void PutInPlace(const std::filesystem::path& file, const std::filesystem::path& place) {
    const std::lock_guard lock(following);
    const auto followed = followedFolders.find(place.parent_path());
    const bool isKnown = followed != followedFolders.end() && followed->second.changed == LastChange(followed->first);
    std::filesystem::rename(file, place);
    if (!isKnown) return;
    followed->second.changed = LastChange(followed->first);
    followed->second.written.insert(place.filename());
}

// Several files count as stored once the folder that holds them bears this name. Whoever writes next puts in place what is left there.
std::filesystem::path ReadyFolder() { return BackendRoot() / "ready"; }
std::mutex storing;

void PutReadyInPlace() {
    const std::filesystem::path ready = ReadyFolder();
    if (!std::filesystem::exists(ready)) return;
    std::vector<std::filesystem::path> files;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(ready))
        if (entry.is_regular_file()) files.push_back(entry);
    for (const auto& file : files) PutInPlace(file, BackendRoot() / file.lexically_relative(ready));
    std::filesystem::remove_all(ready);
}

// Files that are on the disk, but not in their places yet. To write them down takes as long as the disk needs, to store them no time.
class Draft {
public:
    Draft(int server, const CloudFiles::Files& files) : Draft() {
        for (const auto& [path, content] : files) {
            const std::string& name = names.emplace_back(NameInRoot(server, path));
            if (std::filesystem::is_directory(BackendRoot() / name)) throw HttpRefusal(HttpRefusal::BadRequest, "that is a folder");
            for (const auto& root : {BackendRoot(), folder}) std::filesystem::create_directories((root / name).parent_path());
            File::Replace(folder / name, content);
        }
    }
    Draft(const Draft&) = delete;
    ~Draft() {
        std::error_code leftForNextTime;
        std::filesystem::remove_all(folder, leftForNextTime);
    }

    void Store() const {
        const std::lock_guard lock(storing);
        PutReadyInPlace();
        if (names.size() == 1) return PutInPlace(folder / names.front(), BackendRoot() / names.front());
        std::filesystem::rename(folder, ReadyFolder());
        Guard("back end's files", PutReadyInPlace);
    }

private:
    Draft() { std::filesystem::remove_all(folder); }  // what a kill has left

    static std::string NumberOfThread() {
        static std::atomic<int> threads = 0;
        static thread_local const int number = threads++;
        return std::to_string(number);
    }

    const std::filesystem::path folder = BackendRoot() / "drafts" / NumberOfThread();
    std::vector<std::string> names;
};
}  // namespace

// It waits for nobody: a ready file that isn't there any more has just got to its place.
std::optional<std::string> Backend::Read(int server, const std::string& path) {
    const std::string name = NameInRoot(server, path);
    for (const auto& folder : {ReadyFolder(), BackendRoot()}) {
        try {
            if (std::filesystem::is_regular_file(folder / name)) return File::Read(folder / name);
        } catch (const std::system_error& failure) {
            if (failure.code() != std::errc::no_such_file_or_directory) throw;
        }
    }
    return {};
}

void Backend::Write(int server, const CloudFiles::Files& files) {
    Draft(server, files).Store();
    // The disk knows of a folder's change only if it is asked about that folder.
    File::WaitForFolder(files.size() == 1 ? (BackendRoot() / NameInRoot(server, files.begin()->first)).parent_path() : BackendRoot());
}

std::set<std::string> Backend::List(int server, const std::string& folder) {
    const std::string name = NameInRoot(server, folder);
    const std::lock_guard lock(storing);
    std::set<std::string> names;
    for (const auto& root : {ReadyFolder(), BackendRoot()})
        if (std::filesystem::is_directory(root / name))
            for (const auto& entry : std::filesystem::directory_iterator(root / name)) names.insert(entry.path().filename());
    return names;
}

std::optional<std::set<std::string>> Backend::WrittenSince(int server, const std::string& folder) {
    const std::filesystem::path place = BackendRoot() / NameInRoot(server, folder);
    const std::lock_guard lock(following);
    const auto changed = LastChange(place);
    const auto [followed, isNew] = followedFolders.try_emplace(place, FollowedFolder{changed, {}});
    auto written = std::exchange(followed->second.written, {});
    if (isNew || std::exchange(followed->second.changed, changed) != changed) return {};
    return written;
}

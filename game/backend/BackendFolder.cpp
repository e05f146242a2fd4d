// Where the back end keeps its files.
#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <atomic>
#include <csignal>

#include "account/cloud/CloudPaths.h"
#include "backend/Backend.h"
#include "base/Guard.h"
#include "base/Log.h"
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

// Held by one thread of one program, as two games may share the folder. A kill lets go of it.
class FolderLock {
public:
    explicit FolderLock(const char* name) {
        std::filesystem::create_directories(BackendRoot());
        const std::filesystem::path file = BackendRoot() / name;
        handle = open(file.c_str(), O_RDONLY | O_CREAT | O_CLOEXEC, 0644);
        if (handle < 0) throw std::system_error(errno, std::generic_category(), file);
        while (flock(handle, LOCK_EX) != 0 && errno == EINTR) continue;
    }
    FolderLock(const FolderLock&) = delete;
    ~FolderLock() { close(handle); }

private:
    int handle;
};
constexpr const char* storing = "storing";

std::filesystem::file_time_type TimeOf(const std::filesystem::path& folder) {
    std::error_code notThere;
    return std::filesystem::last_write_time(folder, notThere);  // the least of all times then
}

// The system's time goes in steps, but a folder that got a file is always younger than before.
void PutInPlace(const std::filesystem::path& file, const std::filesystem::path& place) {
    const std::filesystem::path folder = place.parent_path();
    const auto before = TimeOf(folder);
    std::filesystem::rename(file, place);
    std::error_code onlyOld;
    if (TimeOf(folder) <= before) last_write_time(folder, before + std::chrono::nanoseconds(1), onlyOld);
}

// Several files count as stored once the folder that holds them bears this name. Whoever writes next puts in place what is left there.
std::filesystem::path ReadyFolder() { return BackendRoot() / "ready"; }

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
        const FolderLock lock(storing);
        PutReadyInPlace();
        if (names.size() == 1) return PutInPlace(folder / names.front(), BackendRoot() / names.front());
        std::filesystem::rename(folder, ReadyFolder());
        Guard("back end's files", PutReadyInPlace);
    }

private:
    // What kills have left goes first. Only this machine's user may look into the folder: it holds the users' secret, and their games.
    Draft() {
        std::error_code isGone, isAnothers;
        std::filesystem::create_directories(BackendRoot());
        std::filesystem::permissions(BackendRoot(), std::filesystem::perms::owner_all, isAnothers);
        for (const auto& program : std::filesystem::directory_iterator(BackendRoot() / "drafts", isGone))
            if (kill(std::atoi(program.path().filename().c_str()), 0) != 0 && errno == ESRCH) std::filesystem::remove_all(program, isGone);
        std::filesystem::remove_all(folder);
    }

    static inline std::atomic<int> drafts = 0;
    const std::filesystem::path folder = BackendRoot() / "drafts" / std::to_string(getpid()) / std::to_string(drafts++);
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
    const FolderLock lock(storing);
    std::set<std::string> names;
    for (const auto& root : {ReadyFolder(), BackendRoot()})
        if (std::filesystem::is_directory(root / name))
            for (const auto& entry : std::filesystem::directory_iterator(root / name)) names.insert(entry.path().filename());
    return names;
}

std::filesystem::file_time_type Backend::LastChange(int server, const std::string& folder) {
    return TimeOf(BackendRoot() / NameInRoot(server, folder));
}

std::shared_ptr<const void> Backend::OneAtATime() { return std::make_shared<FolderLock>("changing"); }

void Backend::KeepAside(int server, const std::string& path, const std::string& text) {
    const std::string aside = path + ".damaged";
    if (Read(server, aside) == text) return;
    Write(server, {{aside, text}});
    Log::Warning(NameInRoot(server, path) + " can't be read and begins anew; its text is in " + aside);
}

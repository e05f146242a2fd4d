#include "services/Services.h"

#include "base/Assets.h"
#include "base/Guard.h"
#include "base/Log.h"
#include "scene/Jobs.h"
#include "storage/File.h"
#include "storage/Storage.h"

void Analytics::Send(const std::string& event, const std::map<std::string, std::string>&) { Log::Info("event: " + event); }

bool Advertisements::IsReady(const std::string&) { return true; }
void Advertisements::Show(const std::string&, std::function<void(bool)> done) {
    Jobs::Post([done = std::move(done)] { done(true); });
}

void SignIn::Start(const std::string& provider, std::function<void(std::optional<std::string>)> done) {
    Jobs::Post([this, provider, done = std::move(done)] {
        userId = "local-" + provider;
        done(userId);
    });
}

// Names may come from other players' data: nothing outside the folder can be meant.
static std::filesystem::path FileOf(const std::string& name) {
    const std::filesystem::path path = std::filesystem::path(name).lexically_normal();
    if (path.empty() || path.is_absolute() || *path.begin() == "..") throw std::invalid_argument("not a file of the cloud: " + name);
    return Storage::Folder() / "cloud" / path;
}

void CloudFiles::Write(const std::string& name, const std::string& content, std::function<void(bool)> done) {
    Jobs::Post([=] {
        done(Guard("cloud", [&] {
            const auto file = FileOf(name);
            std::filesystem::create_directories(file.parent_path());
            File::Replace(file, content);
        }));
    });
}
void CloudFiles::Read(const std::string& name, std::function<void(std::optional<std::string>)> done) {
    Jobs::Post([=] {
        std::optional<std::string> content;
        Guard("cloud", [&] { content = Assets::Read(FileOf(name)); });
        done(content);
    });
}
void CloudFiles::Delete(const std::string& name, std::function<void(bool)> done) {
    Jobs::Post([=] { done(Guard("cloud", [&] { std::filesystem::remove(FileOf(name)); })); });
}

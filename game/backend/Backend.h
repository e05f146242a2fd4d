// What stands in for the hosted back end. It answers inside the game while no address is set, and over HTTP as the program `backend`
// (tools/backend). It knows neither sockets nor scenes, and nothing of the device's save: only requests and its own folder.
//
// Each feature adds its functions in a file of its own in this folder:
//
//     const bool answers = Backend::AddFunction("getHistory", [](const BackendRequest& request) {
//         const auto fields = request.Fields(2);                      // "server|id"
//         request.MustBe(fields[1]);
//         return Backend::Read(Backend::ServerOf(fields[0]), "History/" + request.user).value_or("");
//     });
#pragma once
#include <filesystem>
#include <optional>
#include <set>
#include <vector>

#include "services/CloudFiles.h"
#include "storage/JsonFromOutside.h"

// What doesn't fit raises an HttpRefusal, which is the answer.
struct BackendRequest {
    const HttpParameters& parameters;
    std::string user;  // as his token proves; empty for a guest

    const std::string& Value(const std::string& key = "DataSummary") const;
    // The value, parted at "|". The last field takes all that is left, for names and JSON may hold that sign too.
    std::vector<std::string> Fields(int count) const;
    template <class T>
    static T Record(const std::string& text) {
        auto record = Json::TryRead<T>(text);
        if (!record) throw HttpRefusal(HttpRefusal::BadRequest, "not such a record");
        return std::move(*record);
    }
    void MustBeSignedIn() const;
    void MustBe(const std::string& id) const;
};

namespace Backend {
using Function = std::function<HttpText(const BackendRequest&)>;
bool AddFunction(const std::string& name, Function function);
// Held by whoever writes what follows from what he has read, in any program on this folder. All others run beside him.
std::shared_ptr<const void> OneAtATime();
bool AddChange(const std::string& name, Function function);  // a function that holds it from its beginning to its end

// Files that are made when they are read, by any signed-in user: all whose path begins so. The maker gets the rest of the path, and gives
// none for a file that isn't there.
using Maker = std::function<std::optional<HttpText>(const BackendRequest&, int server, const std::string& rest)>;
bool AddMadeFiles(const std::string& beginning, Maker maker);

// A game server's number, 1 to 4, from its text.
int ServerOf(const std::string& text);
constexpr int allServers = 0;  // in place of a server's number: what is kept about all of them

// Its own files, whoever asks: the folder "cloud" beside the save, or that of the setting "cloudFolder". Each part of a path holds
// letters, digits, "_", "-" and, not at its start, "."; any other is refused.
std::optional<std::string> Read(int server, const std::string& path);
void Write(int server, const CloudFiles::Files& files);             // all or none, whenever the program ends or the disk is full
std::set<std::string> List(int server, const std::string& folder);  // the names of its files and folders
std::filesystem::file_time_type LastChange(int server, const std::string& folder);  // later whenever a file has come into it

// A record that it has written itself, however long. One that can't be read any more is kept aside, and begins anew like one that isn't
// there.
void KeepAside(int server, const std::string& path, const std::string& text);
template <class T>
T ReadRecord(int server, const std::string& path) {
    const auto text = Read(server, path);
    T record;
    try {
        if (text) Json::Fill(record, *text);
        return record;
    } catch (const JsonError&) {
        KeepAside(server, path, *text);
        return T();
    }
}
}  // namespace Backend

// What the back end knows of its users. Whoever runs it bans one by making the file "all/bans/<id>" in its folder, and announces an
// update with "all/version.json", which holds `version`, `fileContent` and `informationUpdate`.
#include <ranges>

#include "account/cloud/CloudPaths.h"
#include "account/cloud/CloudRecords.h"
#include "backend/Backend.h"
#include "base/Numbers.h"
#include "base/Split.h"

namespace {
// One record for each user, kept for all servers together. Whoever reads it with Of, changes it
// and calls Store must run under AddChange, or two requests at once could lose one of the changes.
struct UserAccount {
    int indexServer = 0;
    std::vector<DataUserSummaryInOneServer> ListData;
    RECORD(UserAccount, indexServer, ListData)

    static std::string PathOf(const std::string& user) { return "accounts/" + user + ".json"; }
    // A new or unreadable account comes back with server 0, which is then replaced by a guess from
    // his files. The guess isn't stored here.
    static UserAccount Of(const std::string& user) {
        auto account = Backend::ReadRecord<UserAccount>(Backend::allServers, PathOf(user));
        if (!CloudPaths::IsServer(account.indexServer)) account.indexServer = ServerOfFiles(user);
        return account;
    }
    void Store(const std::string& user) const { Backend::Write(Backend::allServers, {{PathOf(user), Json::Write(*this)}}); }

private:
    // Where he has saved last. Whoever is new begins on the first.
    static int ServerOfFiles(const std::string& user) {
        const auto lastSave = [&](int server) { return Backend::LastChange(server, "users/" + user); };
        // Of equal times std::ranges::max takes the first, so a tie goes to the lowest server.
        return std::ranges::max(std::views::iota(1, CloudPaths::servers + 1), {}, lastSave);
    }
};

std::string TellUserServer(const BackendRequest& request) {
    request.MustBe(request.Value("userId"));
    return Json::Write(VersionServerData{UserAccount::Of(request.user).indexServer});
}

std::string SaveUserServer(const BackendRequest& request) {
    // Here the one parameter holds both the id and the chosen server. The id is checked before
    // anything is read or written.
    const std::vector<std::string> words = Words(request.Value("userId"));
    if (words.size() != 2) throw HttpRefusal(HttpRefusal::BadRequest, "an id and a server are needed");
    request.MustBe(words[0]);
    UserAccount account = UserAccount::Of(request.user);
    account.indexServer = Backend::ServerOf(words[1]);
    account.Store(request.user);
    return Json::Write(VersionServerData{account.indexServer});
}

std::string TellBanState(const BackendRequest& request) {
    request.MustBe(request.Value());
    // Only the file's presence counts, not what it says.
    return Json::Write(DataUserBan{Backend::Read(Backend::allServers, "bans/" + request.user).has_value()});
}

// One file is enough: what is left of a save is no reason to write another over it.
std::string TellUserExists(const BackendRequest& request) {
    const std::vector<std::string> fields = request.Fields(2);
    request.MustBe(fields[1]);
    const auto names = Backend::List(Backend::ServerOf(fields[0]), "users/" + request.user);
    return Json::Write(StateExistUser{true, std::ranges::find_first_of(names, CloudPaths::saveFiles) != names.end()});
}

// The flag behind the record makes no difference here.
std::string SwapSummaries(const BackendRequest& request) {
    // The record is JSON and may hold "|" itself, so it is cut at the last one. Without any, rfind
    // gives npos and substr keeps the whole text.
    const auto summary = request.Record<DataUserSummaryInOneServer>(request.Value().substr(0, request.Value().rfind('|')));
    request.MustBe(summary.UserId);
    const int server = Backend::ServerOf(std::to_string(summary.IdServer));
    UserAccount account = UserAccount::Of(request.user);
    // Removing the old entry first keeps one summary for each server, however often he sends it;
    // the new one goes to the end.
    std::erase_if(account.ListData, [&](const DataUserSummaryInOneServer& other) { return other.IdServer == server; });
    account.ListData.push_back(summary);
    account.Store(request.user);
    return Json::Write(DataUserSummaryInAllServers{account.ListData});
}

std::vector<int> NumbersOfVersion(const std::string& version) {
    std::vector<int> numbers;
    // Every part gets its place in the list, so the numbers stay in line: "1.10.2" becomes 1, 10,
    // 2.
    for (const std::string& part : Split(version, '.')) ReadNumber(part, numbers.emplace_back());
    return numbers;
}

std::string TellVersion(const BackendRequest& request) {
    auto latest = RecordOfAnswer<ResponseData>(Backend::Read(Backend::allServers, "version.json").value_or(""));
    // Lists compare number by number, so 1.10 is later than 1.9, which a comparison as text would
    // turn round. When one begins with the other, the longer is later: 1.2.0 beats 1.2.
    latest.success = NumbersOfVersion(latest.version) > NumbersOfVersion(request.Value("version"));
    if (!latest.success) latest.message = "this is the latest version";
    return Json::Write(latest);
}

// Registers the functions while the program's globals are set up. Despite its name getSummaries
// also writes, so like saveUserServer it needs the lock; the others only read.
const bool knowsUsers = Backend::AddFunction("getUserServer", TellUserServer) && Backend::AddChange("saveUserServer", SaveUserServer) &&
                        Backend::AddFunction("getBanState", TellBanState) && Backend::AddFunction("getUserExists", TellUserExists) &&
                        Backend::AddChange("getSummaries", SwapSummaries) && Backend::AddFunction("getVersion", TellVersion);
}  // namespace

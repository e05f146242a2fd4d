// The cloud's files as users see them: who may read and write which.
#include "account/cloud/CloudPaths.h"
#include "backend/Backend.h"

namespace {
// Made at the first call, so that globals of other files can register makers whatever order they
// are set up in.
std::map<std::string, Backend::Maker>& FileMakers() {
    static std::map<std::string, Backend::Maker> makers;
    return makers;
}

struct CloudPlace {
    int server;
    std::string path;
};

// Finds the server by the bucket the name begins with and returns the path without it.
CloudPlace PlaceOf(const std::string& name) {
    for (int server = 1; server <= CloudPaths::servers; ++server)
        if (const std::string bucket = CloudPaths::Bucket(server); name.starts_with(bucket) && CloudPaths::IsPath(name))
            return {server, name.substr(bucket.size())};
    throw HttpRefusal(HttpRefusal::BadRequest, "not a path of the cloud");
}

// The folder must end with "/": with "users/7" the path "users/78" would pass too. "users/a.json"
// lies directly in "users/", "users/7/a.json" doesn't.
bool IsDirectlyIn(const std::string& path, const std::string& folder) {
    return path.starts_with(folder) && path.find('/', folder.size()) == path.npos;
}

// Call it only for a signed-in user, as the paths are built from his id.
bool IsOwnFile(const std::string& path, const std::string& user) {
    return IsDirectlyIn(path, CloudPaths::UserFolder(user)) || path == CloudPaths::LeaderboardEntry(user) ||
           path == CloudPaths::MiniGameEntry(user);
}

std::optional<HttpText> FindFile(const BackendRequest& request, const CloudPlace& place) {
    if (IsOwnFile(place.path, request.user)) return Backend::Read(place.server, place.path);
    // The first beginning that fits decides, in alphabetical order, so a shorter one hides a
    // longer that starts with it. A maker's "none" ends the search and becomes NotFound in
    // AskedFile.
    for (const auto& [beginning, make] : FileMakers())
        if (place.path.starts_with(beginning)) return make(request, place.server, place.path.substr(beginning.size()));
    // Beside the users' folders lies what all of them share.
    if (IsDirectlyIn(place.path, "users/")) return Backend::Read(place.server, place.path);
    throw HttpRefusal(HttpRefusal::Forbidden, "that is another user's");
}

HttpText AskedFile(const BackendRequest& request) {
    request.MustBeSignedIn();
    const std::optional<HttpText> content = FindFile(request, PlaceOf(request.Value("name")));
    if (!content) throw HttpRefusal(HttpRefusal::NotFound, "there is no such file");
    return *content;
}

const bool readsFiles = Backend::AddFunction("readFile", AskedFile) && Backend::AddFunction("fileSize", [](const BackendRequest& request) {
                            // Reads or makes the whole file to measure it, under the same rights
                            // as readFile.
                            return std::to_string(AskedFile(request)->size());
                        });

const bool writesFiles = Backend::AddFunction("writeFiles", [](const BackendRequest& request) {
    constexpr int most = 16;  // a save with its entries in the rankings is half of that
    request.MustBeSignedIn();
    const std::string& text = request.Value("files");
    // Before it is read: some 100,000 empty ones would take more room than any save.
    if (Json::IsTooLarge(text, most)) throw HttpRefusal(HttpRefusal::BadRequest, "too many files");
    auto sent = request.Record<CloudFiles::Files>(text);
    CloudFiles::Files files;
    if (sent.empty()) throw HttpRefusal(HttpRefusal::BadRequest, "no files");
    // The first file sets the server for all, because Write takes only one. The check for an empty
    // list must stay before this.
    const int server = PlaceOf(sent.begin()->first).server;
    for (auto& [name, content] : sent) {
        const CloudPlace place = PlaceOf(name);
        if (place.server != server || !IsOwnFile(place.path, request.user))
            throw HttpRefusal(HttpRefusal::Forbidden, "that is another user's");
        if (content.size() > CloudFiles::largest) throw HttpRefusal(HttpRefusal::TooLarge, "the file is too large");
        files[place.path] = std::move(content);
    }
    // Reached only when every file has passed, so one refused file stops them all. Nothing written
    // depends on stored data, hence no lock.
    Backend::Write(server, files);
    return CloudFiles::stored;
});
}  // namespace

// A second maker for the same beginning replaces the first. The constant true lets a global's
// initialiser make the call.
bool Backend::AddMadeFiles(const std::string& beginning, Maker maker) {
    FileMakers()[beginning] = std::move(maker);
    return true;
}

/*
 * Tests the back end from both sides: requests go in through RequestServerFirebase or a plain HTTP
 * client, while Backend::Read and Backend::Write reach the stored files directly and show what
 * really became of them. A BackendProgram runs for as long as its scope lasts, so closing the
 * block is how a test takes the back end away. Threads that talk to it are joined by clearing or
 * destroying their vector, and checks on their results come after that.
 */
#include <doctest/doctest.h>
#include <httplib.h>

#include <csignal>

#include "account/cloud/CloudPaths.h"
#include "account/cloud/RequestServerFirebase.h"
#include "account/older/SingleFiles.h"
#include "backend/Backend.h"
#include "ranking/api/RankingRecords.h"
#include "storage/File.h"
#include "tests/fixtures/FullDisk.h"
#include "tests/fixtures/Pass.h"
#include "tests/fixtures/PreparedSave.h"
#include "tests/fixtures/SignedIn.h"

using Cloud = RequestServerFirebase;

// Two tests run this, one answered inside the game and one by a BackendProgram, so both ways have
// to give the same answers.
static void KeepUsersApart() {
    const std::string anna = SignInAs("anna"), hers = CloudPaths::UserFolder(anna) + "Store.json";
    // A quote takes two characters in JSON, so the upload is about twice as long as the text. The
    // limit has to count the text, not its packing.
    const std::string largest(CloudFiles::largest, '"');
    CHECK(CloudFiles::IsMissing(Awaited(Cloud::ReadFile(1, hers))));
    // The second text holds signs that a request uses itself, such as the bar between parameters,
    // and a letter outside ASCII. They must come back unchanged.
    CHECK(CloudFiles::IsStored(Awaited(Cloud::WriteFiles(1, {{hers, largest}, {CloudPaths::LeaderboardEntry(anna), "ü & |"}}))));
    CHECK(Awaited(Cloud::ReadFile(1, hers)).Body() == largest);
    CHECK(Awaited(Cloud::ReadFile(1, CloudPaths::LeaderboardEntry(anna))).Body() == "ü & |");
    CHECK(CloudFiles::IsMissing(Awaited(Cloud::ReadFile(2, hers))));
    CHECK_FALSE(Awaited(Cloud::WriteFiles(1, {{hers, largest + "x"}})).Succeeded());
    // The back end's own write isn't held to the limit, so a file that is too long can exist.
    // Reading it is then refused with a status of its own.
    Backend::Write(3, {{hers, largest + "x"}});
    CHECK(Awaited(Cloud::ReadFile(3, hers)).Status() == HttpRefusal::TooLarge);

    const std::string ben = SignInAs("ben"), his = CloudPaths::UserFolder(ben);
    REQUIRE(ben != anna);
    // These paths name another user's files, climb out of the folder, go a level too deep or hold
    // a zero byte. The length 3 is given because the literal would otherwise end at that byte.
    for (const std::string& path : {hers, CloudPaths::LeaderboardEntry(anna), his + "../" + anna + "/Store.json", "/" + hers, "./" + hers,
                                    "../server1/" + hers, his + "a/b", std::string("../all/bans.json"), his + std::string("a\0b", 3)}) {
        CAPTURE(path);
        const HttpAnswer read = Awaited(Cloud::ReadFile(1, path));
        CHECK_FALSE(read.Succeeded());
        // Missing is the normal answer for a user who has stored nothing yet, as in the first read
        // above, so a refusal has to look different.
        CHECK_FALSE(CloudFiles::IsMissing(read));
        CHECK_FALSE(Awaited(CloudFiles::Size(CloudPaths::Bucket(1) + path, 10)).Succeeded());
        using namespace RankingFunctionUrls;
        for (const auto& [function, rest] : {std::pair(GetByPathUrl, ""), {SaveByPathUrl, "|{}"}, {DeleteFileUrl, ""}})
            CHECK(Awaited(Cloud::DownloadFileAsync(function, "DataSummary", "1|" + path + rest)).Status() == HttpRefusal::Forbidden);
        // Building.json alone would be allowed. One forbidden path must refuse the whole upload,
        // which the read after the loop confirms.
        CHECK_FALSE(Awaited(Cloud::WriteFiles(1, {{his + "Building.json", "{}"}, {path, "{}"}})).Succeeded());
    }
    CHECK_FALSE(Backend::Read(1, his + "Building.json"));
    // Being outside the user's folder doesn't close a file by itself: the shared gift codes can be
    // read.
    CHECK(Awaited(Cloud::ReadFile(1, CloudPaths::giftCodesReusable)).Body().find("KICKOFF") != std::string::npos);

    // Puts the user's ID where the token belongs. The ID is part of the paths, so knowing it must
    // not be enough to sign in.
    File::Replace("sign-in/token", anna);
    CHECK(Awaited(Cloud::ReadFile(1, hers)).Status() == HttpRefusal::Unauthorized);
    SignIn::Get().End();
    CHECK(Awaited(Cloud::ReadFile(1, hers)).Status() == HttpRefusal::Unauthorized);
    // After all the refused writes and deletions her file still has its first content.
    CHECK(Backend::Read(1, hers) == largest);
}

TEST_CASE("Account: a user reaches only his own files, inside the game") { KeepUsersApart(); }

TEST_CASE("Account: a user reaches only his own files, over HTTP") {
    {
        const BackendProgram backend;
        KeepUsersApart();
    }
    // The program has ended with its block, so nobody answers. That gives status 0, which must not
    // be taken for a missing file, or a broken connection would look like an empty cloud.
    const HttpAnswer unanswered = Awaited(Cloud::ReadFile(1, CloudPaths::leaderboard));
    CHECK(unanswered.Status() == 0);
    CHECK_FALSE(CloudFiles::IsMissing(unanswered));
}

TEST_CASE("Account: nonsense is refused as the sender's fault") {
    const std::string anna = SignInAs("anna");
    CloudFiles::Files files;
    // Seventeen files in the user's own folder, so that their number is the one thing wrong with
    // the upload.
    for (int i = 0; i < 17; i++) files[CloudPaths::Bucket(1) + CloudPaths::UserFolder(anna) + std::to_string(i)] = "{}";
    const std::string tooMany = Json::Write(files);
    using namespace RankingFunctionUrls;
    // Broken JSON, JSON of the wrong shape, an upload without files, one with too many and a call
    // without its parameter all have to end in BadRequest.
    for (const auto& [function, key, value] : {std::tuple("writeFiles", "files", "{\"a"),
                                               {"writeFiles", "files", "[1]"},
                                               {"writeFiles", "files", "{}"},
                                               {"writeFiles", "files", tooMany.c_str()},
                                               {"getSummaries", "DataSummary", "{\"IdServer\":1|0"},
                                               {SaveMatchResultUrl, "DataSummary", "1|{|{"},
                                               {"getUserServer", "", ""}}) {
        CAPTURE(std::string(function) + " " + value);
        CHECK(Awaited(Http::Call(function, {{key, value}}, 5)).Status() == HttpRefusal::BadRequest);
    }
}

TEST_CASE("Account: on a full disk the back end reads on, and what it has refused is never stored") {
    const CloudFiles::Files old{{"users/anna/Mission.json", "old"}, {"users/anna/Store.json", "old"}},
        fresh{{"users/anna/Mission.json", "fresh"}, {"users/anna/Store.json", "fresh"}};
    Backend::Write(1, old);
    // Looks at both files, so a write that got through by halves matches neither text.
    const auto holds = [](const char* text) {
        return Backend::Read(1, "users/anna/Mission.json") == text && Backend::Read(1, "users/anna/Store.json") == text;
    };
    LeaveRoom(3);
    // The write has to throw, so that the caller hears of it. The old pair must stand while the
    // disk is full and also once there is room again, when a remnant of the refused write could
    // otherwise be taken up.
    CHECK_THROWS(Backend::Write(1, fresh));
    CHECK(holds("old"));
    LeaveRoom(RLIM_INFINITY);
    CHECK(holds("old"));

    // A kill came when all had been written down, so it counts.
    std::filesystem::create_directories("cloud/ready/server1/users/anna");
    // Lays out by hand what such a kill leaves: the complete new files under cloud/ready, with the
    // old ones still in their places.
    for (const auto& [name, text] : fresh) File::Replace("cloud/ready/server1/" + name, text);
    // A read already has to see the waiting files, before any further write has put them in place.
    CHECK(holds("fresh"));
    // The next write has to settle the waiting one as well as its own. Afterwards there are three
    // files, Mission, Store and Building, and the ready folder is gone.
    Backend::Write(1, {{"users/anna/Building.json", "fresh"}});
    CHECK(holds("fresh"));
    CHECK(Backend::List(1, "users/anna").size() == 3);
    CHECK_FALSE(std::filesystem::exists("cloud/ready"));
}

// Clients with a user each, who upload two files without a pause for as long as the back end answers. They are read back here.
class Uploads {
public:
    static constexpr int users = 4;
    // The number of the last refused upload, not a count. Uploads are numbered from 1 or higher,
    // so 0 means that none was refused.
    std::atomic<int> refused = 0;

    // Both files of an upload carry the same number, so one stored by halves shows as two
    // different numbers. The thread notes a number after the answer has come, and ends at the
    // first request that gets none.
    void Start(const std::string& host, int user, int first) {
        clients.emplace_back([=, this] {
            const std::string token = TokenOf(user), folder = "server1/" + CloudPaths::UserFolder(SignIn::Get().UserOf(token));
            httplib::Client client(host);
            client.set_bearer_token_auth(token);
            for (int upload = first;; upload++) {
                const std::string text = std::to_string(upload);
                const CloudFiles::Files files{{folder + "Mission.json", text}, {folder + "Store.json", text}};
                const auto answer = client.Post("/writeFiles?body=files", Json::Write(files), "text/plain");
                if (!answer) return;
                (answer->body == CloudFiles::stored ? stored.at(user) : refused) = upload;
            }
        });
    }
    // Without this wait the back end could end before a user has stored anything, and Check would
    // find no file to read.
    void AwaitOneOfEach() const {
        while (std::ranges::any_of(stored, [](const auto& upload) { return upload == 0; }))
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    // When the back end is gone.
    void Check() {
        // Joins the threads. They stop when a request goes unanswered, so with the back end still
        // running this would wait without end.
        clients.clear();
        for (int user = 0; user < users; user++) {
            const std::string folder = CloudPaths::UserFolder(SignIn::Get().UserOf(TokenOf(user)));
            const std::string mission = Backend::Read(1, folder + "Mission.json").value();
            CHECK(mission == Backend::Read(1, folder + "Store.json"));
            // The file may be ahead of the confirmed number: if 1007 was confirmed and the kill
            // came after 1008 was stored but before its answer, 1008 is found. It must never be
            // behind.
            CHECK(std::stoi(mission) >= stored.at(user));
        }
    }

private:
    static std::string TokenOf(int user) { return std::string(64, static_cast<char>('a' + user)); }
    // For each user the last number that the back end called stored, 0 until the first.
    std::array<std::atomic<int>, users> stored{};
    // Declared last and so destroyed first: the threads are joined while the numbers they write to
    // still exist.
    std::vector<std::jthread> clients;
};

TEST_CASE("Account: a kill of the back end loses nothing that it called stored, and leaves no upload by halves") {
    // Each round begins at a higher number, 1000, 2000 and so on, to tell its uploads from files
    // of the round before. The kill comes 13 to 52 milliseconds after the first confirmations, so
    // it strikes at different moments.
    for (int start = 1; start <= 4; start++) {
        Uploads uploads;
        {
            const BackendProgram backend;
            for (int user = 0; user < Uploads::users; user++) uploads.Start(backend.host, user, 1000 * start);
            uploads.AwaitOneOfEach();
            std::this_thread::sleep_for(std::chrono::milliseconds(13 * start));
        }
        uploads.Check();
    }
}

TEST_CASE("Account: two back ends on one folder spoil none of each other's uploads") {
    Uploads uploads;
    {
        const BackendProgram one, other;
        // Odd users go to one program and even users to the other, so both write to the same
        // folder at the same time.
        for (int user = 0; user < Uploads::users; user++) uploads.Start(user % 2 ? one.host : other.host, user, 1);
        uploads.AwaitOneOfEach();
        std::this_thread::sleep_for(std::chrono::milliseconds(300));
    }
    uploads.Check();
    // Sharing the folder must not cost an upload either: a program that finds the other at work
    // has to get its own done, not refuse it.
    CHECK(uploads.refused == 0);
}

TEST_CASE("Account: nobody costs the back end much by what he packs") {
    const BackendProgram backend;
    httplib::Client client(backend.host);
    client.set_compress(true);
    client.set_read_timeout(60);
    // 15 MB of opening brackets shrink to very little when compressed, yet unpack to full size and
    // nest as deeply as JSON can.
    const std::string deep(15 << 20, '[');
    const auto statusOf = [&](const char* address, const std::string& body) {
        const auto answer = client.Post(address, body, "text/plain");
        return answer ? answer->status : 0;
    };
    CHECK(statusOf("/getSummaries?body=DataSummary", deep) == HttpRefusal::TooLarge);
    CHECK(statusOf("/writeFiles?body=files", deep) == HttpRefusal::TooLarge);
    // With a token writeFiles takes in the long body and refuses it for its content, while
    // getSummaries keeps to its smaller limit.
    client.set_bearer_token_auth(std::string(64, 'a'));
    CHECK(statusOf("/getSummaries?body=DataSummary", deep) == HttpRefusal::TooLarge);
    CHECK(statusOf("/writeFiles?body=files", deep) == HttpRefusal::BadRequest);
    // The opposite shape: hardly nested, but about five million empty arrays at three characters
    // each, which would cost far more memory as parsed values than as text.
    std::string wide = "[[]";
    while (wide.size() < deep.size()) wide += ",[]";
    CHECK(statusOf("/writeFiles?body=files", wide + "]") == HttpRefusal::BadRequest);
    CHECK(backend.Milliseconds() < 3000);
    CHECK(backend.MostMegabytes() < 400);
}

TEST_CASE("Account: a head without an end costs the back end little, whoever sends it") {
    // Writing to a closed connection raises SIGPIPE, which by default would end the test program.
    std::signal(SIGPIPE, SIG_IGN);  // it hangs up
    const BackendProgram backend;
    std::vector<std::jthread> clients;
    for (int i = 0; i < 8; i++)
        clients.emplace_back([&] {
            httplib::Headers headers;
            // 4000 lines of 4000 bytes make about 16 MB for one client and 128 MB for the eight
            // together.
            for (int line = 0; line < 4000; line++) headers.emplace("X-" + std::to_string(line), std::string(4000, 'x'));
            httplib::Client(backend.host).Get("/getServerTime", headers);
        });
    clients.clear();
    CHECK(backend.MostMegabytes() < 200);
}

TEST_CASE("Account: a record of the back end's own may be as long as its users are many") {
    // Even at two characters for a number and its comma, this makes 1.2 million characters of
    // JSON.
    const Ints numbers = Zeros(600'000);
    Backend::Write(1, {{"Numbers.json", Json::Write(numbers)}});
    CHECK(Backend::ReadRecord<Ints>(1, "Numbers.json") == numbers);
}

TEST_CASE("Account: silent and slow clients keep nobody waiting") {
    const BackendProgram backend;
    std::vector<std::jthread> slow;
    for (int i = 0; i < 5; i++)
        slow.emplace_back([&](const std::stop_token& stop) {
            httplib::Client client(backend.host);
            // Sends one byte a second of the 1000 announced, so a request would last over a
            // quarter of an hour. The second is slept in steps of 50 milliseconds so that the
            // thread soon notices the stop request at the end of the test.
            const auto drip = [&](size_t, size_t, httplib::DataSink& line) {
                for (int wait = 0; wait < 20 && !stop.stop_requested(); wait++) std::this_thread::sleep_for(std::chrono::milliseconds(50));
                return !stop.stop_requested() && line.write("x", 1);
            };
            client.Post("/getServerTime", 1000, drip, "text/plain");
        });
    std::atomic<int> answers = 0;
    std::vector<std::jthread> clients;
    const auto start = std::chrono::steady_clock::now();
    for (int i = 0; i < 20; i++)
        clients.emplace_back([&] {
            // A new client for each request means a new connection each time, which has to get its
            // turn beside the slow ones. 20 clients with 5 requests give the 100 answers.
            for (int request = 0; request < 5; request++) answers += bool(httplib::Client(backend.host).Get("/getServerTime"));
        });
    clients.clear();
    CHECK(answers == 100);
    CHECK(std::chrono::steady_clock::now() - start < std::chrono::seconds(3));  // a single one would have held them up for longer
}

TEST_CASE("Account: who asks for more than there is gets no other user's data out of the memory behind it") {
    const BackendProgram backend;
    httplib::Client client(backend.host);
    client.set_bearer_token_auth(std::string(64, 'a'));
    const std::string path = "/readFile?name=server1/" + std::string(CloudPaths::leaderboard);
    for (const char* packing : {"gzip", "identity"}) {
        const auto whole = client.Get(path, {{"Accept-Encoding", packing}});
        // The range ends far behind the end of the file. The answer has to be the file itself and
        // nothing more, packed or not.
        const auto more = client.Get(path, {{"Accept-Encoding", packing}, {"Range", "bytes=0-9999999"}});
        REQUIRE((whole && more));
        // Makes sure that there is real content to compare; two short error texts would be equal
        // too.
        CHECK(whole->body.size() > 10000);
        CHECK(more->body == whole->body);
    }
}

TEST_CASE("Account: a function's caller hears of success or of failure") {
    std::string heard;
    const auto ask = [&](const char* function, bool raises) {
        heard.clear();
        const auto succeeded = [&] {
            heard += "success ";
            if (raises) throw std::runtime_error("on purpose");
        };
        return Awaited(Cloud::DownloadFileAsync(function, "DataSummary", "1", succeeded, [&] { heard += "failure"; })).Body();
    };
    CHECK(ask("getGiftCodes", false) != "");
    CHECK(heard == "success ");
    // readFile is asked without the name it needs, so it fails.
    CHECK(ask("readFile", false) == "");
    CHECK(heard == "failure");
    // A success callback that throws counts as a failure, so the caller hears of both, in this
    // order.
    ask("getGiftCodes", true);
    CHECK(heard == "success failure");
}

TEST_CASE("Account: a single file goes up and tells its size, but none that all users share") {
    OpenPreparedSave(Pass);
    const std::string own = SignInAs("anna") + "/Notes.json";
    const auto sizeOf = [](const std::string& path) {
        // Starts at -1, so a callback that never came is told from a size of 0.
        int size = -1;
        SingleFiles::GetFileSizeAsync(path, [&](int told) { size = told; });
        Pass(0.1);
        return size;
    };
    for (const std::string& name : {own, std::string("UpdateInformation.json")}) {
        SingleFiles::UploadAllUserIdFileAsync(name, "über");
        Pass(0.1);
        // The size counts bytes, and ü takes two in UTF-8, so the four letters make 5. The shared
        // file must not have been stored and gives 0.
        CHECK(sizeOf("users/" + name) == (name == own ? 5 : 0));
    }
    // An answer that isn't a number has to count as size 0.
    HttpFunction::Add("fileSize", [](const HttpParameters&) { return "<html>"; });
    CHECK(sizeOf("users/" + own) == 0);
}

// The back end as a program, with a ranking of a thousand users. Each connection brings one request.
#include <httplib.h>

#include <atomic>
#include <fstream>
#include <thread>

#include "account/cloud/CloudPaths.h"
#include "account/leaderboard/LeaderboardRecords.h"
#include "backend/MadeUpManagers.h"
#include "services/CloudFiles.h"
#include "storage/Json.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/SignedIn.h"

namespace {
// Fills the ranking by going round the made-up managers. The added score grows with each entry,
// from 5,000 to 5,999, so that repetitions of one manager differ. The path is relative to the
// working directory.
void WriteRanking() {
    const std::filesystem::path folder = "cloud/server1/Leaderboard";
    std::filesystem::create_directories(folder);
    const auto& managers = MadeUpManagers::Leaderboard().ListUserDataModel;
    for (int i = 0; i < 1000; i++) {
        LeaderBoardDataModel entry = managers[static_cast<std::size_t>(i) % managers.size()];
        entry.Cs += 5000 + i;
        std::ofstream(folder / ("user" + std::to_string(i))) << Json::Write(entry);
    }
}

// As long as they live.
struct Clients {
    using Request = std::function<httplib::Result(httplib::Client&, const std::string& user)>;
    const std::string host;
    std::atomic<int> answers = 0;
    std::atomic<double> longest = 0;
    // Declared last and so destroyed first: a jthread asks its thread to stop and joins it, while
    // the host and the counters that it uses still exist.
    std::vector<std::jthread> threads;

    Clients(const BackendProgram& backend, int count, const Request& request) : host(backend.host) {
        // The number and the request are copied, because the constructor's parameters are gone
        // while the threads still run.
        for (int i = 0; i < count; i++) threads.emplace_back([=, this](const std::stop_token& stop) { Work(i, request, stop); });
    }
    void Work(int number, const Request& request, const std::stop_token& stop) {
        // One letter 64 times, a for client 0 and h for client 7, so each client of a group is a
        // user of its own.
        const std::string token(64, static_cast<char>('a' + number));
        while (!stop.stop_requested()) {
            httplib::Client client(host);
            client.set_bearer_token_auth(token);
            // Answers stay packed, so that unpacking them takes no processor time from the back
            // end on the same machine.
            client.set_decompress(false);
            const double start = Elapsed();
            const auto answer = request(client, SignIn::Get().UserOf(token));
            // Only answers with status 200 are counted, but a failed request still counts for the
            // longest time.
            if (answer && answer->status == 200) answers++;
            longest = std::max<double>(longest, Elapsed() - start);
        }
    }
};

Clients::Request Reads(const std::string& path) {
    return [path](httplib::Client& client, const std::string&) { return client.Get(path, {{"Accept-Encoding", "gzip"}}); };
}

httplib::Result Upload(httplib::Client& client, const std::string& user) {
    CloudFiles::Files files;
    // A quote takes two bytes in JSON, a backslash and itself, so the body sent is about twice as
    // large as the texts that it holds.
    for (const char* name : CloudPaths::saveFiles) files["server1/" + CloudPaths::UserFolder(user) + name] = std::string(40000, '"');
    return client.Post("/writeFiles?body=files", Json::Write(files), "text/plain");
}

const Subject backEnd("Back end", [] {
    // The ranking is written before the program starts, so that it is there from the first request
    // on.
    WriteRanking();
    const BackendProgram backend;
    const auto wait = [] { std::this_thread::sleep_for(std::chrono::seconds(2)); };
    const auto measure = [&](const char* what, const std::string& path) {
        const double before = backend.Milliseconds();
        Clients clients(backend, 8, Reads(path));
        wait();
        // Clearing joins the threads, so the last requests are finished before the counter is
        // read.
        clients.threads.clear();
        // Divided by the two seconds of waiting: 3,000 answers are 1,500 a second.
        Print(what, clients.answers / 2.0, "a second");
        Print("  the back end's own time for one", (backend.Milliseconds() - before) / clients.answers, "ms");
    };
    measure("The server's time, read by eight clients", "/getServerTime");
    measure("A ranking of 1,000 users", "/readFile?name=server1/" + std::string(CloudPaths::leaderboard));

    // Both groups run during the same two seconds, so the single reader shows how much the uploads
    // hold up other requests. They are declared after the back end and therefore end before it.
    Clients uploads(backend, 8, Upload),
        others(backend, 1, Reads("/getBanState?DataSummary=" + SignIn::Get().UserOf(std::string(64, 'a'))));
    wait();
    Print("Saves of 240 kB stored", uploads.answers / 2.0, "a second");
    Print("  meanwhile, another's requests", others.answers / 2.0, "a second");
    Print("  the longest of them", others.longest, "ms");
});
}  // namespace

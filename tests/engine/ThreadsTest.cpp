/*
 * Checks that background threads let the program end soon, whether they are busy with pictures or
 * with a request that gets no answer. The first test is skipped in a normal run; the second starts
 * this same program again with just that test and looks at its exit code and its time. The third
 * ends a Threads::Scope while a local server holds back its answer.
 */
#include <doctest/doctest.h>
#include <httplib.h>
#include <unistd.h>

#include <atomic>
#include <future>
#include <thread>

#include "base/process/Threads.h"
#include "media/Picture.h"
#include "services/Http.h"

using namespace std::chrono_literals;

// Played by the next test, in a program of its own. Its thread uses a static that is younger than the threads, as the asset folder may be.
TEST_CASE("Threads: a picture is being looked for as the program ends" * doctest::skip()) {
    static std::atomic<bool> isLooking = false;
    Pictures::AddSource([](std::string_view) -> std::optional<std::string> {
        static const std::string drawing(100, ' ');
        isLooking = true;
        std::this_thread::sleep_for(300ms);
        return drawing;
    });
    // At 0.3 seconds a picture this is 150 seconds of work, far more than the end may wait for.
    for (int i = 0; i < 500; i++) Picture::LoadLater("slow/" + std::to_string(i), [](Picture) {});
    while (!isLooking) std::this_thread::yield();
}

TEST_CASE("Threads: they end before the statics go and leave waiting work undone") {
    // The process id is put in here because the command runs in a shell, where /proc/self would be
    // another program.
    const std::string command = "/proc/" + std::to_string(getpid()) + "/exe --no-skip '-tc=Threads: a picture is being*'";
    const auto start = std::chrono::steady_clock::now();
    CHECK(std::system(command.c_str()) == 0);
    CHECK(std::chrono::steady_clock::now() - start < 30s);  // all of it would take longer
}

TEST_CASE("Threads: a server that doesn't answer doesn't hold up the end") {
    httplib::Server server;
    std::promise<void> asked, ended;
    server.Get("/", [&](const httplib::Request&, httplib::Response&) {
        asked.set_value();
        ended.get_future().wait();
    });
    const int port = server.bind_to_any_port("127.0.0.1");
    const std::jthread serving([&] { server.listen_after_bind(); });
    const auto start = std::chrono::steady_clock::now();
    {
        const Threads::Scope threads;
        Http::Get("http://127.0.0.1:" + std::to_string(port) + "/", 40);
        // The scope may end only when the request has reached the server, or nothing would be
        // under way to break off.
        asked.get_future().wait();
    }
    CHECK(std::chrono::steady_clock::now() - start < 30s);
    // The handler must be let go first, as the server's thread is joined at the end of the test
    // and couldn't finish while it waits.
    ended.set_value();
    server.stop();
}

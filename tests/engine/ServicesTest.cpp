/*
 * Checks web calls, work done beside the game and jobs shared out over frames, with the tests
 * stepping the frames by hand. Answers reach the game only inside Frame::Step, so whoever waits
 * for one has to keep stepping. Built-in functions answer some of the calls, while one test runs a
 * local server on its own thread and points the "functions" setting at it.
 */
#include <doctest/doctest.h>
#include <httplib.h>

#include <future>
#include <thread>

#include "base/time/DateTime.h"
#include "scene/Aside.h"
#include "scene/Component.h"
#include "scene/Frame.h"
#include "scene/Jobs.h"
#include "services/Http.h"
#include "services/Services.h"
#include "services/Settings.h"

// Gives up after 400 rounds of 5 ms, about two seconds, and returns either way, so the caller must
// check the answer itself.
static void Await(const HttpAnswer& answer) {
    for (int i = 0; i < 400 && !answer.IsDone(); ++i) {
        std::this_thread::sleep_for(std::chrono::milliseconds(5));
        Frame::Step(0.005);
    }
}

TEST_CASE("the built in answerer tells the time without a network") {
    Clock::Set(DateTime(2024, 5, 1, 10, 0, 0, DateTime::Kind::Utc));
    const auto answer = Http::Call("getServerTime", {}, 5), none = Http::Call("getNothing", {}, 5);
    CHECK_FALSE(answer.IsDone());
    Frame::Step(0.02);
    CHECK(answer.Succeeded());
    // The clock was set to 10:00:00 and the single step of 0.02 moved it on by 20 ms.
    CHECK(answer.Body() == R"({"serverTime": "2024-05-01T10:00:00.020Z"})");
    // An unknown function is answered too, as a failure, so nobody waits for it forever.
    CHECK(none.IsDone());
    CHECK_FALSE(none.Succeeded());
}

TEST_CASE("a real address is asked beside the game and within a time limit") {
    httplib::Server server;
    std::string asked;
    server.Get("/api/find", [&](const httplib::Request& request, httplib::Response& response) {
        asked = request.get_param_value("name");
        response.set_content("found", "text/plain");
    });
    server.Get("/api/slow", [](const httplib::Request&, httplib::Response& response) {
        std::this_thread::sleep_for(std::chrono::milliseconds(600));
        response.set_content("late", "text/plain");
    });
    // Six pieces of 1000 bytes, 100 ms apart, take 600 ms in all, but each pause stays below the
    // limit of 0.3 seconds.
    server.Get("/api/steady", [](const httplib::Request&, httplib::Response& response) {
        response.set_content_provider(6000, "text/plain", [](size_t, size_t, httplib::DataSink& line) {
            std::this_thread::sleep_for(std::chrono::milliseconds(100));
            return line.write(std::string(1000, 'x').data(), 1000);
        });
    });
    // The system picks a free port. Binding before the thread starts makes the number known here.
    const std::string address = "http://127.0.0.1:" + std::to_string(server.bind_to_any_port("127.0.0.1"));
    std::thread thread([&] { server.listen_after_bind(); });
    Settings::Set("functions", address + "/api/");

    // The name must be encoded for the address: a bare & would end the value after "A".
    const auto found = Http::Call("find", {{"name", "A&B c/ü"}}, 2);
    Await(found);
    CHECK(found.Body() == "found");
    CHECK(asked == "A&B c/ü");
    const auto slow = Http::Get(address + "/api/slow", 0.2);
    Await(slow);
    CHECK_FALSE(slow.Succeeded());
    CHECK(slow.Body() == "");
    const auto steady = Http::Get(address + "/api/steady", 0.3);  // which takes twice as long, but never stands still
    Await(steady);
    CHECK(steady.Body().size() == 6000);
    const auto missing = Http::Get(address + "/nothing", 2);
    Await(missing);
    // A server that refuses still gives a status, unlike the stopped one below, which leaves 0 and
    // an error text.
    CHECK(missing.Status() == 404);
    CHECK_FALSE(missing.Succeeded());
    server.stop();
    // The thread uses the server and must end before both go out of scope; destroying an unjoined
    // thread would end the program.
    thread.join();
    const auto nobody = Http::Get(address + "/api/find", 2);
    Await(nobody);
    CHECK(nobody.IsDone());
    CHECK(nobody.Status() == 0);
    CHECK(nobody.Error() != "");
    std::this_thread::sleep_for(std::chrono::milliseconds(700));  // the slow one's thread ends before the program
}

TEST_CASE("jobs are spread over the frames") {
    // An impatient frame stops starting jobs once its time is used up, and one sleep of 5 ms is
    // enough for that. A patient frame works off all that remain.
    Frame::SetPatient(false);
    int done = 0;
    for (int i = 0; i < 3; ++i)
        Jobs::Start([&] {
            std::this_thread::sleep_for(std::chrono::milliseconds(5));
            ++done;
        });
    const auto last = Jobs::Start([] { throw std::runtime_error("on purpose"); });
    Frame::Step(0.02);
    CHECK(done == 1);
    Frame::SetPatient(true);
    Frame::Step(0.02);
    CHECK(done == 3);
    // A job that throws counts as done and doesn't disturb the frame.
    CHECK(last.IsDone());
}

TEST_CASE("frames go on while the built-in answerer works, and its answers come in order") {
    Frame::SetPatient(false);
    std::promise<void> mayEnd;
    // The function blocks until the promise is kept, so "slow" can't finish early by chance.
    // share() gives a future that can be copied; a plain one would make the lambda move-only.
    HttpFunction::Add("slow", [end = mayEnd.get_future().share()](const HttpParameters&) { return end.wait(), std::string("slow"); });
    HttpFunction::Add("quick", [](const HttpParameters&) { return std::string("quick"); });
    std::string heard;
    // The thread's id is taken here, once, so the check proves that answers are heard on the
    // thread that steps the frames.
    const auto hear = [&, main = std::this_thread::get_id()](const HttpAnswer& answer) {
        CHECK(std::this_thread::get_id() == main);
        heard += answer.Body() + " ";
    };
    Http::Call("slow", {}, 10).Then(hear);
    // The work throws, so its follow-up must not run: "failed " is missing at the end.
    Aside::Start([] { throw std::runtime_error("on purpose"); }, [&] { heard += "failed "; });
    const HttpAnswer last = Http::Call("quick", {}, 10).Then(hear);
    for (int frame = 0; frame < 5; ++frame) Frame::Step(0.02);
    // "quick" needs no time but has to wait behind "slow", so five frames pass with nothing heard.
    CHECK(heard == "");
    // This must come before the loop, which would otherwise never end.
    mayEnd.set_value();
    while (!last.IsDone()) Frame::Step(0.02);
    CHECK(heard == "slow quick ");
}

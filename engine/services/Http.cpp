/*
 * Hands out an HttpAnswer at once and settles it later. CallAt picks the way: with a base address,
 * HttpWork::Send starts a thread that runs Fetch and posts the reply through Jobs; without one,
 * CallBuiltIn has Aside run a handler from the table of functions. Both ways meet in End, which
 * stores the result and calls the listeners. Meanwhile CheckLimits watches the requests on the
 * network and ends those that take too long. Of an answer's state, the worker thread uses only the
 * two atomics; everything else is left to the main thread.
 */
#include "services/Http.h"

#include <httplib.h>

#include <atomic>
#include <future>

#include "base/Guard.h"
#include "base/process/Threads.h"
#include "base/time/DateTime.h"
#include "scene/Aside.h"
#include "scene/Frame.h"
#include "scene/Jobs.h"
#include "services/Settings.h"
#include "services/SignIn.h"

struct HttpAnswer::State {
    bool done = false;
    int status = 0;
    HttpText error = "", body = "";
    std::vector<std::function<void(const HttpAnswer&)>> listeners;
    // Set when the time limit has passed; the worker reads it after each piece and breaks off the
    // transfer.
    std::atomic<bool> unwanted = false;
    std::atomic<double> moved = 0;  // kilobytes, in both directions
};

bool HttpAnswer::IsDone() const { return state->done; }
bool HttpAnswer::Succeeded() const { return state->done && state->status >= 200 && state->status < 300; }
int HttpAnswer::Status() const { return state->status; }
const std::string& HttpAnswer::Error() const { return *state->error; }
const std::string& HttpAnswer::Body() const { return *state->body; }

const HttpAnswer& HttpAnswer::Then(std::function<void(const HttpAnswer&)> listener) const {
    if (state->done)
        listener(*this);
    else
        state->listeners.push_back(std::move(listener));
    return *this;
}

struct HttpWork {
    static constexpr std::size_t longestAnswer = 8 << 20, longestValue = 2000;

    struct Request {
        std::string address;
        double limit;
        std::size_t most = longestAnswer;
        std::string token = {};
        std::optional<std::string> text = {};  // to be sent
    };
    struct Waiting {
        HttpAnswer answer;
        double until;  // and a second more for each kilobyte
        std::future<void> arrival;
    };
    static std::vector<Waiting>& Waits() {
        static std::vector<Waiting> waits;
        return waits;
    }
    static HttpAnswer Make() {
        HttpAnswer answer;
        answer.state = std::make_shared<HttpAnswer::State>();
        return answer;
    }

    static void End(const HttpAnswer& answer, HttpFunction::Reply reply) {
        HttpAnswer::State& state = *answer.state;
        // The first result counts. A reply that arrives after the time limit has ended the answer
        // is dropped here.
        if (state.done) return;
        // Status and done must be set before the text is stored, because Succeeded() reads both to
        // choose between body and error.
        state.status = reply.status;
        state.done = true;
        (answer.Succeeded() ? state.body : state.error) = std::move(reply.text);
        // The list is taken out first. A listener that calls Then() on the same answer finds it
        // done and is served at once, without changing the list being walked.
        for (const auto& listener : std::exchange(state.listeners, {})) Guard("answer to a request", [&] { listener(answer); });
    }

    static std::string Packed(const std::string& text) {
        std::string packed;
        httplib::detail::gzip_compressor().compress(text.data(), text.size(), true, [&](const char* data, size_t size) {
            packed.append(data, size);
            return true;
        });
        return packed;
    }

    // What lies in the system's own buffer counts as sent, so that is kept small.
    static void KeepBufferSmall(socket_t socket) {
        constexpr int size = 8 << 10;
        setsockopt(socket, SOL_SOCKET, SO_SNDBUF, &size, sizeof size);
    }

    // Runs on the worker and blocks it until the transfer is over. Exceptions become a reply with
    // status 0, so that the answer is still settled.
    static HttpFunction::Reply Fetch(const HttpAnswer& answer, const Request& request, const std::stop_token& stop) try {
        // With "://" at position 4, the slash that begins the path is sought from 7 on. If there
        // is none, the whole address goes to the client and the path becomes "/".
        const size_t host = request.address.find("://");
        const size_t path = host == std::string::npos ? host : request.address.find('/', host + 3);
        httplib::Client client(request.address.substr(0, path));
        const auto microseconds = static_cast<time_t>(request.limit * 1e6);
        client.set_connection_timeout(0, microseconds);
        client.set_read_timeout(0, microseconds);
        client.set_write_timeout(0, microseconds);
        client.set_follow_location(request.token.empty());  // a token is for the address that it was meant for
        client.set_socket_options(KeepBufferSmall);
        // Registered before the check, so that no stop falls between the two. If the stop came
        // earlier, the callback runs right here, with no connection to close yet, and the check
        // below prevents the request.
        const std::stop_callback hangsUp(stop, [&] { client.stop(); });
        if (stop.stop_requested()) return {0, "the program ends"};

        httplib::Request sent;
        sent.method = request.text ? "POST" : "GET";
        sent.path = path == std::string::npos ? "/" : request.address.substr(path);
        sent.set_header("Accept-Encoding", "gzip");
        if (!request.token.empty()) sent.set_header("Authorization", "Bearer " + request.token);
        // Counts the bytes towards the time limit. Its false makes the callbacks below end the
        // transfer.
        const auto moves = [&state = *answer.state](size_t size) {
            state.moved += static_cast<double>(size) / 1000;
            return !state.unwanted;
        };
        // Declared out here because the content provider reads from it while send() runs.
        std::string packed;
        if (request.text) {
            sent.set_header("Content-Type", "text/plain; charset=utf-8");
            sent.set_header("Content-Encoding", "gzip");
            // The length and the longer read timeout go by the packed size: a limit of 10 seconds
            // and 50,000 packed bytes give 60 seconds.
            packed = Packed(*request.text);
            // Buffers on the way may take all of it at once, and a slow line then carries it for a second each kilobyte.
            client.set_read_timeout(0, microseconds + static_cast<time_t>(packed.size()) * 1000);
            sent.content_length_ = packed.size();
            // Called again until everything is sent. Small pieces let the count grow steadily and
            // the unwanted mark be noticed soon: 2500 bytes go as 1000, 1000 and 500.
            sent.content_provider_ = [&](size_t from, size_t left, httplib::DataSink& line) {
                const size_t piece = std::min<size_t>(left, 1000);
                return line.write(packed.data() + from, piece) && moves(piece);
            };
        }
        std::string body;
        sent.content_receiver = [&](const char* data, size_t size, std::uint64_t, std::uint64_t) {
            body.append(data, size);
            return moves(size) && body.size() <= request.most;
        };
        const auto result = client.send(sent);
        // Asked before the result, since the receiver's refusal of too large a body also makes
        // send() fail, and that error wouldn't tell the reason.
        if (body.size() > request.most) return {HttpRefusal::TooLarge, "the answer is too large"};
        if (!result) return {0, httplib::to_string(result.error())};
        // The body of a failed request is not passed on; the error is just "status 404", for
        // instance.
        return {result->status, result->status / 100 == 2 ? std::move(body) : "status " + std::to_string(result->status)};
    } catch (const std::exception& failure) {
        return {0, failure.what()};
    }

    static HttpAnswer Send(Request request) {
        const HttpAnswer answer = Make();
        const auto arrived = std::make_shared<std::promise<void>>();
        Waits().push_back({answer, Frame::RealNow() + request.limit, arrived->get_future()});
        Threads::Start([answer, arrived, request = std::move(request)](std::stop_token stop) {
            // Posted before the promise is kept, so that the reply is already queued when KeepPace
            // wakes up.
            Jobs::Post([answer, reply = Fetch(answer, request, stop)] { End(answer, reply); });
            arrived->set_value();
        });
        return answer;
    }

    // Frames that are stepped by hand would use up a time limit long before any network could answer: they keep the real pace meanwhile.
    static void KeepPace() {
        if (!Frame::IsPatient()) return;
        // One end for all requests together: however many are open, a frame is held up for a tenth
        // of a second at most, and less if all have arrived.
        const auto end = std::chrono::steady_clock::now() + std::chrono::duration<double>(std::min(Frame::RealDelta(), 0.1));
        for (const Waiting& waiting : Waits()) waiting.arrival.wait_until(end);
    }

    static void CheckLimits() {
        if (!Waits().empty()) Frame::StayAwake();
        // Late answers are ended only after the list has been cleaned, because their listeners may
        // send new requests and so change Waits().
        std::vector<HttpAnswer> late;
        std::erase_if(Waits(), [&](const Waiting& waiting) {
            // A request sent at 100 with a limit of 10 may last until 110, and until 113 once 3000
            // bytes have moved. Within its time it leaves the list only when it is done.
            if (Frame::RealNow() <= waiting.until + waiting.answer.state->moved) return waiting.answer.IsDone();
            late.push_back(waiting.answer);
            return true;
        });
        for (const HttpAnswer& answer : late) {
            answer.state->unwanted = true;
            End(answer, {0, "time limit"});
        }
    }
    static inline const bool checks = Frame::Add(Frame::Stage::Input, KeepPace) && Frame::Add(Frame::Stage::Due, CheckLimits);

    static std::map<std::string, HttpFunction::Handler>& Functions() {
        // Created at the first use, because functions are added while the program's static
        // variables are being set up, in no fixed order across source files.
        static std::map<std::string, HttpFunction::Handler> functions;
        return functions;
    }

    static HttpAnswer CallBuiltIn(const std::string& function, HttpParameters parameters, std::size_t most) {
        const HttpAnswer answer = Make();
        // The token is fetched before the work goes aside and replaces any parameter of that name.
        // The map is a copy, so the caller's stays as it was.
        if (const std::string token = SignIn::Get().Token(); !token.empty()) parameters[HttpFunction::token] = token;
        Aside::Run([function, parameters = std::move(parameters)] { return HttpFunction::Answer(function, parameters); },
                   [answer, most](HttpFunction::Reply reply) {
                       // The same bound as for an answer from the network, with the same status
                       // and reason.
                       if (reply.text->size() > most) reply = {HttpRefusal::TooLarge, "the answer is too large"};
                       End(answer, std::move(reply));
                   });
        return answer;
    }
};

HttpAnswer Http::Get(const std::string& address, double limit) { return HttpWork::Send({address, limit}); }

HttpAnswer Http::Call(const std::string& function, const HttpParameters& parameters, double limit) {
    return CallAt(Settings::Get("functions"), function, parameters, limit, HttpWork::longestAnswer);
}

HttpAnswer Http::CallAt(const std::string& base, const std::string& function, const HttpParameters& parameters, double limit,
                        std::size_t most) {
    if (base.empty()) return HttpWork::CallBuiltIn(function, parameters, most);
    // The two are joined as they are, so the base must bring its own closing slash.
    HttpWork::Request request{base + function, limit, most, SignIn::Get().Token()};
    char separator = '?';
    for (const auto& [name, value] : parameters) {
        using httplib::detail::encode_query_param;
        const bool isSent = (value.size() > HttpWork::longestValue || name == HttpFunction::credential) && !request.text;
        if (isSent) request.text = value;
        // A short value gives "readFile?name=a%20b". With "files" of 3000 bytes the address ends
        // in "writeFiles?body=files", and the value itself is the text of the POST.
        request.address += separator + (isSent ? "body=" : encode_query_param(name) + '=') + encode_query_param(isSent ? name : value);
        separator = '&';
    }
    return HttpWork::Send(std::move(request));
}

// The result is always true, so that a static variable can be initialised with the call and the
// function is there from the program's start.
bool HttpFunction::Add(const std::string& name, Handler handler) {
    HttpWork::Functions()[name] = std::move(handler);
    return true;
}

HttpFunction::Handler HttpFunction::Find(const std::string& name) {
    const auto found = HttpWork::Functions().find(name);
    return found == HttpWork::Functions().end() ? nullptr : found->second;
}

HttpFunction::Reply HttpFunction::Answer(const std::string& name, const HttpParameters& parameters) {
    const Handler handler = Find(name);
    if (!handler) return {HttpRefusal::NotImplemented, "no function " + name};
    // HttpRefusal is itself a std::exception, so it has to be caught first, or its status would be
    // lost.
    try {
        return {200, handler(parameters)};
    } catch (const HttpRefusal& refusal) {
        return {refusal.status, refusal.what()};
    } catch (const std::exception&) {
        return {500, "status 500"};  // its own words may hold paths and ids
    }
}

static const bool tellsTime = HttpFunction::Add("getServerTime", [](const HttpParameters&) {
    return "{\"serverTime\": \"" + DateTime::UtcNow().ToText("yyyy-MM-ddTHH:mm:ss.fffZ") + "\"}";
});

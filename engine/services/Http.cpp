#include "services/Http.h"

#include <httplib.h>

#include <atomic>

#include "base/DateTime.h"
#include "base/Threads.h"
#include "scene/Frame.h"
#include "scene/Jobs.h"
#include "services/Settings.h"

struct HttpAnswer::State {
    bool done = false;
    int status = 0;
    std::string error, body;
    std::atomic<bool> unwanted = false;
};

bool HttpAnswer::IsDone() const { return state->done; }
bool HttpAnswer::Succeeded() const { return state->done && state->status >= 200 && state->status < 300; }
int HttpAnswer::Status() const { return state->status; }
const std::string& HttpAnswer::Error() const { return state->error; }
const std::string& HttpAnswer::Body() const { return state->body; }

struct HttpWork {
    using State = std::shared_ptr<HttpAnswer::State>;
    struct Waiting {
        State state;
        double until;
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

    static void End(const State& state, int status, std::string error, std::string body) {
        if (state->done) return;
        state->status = status;
        state->error = std::move(error);
        state->body = std::move(body);
        state->done = true;
    }

    static void Fetch(const State& state, const std::string& address, double limit, const std::stop_token& stop) {
        int status = 0;
        std::string error, body;
        try {
            const size_t host = address.find("://");
            const size_t path = host == address.npos ? address.npos : address.find('/', host + 3);
            httplib::Client client(address.substr(0, path));
            const auto microseconds = static_cast<time_t>(limit * 1e6);
            client.set_connection_timeout(0, microseconds);
            client.set_read_timeout(0, microseconds);
            client.set_write_timeout(0, microseconds);
            client.set_follow_location(true);
            const std::stop_callback hangsUp(stop, [&] { client.stop(); });
            if (stop.stop_requested()) return;
            const auto result = client.Get(path == address.npos ? "/" : address.substr(path), [&](const char* data, size_t size) {
                body.append(data, size);
                return !state->unwanted;
            });
            if (result) {
                status = result->status;
                if (status < 200 || status >= 300) error = "status " + std::to_string(status);
            } else
                error = httplib::to_string(result.error());
        } catch (const std::exception& failure) {
            error = failure.what();
        }
        Jobs::Post([=, error = std::move(error), body = std::move(body)] { End(state, status, error, body); });
    }

    static void CheckLimits() {
        std::erase_if(Waits(), [](const Waiting& waiting) {
            if (!waiting.state->done && Frame::RealNow() > waiting.until) {
                waiting.state->unwanted = true;
                End(waiting.state, 0, "time limit", "");
            }
            return waiting.state->done;
        });
    }
    static inline const bool checks = Frame::Add(Frame::Stage::Due, CheckLimits);

    static std::map<std::string, HttpFunction::Handler>& Functions() {
        static std::map<std::string, HttpFunction::Handler> functions;
        return functions;
    }
    static void Answer(const State& state, const std::string& function, const HttpParameters& parameters) {
        const auto found = Functions().find(function);
        if (found == Functions().end()) return End(state, 404, "no function " + function, "");
        try {
            End(state, 200, "", found->second(parameters));
        } catch (const std::exception& failure) {
            End(state, 500, failure.what(), "");
        }
    }
    static HttpAnswer Get(const std::string& address, double limit) {
        HttpAnswer answer = Make();
        Waits().push_back({answer.state, Frame::RealNow() + limit});
        Threads::Start([state = answer.state, address, limit](std::stop_token stop) { Fetch(state, address, limit, stop); });
        return answer;
    }
    static HttpAnswer Call(const std::string& function, const HttpParameters& parameters) {
        HttpAnswer answer = Make();
        Jobs::Post([state = answer.state, function, parameters] { Answer(state, function, parameters); });
        return answer;
    }
};

HttpAnswer Http::Get(const std::string& address, double limit) { return HttpWork::Get(address, limit); }

HttpAnswer Http::Call(const std::string& function, const HttpParameters& parameters, double limit) {
    const std::string base = Settings::Get("functions");
    if (base.empty()) return HttpWork::Call(function, parameters);
    std::string address = base + function;
    char separator = '?';
    for (const auto& [name, value] : parameters) {
        address += separator + httplib::detail::encode_query_param(name) + '=' + httplib::detail::encode_query_param(value);
        separator = '&';
    }
    return Get(address, limit);
}

bool HttpFunction::Add(const std::string& name, Handler handler) {
    HttpWork::Functions()[name] = std::move(handler);
    return true;
}

static const bool tellsTime = HttpFunction::Add("getServerTime", [](const HttpParameters&) {
    return "{\"serverTime\": \"" + DateTime::UtcNow().ToText("yyyy-MM-ddTHH:mm:ss.fffZ") + "\"}";
});

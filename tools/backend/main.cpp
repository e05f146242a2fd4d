// The game's back end (game/backend) over HTTP, for devices on this machine. It prints the line that their settings.txt needs.
#include <iostream>

#include "base/Numbers.h"
#include "base/process/Memory.h"
#include "base/time/DateTime.h"
#include "services/Http.h"
#include "services/Settings.h"
#include "services/SignIn.h"
#include "tools/backend/Connection.h"

static const char* const usage = R"(Options:
  --data DIR            the folder of its files; "cloud" if none is named
  --port N              any free one if none is named
  --time 2024-05-01T10:00:00Z    its clock, which then stands still
)";

static std::string TokenOf(const httplib::Request& request) {
    constexpr std::string_view bearer = "Bearer ";
    const std::string proof = request.get_header_value("Authorization");
    return proof.starts_with(bearer) ? proof.substr(bearer.size()) : "";
}

// Only a save is long.
static size_t LongestBody(const httplib::Request& request) {
    return request.matches[1] == "writeFiles" && !SignIn::Get().UserOf(TokenOf(request)).empty() ? Connection::most : 64 << 10;
}

static void Serve(const httplib::Request& request, const std::string& body, httplib::Response& response) {
    HttpParameters parameters(request.params.begin(), request.params.end());
    if (const auto sent = parameters.extract("body")) parameters[sent.mapped()] = body;
    parameters[HttpFunction::token] = TokenOf(request);
    const HttpFunction::Reply reply = HttpFunction::Answer(request.matches[1], parameters);
    response.status = reply.status;
    response.set_content(*reply.text, "text/plain; charset=utf-8");
}

class BackendServer : public httplib::Server {
public:
    BackendServer() {
        constexpr size_t threads = 128;  // each is busy with one connection, however slow that is
        new_task_queue = [] { return new httplib::ThreadPool(threads); };
        // The library would take in whatever else comes, however long it is.
        set_pre_routing_handler([](const auto& request, auto& response) {
            if (request.method == "GET" || request.method == "POST") return HandlerResponse::Unhandled;
            response.status = HttpRefusal::NotImplemented;
            return HandlerResponse::Handled;
        });
        const std::string anyFunction = "/(.*)";
        Get(anyFunction, [](const auto& request, auto& response) { Serve(request, "", response); });
        Post(anyFunction, [](const auto& request, auto& response, const httplib::ContentReader& read) {
            std::string body;  // unpacked
            const size_t most = LongestBody(request);
            if (read([&](const char* data, size_t size) { return body.append(data, size).size() <= most; }))
                Serve(request, body, response);
            else
                response.status = HttpRefusal::TooLarge;
        });
    }

    // Any free port if none is named.
    bool Bind(const std::string& host, int& port) {
        if (port == 0 ? (port = bind_to_any_port(host)) < 0 : !bind_to_port(host, port)) return false;
        return ::listen(svr_sock_, SOMAXCONN) == 0;  // the library lets only five wait
    }

private:
    bool process_and_close_socket(socket_t handle) override {
        Connection connection(handle);
        bool isClosed = false;
        return process_request(connection, true, isClosed, [&](httplib::Request& request) {
            connection.HeadIsRead();
            // All is sent whole: the library would hand out what lies in memory behind an answer, if it is asked for more.
            request.ranges.clear();
        });
    }
};

int main(int count, char** arguments) try {
    PrepareMemory();
    int port = 0;
    for (int i = 1; i < count; i += 2) {
        const std::string name = arguments[i];
        if (i + 1 == count) throw std::runtime_error(usage);
        if (name == "--data")
            Settings::Set("cloudFolder", arguments[i + 1]);
        else if (name == "--port")
            port = ToInt32(arguments[i + 1]);
        else if (const auto time = DateTime::ParseIso(arguments[i + 1]); name == "--time" && time)
            Clock::Set(*time);
        else
            throw std::runtime_error(usage);
    }

    BackendServer server;
    const std::string host = "127.0.0.1";
    if (!server.Bind(host, port)) throw std::runtime_error("can't listen on that port\n");
    std::cout << "functions = http://" << host << ":" << port << "/" << std::endl;
    return server.listen_after_bind() ? 0 : 1;
} catch (const std::exception& failure) {
    std::cerr << failure.what();
    return 2;
}

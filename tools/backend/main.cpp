// The game's back end (game/backend) over HTTP, for devices on this machine. It prints the line that their settings.txt needs.
#include <httplib.h>

#include <iostream>

#include "base/Numbers.h"
#include "base/time/DateTime.h"
#include "services/Http.h"
#include "services/Settings.h"

static const char* const usage = R"(Options:
  --data DIR            the folder of its files; "cloud" if none is named
  --port N              any free one if none is named
  --time 2024-05-01T10:00:00Z    its clock, which then stands still
)";

static void Serve(const httplib::Request& request, httplib::Response& response) {
    HttpParameters parameters(request.params.begin(), request.params.end());
    if (const auto sent = parameters.extract("body")) parameters[sent.mapped()] = request.body;
    constexpr std::string_view bearer = "Bearer ";
    const std::string proof = request.get_header_value("Authorization");
    parameters[HttpFunction::token] = proof.starts_with(bearer) ? proof.substr(bearer.size()) : "";

    const HttpFunction::Reply reply = HttpFunction::Answer(request.matches[1], parameters);
    response.status = reply.status;
    response.set_content(reply.text, "text/plain; charset=utf-8");
}

int main(int count, char** arguments) try {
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

    httplib::Server server;
    server.new_task_queue = [] { return new httplib::ThreadPool(1); };  // the back end answers one request at a time
    server.set_payload_max_length(16 << 20);
    server.Get(R"(/(\w+))", Serve).Post(R"(/(\w+))", Serve);
    const std::string host = "127.0.0.1";
    if (port == 0 ? (port = server.bind_to_any_port(host)) < 0 : !server.bind_to_port(host, port))
        throw std::runtime_error("can't listen on that port\n");
    std::cout << "functions = http://" << host << ":" << port << "/" << std::endl;
    return server.listen_after_bind() ? 0 : 1;
} catch (const std::exception& failure) {
    std::cerr << failure.what();
    return 2;
}

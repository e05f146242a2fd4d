// Requests to the network. They run beside the game and end on the main thread.
//
//     auto answer = Http::Call("getServerTime", {}, 10);
//     co_await answer;
//     if (answer.Succeeded()) Use(answer.Body());
//
// Cloud functions are called by name. Without an address in the settings the answerer that is built in replies, on this
// machine and in the next frame: HttpFunction::Add tells it how.
#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>

class HttpAnswer {
public:
    bool IsDone() const;
    bool Succeeded() const;  // done, with a status of 200 to 299
    int Status() const;      // 0 if nothing was reached
    const std::string& Error() const;
    const std::string& Body() const;

private:
    friend struct HttpWork;
    struct State;
    std::shared_ptr<State> state;
};

using HttpParameters = std::map<std::string, std::string>;

namespace Http {
// After the time limit (in seconds of real time) it has failed, whatever the other side does.
HttpAnswer Get(const std::string& address, double limit);
HttpAnswer Call(const std::string& function, const HttpParameters& parameters, double limit);
}  // namespace Http

struct HttpFunction {
    // Gives the body; an exception is a failure with its text.
    using Handler = std::function<std::string(const HttpParameters&)>;
    static bool Add(const std::string& name, Handler handler);
};

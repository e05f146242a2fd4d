// Requests to the network. They run beside the game and end on the main thread.
//
//     auto answer = Http::Call("getServerTime", {}, 10);
//     co_await answer;
//     if (answer.Succeeded()) Use(answer.Body());
//
// Cloud functions are called by name. Without an address in the settings the answerer that is built in replies, on this
// machine and aside from the frames (scene/Aside.h says what it may touch): HttpFunction::Add tells it how.
#pragma once
#include <functional>
#include <map>
#include <memory>
#include <stdexcept>
#include <string>

class HttpAnswer {
public:
    bool IsDone() const;
    bool Succeeded() const;  // done, with a status of 200 to 299
    int Status() const;      // 0 if nothing was reached
    const std::string& Error() const;
    const std::string& Body() const;  // empty unless it succeeded
    // Called once when it is done, however it ends, and before a routine that waits for it goes on. At once if it is done already.
    const HttpAnswer& Then(std::function<void(const HttpAnswer&)> listener) const;

private:
    friend struct HttpWork;
    struct State;
    std::shared_ptr<State> state;
};

using HttpParameters = std::map<std::string, std::string>;

namespace Http {
// It fails after so many seconds of real time without a byte. A line that moves may take longer, as long as it brings a kilobyte a
// second.
HttpAnswer Get(const std::string& address, double limit);
// The values are escaped here. One that is too long for an address, or is a credential, travels as the text of a POST, and the parameter
// "body" names it. The token of the signed-in user goes along, as the header "Authorization".
HttpAnswer Call(const std::string& function, const HttpParameters& parameters, double limit);
// The same at another address than that of the setting "functions". An answer of more than `most` bytes is a failure.
HttpAnswer CallAt(const std::string& base, const std::string& function, const HttpParameters& parameters, double limit, std::size_t most);
}  // namespace Http

// What a function raises to answer with a status of its own. Any other exception is status 500.
struct HttpRefusal : std::runtime_error {
    enum Status { BadRequest = 400, Unauthorized = 401, Forbidden = 403, NotFound = 404, TooLarge = 413, NotImplemented = 501 };
    HttpRefusal(int code, const std::string& reason) : std::runtime_error(reason), status(code) {}
    int status;
};

// The text of an answer. Copies share it, so what many are told is made once.
struct HttpText : std::shared_ptr<const std::string> {
    HttpText(std::string text) : shared_ptr(std::make_shared<const std::string>(std::move(text))) {}
    HttpText(const char* text) : HttpText(std::string(text)) {}
};

struct HttpFunction {
    // Gives the body. The caller's token, if he has one, is among the parameters.
    using Handler = std::function<HttpText(const HttpParameters&)>;
    static constexpr const char* token = "token";
    static constexpr const char* credential = "credential";  // addresses end up in logs: it is never part of one

    static bool Add(const std::string& name, Handler handler);  // in place of the one that had the name
    static Handler Find(const std::string& name);               // empty if there is none

    struct Reply {
        int status;
        HttpText text;  // the body, or the reason of a failure
    };
    static Reply Answer(const std::string& name, const HttpParameters& parameters);
};

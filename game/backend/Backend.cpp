/*
 * Checks what a request brings and registers the functions that answer it. AddFunction finds the
 * user by his token before each call, and AddChange wraps a function in the lock before handing it
 * on to AddFunction.
 */
#include "backend/Backend.h"

#include "account/cloud/CloudPaths.h"
#include "base/Numbers.h"
#include "services/SignIn.h"

const std::string& BackendRequest::Value(const std::string& key) const {
    const auto found = parameters.find(key);
    if (found == parameters.end()) throw HttpRefusal(HttpRefusal::BadRequest, "no " + key);
    return found->second;
}

// With a count of 2, "1|a|b" gives "1" and "a|b".
std::vector<std::string> BackendRequest::Fields(int count) const {
    std::vector<std::string> fields;
    std::string_view rest = Value();
    while (std::ssize(fields) < count - 1) {
        const std::size_t bar = rest.find('|');
        if (bar == rest.npos) throw HttpRefusal(HttpRefusal::BadRequest, "too few fields");
        fields.emplace_back(rest.substr(0, bar));
        rest.remove_prefix(bar + 1);
    }
    fields.emplace_back(rest);
    return fields;
}

void BackendRequest::MustBeSignedIn() const {
    if (user.empty()) throw HttpRefusal(HttpRefusal::Unauthorized, "nobody is signed in");
}

// Signing in is checked first, or a guest's empty name would match an empty id.
void BackendRequest::MustBe(const std::string& id) const {
    MustBeSignedIn();
    if (id != user) throw HttpRefusal(HttpRefusal::Forbidden, "that is another user's");
}

bool Backend::AddFunction(const std::string& name, Function function) {
    // A missing token leaves the user empty and the function still runs, so it must itself refuse
    // guests. The request only refers to the parameters and mustn't outlive the call.
    return HttpFunction::Add(name, [function = std::move(function)](const HttpParameters& parameters) {
        const auto token = parameters.find(HttpFunction::token);
        return function({parameters, token == parameters.end() ? "" : SignIn::Get().UserOf(token->second)});
    });
}

bool Backend::AddChange(const std::string& name, Function function) {
    return AddFunction(name, [function = std::move(function)](const BackendRequest& request) {
        // Held until the answer is made; the token has been looked up before.
        const auto lock = OneAtATime();
        return function(request);
    });
}

int Backend::ServerOf(const std::string& text) {
    int server = 0;
    if (!ReadNumber(text, server) || !CloudPaths::IsServer(server)) throw HttpRefusal(HttpRefusal::BadRequest, "no such server");
    return server;
}

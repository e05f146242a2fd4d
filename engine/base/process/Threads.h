// The threads beside the main one. They use statics, so all of them end before main does:
//
//     int main() {
//         const Threads::Scope threads;
#pragma once
#include <functional>
#include <stop_token>

namespace Threads {
// From the main thread. Work that may take long looks at its token.
void Start(std::function<void(std::stop_token)> work);

// Its end asks all threads to stop, and waits for them.
struct Scope {
    Scope() = default;
    Scope(const Scope&) = delete;
    Scope& operator=(const Scope&) = delete;
    ~Scope();
};
}  // namespace Threads

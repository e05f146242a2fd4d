/*
 * Keeps started threads in a list until a later Start finds them done or the Scope ends.
 */
#include "base/process/Threads.h"

#include <atomic>
#include <list>
#include <thread>

namespace Threads {

struct Running {
    std::atomic<bool> isDone = false;
    // Declared after isDone and so destroyed, which joins it, before that: the thread can still
    // set the flag.
    std::jthread thread;
};
static std::list<Running>& All() {
    static std::list<Running> all;
    return all;
}

void Start(std::function<void(std::stop_token)> work) {
    All().remove_if([](const Running& running) { return running.isDone.load(); });
    Running& running = All().emplace_back();
    running.thread = std::jthread([&running, work = std::move(work)](std::stop_token stop) {
        work(std::move(stop));
        running.isDone = true;
    });
}

Scope::~Scope() {
    // All are asked before the first is waited for, so they finish side by side.
    for (Running& running : All()) running.thread.request_stop();
    All().clear();
}

}  // namespace Threads

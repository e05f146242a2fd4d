// Work beside the frame. All of it runs on the main thread, when routines go on.
//
//     auto job = Jobs::Start([this] { rows = ReadRows(); });   // a few each frame, at most 4 ms
//     co_await job;
//     Jobs::Post([=] { Show(picture); });                      // from any thread: in the next frame
#pragma once
#include <functional>
#include <memory>

namespace Jobs {
class Job {
public:
    bool IsDone() const { return !*waiting; }

private:
    friend Job Start(std::function<void()> work);
    std::shared_ptr<bool> waiting;
};
Job Start(std::function<void()> work);
void Post(std::function<void()> work);
// Runs all that waits, whatever time it takes: a script always sees the same.
void Finish();
}  // namespace Jobs

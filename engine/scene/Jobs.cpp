/*
 * Keeps two lists of deferred work: a mutex-guarded one that any thread fills through Post, and a
 * queue of jobs that only the main thread may touch. The Due stage empties the first and then
 * takes jobs from the second until its time is spent, or calls Finish in patient mode.
 */
#include "scene/Jobs.h"

#include <mutex>

#include "base/Guard.h"
#include "scene/Frame.h"

namespace Jobs {

struct Waiting {
    std::function<void()> work;
    std::shared_ptr<bool> waiting;
};
static std::deque<Waiting>& Queue() {
    static std::deque<Waiting> queue;
    return queue;
}
static std::mutex lock;
static std::vector<std::function<void()>>& Posted() {
    static std::vector<std::function<void()>> posted;
    return posted;
}

static void RunPosted() {
    // Swapping under the lock and running outside it lets posted work call Post again without a
    // deadlock; that new work waits for the next round.
    std::vector<std::function<void()>> now;
    {
        const std::lock_guard guard(lock);
        now.swap(Posted());
    }
    for (const auto& work : now) Guard("posted work", work);
}
static void RunNext() {
    // The job leaves the queue before it runs, so its work may call Start. The flag shared with
    // the Job handle clears only afterwards.
    const Waiting job = std::move(Queue().front());
    Queue().pop_front();
    Guard("job", job.work);
    *job.waiting = false;
}

static const bool runs = Frame::Add(Frame::Stage::Due, [] {
    if (Frame::IsPatient()) return Finish();
    RunPosted();
    const auto until = std::chrono::steady_clock::now() + std::chrono::milliseconds(4);
    while (!Queue().empty()) {  // at least one, however busy the device is
        RunNext();
        if (std::chrono::steady_clock::now() >= until) break;
    }
});

void Post(std::function<void()> work) {
    const std::lock_guard guard(lock);
    Posted().push_back(std::move(work));
}
Job Start(std::function<void()> work) {
    Job job;
    job.waiting = std::make_shared<bool>(true);
    Queue().push_back({std::move(work), job.waiting});
    return job;
}
// Also runs jobs that jobs start, but what they post stays for the next round.
void Finish() {
    RunPosted();
    while (!Queue().empty()) RunNext();
}

}  // namespace Jobs

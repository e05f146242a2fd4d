/*
 * Runs work on one background thread and its ending on the main thread, by way of Jobs::Post. Add
 * fills two queues in the same order, works under the mutex and endings without it, so the front
 * ending belongs to the work that finished first.
 */
#include "scene/Aside.h"

#include <condition_variable>
#include <mutex>

#include "base/process/Threads.h"
#include "scene/Frame.h"
#include "scene/Jobs.h"

namespace {
class AsideThread {
public:
    AsideThread() {
        Threads::Start([this](std::stop_token stop) { Work(stop); });
    }
    void Add(std::function<void()> work, std::function<void()> done) {
        endings.push_back(std::move(done));
        const std::lock_guard lock(mutex);
        works.push_back(std::move(work));
        wake.notify_one();
    }

private:
    std::function<void()> Next(const std::stop_token& stop) {
        std::unique_lock lock(mutex);
        // An empty function means stop, and ends the loop in Work.
        if (!wake.wait(lock, stop, [this] { return !works.empty(); }) || stop.stop_requested()) return {};
        auto work = std::move(works.front());
        works.pop_front();
        return work;
    }
    void Work(const std::stop_token& stop) {
        while (const auto work = Next(stop)) {
            std::exception_ptr failure;
            try {
                work();
            } catch (...) {
                failure = std::current_exception();
            }
            Jobs::Post([this, failure] { End(failure); });
        }
    }
    void End(const std::exception_ptr& failure) {
        const auto done = std::move(endings.front());
        // Removed before the rethrow; otherwise the next work would get the ending of the failed
        // one.
        endings.pop_front();
        if (failure) std::rethrow_exception(failure);
        done();
    }

    std::mutex mutex;
    std::condition_variable_any wake;
    std::deque<std::function<void()>> works;
    std::deque<std::function<void()>> endings;  // they may hold objects, so they never leave the main thread
};
}  // namespace

void Aside::Start(std::function<void()> work, std::function<void()> done) {
    // Here work and ending run in one posted job, without the thread.
    if (Frame::IsPatient()) return Jobs::Post([work = std::move(work), done = std::move(done)] { work(), done(); });
    Frame::StayAwake();
    // Not deleted, because the thread and posted jobs keep using its `this`.
    static auto& thread = *new AsideThread;
    thread.Add(std::move(work), std::move(done));
}

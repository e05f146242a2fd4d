/*
 * Turns the exception being handled into a log line, and counts it both in total and per distinct
 * line, so that a failure repeated over and over doesn't flood the log.
 */
#include "base/Guard.h"

#include <atomic>
#include <mutex>

#include "base/Failures.h"
#include "base/Log.h"

static std::atomic<long> failures = 0;
long CountOfFailures() { return failures; }

void LogFailure(std::string_view where) {
    failures++;
    std::string what = "unknown failure";
    try {
        // Throws the caller's exception again to get at its message. Outside a catch block this
        // would end the program.
        throw;
    } catch (const std::exception& error) {
        what = error.what();
    } catch (...) {
    }
    static std::mutex mutex;  // the back end fails on many threads
    const std::lock_guard lock(mutex);
    static std::map<std::string, int> counts;
    const std::string line = std::string(where) + ": " + what;
    const int count = ++counts[line];
    if (count == 1) Log::Error(line);
    if (count == 10 || count == 100 || count == 1000) Log::Error(line + " (" + std::to_string(count) + " times)");
}

#include "base/Log.h"

#include <cstdio>
#include <ctime>
#include <mutex>

namespace Log {
static std::mutex mutex;  // pictures are made on other threads
// Lasts until the very end: some threads write then.
struct Kept {
    std::string firstError, early;  // the lines until there is a file
    std::FILE* file = nullptr;
};
static Kept& All() {
    static auto& all = *new Kept;
    return all;
}

static void Line(const char* level, std::string_view text) {
    std::fprintf(stderr, "%s%.*s\n", level, static_cast<int>(text.size()), text.data());
    const std::time_t now = std::time(nullptr);
    std::tm parts{};
    char time[32];
    std::strftime(time, sizeof time, "%F %TZ ", gmtime_r(&now, &parts));
    const std::string line = std::string(time).append(level).append(text) += '\n';
    constexpr std::size_t most = 1 << 16;  // nobody may ever ask for them
    const std::lock_guard lock(mutex);
    if (All().file)
        std::fputs(line.c_str(), All().file);
    else if (All().early.size() < most)
        All().early += line;
}
void Info(std::string_view text) { Line("", text); }
void Warning(std::string_view text) { Line("warning: ", text); }

void Error(std::string_view text) {
    Line("error: ", text);
    const std::lock_guard lock(mutex);
    if (All().firstError.empty()) All().firstError = text;
}

std::string FirstError() {
    const std::lock_guard lock(mutex);
    return All().firstError;
}

void KeepIn(const std::filesystem::path& folder) {
    const std::lock_guard lock(mutex);
    const std::filesystem::path file = folder / "log.txt";
    std::error_code none;  // the first run has nothing to keep
    std::filesystem::rename(file, folder / "log.last.txt", none);
    All().file = std::fopen(file.c_str(), "we");
    if (!All().file) return;
    std::setvbuf(All().file, nullptr, _IOLBF, BUFSIZ);  // a crash loses nothing
    std::fputs(std::exchange(All().early, {}).c_str(), All().file);
}
}  // namespace Log

#include "base/Log.h"

#include <cstdio>
#include <mutex>

namespace Log {
static void Line(const char* level, std::string_view text) {
    std::fprintf(stderr, "%s%.*s\n", level, static_cast<int>(text.size()), text.data());
}
void Info(std::string_view text) { Line("", text); }
void Warning(std::string_view text) { Line("warning: ", text); }

static std::mutex mutex;  // pictures are made on other threads
static std::string& First() {
    static auto& first = *new std::string;
    return first;
}

void Error(std::string_view text) {
    Line("error: ", text);
    const std::lock_guard lock(mutex);
    if (First().empty()) First() = text;
}

std::string FirstError() {
    const std::lock_guard lock(mutex);
    return First();
}
}  // namespace Log

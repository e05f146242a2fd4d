#include "base/Log.h"

#include <cstdio>

namespace Log {
static void Line(const char* level, std::string_view text) {
    std::fprintf(stderr, "%s%.*s\n", level, static_cast<int>(text.size()), text.data());
}
void Info(std::string_view text) { Line("", text); }
void Warning(std::string_view text) { Line("warning: ", text); }
void Error(std::string_view text) { Line("error: ", text); }
}  // namespace Log

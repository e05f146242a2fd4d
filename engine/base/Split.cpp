/*
 * Cuts texts into parts and counts lines. Split and Words differ only in the finder that they hand
 * to PartsOf, which trims the parts, drops the empty ones and copies the rest.
 */
#include "base/Split.h"

static constexpr std::string_view blanks = " \t\r\n";

std::string_view Trimmed(std::string_view text) {
    const std::size_t from = std::min(text.find_first_not_of(blanks), text.size());
    // With blanks only, npos + 1 wraps to 0 and the length becomes huge or 0, but from is then the
    // end, so the result is empty.
    return text.substr(from, text.find_last_not_of(blanks) + 1 - from);
}

// `find` gives the end of a part, or npos.
template <class Find>
static std::vector<std::string> PartsOf(std::string_view text, const Find& find) {
    std::vector<std::string> parts;
    while (!text.empty()) {
        const std::size_t end = std::min(find(text), text.size());
        if (const std::string_view part = Trimmed(text.substr(0, end)); !part.empty()) parts.emplace_back(part);
        // The last part has no separator behind it, so end + 1 would lie past the text.
        text.remove_prefix(std::min(end + 1, text.size()));
    }
    return parts;
}
std::vector<std::string> Split(std::string_view text, char separator) {
    return PartsOf(text, [separator](std::string_view rest) { return rest.find(separator); });
}
std::vector<std::string> Words(std::string_view text) {
    return PartsOf(text, [](std::string_view rest) { return rest.find_first_of(blanks); });
}

int LineOf(std::string_view text, std::ptrdiff_t offset) {
    return 1 + static_cast<int>(std::count(text.begin(), text.begin() + std::clamp<std::ptrdiff_t>(offset, 0, std::ssize(text)), '\n'));
}
std::string Where(std::string_view file, int line) { return std::string(file) + ":" + std::to_string(line) + ": "; }

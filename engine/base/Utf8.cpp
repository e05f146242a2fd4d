/*
 * Measures UTF-8 in UTF-16 units byte by byte: a character's first byte carries all its units, the
 * following ones count 0.
 */
#include "base/Utf8.h"

static bool Begins(char byte) { return (byte & 0xC0) != 0x80; }
static size_t Units(char byte) { return !Begins(byte) ? 0 : (byte & 0xF8) == 0xF0 ? 2 : 1; }

size_t Utf16Length(std::string_view text) {
    size_t units = 0;
    for (const char byte : text) units += Units(byte);
    return units;
}

std::string CutToUtf16(std::string_view text, size_t units) {
    size_t used = 0, end = 0;
    // Only a first byte can exceed the limit, so the cut falls between characters.
    for (; end < text.size(); ++end)
        if ((used += Units(text[end])) > units) break;
    return std::string(text.substr(0, end));
}

void RemoveLastCharacter(std::string& text) {
    while (!text.empty() && !Begins(text.back())) text.pop_back();
    if (!text.empty()) text.pop_back();
}

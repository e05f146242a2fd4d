// What is shown of a text: without its mark-up, and with marks that keep the numbers of an Arabic one as they are written.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "base/Geometry.h"

struct TextContent {
    std::string text;
    struct Span {
        size_t from, to;
        Color color;
    };
    std::vector<Span> spans;
    bool rightToLeft = false;

    static TextContent Read(std::string_view source, bool markup, bool joinsWords);

    // Japanese and Korean may be broken after any letter, but read better in whole words: `joinsWords` puts this mark between their
    // letters.
    static constexpr uint32_t wordJoiner = 0x2060;
    static bool AreOneWord(uint32_t first, uint32_t second);
    static bool AreLetters(uint32_t first, uint32_t second);  // of a script that is never broken within a word
};

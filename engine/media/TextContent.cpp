/*
 * Turns source text into what is laid out: plain text, coloured spans and a flag for right to
 * left. Read goes through the source once; it takes out colour tags, drops broken UTF-8, sets
 * numbers amid Arabic apart and can put word joiners between letters that AreOneWord holds
 * together. Spans count bytes of the finished text, so these added marks are included in them.
 */
#include "media/TextContent.h"

#include <glib.h>

#include "ui/layout/Theme.h"

namespace {
bool IsArabic(gunichar letter) { return g_unichar_isalpha(letter) && g_unichar_get_script(letter) == G_UNICODE_SCRIPT_ARABIC; }

// "<color=>" and colours that nobody knows change nothing.
std::optional<Color> ReadColor(std::string_view text) {
    try {
        return Theme::ReadColor(text);
    } catch (const std::exception&) {
        return {};
    }
}

// How long the number at the start is, with its sign, its separators and its per cent sign: "+4", "4-4-2", "12/20", "1,200", "5%".
size_t NumberLength(std::string_view text) {
    const auto isDigit = [&](size_t at) { return at < text.size() && g_ascii_isdigit(text[at]); };
    size_t end = text.starts_with('+') || text.starts_with('-') ? 1 : 0;
    if (!isDigit(end)) return 0;
    while (isDigit(end) || (isDigit(end + 1) && std::strchr(".,:/-", text[end]))) ++end;
    // A separator counts only with a digit behind it: "1,200." gives 5, without the full stop.
    return end + (text.substr(end).starts_with('%') ? 1 : 0);
}

// What stands between the marks U+2068 and U+2069, such as a name, doesn't count.
bool HasArabic(std::string_view text) {
    bool isSetApart = false;
    for (size_t at = 0; at < text.size(); ++at) {
        // Steps by bytes. One from the middle of a letter isn't valid as a start and yields a
        // value above the range, which is passed over.
        const gunichar letter = g_utf8_get_char_validated(&text[at], gssize(text.size() - at));
        if (letter == 0x2068 || letter == 0x2069) isSetApart = letter == 0x2068;
        if (!isSetApart && letter < 0x110000 && IsArabic(letter)) return true;
    }
    return false;
}
}  // namespace

// A Japanese word ends with its hiragana.
bool TextContent::AreOneWord(uint32_t first, uint32_t second) {
    if (!g_unichar_iswide(first) && !g_unichar_iswide(second)) return false;
    if (!g_unichar_isalnum(first) || !g_unichar_isalnum(second)) return false;
    const auto isHiragana = [](gunichar letter) { return g_unichar_get_script(letter) == G_UNICODE_SCRIPT_HIRAGANA; };
    // Kanji followed by hiragana stays together, while hiragana followed by kanji may be parted.
    return !isHiragana(first) || isHiragana(second);
}

bool TextContent::AreLetters(uint32_t first, uint32_t second) {
    const auto isLetter = [](gunichar letter) { return g_unichar_isalnum(letter) && !g_unichar_iswide(letter); };
    return isLetter(first) && isLetter(second);
}

TextContent TextContent::Read(std::string_view source, bool markup, bool joinsWords) {
    TextContent content;
    gunichar before = ' ';
    std::vector<std::pair<size_t, std::optional<Color>>> open;
    content.rightToLeft = HasArabic(source);
    bool amidArabic = content.rightToLeft;  // a number after a Latin name is a part of that
    const auto close = [&] {
        const auto [from, color] = open.back();
        open.pop_back();
        // An outer colour closes after those within it, so inserting at the front puts it before
        // them: 0 to 3 stands before 1 to 2. Empty spans are left out.
        if (color && content.text.size() > from) content.spans.insert(content.spans.begin(), {from, content.text.size(), *color});
    };
    for (size_t at = 0; at < source.size();) {
        if (markup && source[at] == '<') {
            const std::string_view rest = source.substr(at);
            const size_t end = rest.find('>');
            if (rest.starts_with("<color=") && end != rest.npos) {
                // An unknown colour is pushed too, as none, so that its closing tag doesn't end
                // the one around it.
                open.emplace_back(content.text.size(), ReadColor(rest.substr(7, end - 7)));
                at += end + 1;
                continue;
            }
            if (rest.starts_with("</color>")) {
                if (!open.empty()) close();
                at += 8;
                continue;
            }
        }
        // The marks isolate the number from left to right, so that "4-4-2" keeps its order amid
        // Arabic. Only letters change amidArabic; blanks and signs leave it as it was.
        if (const size_t number = amidArabic ? NumberLength(source.substr(at)) : 0) {
            content.text.append("\u2066").append(source.substr(at, number)).append("\u2069");
            at += number;
            continue;
        }
        const char* here = source.data() + at;
        const gunichar letter = g_utf8_get_char_validated(here, gssize(source.size() - at));
        // GLib reports broken or cut-off bytes as values above the range of Unicode. Going on by
        // one byte finds the next whole letter.
        if (letter >= 0x110000 || letter == 0) {  // not a letter: skipped
            ++at;
            continue;
        }
        const auto length = size_t(g_utf8_skip[static_cast<unsigned char>(*here)]);
        if (g_unichar_isalpha(letter)) amidArabic = IsArabic(letter);
        // U+2060 forbids a line break here. `before` starts as a blank, so nothing is joined to
        // the front of the first letter.
        if (joinsWords && AreOneWord(std::exchange(before, letter), letter)) content.text.append("\u2060");
        content.text.append(here, length);
        at += length;
    }
    while (!open.empty()) close();
    return content;
}

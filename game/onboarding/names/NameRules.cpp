/*
 * Measures, tidies and shortens names given as UTF-8. Lengths of names count UTF-16 units, while
 * the tidying and the short name go byte by byte, which works because no byte inside a longer
 * character looks like a Latin letter or the start of a blank.
 */
#include "onboarding/names/NameRules.h"

#include "base/Utf8.h"

namespace NameRules {

static constexpr std::size_t shortLength = 3;

bool IsStringValid(std::string_view name) {
    const std::size_t length = Utf16Length(name);
    return length >= 4 && length <= 15;
}

// In bytes; 0 if the text begins with something else. Japanese and Korean keyboards have a space of their own.
static std::size_t BlankAtStart(std::string_view text) {
    static constexpr std::string_view blanks[]{" ",      "\t",     "\n",     "\v",     "\f",     "\r",     "\u0085", "\u00a0", "\u1680",
                                               "\u2000", "\u2001", "\u2002", "\u2003", "\u2004", "\u2005", "\u2006", "\u2007", "\u2008",
                                               "\u2009", "\u200a", "\u2028", "\u2029", "\u202f", "\u205f", "\u3000"};
    const auto found = std::ranges::find_if(blanks, [&](std::string_view blank) { return text.starts_with(blank); });
    return found == std::end(blanks) ? 0 : found->size();
}

std::string Normalised(std::string_view name) {
    std::string result;
    for (bool afterBlank = false; !name.empty();) {
        const std::size_t blank = BlankAtStart(name);
        if (blank == 0) {
            // The space is written only when the next character comes, so blanks at the end add
            // nothing, and none is written before the first: " Tom  Ashby " gives "Tom Ashby".
            if (afterBlank && !result.empty()) result += ' ';
            result += name.front();
        }
        afterBlank = blank > 0;
        name.remove_prefix(std::max<std::size_t>(blank, 1));
    }
    return result;
}

// "Tom" with four blanks has 7 units as typed but 3 when tidied, and fails; 14 letters with two
// blanks after them fail as typed, with 16.
bool IsValid(std::string_view typed) { return IsStringValid(typed) && IsStringValid(Normalised(typed)); }

static bool IsLatinCharacter(char c) { return (c >= 'A' && c <= 'Z') || (c >= 'a' && c <= 'z'); }

std::string ShortName(std::string_view typed) {
    std::string letters;
    std::ranges::copy_if(typed, std::back_inserter(letters), IsLatinCharacter);
    return letters.substr(0, shortLength);
}

// The size is in bytes: a single kana has three as well, and only the letter test turns it away.
bool IsShortNameValid(std::string_view name) { return name.size() == shortLength && std::ranges::all_of(name, IsLatinCharacter); }

}  // namespace NameRules

/*
 * Tells whether a shown text is a given English one in the selected language, and whether it still
 * shows English. Means collects the accepted forms once: Fits matches the English against keys
 * with gaps, PieceByPiece translates the keys inside it, and WithNumbers rewrites its figures.
 * IsUntranslated compares the text and its words with those of the language's column. Both keep
 * their sets for the whole run, so a language table that changed later wouldn't be noticed.
 */
#include "ui/Wording.h"

#include "base/Figures.h"
#include "base/Numbers.h"
#include "base/Split.h"
#include "base/Texts.h"

namespace Wording {

using Words = std::set<std::string>;

// Bytes from 0x80 up are parts of UTF-8 characters, so a word with accents isn't torn apart.
static bool IsLetter(char c) { return std::isalpha(static_cast<unsigned char>(c)) || (c & 0x80); }

// PieceByPiece takes the first key that fits, so "Level up" has to come before "Level".
static const std::vector<std::string>& LongestKeysFirst() {
    static const auto keys = [] {
        auto all = Texts::Keys();
        std::ranges::sort(all, [](const auto& a, const auto& b) { return a.size() != b.size() ? a.size() > b.size() : a < b; });
        return all;
    }();
    return keys;
}

// Finds what stands in the gaps of the key.
static bool Fits(std::string_view key, std::string_view text, std::vector<std::string>& values) {
    // A gap is a brace and one digit, as in "{0}". Without one, the rest of the key must equal the
    // rest of the text.
    const size_t gap = key.find('{');
    if (gap == key.npos || gap + 2 >= key.size() || !std::isdigit(static_cast<unsigned char>(key[gap + 1]))) return key == text;
    if (!text.starts_with(key.substr(0, gap))) return false;
    // "{0?goal|goals}" fits if one of its forms stands there. The form chosen isn't put into
    // `values`.
    if (const size_t end = key.find('}', gap); key[gap + 2] == '?' && end != key.npos)
        return std::ranges::any_of(Split(key.substr(gap + 3, end - gap - 3), '|'), [&](const std::string& form) {
            return text.substr(gap).starts_with(form) && Fits(key.substr(end + 1), text.substr(gap + form.size()), values);
        });
    // A gap takes at least one character and grows until the rest fits. "Level {0}" on "Level 12"
    // tries "1", is left with "2", and then takes "12". Values are written only on the way back
    // from a full match, so failed tries leave nothing behind.
    for (size_t end = gap + 1; end <= text.size(); ++end)
        if (Fits(key.substr(gap + 3), text.substr(end), values)) {
            values.at(key[gap + 1] - '0') = text.substr(gap, end - gap);
            return true;
        }
    return false;
}

// For a label that stands with its value: every key in it is translated where it stands.
static std::string PieceByPiece(const std::string& english) {
    std::string result;
    for (size_t at = 0; at < english.size();) {
        const auto startsHere = [&](const std::string& key) {
            // "Win" isn't found in "Winner": a key that ends in a letter can't be followed by one.
            // At the end of the text the index meets the closing zero, which is no letter.
            return english.compare(at, key.size(), key) == 0 && !(IsLetter(key.back()) && IsLetter(english[at + key.size()]));
        };
        const auto& keys = LongestKeysFirst();
        const auto key = at > 0 && IsLetter(english[at - 1]) ? keys.end() : std::ranges::find_if(keys, startsHere);
        // Where no key starts, one byte is copied. After a key, reading goes on behind it, so a
        // translation isn't translated again.
        result += key == keys.end() ? english.substr(at, 1) : Texts::Find(*key);
        at += key == keys.end() ? 1 : key->size();
    }
    return result;
}

// The same text with its numbers as the selected language writes them: "1,582" and "3.5%".
static std::string WithNumbers(const std::string& english) {
    const auto isDigit = [&](size_t at) { return at < english.size() && std::isdigit(static_cast<unsigned char>(english[at])); };
    // The separators are cut out of sample numbers: "1,000" without its first and last three
    // characters leaves ",", and "0.5" leaves ".". A language that writes "1000" gives an empty
    // one.
    const std::string thousand = N0(1000), half = Decimal(0.5, 1);
    const std::string comma = thousand.substr(1, thousand.size() - 4), point = half.substr(1, half.size() - 2);
    std::string result, number;
    for (size_t at = 0; at < english.size(); ++at) {
        const char letter = english[at];
        // A comma or point belongs to a number only between digits; the one in "Level 5." ends it.
        const bool isInside = !number.empty() && isDigit(at + 1);
        if (isDigit(at))
            number += letter;
        else if (isInside && (letter == ',' || letter == '.'))
            number += letter == ',' ? comma : point;
        else {
            result += letter == '%' && !number.empty() ? Percent(number) : number + letter;
            number.clear();
        }
    }
    return result + number;
}

static Words Translations(const std::string& english) {
    Words found{english, PieceByPiece(english)};
    for (const std::string& key : LongestKeysFirst()) {
        // Ten, because a gap is numbered by a single digit.
        std::vector<std::string> values(10);
        if (key.find('{') == key.npos || !Fits(key, english, values)) continue;
        found.insert(Texts::Format(key, values));
        // Values that aren't keys themselves are tried both as they stand and translated piece by
        // piece.
        for (const bool whole : {true, false}) {
            std::vector<std::string> translated = values;
            for (std::string& value : translated) value = Texts::Has(value) ? Texts::Find(value) : whole ? value : PieceByPiece(value);
            found.insert(Texts::Format(key, translated));
        }
    }
    Words numbered;
    for (const std::string& text : found) numbered.insert(WithNumbers(text));
    found.merge(numbered);
    return found;
}

bool Means(const std::string& shown, const std::string& english) {
    if (shown == english) return true;
    if (shown.empty()) return false;
    // The language is part of the key, so switching it doesn't bring back sets of another one.
    static std::map<std::pair<int, std::string>, Words> known;
    const auto [entry, isNew] = known.try_emplace({Texts::Language(), english});
    if (isNew) entry->second = Translations(english);
    return entry->second.contains(shown);
}

static std::vector<std::string> WordsOf(const std::string& text) {
    // The last entry may be empty: "Top 5" gives "Top" and "", because the space opens a new word
    // that gets no letters.
    std::vector<std::string> words(1);
    for (size_t at = 0; at < text.size(); ++at) {
        // Jumps to the end of a colour tag, so its name isn't read as a word; a tag that isn't
        // closed swallows the rest.
        if (text.compare(at, 7, "<color=") == 0 || text.compare(at, 8, "</color>") == 0) at = std::min(text.find('>', at), text.size());
        if (IsLetter(text[at]))
            words.back() += text[at];
        else if (!words.back().empty())
            words.emplace_back();
    }
    return words;
}

// All that the selected language's column holds: its texts, and their words.
static const Words& Spoken() {
    static std::map<int, Words> spoken;
    const auto [entry, isNew] = spoken.try_emplace(Texts::Language());
    if (isNew)
        for (const std::string& key : LongestKeysFirst()) {
            entry->second.insert(Texts::Find(key));
            for (std::string& word : WordsOf(Texts::Find(key))) entry->second.insert(std::move(word));
        }
    return entry->second;
}

bool IsUntranslated(const std::string& shown) {
    const auto isSmall = [](char c) { return c >= 'a' && c <= 'z'; };
    // Figures, capitals alone and scripts without Latin letters have no a to z and never count as
    // untranslated.
    if (std::ranges::none_of(shown, isSmall) || Spoken().contains(shown)) return false;
    if (Texts::Has(shown) || Texts::HadNoRow(shown)) return true;
    // Names begin with a capital.
    static const Words english = [] {
        Words all;
        for (const std::string& key : LongestKeysFirst())
            for (std::string& word : WordsOf(key)) all.insert(std::move(word));
        return all;
    }();
    // Words of up to three bytes are let through, as are those that the language's column has too.
    // In English itself this test finds nothing.
    return std::ranges::any_of(WordsOf(shown), [&](const std::string& word) {
        return Texts::Code() != "en" && word.size() > 3 && isSmall(word[0]) && english.contains(word) && !Spoken().contains(word);
    });
}

}  // namespace Wording

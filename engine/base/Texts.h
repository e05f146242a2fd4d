// The language table: every text that a player reads, by its English form.
//
// Its files are assets/texts/*.tsv, one for each subsystem. The first line names the languages, each other line is one
// text in all of them, parted by tabs, with \n for a line break:
//
//     en    ar    fr    pt    es    tr    vi    ja    ko
//     Level المستوى    Niveau    Nível    Nivel    Seviye    Cấp    レベル    레벨
//
// A key that stands twice is an error, also in two files. Where English players read something else than the key, english.slips has the
// key, a tab, and their text: some keys are older than today's words, some say which of two meanings a word has.
#pragma once
#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "base/Event.h"

namespace Texts {
// A language is its place in this list, also where it is stored.
constexpr std::array<std::string_view, 9> languages{"ar", "en", "fr", "pt", "es", "tr", "vi", "ja", "ko"};
int Language();
void Select(int language);  // a place outside the list changes nothing
std::string_view Code();    // of the selected language
extern Event<> onChange;

// The text in the selected language as it stands, also "{0}"; the key itself where there is none.
std::string Find(const std::string& key);
// The same with "{0}", "{1}" ... filled in: Format("Level {0}", 5).
std::string Format(const std::string& key, const std::vector<std::string>& values);
template <class... Values>
std::string Format(const std::string& key, const Values&... values) {
    const auto written = []<class T>(const T& value) {
        if constexpr (std::is_integral_v<T>)
            return std::to_string(value);
        else
            return std::string(value);
    };
    return Format(key, std::vector<std::string>{written(values)...});
}
// Was this the answer to a key that the table lacks?
bool HadNoRow(const std::string& text);
// Every English text of the table.
std::vector<std::string> Keys();
bool Has(const std::string& key);
// The table is read by the first question; false if there is none.
bool IsReady();

// What is wrong in the files, with file and line.
const std::vector<std::string>& Problems();
}  // namespace Texts

/*
 * Looks texts up by their English form in a table that is read from the .tsv files at the first
 * question and stays as it is from then on. Reading fills the rows, then the slips replace English
 * cells, then the problems are logged. Find takes the selected language's cell, or the key itself
 * where there is no row. Format works on what Find gives: first it chooses plural forms, which may
 * write new gaps, then it fills the gaps.
 */
#include "base/Texts.h"

#include <sstream>

#include "base/Assets.h"
#include "base/Log.h"
#include "base/Split.h"

namespace Texts {

static constexpr int english = 1;

using Row = std::array<std::string, languages.size()>;
struct Table {
    // By the text in the file's first column. The cells of a row stand in the order of languages,
    // whatever the order in the file.
    std::unordered_map<std::string, Row> rows;
    std::vector<std::string> problems;

    // Keeps empty cells, unlike Split, so that the columns stay in place: a tab at the end still
    // gives a last, empty cell. Even an empty line gives one, so cells[0] is there for every
    // caller.
    static std::vector<std::string> Cells(std::string_view line) {
        std::vector<std::string> cells;
        cells.reserve(languages.size());
        for (size_t from = 0; from <= line.size();) {
            const size_t end = std::min(line.find('\t', from), line.size());
            std::string& cell = cells.emplace_back(line.substr(from, end - from));
            for (size_t at = 0; (at = cell.find("\\n", at)) != cell.npos;) cell.replace(at, 2, "\n");
            from = end + 1;
        }
        return cells;
    }

    void Read(const std::filesystem::path& file) {
        const std::string whole = Assets::Read(file).value_or("");
        std::string_view rest = whole;
        // Where each column of this file goes in a Row: the first column, en, goes to 1. Empty
        // until the line with the languages is read.
        std::vector<size_t> places;
        for (int number = 1; !rest.empty(); ++number) {
            const std::string_view line = rest.substr(0, rest.find('\n'));
            rest.remove_prefix(std::min(rest.size(), line.size() + 1));
            const auto complain = [&](const std::string& what) {
                problems.push_back(file.filename().string() + ":" + std::to_string(number) + ": " + what);
            };
            if (line.empty()) continue;
            std::vector<std::string> cells = Cells(line);
            if (places.empty()) {
                // An unknown code gets the place 9, one past the list, and a repeated one makes
                // the set below smaller. Either fails the check, and the rest of the file is left
                // unread.
                for (const std::string& code : cells)
                    places.push_back(static_cast<size_t>(std::find(languages.begin(), languages.end(), code) - languages.begin()));
                const std::set<size_t> all(places.begin(), places.end());
                if (places.size() != languages.size() || all.size() != languages.size() || all.contains(languages.size()) ||
                    cells[0] != "en")
                    return complain("the first line names all languages, English first");
                continue;
            }
            if (cells.size() != places.size() || std::find(cells.begin(), cells.end(), "") != cells.end()) {
                complain("'" + cells[0] + "' needs " + std::to_string(places.size()) + " texts");
                continue;
            }
            const auto [row, isNew] = rows.try_emplace(cells[0]);
            if (!isNew) complain("'" + cells[0] + "' stands there twice");
            // Of two rows with one key the first stays. The cells are moved out last, because the
            // messages above still name cells[0].
            for (size_t i = 0; isNew && i < cells.size(); ++i) row->second[places[i]] = std::move(cells[i]);
        }
    }

    // Runs after all tables are read, since a slip needs its row. It changes the English cell and
    // leaves the key, so lookups go on with the old words.
    void MendEnglish() {
        std::istringstream slips(Assets::Read(Assets::Folder() / "texts/english.slips").value_or(""));
        for (std::string line; std::getline(slips, line);) {
            const std::vector<std::string> cells = Cells(line);
            if (const auto row = rows.find(cells[0]); row != rows.end() && cells.size() == 2)
                row->second[english] = cells[1];
            else
                problems.push_back("english.slips: '" + cells[0] + "' needs a row in the table, and its English after a tab");
        }
    }

    Table() {
        std::error_code none;
        // Sorted, because a directory has no fixed order: which of two equal keys counts as the
        // second is then the same in each run.
        std::set<std::filesystem::path> files;
        for (const auto& entry : std::filesystem::directory_iterator(Assets::Folder() / "texts", none))
            if (entry.path().extension() == ".tsv") files.insert(entry.path());
        for (const auto& file : files) Read(file);
        MendEnglish();
        for (const std::string& problem : problems) Log::Error(problem);
    }
};
static const Table& All() {
    static const Table table;
    return table;
}

static int selected = english;
// Holds the keys that Find missed and also the finished texts that Format made of such keys, so
// that HadNoRow recognizes both.
static std::set<std::string> withoutRow;
Event<> onChange;

int Language() { return selected; }
std::string_view Code() { return languages.at(selected); }
void Select(int language) {
    if (language == selected || language < 0 || language >= static_cast<int>(languages.size())) return;
    // Set before the event, so that listeners already read the new language.
    selected = language;
    onChange.Raise();
}

std::string Find(const std::string& key) {
    const auto found = All().rows.find(key);
    return found == All().rows.end() ? *withoutRow.insert(key).first : found->second.at(selected);
}

// Two forms are for one (in French also for none) and for any other number. Arabic has five: one, two, 3 to 10, 11 to 99 and the rest,
// where only the last two digits count beyond a hundred.
static size_t FormOf(std::string number, size_t forms) {
    if (number == "1" || (number == "0" && Code() == "fr")) return 0;
    if (forms != 5) return forms - 1;
    if (number == "2") return 1;
    // The zero in front gives even one digit a second: "5" is read as "05", which is form 2. "111"
    // is read as 11, form 3, and "100" as 0, form 4.
    number.insert(0, "0");
    const int rest = std::atoi(number.c_str() + number.size() - std::min<size_t>(2, number.size()));
    return rest > 10 ? 3 : rest > 2 ? 2 : 4;
}

// "{0?day|days}" is the form that goes with value 0. A "#" in it stands for the value: Arabic says "two days" in one word.
static std::string WithPlurals(std::string text, const std::vector<std::string>& values) {
    for (size_t number = 0; number < values.size(); ++number) {
        const std::string mark = "{" + std::to_string(number) + "?";
        for (size_t at = 0; (at = text.find(mark, at)) != text.npos;) {
            const size_t first = at + mark.size(), end = text.find('}', first);
            if (end == text.npos) break;
            const std::vector<std::string> forms = Split(text.substr(first, end - first), '|');
            std::string form = forms.at(FormOf(values[number], forms.size()));
            // The gap is left for Format: "{0?# day|# days}" with 3 becomes "{0} days" here and "3
            // days" there.
            if (const size_t gap = form.find('#'); gap != form.npos) form.replace(gap, 1, "{" + std::to_string(number) + "}");
            text.replace(at, end + 1 - at, form);
        }
    }
    return text;
}

std::string Format(const std::string& key, const std::vector<std::string>& values) {
    std::string text = WithPlurals(Find(key), values);
    for (size_t at = 0; (at = text.find('{', at)) != text.npos && at + 2 < text.size();) {
        // A character below '0' wraps to a huge number, so it fails the comparison just as a digit
        // without a value does.
        const auto number = static_cast<size_t>(text[at + 1] - '0');
        const bool isGap = text[at + 2] == '}' && number < values.size();
        if (isGap) text.replace(at, 3, values[number]);
        // Goes on behind the inserted value, so braces inside a value stay as they are.
        at += isGap ? values[number].size() : 1;
    }
    if (!Has(key)) withoutRow.insert(text);
    return text;
}
bool HadNoRow(const std::string& text) { return withoutRow.contains(text); }

// In no fixed order, as the rows are hashed.
std::vector<std::string> Keys() {
    std::vector<std::string> keys;
    for (const auto& [key, row] : All().rows) keys.push_back(key);
    return keys;
}

bool Has(const std::string& key) { return All().rows.contains(key); }
bool IsReady() { return !All().rows.empty(); }
const std::vector<std::string>& Problems() { return All().problems; }

}  // namespace Texts

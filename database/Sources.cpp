/*
 * Parses a text file into Sections in one pass; a Section then answers lookups from its list of
 * entries. Each lookup goes through Find, a linear search, so the first of two equal keys counts.
 * The forms without a fallback throw through Fail, while the others and the lists accept an absent
 * key. Numbers are parsed when asked for, not while reading, so a bad one shows only then.
 */
#include "Sources.h"

#include <fstream>

#include "base/Numbers.h"

namespace {
const std::string* Find(const Section& section, std::string_view key) {
    for (const auto& [name, value] : section.entries)
        if (name == key) return &value;
    return nullptr;
}
}  // namespace

bool Section::Has(std::string_view key) const { return Find(*this, key); }

const std::string& Section::Text(std::string_view key) const {
    if (const std::string* value = Find(*this, key)) return *value;
    Fail("\"" + std::string(key) + "\" is missing");
}

std::string Section::Text(std::string_view key, std::string_view absent) const {
    const std::string* value = Find(*this, key);
    return value ? *value : std::string(absent);
}

std::vector<std::string> Section::Words(std::string_view key) const {
    const std::string* value = Find(*this, key);
    return value ? Split(*value, ' ') : std::vector<std::string>();
}

std::vector<int> Section::Numbers(std::string_view key) const {
    std::vector<int> numbers;
    for (const std::string& word : Words(key)) {
        // The search starts at the second character, so a leading minus stays with the first
        // number: "-3-2" splits into -3 and 2. A range that runs backwards, such as "8-5", adds
        // nothing.
        const std::size_t dash = word.find('-', 1);
        const int first = ToNumber(std::string_view(word).substr(0, dash));
        const int last = dash == word.npos ? first : ToNumber(std::string_view(word).substr(dash + 1));
        for (int number = first; number <= last; number++) numbers.push_back(number);
    }
    return numbers;
}

int Section::Number(std::string_view key) const { return ToNumber(Text(key)); }
int Section::Number(std::string_view key, int absent) const { return Has(key) ? Number(key) : absent; }

int Section::ToNumber(std::string_view text) const {
    try {
        // Whatever ToInt32 throws is replaced by an error that names the file and section.
        return ToInt32(text);
    } catch (const std::exception&) {
        Fail("\"" + std::string(text) + "\" is no number");
    }
}

void Section::Fail(const std::string& problem) const { throw std::runtime_error(file + " [" + name + "]: " + problem); }

std::vector<Section> ReadSections(const std::filesystem::path& file) {
    std::ifstream stream(file);
    if (!stream) throw std::runtime_error("Can't read " + file.string());
    std::vector<Section> sections;
    std::string line;
    for (int number = 1; std::getline(stream, line); number++) {
        const std::string_view text = Trimmed(line);
        if (text.empty() || text.front() == '#') continue;
        if (text.front() == '[' && text.back() == ']') {
            sections.push_back({file.filename().string(), std::string(text.substr(1, text.size() - 2)), {}});
            continue;
        }
        // Only the first colon parts key from value, so a value may hold colons itself.
        const std::size_t colon = text.find(':');
        if (sections.empty() || colon == text.npos)
            throw std::runtime_error(file.filename().string() + ":" + std::to_string(number) + ": expected \"key: value\" in a section");
        sections.back().entries.emplace_back(Trimmed(text.substr(0, colon)), Trimmed(text.substr(colon + 1)));
    }
    return sections;
}

void Replace(std::string& text, std::string_view what, std::string_view with) {
    // The search goes on behind the inserted text, so a replacement that contains the searched
    // words isn't replaced again.
    for (std::size_t at = text.find(what); at != text.npos; at = text.find(what, at + with.size())) text.replace(at, what.size(), with);
}

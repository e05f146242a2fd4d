// Reads the text files that the database is made from:
//
//   # a comment
//   [section]
//   key: value
//
// What a file lacks or can't mean is an error that names the file, its section and the key.
#pragma once
#include <filesystem>
#include <stdexcept>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "base/Split.h"

class Section {
public:
    std::string file, name;
    std::vector<std::pair<std::string, std::string>> entries;  // in the order of the file

    bool Has(std::string_view key) const;
    const std::string& Text(std::string_view key) const;
    std::string Text(std::string_view key, std::string_view absent) const;
    std::vector<std::string> Words(std::string_view key) const;  // none when the key is absent
    std::vector<int> Numbers(std::string_view key) const;        // "3 5-8" is 3 5 6 7 8
    int Number(std::string_view key) const;
    int Number(std::string_view key, int absent) const;
    int ToNumber(std::string_view text) const;  // of a part of this section
    [[noreturn]] void Fail(const std::string& problem) const;
};

std::vector<Section> ReadSections(const std::filesystem::path& file);
void Replace(std::string& text, std::string_view what, std::string_view with);

/*
 * Keeps classes and colors in two maps and fills them from the theme folder when they are first
 * needed. Find, Add and the lookup of a color's name go through Problems, which loads once and
 * keeps what was wrong. Read takes one XML text from top to bottom and copies the attributes of
 * base classes into each new class, so a base has to come before what builds on it.
 */
#include "ui/layout/Theme.h"

#include <charconv>
#include <pugixml.hpp>

#include "base/Assets.h"
#include "base/Split.h"

namespace Theme {

static std::map<std::string, Attributes, std::less<>> classes;
static std::map<std::string, Color, std::less<>> colors;

static void Set(Attributes& attributes, const std::string& name, const std::string& value) {
    // Replacing in place keeps each name single, and the last value set wins.
    for (auto& [known, old] : attributes)
        if (known == name) return void(old = value);
    attributes.emplace_back(name, value);
}

static std::vector<std::string> Read(std::string_view xml, std::string_view fileName) {
    std::vector<std::string> problems;
    const auto complain = [&](ptrdiff_t offset, const std::string& text) {
        problems.push_back(Where(fileName, LineOf(xml, offset)) + text);
    };
    pugi::xml_document document;
    const auto result = document.load_buffer(xml.data(), xml.size());
    // What was parsed before the error stays in the document and is still taken in below.
    if (!result) complain(result.offset, result.description());
    for (const auto element : document.child("Theme").children()) {
        const std::string name = element.attribute("name").value(), tag = element.name();
        if (tag == "Color") {
            if (!colors.emplace(name, ReadColor(element.attribute("value").value())).second)
                complain(element.offset_debug(), "a second color '" + name + "'");
            continue;
        }
        if (tag != "Class") {
            complain(element.offset_debug(), "expected Color or Class instead of " + tag);
            continue;
        }
        Attributes attributes;
        // Bases from left to right, then the class's own attributes: each overrules those before
        // it.
        for (const std::string& base : Words(element.attribute("class").value()))
            if (const Attributes* known = Find(base))
                for (const auto& [key, value] : *known) Set(attributes, key, value);
            else
                complain(element.offset_debug(), "no class '" + base + "' before this line or in an earlier file");
        for (const auto attribute : element.attributes())
            if (const std::string key = attribute.name(); key != "name" && key != "class") Set(attributes, key, attribute.value());
        if (!classes.emplace(name, std::move(attributes)).second) complain(element.offset_debug(), "a second class '" + name + "'");
    }
    return problems;
}

const std::vector<std::string>& Problems() {
    static std::vector<std::string> problems;
    static bool loaded = false;
    // Set before anything is read, because Read comes back here through Find and ReadColor. Those
    // calls return at once and see what has been read so far.
    if (std::exchange(loaded, true)) return problems;
    // False sorts before true, so base.xml comes first and the others follow by path, in whatever
    // order the folder lists them.
    std::set<std::pair<bool, std::filesystem::path>> files;  // all others may build on the engine's own
    std::error_code missing;
    for (const auto& entry : std::filesystem::directory_iterator(Assets::Folder() / "theme", missing))
        if (entry.path().extension() == ".xml") files.emplace(entry.path().stem() != "base", entry.path());
    for (const auto& [isOther, file] : files)
        for (auto& problem : Read(Assets::Read(file).value(), "theme/" + file.filename().string())) problems.push_back(std::move(problem));
    return problems;
}

std::vector<std::string> Add(std::string_view xml, std::string_view fileName) {
    // The theme's files go first, so the new text can build on their classes but not replace them:
    // emplace keeps the first of a name.
    Problems();
    return Read(xml, fileName);
}

const Attributes* Find(std::string_view name) {
    Problems();
    const auto found = classes.find(name);
    // Stays valid while more classes are added, as a std::map doesn't move its entries.
    return found == classes.end() ? nullptr : &found->second;
}

Color ReadColor(std::string_view text) {
    const std::string_view whole = text;
    const auto fail = [&] { throw std::runtime_error("'" + std::string(whole) + "' is no color"); };
    int opacity = 100;
    if (const size_t space = text.find(' '); space != text.npos) {
        const auto [end, error] = std::from_chars(text.data() + space + 1, text.data() + text.size(), opacity);
        // Exactly a percent sign has to follow the number: "78%" passes, "78" and "78 %" don't.
        if (error != std::errc() || std::string_view(end, text.data() + text.size()) != "%" || opacity < 0 || opacity > 100) fail();
        text = text.substr(0, space);
    }
    Color color;
    if (text.starts_with('#')) {
        uint32_t bits = 0;
        const auto [end, error] = std::from_chars(text.data() + 1, text.data() + text.size(), bits, 16);
        if (error != std::errc() || end != text.data() + text.size() || (text.size() != 7 && text.size() != 9)) fail();
        // Six digits are opaque: FFD23F becomes FFD23FFF, which is 255, 210, 63 and 255.
        if (text.size() == 7) bits = bits << 8 | 255;
        color = {uint8_t(bits >> 24), uint8_t(bits >> 16), uint8_t(bits >> 8), uint8_t(bits)};
    } else {
        Problems();
        const auto found = colors.find(text);
        if (found == colors.end()) fail();
        color = found->second;
    }
    // Scales the alpha that the color already has, and the 50 rounds: 255 at 78% is 19940 / 100,
    // so 199.
    color.a = static_cast<uint8_t>((color.a * opacity + 50) / 100);
    return color;
}

}  // namespace Theme

/*
 * Reads the XML files of the theme folder into tables by name and answers lookups from them. The
 * first lookup loads everything: Load sorts the files, and a Reader puts each element into the
 * table of its kind. Colours and styles can refer only to what has been read before, so the order
 * of elements and files matters. Mistakes in the files and unknown names throw through Fail,
 * except that FindColor returns nothing. The tables don't change after loading, so the references
 * handed out stay valid.
 */
#include "media/Theme.h"

#include <charconv>
#include <pugixml.hpp>

#include "base/Assets.h"

namespace Theme {
namespace {

[[noreturn]] void Fail(const std::string& text) { throw std::runtime_error("theme: " + text); }

// With std::less<>, a string_view can be looked up without making a string of it.
template <class T>
using Named = std::map<std::string, T, std::less<>>;

struct Tables {
    Named<Color> colors;
    Named<ShapeStyle> shapes;
    Named<TextStyle> texts;
    Named<std::string> glyphs;
    Named<Attributes> classes;
};

std::vector<std::string_view> Words(std::string_view text) {
    std::vector<std::string_view> words;
    while (!text.empty()) {
        // Without a further space, the word reaches to the end. Several spaces in a row give an
        // end of 0 and no empty word.
        const size_t end = std::min(text.find(' '), text.size());
        if (end > 0) words.push_back(text.substr(0, end));
        text.remove_prefix(std::min(end + 1, text.size()));
    }
    return words;
}

float Number(std::string_view text) {
    float value = 0;
    // The number must fill the whole text, so "8px" fails. An empty text would pass the comparison
    // of pointers and is tested for itself.
    if (std::from_chars(text.data(), text.data() + text.size(), value).ptr != text.data() + text.size() || text.empty())
        Fail("'" + std::string(text) + "' is no number");
    return value;
}

// Takes a name or a colour in hex digits, either with a share behind it, as in "paper 12%". It
// returns nothing for anything else, so that callers can choose their own message.
std::optional<Color> Parse(const Named<Color>& colors, std::string_view text) {
    const auto words = Words(text);
    if (words.empty() || words.size() > 2) return {};
    Color color;
    // Words are never empty, so there is a first letter.
    if (words[0][0] == '#') {
        uint32_t value = 0;
        const auto digits = words[0].substr(1);
        if (std::from_chars(digits.data(), digits.data() + digits.size(), value, 16).ptr != digits.data() + digits.size()) return {};
        // Six digits get full opacity: 102030 becomes 102030FF. Eight bring their alpha as the
        // last two.
        if (digits.size() == 6)
            value = value << 8 | 0xFF;
        else if (digits.size() != 8)
            return {};
        color = {uint8_t(value >> 24), uint8_t(value >> 16), uint8_t(value >> 8), uint8_t(value)};
    } else {
        const auto found = colors.find(words[0]);
        if (found == colors.end()) return {};
        color = found->second;
    }
    if (words.size() == 2) {
        float share = 0;
        const auto end = std::from_chars(words[1].data(), words[1].data() + words[1].size(), share).ptr;
        // The number has to end right before the last character, and that must be the per cent
        // sign.
        if (end != words[1].data() + words[1].size() - 1 || *end != '%') return {};
        // The share is taken of the alpha that the colour already has: 50% of 128 is 64, and 12%
        // of 255 is rounded to 31.
        color.a = uint8_t(std::lround(float(color.a) * share / 100));
    }
    return color;
}

// The file name serves only for messages; results go straight into the tables.
struct Reader {
    Tables& tables;
    std::string file;

    Color ReadColor(std::string_view text) const {
        const auto color = Parse(tables.colors, text);
        if (!color) Fail(file + ": unknown colour '" + std::string(text) + "'");
        return *color;
    }
    // "8 rope", "2 paper 12%": a measure and a colour.
    std::pair<float, Color> Measure(std::string_view text) const {
        // Only the first space divides, so a share stays with its colour. If there is none, the
        // colour is empty and ReadColor fails.
        const size_t space = std::min(text.find(' '), text.size());
        return {Number(text.substr(0, space)), ReadColor(text.substr(std::min(space + 1, text.size())))};
    }

    // Sets only what the element gives, so the rest stays as inherited. Attributes apply in the
    // order in which they are written: "fill" sets both ends, so "top" or "bottom" must come after
    // it to count.
    void Read(const pugi::xml_node& node, ShapeStyle& style) const {
        for (const auto& attribute : node.attributes()) {
            const std::string_view name = attribute.name(), value = attribute.value();
            if (name == "name" || name == "from") continue;
            if (name == "radius")
                style.radius = Number(value);
            else if (name == "fill")
                style.top = style.bottom = ReadColor(value);
            else if (name == "top")
                style.top = ReadColor(value);
            else if (name == "bottom")
                style.bottom = ReadColor(value);
            else if (name == "border")
                std::tie(style.border, style.borderColor) = Measure(value);
            else if (name == "edge")
                std::tie(style.edge, style.edgeColor) = Measure(value);
            else if (name == "shadow") {  // down, blur, colour
                // "4 12 ink 30%" gives 4 down and leaves "12 ink 30%" to Measure. Stopping one
                // short of the length keeps the second substr within a value without a space,
                // which then fails as no number.
                const size_t space = std::min(value.find(' '), value.size() - 1);
                style.shadowDown = Number(value.substr(0, space));
                std::tie(style.shadowBlur, style.shadowColor) = Measure(value.substr(space + 1));
            } else if (name == "light")
                style.light = uint8_t(std::lround(Number(value) * 2.55f));
            else
                Fail(file + ": a shape has no '" + std::string(name) + "'");
        }
    }

    void Read(const pugi::xml_node& node, TextStyle& style) const {
        for (const auto& attribute : node.attributes()) {
            const std::string_view name = attribute.name(), value = attribute.value();
            // Anything but "true" switches off, which also lets a style undo what it has
            // inherited.
            const bool yes = value == "true";
            if (name == "name" || name == "from") continue;
            if (name == "face") {
                style.face = value == "display" ? TextStyle::Face::Display
                             : value == "glyph" ? TextStyle::Face::Glyph
                                                : TextStyle::Face::Text;
                // The face brings its own weight, so a "weight" must be written after it to hold.
                style.weight = value == "display" ? 800 : 700;
            } else if (name == "weight")
                style.weight = int(Number(value));
            else if (name == "size")
                style.size = Number(value);
            else if (name == "lineHeight")
                style.lineHeight = Number(value);
            else if (name == "color")
                style.color = ReadColor(value);
            else if (name == "align")
                style.across = value == "center" ? Across::Center : value == "right" ? Across::Right : Across::Left;
            else if (name == "vertical")
                style.down = value == "top" ? Down::Top : value == "bottom" ? Down::Bottom : Down::Middle;
            else if (name == "wrap")
                style.wrap = yes;
            else if (name == "shrink")
                style.shrink = yes;
            else if (name == "markup")
                style.markup = yes;
            else if (name == "cells")
                style.cells = yes;
            else
                Fail(file + ": a text has no '" + std::string(name) + "'");
        }
    }

    template <class T>
    void Add(Named<T>& table, const pugi::xml_node& node, T value) const {
        const std::string name = node.attribute("name").value();
        // An entry is never replaced, so a name can be given once in each table, over all files
        // together. A colour and a shape may still share one.
        if (name.empty() || !table.emplace(name, std::move(value)).second) Fail(file + ": '" + name + "' is given twice or has no name");
    }
    template <class T>
    void AddStyle(Named<T>& table, const pugi::xml_node& node) const {
        T style;
        // The style is copied from one that has already been read, in this file or an earlier one.
        // Reading the attributes comes after, so that they win over the copy.
        if (const std::string_view from = node.attribute("from").value(); !from.empty()) {
            const auto found = table.find(from);
            if (found == table.end()) Fail(file + ": '" + std::string(from) + "' isn't known above");
            style = found->second;
        }
        Read(node, style);
        Add(table, node, style);
    }

    void Read(const pugi::xml_node& node) const {
        // Nodes that aren't elements pass silently, while an unknown element fails.
        const std::string_view kind = node.name();
        if (kind == "Color")
            Add(tables.colors, node, ReadColor(node.attribute("value").value()));
        else if (kind == "Shape")
            AddStyle(tables.shapes, node);
        else if (kind == "Text")
            AddStyle(tables.texts, node);
        else if (kind == "Glyph") {
            // The hex code is written as three bytes of UTF-8, the form for 0800 to FFFF: E001
            // becomes EE 80 81.
            const auto code = char32_t(std::stoul(node.attribute("code").value(), nullptr, 16));  // always in the private area
            Add(tables.glyphs, node, std::string{char(0xE0 | code >> 12), char(0x80 | (code >> 6 & 0x3F)), char(0x80 | (code & 0x3F))});
        } else if (kind == "Class") {
            Attributes attributes;
            // The attributes are kept in their order and not checked here.
            for (const auto& attribute : node.attributes())
                if (std::string_view(attribute.name()) != "name") attributes.emplace_back(attribute.name(), attribute.value());
            Add(tables.classes, node, std::move(attributes));
        } else if (node.type() == pugi::node_element)
            Fail(file + ": unknown <" + std::string(kind) + ">");
    }
};

Tables Load() {
    Tables tables;
    // A directory is listed in no fixed order, so the paths are collected first. Sorting puts
    // "base" in front and the others by path, which gives the same order on each run.
    std::vector<std::filesystem::path> files;
    for (const auto& entry : std::filesystem::directory_iterator(Assets::Folder() / "theme"))
        if (entry.path().extension() == ".xml") files.push_back(entry.path());
    // Names of the engine's own file can be used by all others.
    std::sort(files.begin(), files.end(),
              [](const auto& a, const auto& b) { return std::pair(a.stem() != "base", a) < std::pair(b.stem() != "base", b); });
    for (const auto& file : files) {
        pugi::xml_document document;
        const auto result = document.load_file(file.c_str());
        if (!result) Fail(file.filename().string() + ": " + result.description());
        for (const auto& node : document.document_element()) Reader{tables, file.filename().string()}.Read(node);
    }
    return tables;
}

const Tables& All() {
    // Loaded once, even if several threads ask first. If loading throws, nothing is kept and the
    // next call tries again.
    static const Tables tables = Load();
    return tables;
}

template <class T>
const T& Get(const Named<T>& table, std::string_view name, const char* kind) {
    const auto found = table.find(name);
    if (found == table.end()) Fail("no " + std::string(kind) + " '" + std::string(name) + "'");
    return found->second;
}

}  // namespace

// Returns a value, not a reference, since a share such as "paper 12%" makes a colour that is in no
// table.
std::optional<Color> FindColor(std::string_view text) { return Parse(All().colors, text); }
Color GetColor(std::string_view text) {
    const auto color = FindColor(text);
    if (!color) Fail("no colour '" + std::string(text) + "'");
    return *color;
}
const ShapeStyle& Shape(std::string_view name) { return Get(All().shapes, name, "shape"); }
const TextStyle& Text(std::string_view name) { return Get(All().texts, name, "text style"); }
const std::string& Glyph(std::string_view name) { return Get(All().glyphs, name, "glyph"); }
const Attributes& Class(std::string_view name) { return Get(All().classes, name, "class"); }

}  // namespace Theme

/*
 * Replaces an element that is named like a frame by a filled copy of that frame's content,
 * directly in the pugixml tree. Expand inserts the copy, Fill resolves its parameters and
 * conditions and collects its slots, and only then do the element's own attributes and children
 * move in, so a '$' in those stays as it is. SetOwnAside has to run before, since FrameOf looks
 * for a layout's own frames beside its root.
 */
#include "ui/layout/LayoutFrames.h"

#include <pugixml.hpp>

#include "base/Assets.h"

namespace LayoutFrames {

using Values = std::map<std::string, std::string>;

// Read once and not changed afterwards, so nodes taken from it stay valid. Folders don't count in
// the key: of two files with the same name the one read later stays.
static const std::map<std::string, pugi::xml_document>& All() {
    static const auto frames = [] {
        std::map<std::string, pugi::xml_document> read;
        std::error_code missing;
        for (const auto& entry : std::filesystem::recursive_directory_iterator(Assets::Folder() / "frames", missing))
            if (entry.path().extension() == ".xml") read[entry.path().stem().string()].load_file(entry.path().c_str());
        return read;
    }();
    return frames;
}

// A list of its own, so that callers can move or remove the elements while they go through it.
static std::vector<pugi::xml_node> ElementsOf(pugi::xml_node parent) {
    std::vector<pugi::xml_node> elements;
    for (const auto child : parent.children())
        if (child.type() == pugi::node_element) elements.push_back(child);
    return elements;
}

void SetOwnAside(pugi::xml_node root) {
    while (const auto frame = root.child("Frame")) root.parent().append_move(frame);
}

// None, if the element is named like no frame.
static pugi::xml_node FrameOf(pugi::xml_node element) {
    // The layout's own frame goes before a shared one of the same name.
    if (const auto own = element.root().find_child_by_attribute("Frame", "element", element.name())) return own;
    const auto shared = All().find(element.name());
    return shared == All().end() ? pugi::xml_node() : shared->second.child("Frame");
}

bool Has(pugi::xml_node element) { return !FrameOf(element).empty(); }

// With title "Hi", "$(title)s" becomes "His"; without the brackets the name would be read as
// "titles". The search goes on behind the inserted value, so a '$' in that isn't replaced again.
static std::string Filled(std::string text, const Values& values) {
    for (size_t at = 0; (at = text.find('$', at)) != text.npos;) {
        const bool bracketed = text[at + 1] == '(';
        const size_t from = at + 1 + bracketed;
        size_t to = from;
        while (std::isalnum(static_cast<unsigned char>(text[to]))) ++to;
        const auto found = values.find(text.substr(from, to - from));
        if (found == values.end()) throw std::runtime_error("it has no parameter for '" + text + "'");
        text.replace(at, to + bracketed - at, found->second);
        at += found->second.size();
    }
    return text;
}

static bool IsKept(pugi::xml_node element, const Values& values) {
    const auto holds = [&](const char* name, bool wanted) {
        const auto condition = element.attribute(name);
        if (!condition) return true;
        const std::string value = Filled(condition.value(), values);
        // The condition has done its work and must not stay behind as an attribute of the element.
        element.remove_attribute(condition);
        return (!value.empty() && value != "false") == wanted;
    };
    return holds("if", true) && holds("unless", false);
}

// Also collects the slots that are left.
static void Fill(pugi::xml_node element, const Values& values, std::map<std::string, pugi::xml_node>& slots) {
    // Goes through a copy of the list, because attributes are removed on the way.
    for (auto attribute : std::vector(element.attributes_begin(), element.attributes_end())) {
        if (!std::strchr(attribute.value(), '$')) continue;
        const std::string value = Filled(attribute.value(), values);
        // On an element that stands for a frame itself the empty value stays, or else that frame's
        // default would take its place.
        if (value.empty() && !Has(element))
            element.remove_attribute(attribute);
        else
            attribute.set_value(value.c_str());
    }
    if (element.name() == std::string_view("Content")) slots[element.attribute("name").value()] = element;
    for (const auto child : ElementsOf(element))
        if (IsKept(child, values))
            Fill(child, values, slots);
        else
            element.remove_child(child);
}

// For `class` the root's own come first: "sheet" given "wide" becomes "sheet wide". Attributes
// other than these three are overruled by the given value.
static void PassOn(pugi::xml_attribute given, pugi::xml_node root) {
    const std::string name = given.name(), value = given.value();
    auto own = root.attribute(given.name());
    if (!own)
        root.append_copy(given);
    else if (name == "component" || name == "field")
        own.set_value((value + " " + own.value()).c_str());  // the first one names the object
    else
        own.set_value((name == "class" ? own.value() + (" " + value) : value).c_str());
}

static void Put(pugi::xml_node element, pugi::xml_node slot) {
    element.remove_attribute("slot");
    for (const auto usual : slot.attributes())
        if (usual.name() != std::string_view("name") && !element.attribute(usual.name())) element.append_copy(usual);
    // The slot stays behind the element as a mark, so several elements for one slot keep their
    // order.
    slot.parent().insert_move_before(element, slot);
}

pugi::xml_node Expand(pugi::xml_node element) {
    const pugi::xml_node frame = FrameOf(element);
    if (ElementsOf(frame).size() != 1) throw std::runtime_error("a <Frame> holds one element");

    Values values;
    // Enters each named slot as empty, so that `if="$buttons"` is false for an unused slot instead
    // of failing as an unknown parameter.
    for (const auto& slot : frame.select_nodes(".//Content[@name]")) values[slot.node().attribute("name").value()];
    for (const auto child : ElementsOf(element))
        if (const auto slot = child.attribute("slot")) values[slot.value()] = "true";
    // Comes last, so a parameter wins over a slot of the same name.
    for (const auto parameter : frame.attributes()) {
        const auto given = element.attribute(parameter.name());
        values[parameter.name()] = (given ? given : parameter).value();
    }

    // The frame itself stays untouched for its next use. The copy must be in the layout before
    // Fill, whose call of Has looks for own frames from the document's root.
    const pugi::xml_node root = element.parent().insert_copy_before(ElementsOf(frame)[0], element);
    std::map<std::string, pugi::xml_node> slots;
    Fill(root, values, slots);
    for (const auto given : element.attributes())
        if (!frame.attribute(given.name())) PassOn(given, root);
    for (const auto child : ElementsOf(element)) {
        const std::string name = child.attribute("slot").value();
        if (!slots.contains(name)) throw std::runtime_error(name.empty() ? "it takes no elements" : "it has no slot '" + name + "'");
        Put(child, slots[name]);
    }
    // Removes the marks, along with whatever stood inside them; the elements put before them stay.
    for (const auto& [name, slot] : slots) slot.parent().remove_child(slot);
    element.parent().remove_child(element);
    return root;
}

}  // namespace LayoutFrames

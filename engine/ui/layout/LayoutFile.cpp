/*
 * Reads layout files into trees of LayoutNode and checks them on the way. LayoutFile::Get keeps
 * one entry for each path and lets a LayoutReader fill it; Element then goes down the XML, expands
 * frames, gathers what is said of an element, picks its components, and reads attributes and
 * children. The stack `levels` holds the elements that are still open, so fields and calls can be
 * matched with components above them. Most mistakes are noted in `problems` and reading goes on,
 * so one pass can show many of them.
 */
#include "ui/layout/LayoutFile.h"

#include <pugixml.hpp>

#include "base/Assets.h"
#include "base/Log.h"
#include "base/Split.h"
#include "ui/Layout.h"
#include "ui/layout/LayoutFrames.h"
#include "ui/layout/Theme.h"

std::string LayoutNode::Where() const { return ::Where(*file, line); }

// An Include has no components of its own: those of the included root count, however many files
// deep.
static const std::vector<const Kind*>& ComponentsOf(const LayoutNode& node) {
    return node.included ? ComponentsOf(*node.included) : node.components;
}

class LayoutReader {
public:
    LayoutReader(LayoutFile& file, const std::string& xml) : file(file), xml(xml) {}

    void Read() {
        pugi::xml_document document;
        const auto result = document.load_buffer(xml.data(), xml.size());
        if (!result) {
            // The root stays empty after this, so a layout that includes the file complains as if
            // it weren't there.
            line = LineOf(xml, result.offset);
            return Complain(result.description());
        }
        LayoutFrames::SetOwnAside(document.document_element());
        file.root = Element(document.document_element());
    }

private:
    // An element whose attributes and children are being read. `bound` gathers the fields that got
    // a value or an element, for CheckFields; `stretch` is what Place passes on to the children.
    struct Level {
        LayoutNode* node;
        std::set<const BoundField*> bound;
        bool closed;  // the root of a template inside the file: fields above it are out of reach
        std::optional<Stretch> stretch = {};
    };

    // Reports the current `line`, so whoever reads inner elements has to set it back before
    // complaining about the outer one.
    void Complain(const std::string& text) {
        file.problems.push_back(Where(file.name, line) + text);
        Log::Error(file.problems.back());
    }

    // Null means that the element can't be made; the caller then leaves it out with all that it
    // holds.
    std::unique_ptr<LayoutNode> Element(pugi::xml_node xmlNode, bool closed = false) {
        auto made = std::make_unique<LayoutNode>();
        LayoutNode& node = *made;
        // Elements that code added, like the label of a button, have no offset in pugixml and keep
        // the line of the element read before them.
        if (xmlNode.offset_debug() >= 0) line = LineOf(xml, xmlNode.offset_debug());
        const int ownLine = node.line = line;
        node.file = &file.name;
        if (!ExpandFrames(xmlNode)) return nullptr;
        const Given given = GivenTo(xmlNode);
        if (xmlNode.name() == std::string_view("Template")) return ReadTemplate(xmlNode, std::move(made));
        if (!ReadComponents(xmlNode, node)) return nullptr;

        // Must come before the attributes are read: they mark fields in this level, and Place
        // leaves its stretch here.
        levels.push_back({&node, {}, closed});
        ReadAttributes(node, given);
        // The name comes from the attribute, else from the first field it is bound to, else from
        // the first added component, else from the tag.
        if (node.name.empty() && !node.included) node.name = node.components.size() > 1 ? node.components[1]->name : xmlNode.name();
        // Comes before ReadChildren, which then reads the label like an element written in the
        // file.
        AddLabel(xmlNode, node, given);
        ReadChildren(xmlNode, node);
        // The children have moved `line` on, while the next complaints are about this element.
        line = ownLine;
        CheckFields(node);
        levels.pop_back();
        return made;
    }

    // A frame may expand to another frame, hence the loop. The reference is replaced, so the
    // caller goes on with the expanded element.
    bool ExpandFrames(pugi::xml_node& xmlNode) {
        while (LayoutFrames::Has(xmlNode)) {
            const std::string frame = xmlNode.name();
            try {
                xmlNode = LayoutFrames::Expand(xmlNode);
            } catch (const std::exception& error) {
                return Complain("<" + frame + ">: " + error.what()), false;
            }
        }
        return true;
    }

    // All that is said of an element. What comes later wins.
    struct Given {
        Attributes attributes;
        size_t ofClasses = 0;  // so many of the first

        // Searches from the back, so the last one said wins. The pointer leads into `attributes`
        // and is good while that isn't changed.
        const std::string* Find(std::string_view name) const {
            const auto found = std::find_if(attributes.rbegin(), attributes.rend(), [&](const auto& a) { return a.first == name; });
            return found == attributes.rend() ? nullptr : &found->second;
        }
    };

    // The order sets the rank: first what the tag stands for, then the classes as listed, then the
    // element's own attributes. <Row direction="column"> holds "row" and then "column", and
    // becomes a column.
    Given GivenTo(pugi::xml_node xmlNode) {
        Given given;
        Attributes& attributes = given.attributes;
        if (const auto preset = Shorthand(xmlNode.name()).attribute; !preset.first.empty()) attributes.push_back(preset);
        for (const std::string& name : Words(xmlNode.attribute("class").value()))
            if (const Attributes* look = Theme::Find(name))
                attributes.insert(attributes.end(), look->begin(), look->end());
            else
                Complain("no class '" + name + "' in the theme");
        // The attribute that a tag like Row brings is counted among those of the classes.
        given.ofClasses = attributes.size();
        for (const auto attribute : xmlNode.attributes()) attributes.emplace_back(attribute.name(), attribute.value());
        return given;
    }

    void ReadAttributes(LayoutNode& node, const Given& given) {
        const bool isButton = IsA("Button", node);
        for (size_t i = 0; i < given.attributes.size(); ++i) {
            const auto& [name, value] = given.attributes[i];
            // Compares addresses, not texts: only the last entry with this name is the one that
            // Find returns.
            if (given.Find(name) != &value) continue;  // said again later
            // AddLabel passes these on to the Text inside the button.
            if (isButton && (name == "text" || name == "key")) continue;
            // Skipped silently if it comes from a class. Written on the element itself, the same
            // name ends in a complaint.
            if (i < given.ofClasses && IsForOthers(node, name)) continue;
            // Caught one by one, so a bad value doesn't keep the other attributes from being read.
            try {
                ReadAttribute(node, name, value);
            } catch (const std::exception& error) {
                Complain(name + ": " + error.what());
            }
        }
        try {
            Place(node, given);
        } catch (const std::exception& error) {
            Complain(error.what());
        }
    }

    // A button's text, and the one that shows what is typed, are elements of their own.
    static void AddLabel(pugi::xml_node xmlNode, const LayoutNode& node, const Given& given) {
        const std::string *const text = given.Find("text"), *const key = given.Find("key"), *const look = given.Find("label");
        const bool isButton = IsA("Button", node);
        // An input field gets its label in any case, a button only if it has a text or a key.
        if (!IsA("InputField", node) && !(isButton && (text || key))) return;
        // Put first, so the elements written inside come after it.
        auto label = xmlNode.prepend_child("Text");
        if (look) label.append_attribute("class") = look->c_str();
        if (!isButton) return;
        if (text) label.append_attribute("text") = text->c_str();
        if (key) label.append_attribute("key") = key->c_str();
        // These are attributes of the label itself and therefore win over a left or right in its
        // class.
        for (const char* edge : {"left", "right"}) label.append_attribute(edge) = 10;
    }

    void ReadChildren(pugi::xml_node xmlNode, LayoutNode& node) {
        for (const auto child : std::vector(xmlNode.begin(), xmlNode.end())) {  // a frame takes its element's place
            if (child.type() != pugi::node_element) continue;
            // Returns at the first element, so there is one complaint however many the Include
            // holds.
            if (node.included) return Complain("an included file is closed: it takes no elements");
            if (auto element = Element(child)) node.children.push_back(std::move(element));
        }
    }

    // Has to run after the children, since they bind fields of this element. Fields of the base
    // kinds are checked too; events may stay empty. For an Include nothing is checked, as it has
    // no components here.
    void CheckFields(const LayoutNode& node) {
        for (const Kind* component : node.components)
            for (const Kind* kind = component; kind; kind = kind->base)
                for (const BoundField& field : kind->fields)
                    if (!field.optional && field.shape != FieldShape::Event && !levels.back().bound.contains(&field))
                        Complain("nothing is bound to " + kind->name + "." + field.name);
    }

    // Elements that stand for a widget, with an attribute.
    struct Meaning {
        std::string widget;
        std::pair<std::string, std::string> attribute;
    };
    // A tag that isn't listed means the widget of the same name and brings no attribute: "Image"
    // is Image, while "Row" is a LayoutGroup with direction "row".
    static Meaning Shorthand(const std::string& tag) {
        static const std::map<std::string, Meaning> meanings{
            {"Screen", {"Widget", {"touch", "true"}}},
            {"Popup", {"Widget", {"touch", "true"}}},
            {"Object", {"Widget", {}}},
            {"Row", {"LayoutGroup", {"direction", "row"}}},
            {"Column", {"LayoutGroup", {"direction", "column"}}},
            {"Grid", {"LayoutGroup", {"direction", "grid"}}},
        };
        const auto found = meanings.find(tag);
        return found == meanings.end() ? Meaning{tag, {}} : found->second;
    }

    // The widget always comes first in `components`; IsA, SetField and IsForOthers rely on that.
    // An unknown widget drops the element, an unknown further component is only reported.
    bool ReadComponents(pugi::xml_node xmlNode, LayoutNode& node) {
        const std::string tag = xmlNode.name();
        if (tag == "Include") return Include(xmlNode, node);
        static const Kind* const widgets = Kind::Find("Widget");
        const Kind* widget = Kind::Find(Shorthand(tag).widget);
        if (!widget || !widget->make || !widget->Is(*widgets)) return Complain("no widget <" + tag + ">"), false;
        node.components.push_back(widget);
        for (const std::string& name : Words(xmlNode.attribute("component").value()))
            if (const Kind* kind = Kind::Find(name); kind && kind->make)
                node.components.push_back(kind);
            else
                Complain("no component '" + name + "'");
        return true;
    }

    bool Include(pugi::xml_node xmlNode, LayoutNode& node) {
        const std::string path = xmlNode.attribute("src").value();
        // The pointer stays good because Get keeps its files for the whole run. In a file that
        // includes itself the root is still empty here, which ends the circle with a complaint.
        node.included = LayoutFile::Get(path).root.get();
        if (!node.included) return Complain("no layout '" + path + "'"), false;
        if (xmlNode.attribute("component")) Complain("an included file is closed: it takes no components");
        // Taken over before the attributes are read, so an `active` on the Include itself still
        // wins.
        node.active = node.included->active;
        return true;
    }

    // A class may say things that only other widgets have.
    static bool IsForOthers(const LayoutNode& node, const std::string& name) {
        static const std::set<std::string, std::less<>> everyElements{"name", "tag", "layer", "active", "field"};
        // True only if some kind of widget or component has the name. A misspelt one isn't for
        // others and gets its complaint even inside a class.
        return !everyElements.contains(name) && !ComponentsOf(node)[0]->FindField(name) && Kind::AnyHas(name);
    }

    static bool IsA(const char* widget, const LayoutNode& node) {
        const Kind* const kind = Kind::Find(widget);
        // `included` is asked first because an Include has no components[0].
        return kind && !node.included && node.components[0]->Is(*kind);
    }

    // A Template becomes no element with components: it names a layout, in a file or inside this
    // one, and the field above that gets it.
    std::unique_ptr<LayoutNode> ReadTemplate(pugi::xml_node xmlNode, std::unique_ptr<LayoutNode> node) {
        if (const auto source = xmlNode.attribute("src")) {
            node->templatePath = source.value();
            if (!Layout::Exists(node->templatePath)) Complain("no layout '" + node->templatePath + "'");
        } else {
            const auto content = xmlNode.find_child([](const auto& child) { return child.type() == pugi::node_element; });
            if (!content) return Complain("a Template has src or an element inside"), nullptr;
            // Read as closed, since its copies are made elsewhere and can't count on the elements
            // around it.
            auto inside = Element(content, true);
            if (!inside) return nullptr;
            // The number is its index in file.templates: the first is "#0". It is taken after the
            // inside has been read, because templates nested there are stored first.
            node->templatePath = file.name + "#" + std::to_string(file.templates.size());
            file.templates.push_back(std::move(inside));
            line = node->line;
        }
        // Bind starts above the top level, so the template needs a level of its own. Its path must
        // be set by now, as Bind uses that to look for Template fields rather than fields for
        // elements.
        levels.push_back({node.get(), {}, false});
        for (const std::string& field : Words(xmlNode.attribute("field").value())) Bind(*node, field);
        levels.pop_back();
        if (node->bound.empty()) Complain("a Template needs the field that gets it");
        return node;
    }

    void ReadAttribute(LayoutNode& node, const std::string& name, const std::string& value) {
        static const std::set<std::string, std::less<>> others{"class",  "component", "src",    "left",    "top",   "right", "bottom",
                                                               "center", "width",     "height", "anchors", "pivot", "scale", "stretch"};
        // GivenTo, ReadComponents, Include and Place deal with these.
        if (others.contains(name)) return;
        if (name == "name")
            node.name = value;
        else if (name == "tag")
            node.tag = value;
        else if (name == "layer")
            BindField(node.layer, Binding{nullptr, value, {}});
        else if (name == "active")
            BindField(node.active, Binding{nullptr, value, {}});
        else if (name == "field") {
            for (const std::string& field : Words(value)) Bind(node, field);
            // Only fills a gap. A `name` that comes later in the element overwrites it, so the
            // order of the two doesn't matter.
            if (node.name.empty() && !node.bound.empty()) node.name = node.bound[0].field->name;
        } else
            SetField(node, name, value);
    }

    // A plain name is looked for in the widget alone, "Kind.field" in the components of that kind,
    // and "on.field" in all components but only among events. Throws if nothing or more than one
    // thing fits; ReadAttributes turns that into a complaint.
    void SetField(LayoutNode& node, const std::string& name, const std::string& value) {
        const auto& components = ComponentsOf(node);
        const size_t dot = name.find('.');
        // "Button.color" gives the owner "Button" and the field "color"; without a dot the owner
        // is empty and the name is kept whole.
        const std::string owner = name.substr(0, dot == name.npos ? 0 : dot), fieldName = name.substr(dot == name.npos ? 0 : dot + 1);
        const Kind* const ownerKind = Kind::Find(owner);
        if (!owner.empty() && owner != "on" && !ownerKind) throw std::runtime_error("no class '" + owner + "'");
        size_t component = 0;
        const BoundField* field = nullptr;
        for (size_t i = 0; i < components.size(); ++i) {
            if (owner.empty() ? i > 0 : ownerKind && !components[i]->Is(*ownerKind)) continue;
            const BoundField* found = components[i]->FindField(fieldName);
            if (!found || (owner == "on" && found->shape != FieldShape::Event)) continue;
            if (field) throw std::runtime_error("two components here have it");
            component = i;
            field = found;
        }
        if (!field) throw std::runtime_error("<" + components[0]->name + "> has no such attribute");
        if (field->shape == FieldShape::One || field->shape == FieldShape::List)
            throw std::runtime_error("it refers to an element: name it in that element's field attribute");
        // CheckFields takes the field as served from here on.
        levels.back().bound.insert(field);
        // Calls are taken apart now, so a wrong one is reported with the file. Other values are
        // kept as text, together with the index of their component.
        if (field->shape == FieldShape::Event)
            node.handlers.push_back({component, field, ReadCalls(value, fieldName), file.name + ":" + std::to_string(node.line)});
        else
            node.attributes.push_back({component, field, value});
    }

    // Finds the component above that lists the field, and notes that it gets this element.
    void Bind(LayoutNode& node, const std::string& name) {
        const size_t dot = name.find('.');
        const std::string fieldName = name.substr(dot == name.npos ? 0 : dot + 1);
        const Kind* owner = nullptr;
        if (dot != name.npos && !(owner = Kind::Find(name.substr(0, dot)))) return Complain("no class '" + name.substr(0, dot) + "'");
        // An element can go into a field for one or a list of them, a template only into a
        // Template field.
        const auto fits = [&](const BoundField* field) {
            if (!field) return false;
            const bool element = field->shape == FieldShape::One || field->shape == FieldShape::List;
            return node.templatePath.empty() ? element : field->shape == FieldShape::Template;
        };
        // Counts upward from the element itself, which is 0 and is asked only if a class is named.
        // The nearest level with a fitting field gets it.
        for (int up = owner ? 0 : 1; up < std::ssize(levels); ++up) {
            // Looks at the level just passed: if that was the root of a template, the search ends
            // there. For the template's root itself this already holds at 1.
            if (up > 0 && levels[levels.size() - up].closed) break;
            Level& level = levels[levels.size() - 1 - up];
            const auto& components = ComponentsOf(*level.node);
            const BoundField* found = nullptr;
            for (size_t i = 0; i < components.size(); ++i) {
                if (owner && !components[i]->Is(*owner)) continue;
                const BoundField* field = components[i]->FindField(fieldName);
                if (!fits(field)) continue;
                if (found) return Complain("field '" + name + "': two components of <" + level.node->name + "> have it");
                node.bound.push_back({up, i, found = field});
            }
            if (!found) continue;
            // A field for one element can't take two; a list may be bound again and again.
            if (found->shape == FieldShape::One && level.bound.contains(found)) Complain("field '" + name + "' is bound a second time");
            level.bound.insert(found);
            return;
        }
        Complain("no component above has the field '" + name + "'");
    }

    std::vector<LayoutCall> ReadCalls(std::string_view text, std::string_view event) {
        std::vector<LayoutCall> calls;
        bool quoted = false;
        // Runs one step past the end, so the last call is closed without a semicolon.
        // "HideObject(#a); ShowObject(#b)" gives two calls; a semicolon between quotes doesn't
        // separate, and empty parts are skipped.
        for (size_t from = 0, at = 0; at <= text.size(); ++at) {
            if (at < text.size() && text[at] == '\'') quoted = !quoted;
            if (at < text.size() && (text[at] != ';' || quoted)) continue;
            const std::string_view part = Trimmed(text.substr(from, at - from));
            from = at + 1;
            if (!part.empty()) calls.push_back(ReadCall(part, event));
        }
        return calls;
    }

    // Without a class in front, the operation belongs to the nearest element upward with a
    // component that has it, and there to the first such component. The result is kept as steps up
    // and an index, or as a kind if the way leads out of a template.
    LayoutCall ReadCall(std::string_view text, std::string_view event) {
        LayoutCall call;
        const size_t open = text.find('(');
        call.operation = text.substr(0, open);
        if (open != text.npos) {
            if (!text.ends_with(')')) throw std::runtime_error("')' is missing in '" + std::string(text) + "'");
            ReadArgument(text.substr(open + 1, text.size() - open - 2), call);
        }
        const size_t dot = call.operation.find('.');
        const Kind* kind = nullptr;
        if (dot != std::string::npos) {
            call.kind = kind = Kind::Find(call.operation.substr(0, dot));
            if (!kind) throw std::runtime_error("no class '" + call.operation.substr(0, dot) + "'");
            call.operation.erase(0, dot + 1);
        }
        bool closed = false;
        for (int up = 0; up < std::ssize(levels) && !kind; ++up) {
            // Once set it stays set: whatever lies above a template's root is out of its reach,
            // not just the next level.
            closed = closed || (up > 0 && levels[levels.size() - up].closed);
            const auto& components = ComponentsOf(*levels[levels.size() - 1 - up].node);
            for (size_t i = 0; i < components.size() && !kind; ++i) {
                if (!components[i]->Has(call.operation)) continue;
                kind = components[i];
                if (closed)
                    call.kind = kind;  // the copy stands somewhere else
                else
                    call.up = up, call.component = i;
            }
        }
        if (!kind || !kind->Has(call.operation)) throw std::runtime_error("no operation '" + call.operation + "' here or above");
        const bool passesNothing = event == "click" || event == "press" || event == "release";
        // If no argument is written and the event isn't one of these three, a value may come with
        // the event, so the check has to be left out here.
        const bool mayPass = call.argument.index() == 0 && !passesNothing;
        // Called without a component, just to learn whether the operation takes such an argument.
        if (!mayPass && !kind->Call(nullptr, call.operation, call.argument))
            throw std::runtime_error(kind->name + "." + call.operation + " doesn't take this argument");
        return call;
    }

    // The order of the tests matters: quotes come before the point, so '2.5' in quotes is a text,
    // while 2.5 is a float and 2 an int. Empty brackets leave the argument unset, as if there were
    // none.
    static void ReadArgument(std::string_view text, LayoutCall& call) {
        if (text.empty()) return;
        if (text == "this") {
            call.onSelf = true;
            // The empty Target gives the argument its type for the check in ReadCall; which object
            // is meant is told by onSelf or objectName.
            call.argument = Target{};
        } else if (text.starts_with('#')) {
            call.objectName = text.substr(1);
            call.argument = Target{};
        } else if (text.size() > 1 && text.starts_with('\'') && text.ends_with('\''))
            call.argument = std::string(text.substr(1, text.size() - 2));
        else if (text == "true" || text == "false")
            call.argument = text == "true";
        else if (text.find('.') != text.npos)
            BindField(call.argument.emplace<float>(), Binding{nullptr, text, {}});
        else
            BindField(call.argument.emplace<int>(), Binding{nullptr, text, {}});
    }

    // What a row, column or grid holds is placed by that, and doesn't follow a stretch.
    void Place(LayoutNode& node, const Given& given) {
        // The root of a file or of a template has no parent to take a stretch from.
        const Level* const parent = levels.size() > 1 && !levels.back().closed ? &levels[levels.size() - 2] : nullptr;
        const Placed placed = ReadPlacing([&](std::string_view name) { return given.Find(name); },
                                          parent && !IsA("LayoutGroup", *parent->node) ? parent->stretch : std::nullopt);
        node.placing = placed.placing;
        // Stored before the children are read, as they look it up here.
        levels.back().stretch = placed.inside;
    }

    LayoutFile& file;
    // A reference, so the text has to outlive the reader.
    const std::string& xml;
    int line = 1;
    // The outermost comes first; the last is the element being read.
    std::vector<Level> levels;
};

// A bare name like "squad" means layouts/squad.xml in the assets folder, and a path that ends in
// .xml is taken as it is. Anything else gives an empty path, for which Exists finds no file.
static std::filesystem::path PathOf(const std::string& path) {
    if (path.ends_with(".xml")) return path;
    return Assets::IsName(path) ? Assets::Folder() / "layouts" / (path + ".xml") : "";
}

// Looks only for the file and doesn't read it, so a layout with mistakes exists too.
bool Layout::Exists(std::string_view path) { return std::filesystem::is_regular_file(PathOf(std::string(path))); }

// A path is read once. A failure is kept as well and not tried again; it shows in `problems` and
// in the empty root. References stay good, because a std::map doesn't move its entries when others
// are added.
LayoutFile& LayoutFile::Get(const std::string& path) {
    static std::map<std::string, LayoutFile> files;
    if (const auto found = files.find(path); found != files.end()) return found->second;
    LayoutFile& file = files[path];  // a file that includes itself finds this one, still without a root
    file.name = path;
    if (const auto xml = Assets::Read(PathOf(path)))
        LayoutReader(file, *xml).Read();
    else
        file.problems.push_back("no layout '" + path + "'");
    return file;
}

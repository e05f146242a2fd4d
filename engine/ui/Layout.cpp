/*
 * Turns the nodes that LayoutFile has read into live objects. Layout::Instantiate and
 * Template::Instantiate both end in the free Build, where a LayoutBuilder creates the objects
 * under a root that is still inactive, places them, sets attributes, ties events to Handlers and
 * fills the bound fields; only then is the root activated. Widgets and Handlers keep pointing into
 * the nodes, so these must outlive what is built from them. ReshapeLayouts, HasField and
 * HasOperation read the nodes again through the widget.
 */
#include "ui/Layout.h"

#include "base/Assets.h"
#include "base/Guard.h"
#include "base/Log.h"
#include "scene/Scenes.h"
#include "ui/Widget.h"
#include "ui/layout/LayoutFile.h"

// What is wrong in a layout's values shows only when it is built: it is logged once.
static std::set<std::string> known;
static std::vector<std::string>* trial = nullptr;
static void Complain(const LayoutNode& node, const std::string& text) {
    const std::string line = node.Where() + text;
    // A trial gets the line even if it was logged before, so that Check reports it every time.
    if (trial) trial->push_back(line);
    if (known.insert(line).second) Log::Error(line);
}

// Goes from the element up through its parents; the first component of the right kind that takes
// the operation ends the search. If none does, the kind's single instance is asked, where there is
// one. Each is tried with the argument and then without, so an operation that takes nothing can
// still answer an event that passes a value.
static void CallUpward(const LayoutCall& call, Object* from, const Argument& argument) {
    const auto answers = [&](Component& component) {
        const Kind* kind = Kind::Of(component);
        return kind && kind->Is(*call.kind) &&
               (kind->Call(&component, call.operation, argument) || kind->Call(&component, call.operation, {}));
    };
    for (Object* at = from; at; at = at->Parent())
        for (const auto& component : std::vector(at->Components()))
            if (answers(*component)) return;
    Component* const instance = call.kind->instance ? call.kind->instance() : nullptr;
    if (!instance || !answers(*instance)) throw std::runtime_error("there is no " + call.kind->name + " to answer " + call.operation);
}

// The listener that an event gets from a layout.
struct Handler {
    const LayoutNode::Handler& what;
    Ref<Object> element, root;
    // One entry for each call, in the same order; it is null where the call names no component on
    // a known level.
    std::vector<Ref<Component>> targets;

    void operator()(const Argument& value) const {
        for (size_t i = 0; i < what.calls.size(); ++i) Guard(what.where, [&] { Call(what.calls[i], targets[i], value); });
    }
    void Call(const LayoutCall& call, const Ref<Component>& target, const Argument& value) const {
        // The event's own value is passed only if the layout wrote no argument. `this` replaces
        // either, and an object name replaces them all; the name is looked up at the time of the
        // call, from the root of the handler's own file.
        Argument argument = call.argument.index() == 0 ? value : call.argument;
        if (call.onSelf) argument = Target{element};
        if (!call.objectName.empty()) {
            const auto named = root->name == call.objectName ? root : root->FindChild(call.objectName);
            if (!named) throw std::runtime_error("there is no object '" + call.objectName + "'");
            argument = Target{named};
        }
        if (call.kind) return CallUpward(call, element.Get(), argument);
        if (!target) return;
        const Kind* kind = Kind::Of(*target);
        if (!kind->Call(target.Get(), call.operation, argument) && !kind->Call(target.Get(), call.operation, {}))
            throw std::runtime_error(call.operation + " doesn't take what the event passes");
    }
};

static void PlaceElement(const LayoutNode& node, Object& object, CanvasShape shape) {
    const Placing& placing = node.placing.On(shape);
    // A scale is set only if one of the two shapes asks for it, so otherwise the object's present
    // scale stays.
    if (node.placing.phone.scale != 1 || node.placing.tablet.scale != 1) object.rect.SetScale(placing.scale);
    // An Include that says nothing of placement leaves the included root where its own file has
    // put it.
    if (node.included && !placing.isGiven) return;
    object.rect.SetPivot(placing.pivot);
    object.rect.SetAnchors(placing.anchorMin, placing.anchorMax);
    object.rect.SetOffsets(placing.offsetMin, placing.offsetMax);
    Widget* widget = object.Components()[0]->AsWidget();
    widget->fitsWidth = placing.fitsWidth;
    widget->fitsHeight = placing.fitsHeight;
}

static void SetAttribute(const LayoutNode::Attribute& attribute, Object& object, CanvasShape shape) {
    attribute.field->bind(*object.Components()[attribute.component], Binding{&object, SplitByShape(attribute.text).On(shape), {}});
}

// Only larger or smaller: code may have moved it, and it stays there.
static bool KeepsItsPlace(const Placing& a, const Placing& b) {
    // The point of the rectangle at its pivot. Offsets 0 to 100 and -20 to 120 with pivot 0.5 both
    // give 50: another size at the same place.
    const auto place = [](const Placing& one) { return one.offsetMin + (one.offsetMax - one.offsetMin) * one.pivot; };
    const bool fits = a.fitsWidth || a.fitsHeight || b.fitsWidth || b.fitsHeight;
    return !fits && a.anchorMin == b.anchorMin && a.anchorMax == b.anchorMax && a.pivot == b.pivot && place(a) == place(b);
}

// Sets anew what differs between the shapes. Returns whether it has placed the object.
static bool ReshapeElement(const LayoutNode& node, Object& object, CanvasShape shape) {
    // The included node goes first, since the Include's values override it. If that has placed the
    // object, the Include must place it again, even if its own measures are the same on both
    // shapes.
    const bool places = (node.included && ReshapeElement(*node.included, object, shape)) || node.placing.Differs();
    if (places) {
        // Remembered before PlaceElement overwrites it, and put back below if the shapes differ in
        // size alone.
        const Vec2 before = object.rect.Position();
        PlaceElement(node, object, shape);
        if (KeepsItsPlace(node.placing.phone, node.placing.tablet)) object.rect.SetPosition(before);
    }
    for (const auto& attribute : node.attributes)
        if (SplitByShape(attribute.text).Differs()) Guard(node.Where(), [&] { SetAttribute(attribute, object, shape); });
    return places;
}

void ReshapeLayouts(Object& object, CanvasShape shape) {
    const Widget* const widget = object.Components().empty() ? nullptr : object.Components()[0]->AsWidget();
    if (widget && widget->element) ReshapeElement(*widget->element, object, shape);
    for (const auto& child : object.Children()) ReshapeLayouts(*child, shape);
}

// Builds the elements of one file.
class LayoutBuilder {
public:
    Object& Build(const LayoutNode& node, Object* parent, bool isRoot) {
        const bool active = node.active && !isRoot;  // the root wakes up when everything is in place
        Object* made = nullptr;
        if (node.included) {
            // A builder of its own gives the included file its own levels, so its `up` counts and
            // object names start from its own root.
            made = &LayoutBuilder().Build(*node.included, parent, true);
            if (!node.name.empty()) made->name = node.name;
        } else {
            made = Object::Create(node.name, parent, active).Get();
            for (const Kind* kind : node.components) made->Attach(kind->make());
        }
        Object& object = *made;
        levels.push_back(&object);
        if (!node.tag.empty()) object.tag = node.tag;
        if (node.layer != 0) object.layer = node.layer;
        PlaceElement(node, object, shape);
        // For an Include this replaces the node that the inner Build has set; that one can still
        // be reached through `included`.
        if (Widget* widget = object.Components()[0]->AsWidget()) widget->element = &node;

        // Each attribute is tried alone: a bad value is logged and the others are still set.
        for (const auto& attribute : node.attributes) Try(node, attribute.field->name, [&] { SetAttribute(attribute, object, shape); });
        for (const auto& handler : node.handlers)
            handler.field->bind(*object.Components()[handler.component], Binding{&object, {}, MakeHandler(handler)});
        Bind(node, Binding{&object, {}, {}});
        for (const auto& child : node.children)
            if (!child->templatePath.empty()) {
                // A template has no object here, but its `up` counts begin at its own level. The
                // empty level holds that place, so that 1 means this object.
                levels.push_back(nullptr);
                Bind(*child, Binding{nullptr, child->templatePath, {}});
                levels.pop_back();
            } else
                Build(*child, &object, false);
        levels.pop_back();
        // The included root was built inactive. It wakes up only now, when the Include's
        // attributes, bindings and children are there too.
        if (node.included && active) object.SetActive(true);
        return object;
    }

private:
    template <class Work>
    static void Try(const LayoutNode& node, const char* field, Work work) {
        try {
            work();
        } catch (const std::exception& error) {
            Complain(node, std::string(field) + ": " + error.what());
        }
    }

    void Bind(const LayoutNode& node, const Binding& binding) {
        for (const auto& bound : node.bound)
            Try(node, bound.field->name, [&] {
                // `up` counts from the innermost level: with three levels, 0 is the element itself
                // at index 2, and 2 is the root at index 0.
                bound.field->bind(*levels[levels.size() - 1 - static_cast<size_t>(bound.up)]->Components()[bound.component], binding);
            });
    }

    Handler MakeHandler(const LayoutNode::Handler& what) const {
        Handler handler{what, levels.back(), levels.front(), {}};
        for (const LayoutCall& call : what.calls) {
            Component* target = nullptr;
            if (call.up >= 0) target = levels[levels.size() - 1 - static_cast<size_t>(call.up)]->Components()[call.component].get();
            handler.targets.emplace_back(target);
        }
        return handler;
    }

    std::vector<Object*> levels;
    const CanvasShape shape = WindowShape();
};

// Activating comes last, so that the hooks find all fields bound and all children made.
static Ref<Object> Build(const LayoutNode& root, Object* parent) {
    Object& object = LayoutBuilder().Build(root, parent, true);
    object.SetActive(root.active);
    return object;
}

Ref<Object> Layout::Instantiate(std::string_view path, Object* parent) {
    const LayoutFile& file = LayoutFile::Get(std::string(path));
    if (!file.root) throw std::runtime_error("there is no layout '" + std::string(path) + "'");
    return Build(*file.root, parent);
}

std::vector<std::string> Layout::All() {
    std::vector<std::string> paths;
    const auto folder = Assets::Folder() / "layouts";
    std::error_code missing;
    // With the error code, a missing folder gives an empty list instead of an exception.
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder, missing))
        if (entry.path().extension() == ".xml") paths.push_back(entry.path().lexically_relative(folder).replace_extension().string());
    std::sort(paths.begin(), paths.end());
    return paths;
}

// Starts with what reading the file has found and adds what Complain reports during the build. The
// roots are never activated, which keeps the hooks from running.
std::vector<std::string> Layout::Check(std::string_view path) {
    const LayoutFile& file = LayoutFile::Get(std::string(path));
    std::vector<std::string> problems = file.problems;
    const auto parent = Object::Create("trial");
    trial = &problems;
    if (file.root) LayoutBuilder().Build(*file.root, parent.Get(), true);
    // Building the root only hands out the paths of its templates, so each one needs a build of
    // its own to show its errors.
    for (const auto& inside : file.templates) LayoutBuilder().Build(*inside, parent.Get(), true);
    trial = nullptr;
    parent->Destroy();
    return problems;
}

bool Layout::HasField(const Widget& widget, std::string_view field) {
    // Follows the chain from the Include to the included root, since either may hold the binding.
    for (const LayoutNode* node = widget.element; node; node = node->included)
        for (const auto& bound : node->bound)
            if (bound.field->name == field) return true;
    return false;
}

bool Layout::HasOperation(const Widget& widget, std::string_view operation) {
    for (const LayoutNode* node = widget.element; node; node = node->included)
        for (const auto& handler : node->handlers)
            for (const LayoutCall& call : handler.calls)
                if (call.operation == operation) return true;
    return false;
}

Template Template::Load(std::string_view path) {
    Template loaded;
    if (Layout::Exists(path)) loaded.path = path;
    return loaded;
}

Ref<Object> Template::Instantiate(Object* parent) const {
    if (!node) {
        if (path.empty()) throw std::runtime_error("an empty template");
        const size_t mark = path.find('#');
        const LayoutFile& file = LayoutFile::Get(path.substr(0, mark));
        // "shop/Offers#2" is the element at index 2 of the templates in "shop/Offers"; a path
        // without # is the file's root. The node is kept, so later copies skip the search.
        node = mark == path.npos ? file.root.get() : file.templates.at(std::stoul(path.substr(mark + 1))).get();
        if (!node) throw std::runtime_error("there is no layout '" + path + "'");
    }
    return Build(*node, parent);
}

void BindField(Template& field, const Binding& binding) {
    field.path = binding.text;
    // Otherwise a template that was already used would go on making copies of its old node.
    field.node = nullptr;
}

// A scene is the layout scenes/NAME.
static const bool buildsScenes = [] {
    // The bool exists only so that this assignment runs during static initialization.
    Scenes::build = [](std::string_view name, Object& scene) { Layout::Instantiate("scenes/" + std::string(name), &scene); };
    return true;
}();

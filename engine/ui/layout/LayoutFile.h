// A layout file as it is kept: read, checked and resolved once, then instantiated from.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "scene/Reflection.h"
#include "ui/layout/Placing.h"

// One operation that a handler calls.
struct LayoutCall {
    std::string operation;
    Argument argument;       // none: the event's own value, if the operation takes one
    bool onSelf = false;     // Op(this)
    std::string objectName;  // Op(#name)
    int up = -1;             // the component in this file: so many elements above, at this place there
    size_t component = 0;
    const Kind* kind = nullptr;  // else looked for at the tap
};

struct LayoutNode {
    struct Attribute {  // set on one of the element's own components
        size_t component;
        const BoundField* field;
        std::string text;
    };
    struct Bound {  // a field above that gets this element
        int up;
        size_t component;
        const BoundField* field;
    };
    struct Handler {
        size_t component;
        const BoundField* field;
        std::vector<LayoutCall> calls;
        std::string where;
    };

    const std::string* file = nullptr;
    int line = 0;
    std::string name, tag;
    int layer = 0;
    bool active = true;
    ByShape<Placing> placing;
    std::vector<const Kind*> components;  // the widget first; none for an included file
    std::vector<Attribute> attributes;
    std::vector<Bound> bound;
    std::vector<Handler> handlers;
    std::vector<std::unique_ptr<LayoutNode>> children;
    const LayoutNode* included = nullptr;
    std::string templatePath;  // not an element, only something to copy

    std::string Where() const;
};

// For a window that has changed its shape: the object and all below it get what their elements say for the new one.
void ReshapeLayouts(Object& object, CanvasShape shape);

// What is wrong goes to the log and into `problems`.
struct LayoutFile {
    std::string name;
    std::vector<std::string> problems;
    std::unique_ptr<LayoutNode> root;  // none if nothing could be read
    std::vector<std::unique_ptr<LayoutNode>> templates;

    static LayoutFile& Get(const std::string& path);
};

/*
 * Keeps the scene tree and fires component hooks as objects enter or leave it. An object is in the
 * tree when it and all its ancestors up to Root are active; inTree stores that result, and Refresh
 * compares it with the flags after a change and calls Enter or Leave. Each object is owned by its
 * parent's children or, without a parent, by the loose list in Create. Destroy moves the ownership
 * to Doomed, which the Free stage empties.
 */
#include "scene/Object.h"

#include "scene/Component.h"
#include "scene/Frame.h"

// Destroyed subtrees wait here until the frame's end, so that a running handler gets to its end.
static std::vector<std::shared_ptr<Object>>& Doomed() {
    static std::vector<std::shared_ptr<Object>> doomed;
    return doomed;
}
static const bool freesMemory = Frame::Add(Frame::Stage::Free, [] {
    // What is doomed during this clearing stays in the new list until the next Free stage.
    const auto now = std::exchange(Doomed(), {});  // a destructor may doom more
});

Object::~Object() = default;

Object& Object::Root() {
    static const std::shared_ptr<Object> root = [] {
        auto made = std::make_shared<Object>();
        made->name = "root";
        // Set by hand, because Refresh needs a parent that is in the tree and the root has none.
        made->inTree = true;
        made->rect.SetSize({1920, 1080});
        return made;
    }();
    return *root;
}

Ref<Object> Object::Create(std::string name, Object* parent, bool active) {
    auto made = std::make_shared<Object>();
    made->name = std::move(name);
    made->active = active;
    Object& object = *made;
    // No Refresh here: without a parent the object can't be in the tree, so its hooks wait for
    // SetParent.
    if (!parent) {
        static std::vector<std::shared_ptr<Object>> free;  // owned by nobody yet; SetParent or Destroy takes them out
        object.loose = &free;
        free.push_back(std::move(made));
        return object;
    }
    object.parent = parent;
    parent->children.push_back(std::move(made));
    Frame::LayoutChanged();
    object.Refresh();
    return object;
}

// Takes the object out of its owner's list and hands the ownership to the caller, who must store
// the result, or the object may die at once. Needs a parent or a loose list.
std::shared_ptr<Object> Object::Detach() {
    auto& siblings = parent ? parent->children : *loose;
    const auto at = std::find_if(siblings.begin(), siblings.end(), [&](const auto& child) { return child.get() == this; });
    auto self = std::move(*at);
    siblings.erase(at);
    parent = nullptr;
    loose = nullptr;
    return self;
}

void Object::SetParent(Object* newParent, bool keepWorldPlacement) {
    if (newParent == parent || IsGone()) return;
    if (!newParent) throw std::invalid_argument("an object needs a parent");
    if (newParent->IsBelow(*this)) throw std::invalid_argument("'" + name + "' can't move below itself");
    // Must be read before Detach, while the old ancestors still count.
    const Placement before = rect.World();
    auto self = Detach();
    parent = newParent;
    newParent->children.push_back(std::move(self));
    if (keepWorldPlacement) {
        const Placement above = newParent->rect.World();
        // A flat parent has no inverse: the divisions and SetWorldPosition would fail, so the
        // local values stay as they are.
        if (!above.IsFlat()) {
            // The columns (a, c) and (b, d) are the canvas images of the local axes, so their
            // lengths are the scales and the angle of the first is the rotation. An object of
            // canvas scale 2 and rotation 30 below a parent of scale 4 and rotation 90 gets scale
            // 0.5 and rotation -60.
            const float size = std::hypot(above.a, above.c), own = std::hypot(before.a, before.c), height = std::hypot(above.b, above.d);
            rect.SetScale({own / size, std::hypot(before.b, before.d) / height});
            rect.SetRotation((std::atan2(before.c, before.a) - std::atan2(above.c, above.a)) * 180 / 3.14159265358979f);
            rect.SetWorldPosition({before.x, before.y});
        }
    }
    Frame::LayoutChanged();
    // Fires hooks only if the move changes whether the object is in the tree; a move between two
    // active parents fires none.
    Refresh();
}

void Object::SetActive(bool value) {
    if (active == value || IsGone()) return;
    active = value;
    Frame::LayoutChanged();
    Refresh();
}

void Object::Refresh() {
    const bool should = active && parent && parent->inTree;
    if (should == inTree) return;
    if (!should) return Leave();
    // Flags are set and components collected for the whole subtree before the first hook runs. All
    // creates come before any enable, so an enable hook can count on its neighbours being created.
    // Each component is tested again, as an earlier hook may have destroyed or hidden it.
    std::vector<Ref<Component>> entering;
    Enter(entering);
    for (const auto& component : entering)
        if (component && component->IsActive()) component->Create();
    for (const auto& component : entering)
        if (component && component->IsActive()) component->Enable();
}

void Object::Enter(std::vector<Ref<Component>>& entering) {
    inTree = true;
    for (const auto& component : components) entering.push_back(component.get());
    // An inactive child keeps its whole subtree out; its own SetActive brings it in later.
    for (const auto& child : children)
        if (child->active) child->Enter(entering);
}

void Object::Leave() {
    if (!inTree) return;
    // Cleared before the hooks, so that a nested Leave returns at once. The copied lists keep the
    // loops valid and their items alive when a hook adds, moves or destroys something.
    inTree = false;
    const auto nowComponents = components;
    for (const auto& component : nowComponents) {
        component->StopRoutines();
        component->Disable();
    }
    const auto nowChildren = children;
    for (const auto& child : nowChildren) child->Leave();
}

void Object::RunDestroyHooks() {
    if (IsGone()) return;  // a hook before this one destroyed it
    const auto nowComponents = components;
    // Components that never entered the tree were not created and get no destroy hook.
    for (const auto& component : nowComponents)
        if (component->created) Guard(name, [&] { component->OnDestroy(); });
    const auto nowChildren = children;
    for (const auto& child : nowChildren) child->RunDestroyHooks();
}

void Object::MarkTreeGone() {
    MarkGone();
    for (const auto& component : components) component->MarkGone();
    for (const auto& child : children) child->MarkTreeGone();
}

void Object::Destroy() {
    if (IsGone() || dying) return;
    // Stops a hook that destroys this same object again. The order matters: disable hooks, then
    // destroy hooks, and only then is the subtree marked gone, so hooks can still reach all of it.
    // Detach comes last, as it needs the parent.
    dying = true;
    Leave();
    RunDestroyHooks();
    MarkTreeGone();
    Doomed().push_back(Detach());
    Frame::LayoutChanged();
}

void Object::DestroyChildren() {
    // A copy, because each Destroy erases its child from the list.
    const auto now = children;
    for (const auto& child : now) child->Destroy();
}

void Object::Attach(std::shared_ptr<Component> made) {
    Component& component = *made;
    component.owner = this;
    components.push_back(std::move(made));
    // Outside the tree the hooks wait until Enter collects the component.
    if (!inTree) return;
    component.Create();
    // Asked after Create, whose hook may have hidden or destroyed the object.
    if (component.IsActive()) component.Enable();
}

Ref<Object> Object::FindChild(std::string_view wanted) const {
    for (const auto& child : children) {
        if (child->name == wanted) return *child;
        if (auto found = child->FindChild(wanted)) return found;
    }
    return {};
}

int Object::Index() const {
    if (!parent) return 0;
    const auto& siblings = parent->children;
    return static_cast<int>(std::find_if(siblings.begin(), siblings.end(), [&](const auto& child) { return child.get() == this; }) -
                            siblings.begin());
}

void Object::SetIndex(int index) {
    if (!parent) return;
    auto& siblings = parent->children;
    // An index out of range is clamped to the first or last place.
    const int from = Index(), to = std::clamp(index, 0, static_cast<int>(siblings.size()) - 1);
    if (from == to) return;
    // Only the children between the two places shift by one. With A B C D, moving 0 to 2 gives B C
    // A D, and moving 3 to 1 gives A D B C.
    if (from < to)
        std::rotate(siblings.begin() + from, siblings.begin() + from + 1, siblings.begin() + to + 1);
    else
        std::rotate(siblings.begin() + to, siblings.begin() + from, siblings.begin() + from + 1);
    Frame::LayoutChanged();
}

void Object::MoveToLast() {
    if (parent) SetIndex(parent->ChildCount() - 1);
}

bool Object::IsBelow(const Object& other) const {
    for (const Object* at = this; at; at = at->parent)
        if (at == &other) return true;
    return false;
}

void Object::SurviveScenes() { SetParent(&Root()); }

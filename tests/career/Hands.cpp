/*
 * Finds things in the scene by name or by a test, looks for a point on them that a finger reaches,
 * and plays the touch there while it steps the game's frames. Lookups come in two strengths: All
 * and Last take whatever is switched on, Find only what can be reached. Taps, drags and scroll
 * strokes all end in Touch, which tells onTouch once the game has had time to answer. What can't
 * be found or reached in time mostly ends in Stuck, while TryTap and TapIfThere return false
 * instead.
 */
#include "tests/career/Hands.h"

#include "base/Texts.h"
#include "buildings/ground/GroundView.h"
#include "scene/Frame.h"
#include "shell/screens/ScreenManager.h"
#include "ui/Button.h"
#include "ui/InputField.h"
#include "ui/Layout.h"
#include "ui/lists/ScrollView.h"
#include "ui/script/Script.h"
#include "ui/script/Seen.h"

namespace Hands {

static constexpr double longestFrame = 0.1;

void Wait(double seconds) {
    // The time is rounded to whole steps of 0.1: 0.5 gives 5 frames, and anything below 0.05 gives
    // none.
    for (long frames = std::lround(seconds / longestFrame); frames > 0; frames--) Frame::Step(longestFrame);
}

bool WaitUntil(const std::function<bool()>& isSo, double seconds) {
    // The limit runs on Frame::RealNow, not on the seconds stepped here. The condition is asked
    // before the clock, so one that already holds costs no frame.
    for (const double end = Frame::RealNow() + seconds; !isSo(); Frame::Step(longestFrame))
        if (Frame::RealNow() > end) return false;
    return true;
}

static void WaitForCalm() {
    // The result is dropped: if touches are still swallowed at the end of the wait, the caller
    // goes on all the same.
    WaitUntil([] { return !Touches::IsSwallowing(); });
}

bool IsOn(std::string_view screen) { return Script::currentScreen() == screen; }

void Expect(std::string_view screen) {
    if (!WaitUntil([&] { return IsOn(screen); })) throw Stuck(std::string(screen) + " doesn't come");
    Wait(0.3);
    WaitForCalm();
}

static void Gather(Object& below, const Object* screen, const std::function<bool(Object&)>& isWanted, std::vector<Thing>& found) {
    for (const auto& child : below.Children()) {
        if (!child->IsActiveInTree()) continue;
        // Beside the current screen, other children of its parent that hold a screen are left out
        // with all below them. Siblings without one are still searched, and so is what lies
        // elsewhere in the tree.
        if (screen && screen->Parent() == &below && child.get() != screen && child->Find<BaseScreen>()) continue;
        if (isWanted(*child)) found.emplace_back(*child);
        // A parent is noted before its children, and siblings in their order, so the end of the
        // list is what is drawn last. Find and Last rely on that.
        Gather(*child, screen, isWanted, found);
    }
}

std::vector<Thing> All(const std::function<bool(Object&)>& isWanted, const Thing& inside) {
    const auto screen = ScreenManager::Instance ? ScreenManager::Instance->Current() : nullptr;
    std::vector<Thing> found;
    Gather(inside ? *inside : Object::Root(), screen ? &screen->object() : nullptr, isWanted, found);
    return found;
}

std::vector<Thing> All(std::string_view name, const Thing& inside) {
    // The name is also looked up among the texts, so that a widget matches by what it shows.
    const std::string text = Texts::Find(std::string(name));
    const auto isCalled = [&](Object& object) {
        const Widget* const widget = Seen::WidgetOf(object);
        return object.name == name ||
               (widget && (widget->ShownText() == text || Layout::HasField(*widget, name) || Layout::HasOperation(*widget, name)));
    };
    return All(isCalled, inside);
}

static std::optional<Vec2> PointOn(const Thing& thing) {
    return thing && Seen::IsVisible(*thing) ? Seen::PointToTouch(*thing) : std::nullopt;
}

Thing Find(std::string_view name, const Thing& inside) {
    const std::vector<Thing> all = All(name, inside);
    const auto last = std::find_if(all.rbegin(), all.rend(), [](const Thing& thing) { return PointOn(thing).has_value(); });
    return last == all.rend() ? nullptr : *last;
}

Thing Last(std::string_view name) {
    if (!WaitUntil([&] { return !All(name).empty(); })) throw Stuck("there is no " + std::string(name));
    return All(name).back();
}

std::string TextOf(const Thing& thing) {
    const Widget* const widget = Seen::WidgetOf(*thing);
    return widget ? widget->ShownText() : "";
}

bool Invites(const Thing& thing) {
    const auto button = thing ? thing->FindAbove<Button>() : nullptr;
    if (!button || !button->IsResponsive()) return false;
    const Color gray{0x8C, 0x97, 0x94};
    return button->Style().edge.color != gray;
}

static void Touch(Vec2 from, Vec2 to, const std::string& what) {
    // Put together before the touch, because the touch may change the screen.
    const std::string told = Script::currentScreen() + ": " + what;
    Touches::Begin(0, from);
    // A tap has length 0 and skips this. A stroke of 200 first moves 20, then stands at its end
    // for four frames.
    if (const float length = std::hypot(to.x - from.x, to.y - from.y); length > 0)
        for (const float part : {20 / length, 1.f, 1.f, 1.f, 1.f}) {  // he comes to rest, so that nothing glides on
            Frame::Step(longestFrame);
            Touches::Move(0, from + (to - from) * part);
        }
    Frame::Step(0.02);
    Touches::End(0, to);
    Wait(0.2);
    onTouch(told);
}

// One stroke over that view, as far as it allows.
static void Stroke(const Object& view, Vec2 way) {
    const Box box = Seen::VisiblePart(view);
    // At most 70% of the view is crossed, with the stroke centred on it: in a view 1000 high, a
    // way of 2000 becomes 700, from 350 on one side of the centre to 350 on the other.
    way = {std::clamp(way.x, -0.7f * box.size.x, 0.7f * box.size.x), std::clamp(way.y, -0.7f * box.size.y, 0.7f * box.size.y)};
    const Vec2 from = box.Center() - way * 0.5f;
    // The stroke must begin on something inside the view, or it would move whatever lies on top.
    // Ways of 30 or less are dropped.
    if (const auto hit = Touches::HitTest(from); hit && hit->IsBelow(view) && std::hypot(way.x, way.y) > 30)
        Touch(from, from + way, "scroll");
}

static void BringNearer(const Object& thing) {
    const auto list = thing.FindAbove<ScrollView>();
    const auto ground = thing.FindAbove<GroundView>();
    if (!list && !ground) return;
    const Object& view = list ? list->object() : *ground->object().Parent();
    // The way leads from the thing to the middle of what is visible. For a list, only the
    // direction in which it scrolls is kept.
    Vec2 way = Seen::VisiblePart(view).Center() - Seen::OnCanvas(thing, thing.rect.Bounds()).Center();
    if (list) (list->Scrolls({0, 1}) ? way.x : way.y) = 0;
    Stroke(view, way);
}

// A finger only stops a list that still glides.
static bool Glides(const Thing& thing) {
    const auto list = thing ? thing->FindAbove<ScrollView>() : nullptr;
    return list && list->Coasts();
}

static std::optional<Vec2> Approach(const Thing& thing) {
    for (int tried = 0; thing && thing->IsActiveInTree() && tried < 40; tried++) {
        WaitForCalm();
        WaitUntil([&] { return !Glides(thing); });
        if (const auto point = PointOn(thing)) return point;
        // The first failure only waits, as the thing may still be moving into place. From the
        // second try on, the list or ground is dragged.
        if (tried > 0) BringNearer(*thing);
        Wait(0.1);
    }
    return {};
}

static bool Reach(const Thing& thing, const std::string& name) {
    const auto point = Approach(thing);
    if (point) Touch(*point, *point, "tap " + name);
    return point.has_value();
}

static std::string NameOf(const Thing& thing) { return !thing ? "nothing" : TextOf(thing).empty() ? thing->name : TextOf(thing); }

bool TryTap(const Thing& thing) { return Reach(thing, NameOf(thing)); }

void Tap(const Thing& thing) {
    if (!TryTap(thing)) throw Stuck(NameOf(thing) + " can't be tapped");
}

void Tap(std::string_view name, const Thing& inside) {
    Thing thing;
    const auto isFound = [&] {
        WaitForCalm();
        if ((thing = Find(name, inside))) return true;
        const auto all = All(name, inside);
        // Nothing by that name can be reached, but the last one lies in a list, so Reach can
        // scroll to it. Without a list, the search goes on until the wait runs out.
        if (!all.empty() && all.back()->FindAbove<ScrollView>()) thing = all.back();
        return bool(thing);
    };
    if (!WaitUntil(isFound) || !Reach(thing, std::string(name))) throw Stuck(std::string(name) + " can't be tapped");
}

void Reveal(const std::function<Thing()>& find) {
    for (int strokes = 0; !find() && strokes < 60; strokes++) {
        // The huge way is cut to the view's height by Stroke. The entry is asked for again after
        // each round, since scrolling may have made it.
        for (const Thing& list : All([](Object& object) { return object.Find<ScrollView>() && PointOn(object); })) Stroke(*list, {0, 2000});
        Wait(0.1);
    }
    if (!Approach(find())) throw Stuck("the list doesn't show " + NameOf(find()));
}

void TapEntry(const std::function<Thing()>& find) {
    Reveal(find);
    // Asked afresh, because the entry seen before the scrolling may have been replaced.
    Tap(find());
}

bool TapIfThere(std::string_view name) {
    WaitForCalm();
    return Reach(Find(name), std::string(name));
}

void Drag(const Thing& from, const Thing& to) {
    // The start must be reachable, but the target need only exist.
    if (!WaitUntil([&] { return !Touches::IsSwallowing() && PointOn(from) && to; })) throw Stuck(NameOf(from) + " can't be dragged");
    Touch(*PointOn(from), Seen::VisiblePart(*to).Center(), "drag " + NameOf(from));
}

void Type(std::string_view field, std::string_view text) {
    Tap(field);
    const auto input = InputField::Selected();
    if (!input) throw Stuck(std::string(field) + " takes no letters");
    input->Type(text);
    input->EndEdit();
}

void Back() {
    WaitForCalm();
    const std::string told = Script::currentScreen() + ": back";
    Touches::Back();
    Wait(0.3);
    onTouch(told);
}

}  // namespace Hands

// Changes a property over time.
//
//     Tween::Scale(popup, 1, 0.5).From(0).Ease(Ease::OutBack).Then([this] { ready = true; });
//     Tween::Sequence(*this).Append(Tween::Fade(first, 1, 0.25)).Wait(-0.15).Append(Tween::Fade(second, 1, 0.25));
//     auto move = Tween::MoveX(card, 0, 0.4);
//     co_await move;
//
// It begins in the frame of the call, after its delay, or when its turn in a sequence comes. Then it reads its start
// value and takes the property over from any other tween. A target may be an object, a component or a reference to one.
// When its target or owner is destroyed a tween just ends: no action of it runs any more. Hiding changes nothing.
#pragma once
#include <functional>
#include <memory>

#include "motion/Ease.h"
#include "motion/Property.h"
#include "scene/Component.h"

class Mask;
struct Insets;

class Tween {
public:
    // The object behind anything that has one.
    struct Target {
        Target(Object& to) : object(&to) {}
        Target(const Component& to) : object(&to.object()) {}
        template <class T>
        Target(const Ref<T>& to) : Target(*to) {}
        Object* object;
    };
    using Action = std::function<void()>;

    static Tween Scale(Target target, float to, double seconds) { return Scale(target, {to, to}, seconds); }
    static Tween Scale(Target target, Vec2 to, double seconds);
    static Tween Rotate(Target target, float toDegrees, double seconds);
    static Tween Height(Target target, float to, double seconds);
    // The anchored, local and world position are one property; x and y can go their own ways.
    static Tween Move(Target target, Vec2 to, double seconds);
    static Tween MoveX(Target target, float to, double seconds);
    static Tween MoveY(Target target, float to, double seconds);
    static Tween MoveLocal(Target target, Vec2 to, double seconds);
    static Tween MoveWorld(Target target, Vec2 to, double seconds);

    // Of widgets that have such a property; Fade also takes an object and fades its group, picture or text.
    template <class Widget>
    static Tween Fade(Widget&& widget, float to, double seconds) {
        auto& target = Reach(widget);
        if constexpr (std::is_same_v<decltype(target), Object&>)
            return FadeObject(target, to, seconds);
        else
            return Of(
                Opacity, All, target, to, seconds, [](auto& w) { return w.Opacity(); },
                [](auto& w, const Numbers& n) { w.SetOpacity(n.v[0]); });
    }
    template <class Widget>
    static Tween Tint(Widget&& widget, Color to, double seconds) {  // leaves the opacity as it is
        return Of(
            Tinting, Hue, Reach(widget), to, seconds, [](auto& w) { return w.Color(); }, [](auto& w, const Numbers& n) { w.SetColor(n); });
    }
    template <class Widget>
    static Tween Fill(Widget&& widget, float to, double seconds) {
        return Of(
            Filling, All, Reach(widget), to, seconds, [](auto& w) { return w.Fill(); },
            [](auto& w, const Numbers& n) { w.SetFill(n.v[0]); });
    }
    template <class Widget>
    static Tween Scroll(Widget&& widget, float to, double seconds) {
        return Of(
            Scrolling, All, Reach(widget), to, seconds, [](auto& w) { return w.Position(); },
            [](auto& w, const Numbers& n) { w.SetPosition(n.v[0]); });
    }
    static Tween Inset(const Ref<Mask>& mask, const Insets& to, double seconds);

    Tween() = default;  // done
    // Any number: each step hands it on. It ends with its owner.
    static Tween Number(const Tracked& owner, float from, float to, double seconds, std::function<void(float)> step);
    // Parts one after another, or side by side. It ends with its owner.
    static Tween Sequence(const Tracked& owner);
    Tween Append(Tween part) const;    // after all parts so far
    Tween Join(Tween part) const;      // beside the part appended last
    Tween Wait(double seconds) const;  // before the next part; a negative one lets it overlap
    Tween Call(Action action) const;

    Tween From(const Numbers& value) const;  // set at once
    Tween Ease(::Ease ease) const;           // OutQuad if none is named
    Tween Delay(double seconds) const;
    Tween Repeat(int times = endless) const;       // each round from the start value
    Tween BackAndForth(int ways = endless) const;  // there and back are two ways
    Tween Then(Action action) const;               // when it has reached its end
    Tween Always(Action action) const;             // also when it was cancelled or replaced
    Tween EndsWith(const Tracked& owner) const;    // whose actions reach beyond the target

    void Cancel() const;    // stays where it is
    void Complete() const;  // jumps to the end
    bool IsDone() const;

    static constexpr int endless = -1;

private:
    struct State;
    enum Slot { None, Placing, Scaling, Rotating, Sizing, Opacity, Tinting, Filling, Scrolling, Insetting };
    using Getter = std::function<Numbers()>;
    using Setter = std::function<void(const Numbers&)>;
    enum Axes : unsigned { X = 1, Y = 2, Both = 3, Hue = 7, All = 15 };

    template <class T>
    static auto& Reach(T& widget) {
        if constexpr (requires { *widget; })
            return *widget;
        else
            return widget;
    }
    template <class Widget, class Get, class Set>
    static Tween Of(Slot slot, Axes axes, Widget& widget, const Numbers& to, double seconds, Get get, Set set) {
        return Tween(
            slot, axes, widget, to, seconds, [&widget, get] { return Numbers(get(widget)); },
            [&widget, set](const Numbers& value) { set(widget, value); });
    }
    static Tween FadeObject(Object& object, float to, double seconds);
    static Tween OfRectangle(Slot slot, Axes axes, Target target, const Numbers& to, double seconds, Vec2 (Rectangle::*get)() const,
                             void (Rectangle::*set)(Vec2));

    explicit Tween(const Tracked& owner);
    Tween(Slot slot, Axes axes, const Tracked& target, const Numbers& to, double seconds, Getter get, Setter set);
    std::shared_ptr<State> state;
};

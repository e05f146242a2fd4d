/*
 * Runs tweens and sequences over time. A Tween is a handle on a shared State, which its
 * constructor adds to Living; Step then runs the listed ones in the Tweens stage with the time
 * since their creation. A part of a sequence leaves that list and is run by the Show of its
 * sequence, with a time relative to its own place. Begin enters a tween that owns a property in
 * Moving and takes the property from earlier tweens. Complete, Stop and End are the ways out, and
 * differ in which actions they still run.
 */
#include "motion/Tween.h"

#include "base/Guard.h"
#include "scene/Frame.h"
#include "scene/Sight.h"
#include "ui/Group.h"

struct Tween::State : std::enable_shared_from_this<State> {
    struct Part {
        std::shared_ptr<State> tween;
        double at;
    };

    Ref<const Tracked> target, owner;
    // An empty Ref alone can't tell a destroyed target from one that was never set; these flags
    // can.
    bool hasTarget = false, hasOwner = false;
    Slot slot = None;
    unsigned axes = All;
    Getter get;
    Setter set;
    Numbers from{0}, to{0};
    // Set by From or by the first Begin. It stays set through Again, so later rounds start from
    // the same value instead of from where the last one ended.
    bool fromIsGiven = false;
    double created = Frame::Now(), delay = 0, duration = 0;
    ::Ease ease = ::Ease::OutQuad;
    int rounds = 1;
    bool returns = false;
    Action end, always;

    std::vector<Part> parts;        // of a sequence, by their time in it
    double lastAt = 0, nextAt = 0;  // where parts join the last one or follow it
    bool isPart = false;

    bool begun = false, done = false;
    int round = 0;

    // All tweens that no sequence runs, and those of all tweens that change a property now.
    static std::vector<std::shared_ptr<State>>& Living() {
        static std::vector<std::shared_ptr<State>> living;
        return living;
    }
    static std::vector<State*>& Moving() {
        static std::vector<State*> moving;
        return moving;
    }

    bool IsOrphan() const { return (hasTarget && !target) || (hasOwner && !owner); }
    bool IsDimmed() const {
        const auto* component = dynamic_cast<const Component*>(target.Get());
        const auto* object = component ? &component->object() : dynamic_cast<const Object*>(target.Get());
        return object && Sight::IsDimmed(*object);
    }
    double Length() const {  // of one round
        // nextAt counts too, so a Wait at the end lengthens the round: a part of 1 s and then
        // Wait(0.5) make 1.5 s.
        double length = std::max(duration, nextAt);
        for (const Part& part : parts) length = std::max(length, part.at + part.tween->Total());
        return length;
    }
    // The delay counts once, not per round: 0.2 s of delay and 3 rounds of 0.5 s make 1.7 s. A
    // part appended after an endless one is placed at infinity, which passing time doesn't reach.
    double Total() const { return rounds == endless ? std::numeric_limits<double>::infinity() : delay + Length() * rounds; }

    void Write(Numbers value) {
        if (axes != All) {
            // Numbers outside the tween's axes are read afresh and written back. MoveX has axes 1,
            // so it leaves y to whoever moves it; Tint has 7, which spares the fourth number, the
            // opacity.
            const Numbers now = get();
            for (size_t i = 0; i < value.v.size(); ++i)
                if (!(axes >> i & 1)) value.v[i] = now.v[i];
        }
        set(value);
    }

    void Begin() {
        if (std::exchange(begun, true)) return;
        // Show and Complete go through the parts in this order. Being stable, the sort keeps parts
        // with the same time in the order they were added.
        std::stable_sort(parts.begin(), parts.end(), [](const Part& a, const Part& b) { return a.at < b.at; });
        // Sequences and Number tweens own no property. They also have no getter, so they must not
        // get to the next line.
        if (slot == None) return;
        // Read now and not at creation, so a delayed tween starts from wherever the property has
        // got to by then.
        if (!std::exchange(fromIsGiven, true)) from = get();
        // A copy, because Stop erases from Moving during the loop.
        const std::vector<State*> now = Moving();
        // Takes away just the shared axes, and stops the other tween when none is left. A MoveX
        // (1) against a running Move (3) leaves it 2, so it goes on with y; a MoveY after that
        // leaves 0 and stops it.
        for (State* other : now)
            if (other->slot == slot && other->target == target && !other->done && !(other->axes &= ~axes)) other->Stop();
        Moving().push_back(this);
    }

    // `at` is a time within the round.
    void Show(double at) {
        // An action of a part may cancel this sequence, hence the test of `done` at each step.
        // Parts that have finished return from Run at once.
        for (size_t i = 0; i < parts.size() && !done; ++i)
            if (parts[i].at <= at + 1e-9) parts[i].tween->Run(at - parts[i].at);
        if (!set) return;
        // Without a duration the share is 1 straight away, which also avoids a division by zero.
        const float share = static_cast<float>(Eased(ease, duration > 0 ? at / duration : 1));
        Write(Between(from, to, share));
    }

    void Again() {
        for (const Part& part : parts) {
            // A part that hasn't finished is still in Moving; without this its next Begin would
            // enter it twice.
            part.tween->Release();
            part.tween->begun = part.tween->done = false;
            part.tween->round = 0;
            part.tween->Again();
        }
    }

    // `time` has passed since it was set going.
    void Run(double time) {
        if (done) return;
        if (IsOrphan()) return End();
        time -= delay;
        if (time < -1e-9) return;
        // Keeps the state alive to the end of the call, even if an action drops the last other
        // handle on it.
        const auto self = shared_from_this();
        const bool worked = Guard("tween", [&] {
            Begin();
            const double length = Length();
            // The tiny addition lets a time that rounding left just short of a border count as
            // having reached it. Without a length, one round counts as passed, so a single one
            // completes at once.
            const double passed = length > 0 ? (time + 1e-9) / length : 1;
            if (rounds != endless && passed >= rounds) return Complete();
            // With rounds of 0.5 s, a time of 1.2 gives 2.4, so round 2 at 0.2 s. A frame that
            // skips several rounds shows the end of a round just once.
            if (const int now = static_cast<int>(passed); now != round) {
                if (!parts.empty()) {
                    Show(length);  // the last actions of the round before
                    Again();
                }
                round = now;
            }
            const double at = round ? std::max(0.0, time - round * length) : std::max(0.0, time);
            // On the way back the time is mirrored: 0.2 s into a round of 0.5 s shows the value
            // for 0.3 s.
            Show(IsBack(round) ? length - at : at);
        });
        // After a failure the tween ends here instead of running into the same error in the next
        // frame.
        if (!worked) Stop();
    }
    bool IsBack(int which) const { return returns && which % 2 == 1; }

    void Complete() {
        const auto self = shared_from_this();
        // A tween completed before its turn still has to read its start value, take its property
        // over and sort its parts.
        Begin();
        for (const Part& part : parts)
            if (!part.tween->done && !IsOrphan()) part.tween->Complete();
        if (done) return;
        if (IsOrphan()) return End();
        // Rounds count from 0, so BackAndForth(2) ends with round 1, which runs back, and rests at
        // the start value. An endless tween ends in the direction it is going now.
        if (set) Show(IsBack(rounds == endless ? round : rounds - 1) ? 0 : duration);
        if (done) return;
        // Comes before the actions, so that they find the tween done and its property free; a
        // Cancel from inside one does nothing.
        End();
        if (end) Guard("tween", end);
        // Asks again, since `end` may have destroyed the target or owner.
        if (always && !IsOrphan()) Guard("tween", always);
    }
    // Leaves the value where it is and skips `end`, but runs `always`, for the parts first.
    void Stop() {
        if (done) return;
        const auto self = shared_from_this();
        for (const Part& part : parts) part.tween->Stop();
        End();
        if (always && !IsOrphan()) Guard("tween", always);
    }
    // Ends without any action, for the parts as well; this is the way out when the target or owner
    // is gone.
    void End() {
        done = true;
        Release();
        for (const Part& part : parts) part.tween->End();
    }
    void Release() { std::erase(Moving(), this); }

    static void Step() {
        std::erase_if(Living(), [](const auto& tween) { return tween->done || tween->isPart; });
        // What begins now takes its property over before the old tween could end and act once more.
        auto now = Living();
        // Works on a copy, since actions may add tweens to Living. Those wait for the next Step.
        std::stable_partition(now.begin(), now.end(), [](const auto& tween) { return !tween->begun; });
        for (const auto& tween : now) {
            if (tween->rounds == endless && tween->IsDimmed())
                tween->created += Frame::Delta();
            else {
                Frame::StayAwake();
                tween->Run(Frame::Now() - tween->created);
            }
        }
    }
    // Initialising this constant is what registers Step with the frame loop.
    static inline const bool steps = Frame::Add(Frame::Stage::Tweens, Step);
};

Tween::Tween(const Tracked& owner) : state(std::make_shared<State>()) {
    state->owner = &owner;
    state->hasOwner = true;
    State::Living().push_back(state);
}
Tween::Tween(Slot slot, Axes axes, const Tracked& target, const Numbers& to, double seconds, Getter get, Setter set)
    : state(std::make_shared<State>()) {
    state->target = &target;
    state->hasTarget = true;
    state->slot = slot;
    state->axes = axes;
    state->to = to;
    state->duration = seconds;
    // Getter and setter hold plain references into the target, so IsOrphan has to be asked before
    // they are called.
    state->get = std::move(get);
    state->set = std::move(set);
    State::Living().push_back(state);
}

Tween Tween::OfRectangle(Slot slot, Axes axes, Target target, const Numbers& to, double seconds, Vec2 (Rectangle::*get)() const,
                         void (Rectangle::*set)(Vec2)) {
    Rectangle& rect = target.object->rect;
    return Tween(
        slot, axes, *target.object, to, seconds, [&rect, get] { return Numbers((rect.*get)()); },
        [&rect, set](const Numbers& value) {
            (rect.*set)({value.v[0], value.v[1]});
        });
}
Tween Tween::Scale(Target target, Vec2 to, double seconds) {
    return OfRectangle(Scaling, Both, target, to, seconds, &Rectangle::Scale, &Rectangle::SetScale);
}
Tween Tween::Rotate(Target target, float toDegrees, double seconds) {
    Rectangle& rect = target.object->rect;
    return Tween(
        Rotating, All, *target.object, toDegrees, seconds, [&rect] { return rect.Rotation(); },
        [&rect](const Numbers& value) { rect.SetRotation(value.v[0]); });
}
Tween Tween::Height(Target target, float to, double seconds) {
    // A single float fills all four numbers, so the second one, which Y picks, holds the height.
    // The width is written back as it is.
    return OfRectangle(Sizing, Y, target, to, seconds, &Rectangle::Size, &Rectangle::SetSize);
}
Tween Tween::Move(Target target, Vec2 to, double seconds) {
    return OfRectangle(Placing, Both, target, to, seconds, &Rectangle::Position, &Rectangle::SetPosition);
}
Tween Tween::MoveX(Target target, float to, double seconds) {
    return OfRectangle(Placing, X, target, to, seconds, &Rectangle::Position, &Rectangle::SetPosition);
}
Tween Tween::MoveY(Target target, float to, double seconds) {
    return OfRectangle(Placing, Y, target, to, seconds, &Rectangle::Position, &Rectangle::SetPosition);
}
Tween Tween::MoveLocal(Target target, Vec2 to, double seconds) {
    return OfRectangle(Placing, Both, target, to, seconds, &Rectangle::LocalPosition, &Rectangle::SetLocalPosition);
}
Tween Tween::MoveWorld(Target target, Vec2 to, double seconds) {
    return OfRectangle(Placing, Both, target, to, seconds, &Rectangle::WorldPosition, &Rectangle::SetWorldPosition);
}

Tween Tween::FadeObject(Object& object, float to, double seconds) {
    static const Property& opacity = *Property::Find("opacity");
    opacity.get(object);  // fails here where there is nothing to fade
    return Of(Opacity, All, object, to, seconds, opacity.get, opacity.set);
}
Tween Tween::Inset(const Ref<Mask>& mask, const Insets& to, double seconds) {
    const auto numbers = [](const Insets& insets) {
        Numbers value;
        value.v = {insets.left, insets.top, insets.right, insets.bottom};
        return value;
    };
    return Of(
        Insetting, All, *mask, numbers(to), seconds, [numbers](Mask& m) { return numbers(m.Insets()); },
        [](Mask& m, const Numbers& n) {
            m.SetInsets({n.v[0], n.v[1], n.v[2], n.v[3]});
        });
}

Tween Tween::Number(const Tracked& owner, float from, float to, double seconds, std::function<void(float)> step) {
    Tween tween(owner);
    tween.state->from = from;
    tween.state->to = to;
    tween.state->duration = seconds;
    tween.state->set = [step = std::move(step)](const Numbers& value) { step(value.v[0]); };
    return tween;
}

Tween Tween::Sequence(const Tracked& owner) { return Tween(owner); }
Tween Tween::Append(Tween part) const {
    // Wait moves nextAt. After a part of 0.25 s, Wait(-0.15) leaves 0.1, so the next part starts
    // there and ends at 0.35. A negative sum starts at 0.
    state->lastAt = state->nextAt = std::max(0.0, state->nextAt);
    return Join(std::move(part));
}
Tween Tween::Join(Tween part) const {
    // Makes Step drop the part from Living, or it would run on its own clock as well.
    part.state->isPart = true;
    state->parts.push_back({part.state, state->lastAt});
    // The part's length is taken now, so its delay and rounds must be set before it is joined.
    state->nextAt = std::max(state->nextAt, state->lastAt + part.state->Total());
    return *this;
}
Tween Tween::Wait(double seconds) const {
    state->nextAt += seconds;
    return *this;
}
Tween Tween::Call(Action action) const {
    // A part without a duration: its first Run completes it and so calls the action. It needs the
    // owner that Sequence sets.
    Tween call(*state->owner);
    call.state->end = std::move(action);
    return Append(call);
}

Tween Tween::From(const Numbers& value) const {
    state->from = value;
    state->fromIsGiven = true;
    // Shows the start value even during a delay, though the property is taken over from other
    // tweens only in Begin.
    state->Write(value);
    return *this;
}
Tween Tween::Ease(::Ease ease) const {
    state->ease = ease;
    return *this;
}
Tween Tween::Delay(double seconds) const {
    state->delay = seconds;
    return *this;
}
Tween Tween::Repeat(int times) const {
    state->rounds = times;
    return *this;
}
Tween Tween::BackAndForth(int ways) const {
    // A Number tween has no slot either, but its setter lets it through.
    if (state->slot == None && !state->set) throw std::invalid_argument("a sequence can't run backwards");
    state->returns = true;
    return Repeat(ways);
}
Tween Tween::Then(Action action) const {
    state->end = std::move(action);
    return *this;
}
Tween Tween::Always(Action action) const {
    state->always = std::move(action);
    return *this;
}
Tween Tween::EndsWith(const Tracked& owner) const {
    state->owner = &owner;
    state->hasOwner = true;
    return *this;
}

void Tween::Cancel() const {
    if (state) state->Stop();
}
void Tween::Complete() const {
    if (state && !state->done) Guard("tween", [&] { state->Complete(); });
}
// An orphan counts as done before the next Step has noticed it.
bool Tween::IsDone() const { return !state || state->done || state->IsOrphan(); }

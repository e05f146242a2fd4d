/*
 * Drives the scene tree with fakes that append short words to one shared string, then compares
 * that string with the expected order of events. Told() hands the string over and empties it, so a
 * check sees just what happened since the last call. Some hooks run inside the call that causes
 * them and others wait for Frame::Step, which is why checks stand both before and after a step.
 * The last test leaves the string alone and checks the geometry of rectangles instead.
 */
#include <doctest/doctest.h>

#include "scene/Component.h"
#include "scene/Frame.h"
#include "scene/Routine.h"
#include "scene/Scenes.h"

static std::string story;  // what the fakes did, in order

struct Teller : Component {
    // Nothing here assigns this. The tests expect it to hold the newest copy and to be empty once
    // that copy is destroyed, even while an older one lives.
    static inline Ref<Teller> Instance;
    void OnCreate() override { story += "c" + object().name + " "; }
    void OnEnable() override { story += "e" + object().name + " "; }
    void OnStart() override { story += "s" + object().name + " "; }
    void OnUpdate() override { story += "u" + object().name + " "; }
    void OnDisable() override { story += "d" + object().name + " "; }
    // The mark tells whether Instance was still set during the hook: the tests expect "!", so it
    // may be cleared only afterwards.
    void OnDestroy() override { story += "x" + object().name + (Instance ? "! " : "? "); }
    REFLECTED
};
COMPONENT(Teller, Component)

static std::string Told() { return std::exchange(story, ""); }

// The object is made inactive and gets its Teller first, so activation finds the component in
// place. Under an inactive parent SetActive(true) calls no hook yet.
static Ref<Object> Tell(const char* name, Object& parent, bool active = true) {
    auto object = Object::Create(name, &parent, false);
    object->Add<Teller>();
    if (active) object->SetActive(true);
    return object;
}

TEST_CASE("activation creates the whole subtree and then enables it inside the call") {
    // b and h hang below a, and c below b. b and c are switched on themselves but stay silent
    // because a is off.
    auto a = Tell("a", Object::Root(), false), b = Tell("b", *a), hidden = Tell("h", *a, false), c = Tell("c", *b);
    CHECK(Told() == "");
    a->SetActive(true);
    // Every create hook comes before the first enable hook, parents before children. h is left out
    // because it is itself inactive.
    CHECK(Told() == "ca cb cc ea eb ec ");
    CHECK(Teller::Instance == c->Find<Teller>());
    Frame::Step(0.02);
    // Start hooks wait for the first frame, and all of them run before the first update.
    CHECK(Told() == "sa sb sc ua ub uc ");
    b->SetActive(false);
    hidden->SetActive(true);
    // Switching b off takes c along. h is active for the first time and gets its create hook only
    // now.
    CHECK(Told() == "db dc ch eh ");
    a->SetActive(false);
    a->SetActive(true);
    // b is itself off, so it and c stay silent, and a and h aren't created a second time.
    CHECK(Told() == "da dh ea eh ");
}

TEST_CASE("what is destroyed is gone at once but reachable until the frame ends") {
    auto a = Tell("a", Object::Root()), b = Tell("b", *a);
    auto teller = b->Find<Teller>();
    Told();
    b->Destroy();
    CHECK(Told() == "db xb! ");
    // The Ref already tests as false, yet the name can still be read through it below, until the
    // step ends the frame.
    CHECK_FALSE(b);
    CHECK_FALSE(Teller::Instance);
    CHECK(a->ChildCount() == 0);
    CHECK_FALSE(a->FindBelow<Teller>() == teller);
    CHECK(b->name == "b");
    Frame::Step(0.02);
    // Once the frame is over, access through the old Ref throws, just as it does through an empty
    // one.
    CHECK_THROWS_AS(b->name = "", MissingReference);
    CHECK_THROWS_AS(Ref<Object>()->name = "", MissingReference);
}

struct Avenger : Component {
    void OnDestroy() override {
        if (victim) victim->Destroy();
    }
    Ref<Object> victim;
};

// The parent's destruction reaches a first, whose hook destroys its sibling b. When the parent's
// own walk gets to b, the hooks must not run again, so "db xb! " appears once.
TEST_CASE("a destroy hook runs once although another one destroys its object first") {
    auto parent = Object::Create("p", &Object::Root()), first = Object::Create("a", parent.Get());
    first->Add<Avenger>()->victim = Tell("b", *parent);
    Told();
    parent->Destroy();
    CHECK(Told() == "db xb! ");
}

TEST_CASE("the newest copy is the instance and an older one's death changes nothing") {
    auto a = Tell("a", Object::Root()), b = Tell("b", Object::Root());
    a->Destroy();
    CHECK(Teller::Instance == b->Find<Teller>());
}

struct Manager : Component {
    static inline Ref<Manager> Instance;
    // The object of such a component outlasts a scene change, and a later copy is dropped before
    // its OnCreate runs.
    static constexpr bool LivesOn = true;
    void OnCreate() override { story += "manager "; }
};
COMPONENT(Manager, Component)

TEST_CASE("a run-long manager survives scenes and a second copy vanishes unused") {
    // This runs for each scene loaded, so "Two" makes a second Manager as well.
    Scenes::build = [](std::string_view, Object& scene) {
        Object::Create("manager", &scene)->Add<Manager>();
        Tell("rest", scene);
    };
    Scenes::Load("One");
    Frame::Step(0.02);
    CHECK(Told() == "manager crest erest ");
    const auto first = Manager::Instance;
    Scenes::Load("Two");
    // Load only notes the wish; the change happens in the next step.
    CHECK(Scenes::Current() == "One");
    Frame::Step(0.02);
    // The old scene still gets its start and update in this frame, is then taken down, and only
    // then is the new one built. "manager " is missing because the second copy was never created.
    CHECK(Told() == "srest urest drest xrest! crest erest ");
    CHECK(Manager::Instance == first);
    CHECK(Scenes::Current() == "Two");
}

struct Walker : Component {
    struct Trace {
        std::string text;
        // The destructor runs when the routine's locals die, so it also shows when a routine is
        // cut off halfway.
        ~Trace() { story += "clean" + text + " "; }
    };
    Routine Walk(int steps) {
        Trace trace{std::to_string(steps)};
        for (int i = 0; i < steps; ++i) {
            story += std::to_string(i) + " ";
            co_await NextFrame{};
        }
        story += "end ";
    }
    Routine Fail() {
        co_await NextFrame{};
        throw std::runtime_error("on purpose");
    }
    Routine HideItself() {
        Trace trace{"self"};
        co_await NextFrame{};
        // Hiding the object ends its routines, but the running one gets as far as its next
        // co_await. So "rest " is told and "never " isn't.
        object().SetActive(false);
        story += "rest ";
        co_await NextFrame{};
        story += "never ";
    }
    Routine Sleep() {
        co_await Seconds{0.05};
        story += "slept ";
    }
    Routine Both() {
        auto first = Walk(2);
        co_await first;
        auto held = Later();
        co_await held;
        story += "both ";
    }
    HeldRoutine Later() {
        story += "later ";
        co_await EndOfFrame{};
        story += "last ";
    }
};

TEST_CASE("routines run their first stretch at once and end with their object") {
    auto walker = Object::Create("w", &Object::Root())->Add<Walker>();
    auto failing = walker->Fail();
    auto walk = walker->Walk(2);
    CHECK(Told() == "0 ");
    Frame::Step(0.02);
    CHECK(Told() == "1 ");
    // The exception ended this routine alone: it didn't leave Frame::Step, and Walk went on to "1
    // ".
    CHECK_FALSE(failing.IsRunning());
    Frame::Step(0.02);
    CHECK(Told() == "end clean2 ");
    CHECK_FALSE(walk.IsRunning());

    walker->Walk(9);
    walker->HideItself();
    Told();
    Frame::Step(0.02);
    // Walk moves on first and tells "1 ". Hiding then destroys it at once, which gives "clean9 "
    // before HideItself tells "rest " and is cleaned up itself.
    CHECK(Told() == "1 clean9 rest cleanself ");
    walker->Walk(1);  // hidden: only a line in the log
    CHECK(Told() == "");
}

TEST_CASE("routines wait for time and for each other") {
    auto walker = Object::Create("w", &Object::Root())->Add<Walker>();
    walker->Sleep();
    // Seconds counts scaled time, so ten frames at scale 0 bring the sleeper no nearer. Afterwards
    // two steps make 0.04, still short of 0.05, and the third makes 0.06.
    Frame::SetTimeScale(0);
    for (int i = 0; i < 10; ++i) Frame::Step(0.02);
    CHECK(Told() == "");
    Frame::SetTimeScale(1);
    Frame::Step(0.02);
    Frame::Step(0.02);
    CHECK(Told() == "");
    Frame::Step(0.02);
    CHECK(Told() == "slept ");
    walker->Both();
    for (int i = 0; i < 8; ++i) Frame::Step(0.02);
    CHECK(Told() == "0 1 end clean2 later last both ");
}

TEST_CASE("listeners get a snapshot and a failing one stops nobody") {
    Event<int> event;
    auto owner = Object::Create("o", &Object::Root());
    event.Add([](int) { throw std::runtime_error("on purpose"); });
    event.Add(*owner, [&](int n) {
        story += "owned" + std::to_string(n) + " ";
        // A listener added during a raise isn't in the snapshot, so "late " is first heard at the
        // next one.
        event.Add([](int) { story += "late "; });
    });
    auto handle = event.Add([](int) { story += "handle "; });
    event.Raise(1);
    CHECK(Told() == "owned1 handle ");
    handle.End();
    // The owner's end removes its listener as End() does for the handle. The second raise
    // therefore finds just the thrower and the one late listener.
    owner->Destroy();
    event.Raise(2);
    CHECK(Told() == "late ");
}

TEST_CASE("a rectangle follows its parent and can be placed on the canvas") {
    auto parent = Object::Create("p", &Object::Root());
    parent->rect.SetAnchors({0, 0}, {0.5f, 1});
    parent->rect.SetOffsets({10, 20}, {-10, -20});
    // The canvas is 1920 by 1080. The left half runs from -960 to 0, and the offsets cut it to
    // -950 to -10: 940 wide with its centre at -480.
    CHECK(parent->rect.Size() == Vec2{940, 1040});
    CHECK(parent->rect.WorldPosition() == Vec2{-480, 0});
    parent->rect.SetScale(2);
    auto child = Object::Create("c", parent.Get());
    child->rect.SetWorldPosition({-380, 50});
    // The child lies 100 and 50 from the parent's centre, which the parent's scale of 2 turns into
    // 50 and 25.
    CHECK(child->rect.LocalPosition() == Vec2{50, 25});
    // This point is 90 from the child's centre on both axes, the next one 110, so the scaled edge
    // must lie between them.
    CHECK(child->rect.Covers({-290, 140}));
    CHECK_FALSE(child->rect.Covers({-270, 50}));
    child->SetParent(&Object::Root());
    CHECK(child->rect.WorldPosition() == Vec2{-380, 50});
    // A new parent changes neither place nor size on the canvas, so the child takes over the old
    // parent's scale.
    CHECK(child->rect.Scale() == Vec2{2, 2});
    parent->rect.SetScale(0);
    // At scale 0 not even the centre is covered.
    CHECK_FALSE(parent->rect.Covers({-480, 0}));
}

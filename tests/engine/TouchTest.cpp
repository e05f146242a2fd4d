/*
 * Sends made-up touches through Touches and checks who hears of them and in which order. A Feeler
 * writes its object's name and a sign for the call into the story: + press, ~ move, - release, !
 * tap, [ = ] for a drag and < for a drop. Told returns the story and empties it, so each
 * comparison covers what came since the last one. Touches are told as frames are stepped, so a
 * Step belongs between the input and the check.
 */
#include <doctest/doctest.h>

#include "scene/Frame.h"
#include "ui/Button.h"
#include "ui/Touch.h"

static std::string story;
static std::string Told() { return std::exchange(story, ""); }

struct Feeler : Widget, TouchHandler {
    bool draggable = false, open = true, answers = true, leaves = false;
    char scrolls = 0;
    void Say(const char* what) { story += object().name + what + " "; }
    void OnPress(const Touch&) override { Say("+"); }
    void OnMove(const Touch&) override { Say("~"); }
    void OnRelease(const Touch&) override { Say("-"); }
    void OnTap(const Touch&) override {
        Say("!");
        if (leaves) Touches::Swallow(0.3);
    }
    // The larger part of the way decides the axis, and a tie counts as y. With scrolls at 0 the
    // answer is no for both.
    bool Scrolls(Vec2 way) override { return scrolls == (std::abs(way.x) > std::abs(way.y) ? 'x' : 'y'); }
    bool TakesDrag() override { return draggable; }
    void OnBeginDrag(const Touch&) override { Say("["); }
    void OnDrag(const Touch& touch) override { Say(("=" + std::to_string(static_cast<int>(touch.moved.x))).c_str()); }
    void OnEndDrag(const Touch&) override { Say("]"); }
    void OnDrop(const Touch&, Object& dragged) override { Say(("<" + dragged.name).c_str()); }
    bool IsOpenAt(Vec2) override { return open; }
    bool AnswersTouches() override { return answers; }
};

// Objects made later under the same parent lie above the earlier ones, which the tests use to
// stack them.
static Ref<Feeler> Make(const char* name, Object& parent, Vec2 at, float size) {
    auto object = Object::Create(name, &parent);
    object->rect.SetSize({size, size});
    object->rect.SetPosition(at);
    auto feeler = object->Add<Feeler>();
    feeler->touch = true;
    return feeler;
}

static void Step() { Frame::Step(0.02); }
static void Tap(Vec2 at) {
    Touches::Begin(0, at);
    Touches::End(0, at);
    Step();
    Step();
}

TEST_CASE("the topmost object that takes touches gets them") {
    auto below = Make("a", Object::Root(), {}, 100), above = Make("b", Object::Root(), {}, 50);
    Tap({0, 0});
    CHECK(Told() == "b+ b- b! ");
    above->touch = false;
    Tap({0, 0});
    CHECK(Told() == "a+ a- a! ");
    above->touch = true;
    // A closed object lets the touch through to the one below, while one that is open but doesn't
    // answer keeps it from everybody.
    above->open = false;
    Tap({0, 0});
    CHECK(Told() == "a+ a- a! ");
    above->open = true;
    above->answers = false;  // caught, not answered
    Tap({0, 0});
    CHECK(Told() == "");
    above->rect().SetScale(0);
    Tap({0, 0});
    CHECK(Told() == "a+ a- a! ");
    below->object().tag = "card";
    above->rect().SetScale(1);
    // The hit test finds the object although it still doesn't answer touches. With a tag it passes
    // over objects without that tag, and the last argument names one to leave out.
    CHECK(Touches::HitTest({0, 0}) == &above->object());
    CHECK(Touches::HitTest({0, 0}, "card") == &below->object());
    CHECK(Touches::HitTest({0, 0}, "", &above->object()) == &below->object());
    CHECK_FALSE(Touches::HitTest({200, 0}));
}

TEST_CASE("a tap ends where it began") {
    auto a = Make("a", Object::Root(), {}, 100), b = Make("b", Object::Root(), {200, 0}, 100);
    Touches::Begin(0, {0, 0});
    Step();
    CHECK(Touches::All().at(0).phase == Touch::Phase::Began);
    // The finger leaves a and lifts over b. The touch stays with a, which gets no tap, and b hears
    // nothing.
    Touches::Move(0, {200, 0});
    Touches::End(0, {200, 0});
    Step();
    // An ended touch stays in the list for one frame, so that code which polls can see it.
    CHECK(Touches::All().at(0).phase == Touch::Phase::Ended);
    CHECK(Told() == "a+ a~ a- ");
    Step();
    CHECK(Touches::All().empty());

    Touches::Begin(0, {0, 0});
    Touches::Begin(7, {200, 0});
    Step();
    CHECK(Touches::All().size() == 2);
    // A target destroyed under a finger hears no more, and the other finger's touch still becomes
    // a tap.
    a->object().Destroy();
    Touches::End(0, {0, 0});
    Touches::End(7, {200, 0});
    Step();
    CHECK(Told() == "a+ b+ b- b! ");
}

TEST_CASE("what a tap swallows may have come in its own frame") {
    const auto a = Make("a", Object::Root(), {}, 100);
    a->leaves = true;
    Touches::onBack.Add(*a, [&] { a->Say("<"); });
    Touches::Begin(0, {0, 0});
    Step();
    Touches::End(0, {0, 0});
    // Back and the second tap come before the frame in which the first tap is told, yet its
    // Swallow takes them too. The four steps cover 0.08 of the 0.3 seconds.
    Touches::Back();
    Touches::Begin(0, {0, 0});
    Touches::End(0, {0, 0});
    for (int frame = 0; frame < 4; frame++) Step();
    CHECK(Told() == "a+ a- a! ");
}

TEST_CASE("a drag begins after its threshold and is dropped before it ends") {
    auto list = Make("list", Object::Root(), {}, 400), card = Make("card", list->object(), {}, 100);
    auto slot = Make("slot", Object::Root(), {300, 0}, 100);
    list->scrolls = 'y';
    card->draggable = true;
    const auto drag = [](Vec2 to) {
        Touches::Begin(0, {0, 0});
        Step();
        // The first move is a hundredth of the way, too short to start a drag. For 300 it is 3, so
        // the drag then reports the remaining 297.
        Touches::Move(0, to * 0.01f);
        Touches::Move(0, to);
        Step();
        Touches::End(0, to);
        Step();
        return Told();
    };
    CHECK(drag({300, 0}) == "card+ card~ card- card[ card=297 slot<card card] ");
    // The way goes down, so the scrolling list takes the drag from the card above it. Its number
    // is 0 because only x is written.
    CHECK(drag({0, 300}) == "card+ card~ card- list[ list=0 list] ");
    // Eleven is still under the threshold, so the touch stays a tap.
    CHECK(drag({11, 0}) == "card+ card~ card~ card- card! ");
    card->draggable = false;
    list->scrolls = 0;
    // Thirty would be far enough to tell only if somebody took drags; here nobody does, and the
    // touch ends as a tap on the card.
    CHECK(drag({30, 0}) == "card+ card~ card~ card- card! ");

    card->draggable = true;
    Touches::Begin(0, {0, 0});
    Step();
    Touches::Move(0, {50, 0});
    Step();
    Told();
    // Cancel ends the drag at once, without a step and without a drop. The finger that lifts
    // afterwards is no longer known to anyone.
    Touches::Cancel();
    CHECK(Told() == "card] ");
    Touches::End(0, {0, 0});
    Step();
    CHECK(Told() == "");
}

TEST_CASE("a button has two lists of handlers and a touch area for a finger") {
    auto panel = Object::Create("panel", &Object::Root()), object = Object::Create("b", &Object::Root());
    panel->rect.SetSize({400, 400});
    panel->Add<Widget>()->touch = true;
    object->rect.SetSize({20, 20});
    auto button = object->Add<Button>();
    button->onClick.Add([] { story += "code "; });
    // The button reaches only 10 to the side, yet a tap at 40 counts and one at 50 goes to the
    // panel behind it.
    Tap({40, 0});
    CHECK(Told() == "code ");
    Tap({50, 0});
    CHECK(Told() == "");
    CHECK(Touches::HitTest({50, 0}) == panel);
    Make("c", Object::Root(), {40, 0}, 30);  // what is hit exactly comes first
    Tap({40, 0});
    CHECK(Told() == "c+ c- c! ");
    button->SetResponsive(false);
    Tap({0, 0});
    CHECK(Told() == "");
}

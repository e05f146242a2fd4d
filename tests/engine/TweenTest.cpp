/*
 * Runs tweens in steps of a tenth of a second and compares values with what the elapsed time
 * should give. Tell makes actions that add a word to the story, which shows which end actions ran
 * and in which order. Linear easing is set where a value in the middle is checked, so that it can
 * be worked out by hand. The tests cover taking over a property, the death of a target, sequences,
 * rounds, failures, routines and the stillness of frames.
 */
#include <doctest/doctest.h>

#include "motion/Tween.h"
#include "scene/Frame.h"
#include "scene/Routine.h"
#include "ui/Group.h"
#include "ui/Image.h"

static Ref<Object> Make(const char* name) { return Object::Create(name, &Object::Root()); }
static void Steps(int count) {
    for (int i = 0; i < count; ++i) Frame::Step(0.1);
}
static std::string story;
static Tween::Action Tell(const char* text) {
    return [text] { story += text; };
}

TEST_CASE("a tween runs from the value it finds when it begins") {
    auto box = Make("box");
    Tween::MoveX(box, 100, 1).Ease(Ease::Linear).Delay(0.2).Then(Tell("end "));
    Frame::Step(0.1);
    // Moved during the delay, so the tween has to start from 50. Five steps after the delay it is
    // halfway, at 75, and y keeps its 7.
    box->rect.SetPosition({50, 7});
    Steps(1);
    CHECK(box->rect.Position() == Vec2{50, 7});
    Steps(5);
    CHECK(box->rect.Position().x == doctest::Approx(75));
    CHECK(story == "");
    Steps(5);
    CHECK(box->rect.Position() == Vec2{100, 7});
    CHECK(story == "end ");
    Tween::Scale(*box, 1, 0.5).From(0).Ease(Ease::OutBack);
    // From takes effect at once, before a frame has run, so the box isn't seen at its old scale.
    CHECK(box->rect.Scale() == Vec2{0, 0});
    Steps(4);
    // OutBack goes beyond its goal before it settles, here after 0.4 of 0.5 seconds.
    CHECK(box->rect.Scale().x > 1);
}

TEST_CASE("a tween takes its property over and the old one runs no end action") {
    auto box = Make("box");
    Tween::Move(box, {100, 100}, 1).Ease(Ease::Linear).Then(Tell("moved ")).Always(Tell("released "));
    Tween::Rotate(box, 90, 0.5).Then(Tell("turned "));
    Steps(5);
    CHECK(story == "turned ");
    // The old tween stands at 50, 50 here. It loses x but goes on with y, which is at 70 two steps
    // later.
    Tween::MoveX(box, 0, 0.2);  // y goes on
    Steps(2);
    CHECK(box->rect.Position().x == 0);
    CHECK(box->rect.Position().y == doctest::Approx(70));
    // A delayed tween takes its property over when its delay is up, not when it is made. Only then
    // has the old one nothing left: it runs its Always but not its Then.
    Tween::MoveY(box, 0, 0.2).Delay(0.2);
    Steps(1);
    CHECK(story == "turned ");
    Steps(1);
    CHECK(story == "turned released ");

    // In the very frame of its end, too: a popup that is shown again mustn't be hidden by its old way out.
    story.clear();
    Tween::Scale(box, 0, 0.3).Then(Tell("hidden "));
    Steps(2);
    Tween::Scale(box, 1, 0.3);
    Steps(5);
    CHECK(story == "");
}

TEST_CASE("tweens end silently with their target and go on while it is hidden") {
    auto box = Make("box"), owner = Make("owner");
    float number = 0;
    // Even Always stays silent when the target is destroyed, unlike when another tween takes over.
    Tween::Rotate(box, 90, 0.3).Then(Tell("end ")).Always(Tell("always "));
    Tween::Number(*owner, 0, 10, 1, [&](float value) { number = value; }).Ease(Ease::Linear);
    box->SetActive(false);
    Steps(1);
    CHECK(box->rect.Rotation() > 20);
    CHECK(number == 1);
    auto left = Tween::Sequence(*owner).Wait(0.1).Call(Tell("called "));
    box->Destroy();
    owner->Destroy();
    // Checked without a step in between: the sequence is done as soon as its owner is destroyed.
    CHECK(left.IsDone());
    Steps(5);
    CHECK(story == "");
    CHECK(number == 1);
}

TEST_CASE("a sequence appends joins and overlaps its parts") {
    auto a = Make("a"), b = Make("b");
    const auto linear = [](Tween tween) { return tween.Ease(Ease::Linear); };
    // The parts on a time line: a goes right from 0 to 0.4 and up from 0 to 0.2. The negative wait
    // sets the next start back from 0.4 to 0.2, so b moves from 0.2 to 0.4. Then comes the call, a
    // returns until 0.6, and the wait puts the end at 0.7.
    auto sequence = Tween::Sequence(*a)
                        .Append(linear(Tween::MoveX(a, 100, 0.4)))
                        .Join(linear(Tween::MoveY(a, 10, 0.2)))
                        .Wait(-0.2)
                        .Append(linear(Tween::MoveX(b, 100, 0.2)).Then(Tell("b ")))
                        .Call(Tell("call "))
                        .Append(linear(Tween::MoveX(a, 0, 0.2)))
                        .Wait(0.1)
                        .Then(Tell("end "));
    Steps(3);
    // At 0.3 a has done three quarters of its way, and b half of its own.
    CHECK(a->rect.Position().x == doctest::Approx(75));
    CHECK(a->rect.Position().y == 10);
    CHECK(b->rect.Position().x == doctest::Approx(50));
    Steps(1);
    CHECK(story == "b call ");
    Steps(2);
    CHECK(a->rect.Position().x == 0);
    CHECK_FALSE(sequence.IsDone());
    Steps(1);
    CHECK(story == "b call end ");
    CHECK(sequence.IsDone());
}

TEST_CASE("rounds start again or go back and forth") {
    auto a = Make("a"), b = Make("b"), c = Make("c");
    // After 0.5 seconds the spin is 0.1 into its second round, at 90 degrees, and b is 0.1 into
    // its way back, at 75. A round of the sequence takes 0.3, so its calls come at 0.3 and 0.6.
    auto spin = Tween::Rotate(a, 360, 0.4).Ease(Ease::Linear).Repeat();
    Tween::MoveX(b, 100, 0.4).Ease(Ease::Linear).BackAndForth();
    Tween::Sequence(*c).Append(Tween::MoveX(c, 100, 0.2).Ease(Ease::Linear)).Wait(0.1).Call(Tell("x")).Repeat(2);
    Steps(5);
    CHECK(a->rect.Rotation() == doctest::Approx(90));
    CHECK(b->rect.Position().x == doctest::Approx(75));
    CHECK(c->rect.Position().x == doctest::Approx(100));
    CHECK(story == "x");
    Steps(2);
    CHECK(b->rect.Position().x == doctest::Approx(25));
    CHECK(story == "xx");
    spin.Cancel();
    Steps(1);
    // Cancel leaves the value where it was: 0.7 seconds are three quarters of the second round.
    CHECK(a->rect.Rotation() == doctest::Approx(270));
}

TEST_CASE("a tween can be completed and a failing step ends it alone") {
    auto a = Make("a");
    auto move = Tween::MoveX(a, 100, 1).Delay(1).Then(Tell("end "));
    // Skips the delay as well as the way, sets the final value and runs the end action without a
    // frame.
    move.Complete();
    CHECK(a->rect.Position().x == 100);
    CHECK(story == "end ");
    int calls = 0;
    // The exception ends this tween after one call, but its Always still runs and the other tween
    // reaches its goal.
    Tween::Number(*a, 0, 1, 1, [&](float) { ++calls, throw std::runtime_error("on purpose"); }).Always(Tell("always "));
    Tween::MoveX(a, 0, 0.1);
    Steps(3);
    CHECK(calls == 1);
    CHECK(story == "end always ");
    CHECK(a->rect.Position().x == 0);
}

struct Waiter : Component {
    // The routine is suspended at the co_await until the tween is done, and the frames that move
    // the tween also resume it.
    Routine Go() {
        auto move = Tween::MoveX(*this, 100, 0.2);
        co_await move;
        story += "arrived ";
    }
};
TEST_CASE("a routine can wait for a tween") {
    Make("a")->Add<Waiter>()->Go();
    Steps(2);
    // The tween's time is just up after two steps, but the routine hasn't gone on yet; the next
    // two leave it room to.
    CHECK(story == "");
    Steps(2);
    CHECK(story == "arrived ");
}

TEST_CASE("a frame waits for a touch once nothing has moved for half a second") {
    Steps(8);
    CHECK(Frame::IsStill());
    // A running tween counts as movement even if its step changes nothing. It ends after ten
    // steps, so eight quiet ones, 0.8 seconds, have passed at the last check.
    Tween::Number(*Make("owner"), 0, 1, 1, [](float) {});
    Steps(8);
    CHECK_FALSE(Frame::IsStill());
    Steps(10);
    CHECK(Frame::IsStill());
    Frame::Redraw();
    CHECK_FALSE(Frame::IsStill());
}

TEST_CASE("what widgets show can be tweened") {
    auto box = Make("box"), covered = Make("covered");
    const auto image = box->Add<Image>();
    const auto group = covered->Add<Group>();
    const auto mask = covered->Add<Mask>();
    Tween::Fade(image, 0.2f, 0.2);
    Tween::Tint(*image, {255, 0, 0}, 0.2);
    Tween::Fill(image, 0.5f, 0.2);
    Tween::Fade(covered, 0, 0.2);
    Tween::Inset(mask, {10, 20, 30, 40}, 0.2);
    Steps(2);
    // Fade and Tint share the color without taking it from each other: the tint sets red, green
    // and blue, and the fade sets alpha to 0.2 * 255 = 51.
    CHECK(image->Color() == Color{255, 0, 0, 51});
    CHECK(image->Fill() == 0.5f);
    CHECK(group->Opacity() == 0);
    CHECK(mask->Insets() == Insets{10, 20, 30, 40});
    // An object without anything that can fade is refused when the tween is made.
    CHECK_THROWS(Tween::Fade(*Make("empty"), 0, 1));
}

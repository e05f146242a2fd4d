/*
 * Drives clips, and the particle bursts, by stepping frames of fixed length and then comparing
 * positions, states and heard events with values worked out by hand. Stage builds an inactive
 * object with a child, a Listener and an Animator, hands over the clips read from the text above
 * it, and only then activates the object. Clip events reach the Listener by handler name, and its
 * string records their order. The later cases read clips without a Stage, to look at parse errors
 * and at single track values.
 */
#include <doctest/doctest.h>

#include "motion/Animator.h"
#include "motion/Particles.h"
#include "scene/Frame.h"

struct Listener : Component {
    std::string heard;
    void Hear(int what) { heard += std::to_string(what) + " "; }
    // Writes before it deactivates the object, so the word is kept even though the object goes
    // inactive while the animator is still raising the events of that frame.
    void Leave() { heard += "left ", object().SetActive(false); }
    REFLECTED
};
COMPONENT(Listener, Component, HANDLERS(Hear, Leave))

static const char* const match = R"(<Clips start="Idle">
  <Clip name="Idle" length="1" loop="true">
    <Track target="ball" property="x" keys="0:0 1:100"/>
    <Event at="0.5" call="Hear" value="1"/>
    <Event at="0.9" call="Hear" value="2"/>
  </Clip>
  <Clip name="Goal" on="Score" next="Idle" length="0.5">
    <Track target="ball" property="position" keys="0:5,6 0.4:45,46"/>
    <Track property="scale" ease="OutBack" keys="0:0 0.5:1"/>
  </Clip>
  <Clip name="Out" length="0.4"><Event at="0.1" call="Hear" value="7"/><Event at="0.2" call="Leave"/><Event at="0.3" call="Hear" value="8"/></Clip>
</Clips>)";

struct Stage {
    // The order of the two matters: ball's initializer already uses object as its parent.
    Ref<Object> object = Object::Create("pitch", &Object::Root(), false), ball = Object::Create("ball", object.Get());
    Ref<Listener> listener = object->Add<Listener>();
    Ref<Animator> animator = object->Add<Animator>();
    Stage() {
        animator->SetClips(Clips::Read(match, "match.xml"));
        object->SetActive(true);
    }
    void Steps(int count) {
        for (int i = 0; i < count; ++i) Frame::Step(0.1);
    }
};

TEST_CASE("an animator moves named children and raises each event once in order") {
    Stage stage;
    stage.Steps(4);
    // Four steps of 0.1 s stand at 0.4 of Idle, whose x runs from 0 to 100 in one second. The
    // first event, at 0.5, is still ahead.
    CHECK(stage.ball->rect.Position().x == doctest::Approx(40));
    CHECK(stage.listener->heard == "");
    stage.animator->SetSpeed(16);  // a long frame: 1.6 rounds
    stage.Steps(1);
    CHECK(stage.listener->heard == "1 2 1 2 ");
    // From 0.4 the frame adds 1.6 and passes 0.5, 0.9, 1.5 and 1.9. The time counts whole rounds
    // and doesn't wrap to 0.
    CHECK(stage.animator->NormalizedTime() == doctest::Approx(2));
    stage.animator->SetSpeed(0);
    stage.Steps(5);
    CHECK(stage.animator->NormalizedTime() == doctest::Approx(2));
}

TEST_CASE("states follow triggers and one another") {
    Stage stage;
    stage.animator->Trigger("Score");
    CHECK(stage.animator->State() == "Goal");
    // The first keys apply with the trigger itself, before any frame. The track without a target
    // scales the animator's own object.
    CHECK(stage.ball->rect.Position() == Vec2{5, 6});
    CHECK(stage.object->rect.Scale() == Vec2{0, 0});
    // Goal takes 0.5 s of these 0.6 s, and the 0.1 s left over is carried into Idle, hence x = 10
    // below.
    stage.Steps(6);
    CHECK(stage.animator->State() == "Idle");
    CHECK(stage.ball->rect.Position().x == doctest::Approx(10));

    stage.animator->Play("Goal");
    CHECK(stage.ball->rect.Position() == Vec2{5, 6});
    stage.Steps(1);
    CHECK(stage.animator->NormalizedTime() == doctest::Approx(0.2));
    CHECK(stage.animator->All().size() == 3);
    CHECK(stage.animator->Find("Out")->length == 0.4);
}

TEST_CASE("hiding ends a clip and the next showing begins with the start state") {
    Stage stage;
    stage.animator->Play("Out");
    // 4 x 0.1 s makes the whole clip of 0.4 s due in one frame. Leave at 0.2 must still stop the
    // event at 0.3, so no 8 is heard.
    stage.animator->SetSpeed(4);
    stage.Steps(1);
    CHECK(stage.listener->heard == "7 left ");
    CHECK(stage.animator->State() == "Idle");
    // A state played while the object is hidden outlives the showing; without such a call the
    // start state would come.
    stage.animator->Play("Goal");
    stage.object->SetActive(true);
    CHECK(stage.animator->State() == "Goal");
}

TEST_CASE("a faulty clip file is refused with its line") {
    const auto problem = [](const std::string& inside) -> std::string {
        try {
            Clips::Read("<Clips>\n<Clip name='a' length='1'>\n" + inside + "</Clip></Clips>", "a.xml");
        } catch (const std::exception& error) {
            return error.what();
        }
        return "";
    };
    CHECK(problem("") == "");
    CHECK(problem("<Track property='size' keys='0:1,2 1:3'/>") == "");
    CHECK(problem("<Track property='siez' keys='0:1'/>") == "a.xml:3: no property 'siez'");
    CHECK(problem("<Track property='size' keys='0:1,2,3'/>") == "a.xml:3: this property takes 2 numbers");
    CHECK(problem("<Track property='x' keys='1:1 0:1'/>") == "a.xml:3: keys stand in the order of their times");
    CHECK(problem("\n<Event at='2' call='x'/>") == "a.xml:4: the clip ends before");
}

TEST_CASE("particles end with their time and with their object") {
    auto object = Object::Create("burst", &Object::Root(), false);
    const auto burst = object->Add<Particles>();
    object->SetActive(true);
    Frame::Step(0.1);
    CHECK(burst->IsFlying());
    for (int i = 0; i < 12; ++i) Frame::Step(0.1);
    CHECK_FALSE(burst->IsFlying());
    // Started anew on an active object, so that the deactivation alone, without a frame, has to
    // end the flight.
    burst->Start();
    object->SetActive(false);
    CHECK_FALSE(burst->IsFlying());
}

TEST_CASE("A smooth track goes through its keys without a corner") {
    const auto clips = Clips::Read(
        R"(<Clips><Clip name="Run" length="4"><Track property="x" ease="Smooth" keys="0:0 1:10 4:100"/></Clip></Clips>)", "run");
    const auto x = [&](double time) { return clips->clips[0].tracks[0].At(time).v[0]; };
    CHECK(x(1) == 10);
    CHECK(x(4) == 100);
    // Compares the slope on both sides of the key at 1. Straight lines would give 0.1 before it
    // and 0.3 after it.
    CHECK(x(1) - x(0.99) == doctest::Approx(x(1.01) - x(1)).epsilon(0.01));
    CHECK(x(0.01) < 0.01);
}

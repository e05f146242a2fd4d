/*
 * Tests the coach's overlay, which darkens a screen, lights up one target and moves through its
 * parts as the player touches what is asked for. Lesson builds a small screen with two buttons and
 * a controller that stays inactive until Begin, so a test can arrange things first. Taps are
 * recorded in one string, which shows whether a touch reached a button or was kept by the overlay.
 * Time matters throughout: the words need a moment before a tap counts, and a blocked part lets
 * the player go on only after some seconds.
 */
#include "onboarding/overlay/TutorialController.h"
#include "onboarding/overlay/TutorialOverlay.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Pass.h"
#include "ui/BackKey.h"

namespace {
// A screen with two buttons that count their taps, and a tutorial of these parts.
struct Lesson {
    // The raw string needs its own delimiter, because the text after ShowObject contains a bracket
    // followed by a quote, which would end a plain one. The row is 600 wide and holds two buttons
    // of 200 with a gap of 200, so a stands at x -200 and b at 200. "done" becomes active when the
    // tutorial finishes.
    explicit Lesson(const std::string& parts)
        : root(MakeLayout(R"xml(<Screen><Row name="row" center="0 -300" width="600" height="100" gap="200">
                                    <Button name="a" width="200"/><Button name="b" width="200"/></Row>
                                <Object name="done" active="false"/>
                                <TutorialController active="false" finished="ShowObject(#done)">)xml" +
                          parts + "</TutorialController></Screen>")),
          tutorial(root->FindBelow<TutorialController>()) {
        // The handler keeps a pointer to this Lesson, so a Lesson must not be copied or moved
        // while its buttons can be tapped. The name is captured by value because the loop's own
        // ends with each round.
        for (const std::string name : {"a", "b"}) Get(name)->Find<Button>()->onClick.Add([this, name] { taps += name; });
    }
    Ref<Object> Get(const std::string& name) const { return root->FindChild(name); }
    void Begin() const {
        tutorial->object().SetActive(true);
        Pass(0.1);
    }
    // Gives the text as far as it has been typed, or "-" while no words are shown.
    std::string Words() const { return Get("words")->IsActiveInTree() ? Get("words")->Find<Text>()->GetText() : "-"; }

    // Must be declared before tutorial: members are initialized in this order, and tutorial is
    // looked up below root.
    Ref<Object> root;
    Ref<TutorialController> tutorial;
    std::string taps;
};

// On the dark, before any other finger.
void RestThumb() {
    // The finger is not lifted here, so it stays down for what follows. Its number -1 keeps it
    // apart from fingers 0 and 1, and its place lies outside the row.
    Touches::Begin(-1, {-700, -400});
    Pass(0.1);
}
}  // namespace

TEST_CASE("Tutorial overlay: only what is pointed at can be touched, and its tap leads on") {
    Lesson lesson(
        R"(<TutorialPart says="Hello" target="a" IsTap="true"/><TutorialPart says="Tap b" target="row/1"/><TutorialPart says="Bye"/>)");
    lesson.Begin();
    TapOn(lesson.Get("a"));  // too early to have read it
    CHECK(lesson.tutorial->CurrentIndex() == 0);
    CHECK(!lesson.Get("focus")->IsActive());
    Pass(1);
    TapOn(lesson.Get("a"));
    Pass(1);
    CHECK(lesson.Words() == "Tap b");
    TapOn(lesson.Get("a"));
    // Button a has been tapped three times without being pressed: too early, then as the answer to
    // the IsTap part, which keeps the tap for itself, and last while only b was pointed at.
    CHECK(lesson.taps == "");
    CHECK(lesson.Get("focus")->rect.WorldPosition() == lesson.Get("b")->rect.WorldPosition());
    CHECK(lesson.Get("bubble")->rect.WorldPosition().y < lesson.Get("b")->rect.WorldPosition().y - 200);
    TapOn(lesson.Get("b"));
    TapOn(lesson.Get("b"));  // a double tap neither repeats it nor skips the next words
    CHECK(lesson.taps == "b");
    CHECK(lesson.tutorial->CurrentIndex() == 2);
    Pass(1);
    CHECK(!lesson.Get("done")->IsActive());
    // A part without a target is ended by a touch that hits no button. This is the last one, so
    // "done" appears and a can be pressed again.
    Swipe({});
    CHECK(lesson.Get("done")->IsActive());
    TapOn(lesson.Get("a"));
    CHECK(lesson.taps == "ba");
}

TEST_CASE("Tutorial overlay: the screen moves it on, also while it is hidden, but not in a pause or for a completed part") {
    Lesson lesson(R"(<TutorialPart says="One|Uno"/><TutorialPart/><TutorialPart says="Three" isLast="true"/><TutorialPart says="Four"/>)");
    TutorialController& tutorial = *lesson.tutorial;
    std::string events;
    for (const int i : {0, 1, 2}) tutorial.Part(i).EventTutorialPart.Add([&events, i] { events += std::to_string(i); });
    // The bar in "One|Uno" separates two messages, and index 1 picks "Uno". It is chosen before
    // the part is shown.
    tutorial.Part(0).SetMessage(1);
    tutorial.InitTutorialOnStart(0);
    lesson.Begin();
    Pass(1);
    CHECK(lesson.Words() == "Uno");
    tutorial.Next();
    TapOn(lesson.Get("a"));
    // The second part has no words and no target, so nothing covers the screen: the tap reaches a,
    // and Words gives "-".
    CHECK(lesson.taps + lesson.Words() == "a-");

    // The same call is made twice for part 1. The first leaves the index at 1; once part 0 is
    // marked as completed, the index comes to 2. The call for the completed part 0 in between must
    // not add a step, or the index would be 3.
    tutorial.OnNextStepTutorialCompletedAllBefore(tutorial.Part(1));
    CHECK(tutorial.CurrentIndex() == 1);
    tutorial.SetCompletedTutorialPart(tutorial.Part(0));
    tutorial.OnNextStepTutorial(0);
    tutorial.OnNextStepTutorialCompletedAllBefore(tutorial.Part(1));
    CHECK(tutorial.CurrentIndex() == 2);
    tutorial.Next();
    // The digits stand in the order in which the events came. Part 2 is marked isLast, so the
    // tutorial ends there and "Four" is not reached.
    CHECK(events == "0012");
    CHECK(!tutorial.IsActive());

    tutorial.CompletedAllStep();
    // Once all steps are completed, a new activation must neither show words nor keep a tap from
    // b.
    lesson.Begin();
    tutorial.OnNextStepTutorial(1);
    TapOn(lesson.Get("b"));
    CHECK(lesson.taps + lesson.Words() == "ab-");
}

TEST_CASE("Tutorial overlay: a screen may take arrow, frame, cover and the whole part away") {
    Lesson lesson(R"(<TutorialPart says="Tap b" target="b"/>)");
    lesson.Begin();
    TutorialController& tutorial = *lesson.tutorial;
    REQUIRE(lesson.Get("arrow")->IsActiveInTree());
    tutorial.TurnOnOffArrowObject(false);
    CHECK_FALSE(lesson.Get("arrow")->IsActiveInTree());
    // The alpha runs from 0 to 255, so 51 gives an opacity of 51 / 255 = 0.2.
    tutorial.Focus().SetAlphaFxFrame(51);
    CHECK(lesson.Get("fxFrameImage")->Find<Image>()->Opacity() == doctest::Approx(0.2));

    // This first tap falls on the dark and is swallowed. After the cover is opened the same tap
    // gets through, which leaves a single "a".
    TapOn(lesson.Get("a"));
    tutorial.SetStateOutSideRaycast(true);
    TapOn(lesson.Get("a"));
    CHECK(lesson.taps == "a");
    // An index below the first part is ignored.
    tutorial.TurnOffStep(-1);
    CHECK(tutorial.Part(0).IsActive());
    tutorial.TurnOffStep(0);
    CHECK_FALSE(tutorial.Part(0).IsActive());
}

TEST_CASE("Tutorial overlay: a target may come late, and one that never comes keeps nobody") {
    Lesson lesson(R"(<TutorialPart says="Late" target="b"/><TutorialPart says="Never" target="nothing"/>)");
    // The target is hidden for the first second. The part must find it once it appears, without
    // being started again.
    lesson.Get("b")->SetActive(false);
    lesson.Begin();
    Pass(1);
    lesson.Get("b")->SetActive(true);
    Pass(0.1);
    TapOn(lesson.Get("b"));
    CHECK(lesson.tutorial->CurrentIndex() == 1);
    // After this wait a touch anywhere ends a part whose target doesn't exist.
    Pass(4);
    Swipe({});
    CHECK(lesson.Get("done")->IsActive());
}

TEST_CASE("Tutorial overlay: the back key leads on, too, when it presses what is pointed at") {
    Lesson lesson(R"(<TutorialPart says="Close this" target="b"/><TutorialPart says="And this" target="b"/><TutorialPart says="Next"/>)");
    lesson.Get("b")->Add<BackKey>();
    lesson.Begin();
    RestThumb();
    // Both parts point at the same button, so one press of the back key must lead on by exactly
    // one part, even with a finger down.
    for (const int next : {1, 2}) {
        Pass(1);
        Touches::Back();
        Pass(0.1);
        CHECK(lesson.tutorial->CurrentIndex() == next);
    }
    CHECK(lesson.taps == "bb");
}

TEST_CASE("Tutorial overlay: a thumb that rests on the screen holds nobody up") {
    // A target may be a group: with "row" lit up, a tap on either of its buttons will do.
    Lesson lesson(R"(<TutorialPart says="Tap a" target="a"/><TutorialPart says="Choose" target="row"/>
                     <TutorialPart says="And again" target="row"/><TutorialPart says="Bye"/>)");
    lesson.Begin();
    RestThumb();
    TapOn(lesson.Get("a"));
    CHECK(lesson.tutorial->CurrentIndex() == 1);
    TapOn(lesson.Get("b"));
    CHECK(lesson.tutorial->CurrentIndex() == 2);
    Pass(0.5);
    const Vec2 place = lesson.Get("b")->rect.WorldPosition();
    // Finger 1 comes down in the same moment and stays. The tap is finger 0 going down and up on
    // b, and it must count all the same.
    Touches::Begin(0, place);
    Touches::Begin(1, {700, -400});  // at once with the finger that taps
    Pass(0.1);
    Touches::End(0, place);
    Pass(0.1);
    CHECK(lesson.tutorial->CurrentIndex() == 3);
    CHECK(lesson.taps == "abb");
}

TEST_CASE("Tutorial overlay: who has opened something else over what is pointed at can go on") {
    Lesson lesson(R"(<TutorialPart says="Tap b" target="b"/><TutorialPart says="Bye"/>)");
    const auto page = Object::Create("page", lesson.root.Get());
    page->Add<Button>();
    page->rect.Stretch();
    lesson.Begin();
    // In the first round the page lies above the overlay and is closed before the touch, so b is
    // free and a touch elsewhere doesn't lead on. In the second the page still covers b beneath
    // the overlay, and the same touch does.
    for (const int next : {0, 1}) {
        Pass(4);
        page->SetActive(next == 1);
        Swipe({});
        CHECK(lesson.tutorial->CurrentIndex() == next);
        page->SetActive(true);
        lesson.tutorial->object().MoveToLast();  // only now he can't close the page
    }
}

TEST_CASE("Tutorial overlay: a tap in the light closes what can be closed there, and the next one does what the coach asks") {
    Lesson lesson(R"(<TutorialPart says="Tap b" target="b"/><TutorialPart says="Bye"/>)");
    const auto page = Object::Create("page", lesson.root.Get());
    // Unlike the page in the test above, this one closes when it is clicked and answers the back
    // key. That is why no way past it is offered after 4 seconds, and the first tap at b's place
    // closes the page instead of leading on.
    page->Add<Button>()->onClick.Add([&] { page->SetActive(false); });
    page->Add<BackKey>();
    page->rect.Stretch();
    lesson.tutorial->object().MoveToLast();
    lesson.Begin();
    Pass(4);
    CHECK_FALSE(lesson.Get("answerText")->IsActiveInTree());
    TapOn(lesson.Get("b"));
    CHECK(lesson.tutorial->CurrentIndex() == 0);
    CHECK_FALSE(page->IsActive());
    Pass(0.5);
    TapOn(lesson.Get("b"));
    CHECK(lesson.tutorial->CurrentIndex() == 1);
    CHECK(lesson.taps == "b");
}

TEST_CASE("Tutorial overlay: a tap while the coach speaks shows all his words") {
    const std::string text(100, 'x');
    Lesson lesson("<TutorialPart says='" + text + "'/><TutorialPart says='Next'/>");
    lesson.Begin();
    // Only part of the 100 characters is typed by now. The first touch completes them, and another
    // one shortly afterwards leads on.
    Pass(0.3);
    CHECK(lesson.Words().size() < 50);
    Swipe({});
    CHECK(lesson.Words() == text);
    Pass(0.4);
    Swipe({});
    CHECK(lesson.tutorial->CurrentIndex() == 1);
}

TEST_CASE("Tutorial overlay: the hand shows a drag, both of whose ends can be touched, and nothing between them") {
    const Lesson lesson(R"(<TutorialPart says="Drag" target="a" dragTo="b"/>)");
    lesson.Begin();
    for (const char* end : {"a", "b"}) CHECK(Touches::HitTest(lesson.Get(end)->rect.WorldPosition())->name == end);
    // The gap between the buttons reaches from x -100 to 100, so both points lie in it and must
    // hit the cover.
    for (const float between : {-50.0f, 50.0f})
        CHECK(Touches::HitTest(lesson.Get("row")->rect.WorldPosition() + Vec2{between, 0})->Find<CutOut>());
    const auto hand = lesson.Get("handImage");
    // One round takes 2.1 seconds: the hand is still left of the middle early on and rests at b's
    // x of 200 at its end. The second round shows that the movement repeats.
    for (int round = 0; round < 2; round++) {
        Pass(0.6);
        CHECK(hand->rect.WorldPosition().x < 0);
        Pass(1.5);
        CHECK(hand->rect.WorldPosition().x == doctest::Approx(200));
    }
    CHECK(lesson.Get("coach")->rect.WorldPosition().y + 108 < lesson.Get("a")->rect.WorldPosition().y - 50);  // his cap, below them
}

TEST_CASE("Tutorial overlay: the arrow stands on the side that is asked for") {
    // The arrow keeps 73 from the edge of a target of 200 by 100: 100 + 73 = 173 to the sides, 50
    // + 73 = 123 above and below. Here -1 puts it below.
    const std::pair<const char*, Vec2> cases[] = {{"180", {-173, 0}}, {"0", {173, 0}}, {"90", {0, 123}}, {"-1", {0, -123}}};
    for (const auto& [side, place] : cases) {
        const Lesson lesson(std::string(R"(<TutorialPart says="Here" target="a" arrow=")") + side + "\"/>");
        lesson.Begin();
        const Vec2 off = lesson.Get("arrowRotationTutorial")->rect.Position() - place;
        CHECK_MESSAGE(std::hypot(off.x, off.y) < 0.1, side);
        // Each lesson is taken away before the next one is built, so that two overlays never lie
        // on the same screen.
        lesson.root->Destroy();
    }
}

TEST_CASE("Tutorial overlay: what is pointed at comes back when it is scrolled out of sight") {
    const auto root = MakeLayout(R"(<Screen><ScrollView horizontal="true" vertical="false" center="0 0" width="600" height="100">
                                        <Row gap="2000"><Button name="a" width="200"/><Button width="200"/></Row></ScrollView>
                                    <TutorialController><TutorialPart says="Tap a" target="a"/><TutorialPart says="Bye"/></TutorialController>
                                    </Screen>)");
    const Ref<Object> target = root->FindChild("a");
    Pass(1);
    const Vec2 place = target->rect.WorldPosition();
    // The plus turns the lambda into a plain function pointer, the type that RestThumb has in this
    // list as well. The second round repeats the scroll while a thumb rests on the screen.
    for (const auto before : {+[] {}, RestThumb}) {
        before();
        Swipe(place, {-700, 0}, 5);
        Pass(3);
        CHECK(target->rect.WorldPosition() == place);
    }
    TapOn(target);
    CHECK(root->FindBelow<TutorialController>()->CurrentIndex() == 1);
}

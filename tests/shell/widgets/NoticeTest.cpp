/*
 * Steps two animated widgets through time: the notice that rises, counts and hides itself, and the
 * effect left where a touch ended. Both advance only with frames, so each Pass decides which phase
 * the next checks see.
 */
#include <doctest/doctest.h>

#include "scene/Frame.h"
#include "shell/widgets/motion/PopupAnimCS.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/Pass.h"
#include "ui/Layout.h"
#include "ui/Touch.h"

TEST_CASE("a notice starts anew with each call and rises") {
    auto object = Layout::Instantiate("shell/widgets/Notice", &Object::Root());
    const auto notice = object->Find<PopupAnimCS>();
    notice->ShowAnimCommon("one");
    Pass(1);
    CHECK(object->rect.Position().y > 50);
    // The first notice is still rising here; the second call has to put it back to its origin at
    // once.
    notice->ShowAnimCommon("two");
    CHECK(object->rect.Position() == Vec2{0, 0});
    CHECK(AllTexts(*object) == "two||");
    Pass(2);
    CHECK(object->IsActive());
    Pass(0.2);
    CHECK_FALSE(object->IsActive());

    // SetAnim alone doesn't show the notice, StartDeactivation does. The number then runs from
    // 2300 to 2275 and is still on its way after 0.25 seconds.
    notice->SetAnim(2300, false, 25, 2275, false);
    CHECK_FALSE(object->IsActive());
    notice->StartDeactivation(2300, false, 25, 2275);
    CHECK(AllTexts(*object) == "Strength: <color=#FFFFFF>2,300</color>|-25|");
    Pass(0.25);
    CHECK(AllTexts(*object) != "Strength: 2,275|-25|");
    Pass(0.5);
    CHECK(AllTexts(*object) == "Strength: 2,275|-25|");
    // The sign comes from the flag, not from the number: -25 with true is shown as +25.
    notice->StartDeactivation(2300, true, -25, 2325);
    CHECK(AllTexts(*object).ends_with("|+25|"));
    notice->ShowAnimCommon("three");  // the counter mustn't write over it
    Pass(0.3);
    CHECK(AllTexts(*object).starts_with("three|"));

    // Its screen takes it along, and comes back without it.
    const Ref<Object> screen = Object::Create("screen", &Object::Root());
    object->SetParent(screen.Get(), false);
    notice->ShowAnimCommon("four");
    screen->SetActive(false);
    screen->SetActive(true);
    CHECK_FALSE(object->IsActive());
}

TEST_CASE("the end of the first touch leaves an effect for a moment") {
    auto object = Layout::Instantiate("shell/widgets/TouchEffects", &Object::Root());
    const auto effects = [&] { return object->Child(0)->ChildCount(); };
    Pass(0.1);
    Touches::Begin(1, {100, 50});
    Pass(0.05);
    Touches::Begin(2, {300, 50});
    Pass(0.05);
    // Only the first finger counts, so lifting the second leaves nothing.
    Touches::End(2, {300, 50});
    Pass(0.05);
    CHECK(effects() == 0);
    Touches::End(1, {100, 50});
    Pass(0.05);
    REQUIRE(effects() == 1);
    const Ref<Object> ring = object->Child(0)->Child(0);
    CHECK(ring->rect.WorldPosition() == Vec2{100, 50});
    Pass(0.4);
    CHECK(effects() == 0);
}

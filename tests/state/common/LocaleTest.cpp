/*
 * Drives language choice and the toast by stepping frames by hand. The first test stores a number,
 * adds a fresh Locale and runs one frame before it reads the active code; the second counts frames
 * to measure how long a toast stays.
 */
#include <doctest/doctest.h>

#include "scene/Frame.h"
#include "shell/widgets/SpeedUpNotcePopup.h"
#include "state/common/Locale.h"
#include "state/preferences/ProfilePreferences.h"
#include "ui/Layout.h"

TEST_CASE("The stored number selects its language and no other number changes it") {
    struct Case {
        int stored;
        const char* code;
    };
    // Row order matters: 9 expects the "ko" that 8 left behind.
    for (const Case& c : {Case{7, "ja"}, {3, "pt"}, {0, "ar"}, {8, "ko"}, {9, "ko"}, {-1, "en"}}) {
        CAPTURE(c.stored);
        ProfilePreferences::SetLanguageGame(c.stored);
        Object::Create("scene", &Object::Root())->Add<Locale>();
        Frame::Step(0.02);
        CHECK(Texts::Code() == c.code);
    }
}

TEST_CASE("A short toast goes after a second, and another text begins anew") {
    const auto toast = FindOn<SpeedUpNotcePopup>(*Layout::Instantiate("shell/widgets/Toast", &Object::Root()));
    toast->OnClickSpeedUpButton("one");
    for (int i = 0; i < 10; i++) Frame::Step(0.05);
    toast->OnClickSpeedUpButton("two");
    CHECK(toast->FindBelow<Text>()->GetText() == "two");
    // 19 frames make 0.95 s since "two"; three more pass one second.
    for (int i = 0; i < 19; i++) Frame::Step(0.05);
    CHECK(toast->IsActive());
    for (int i = 0; i < 3; i++) Frame::Step(0.05);
    CHECK_FALSE(toast->IsActive());
}

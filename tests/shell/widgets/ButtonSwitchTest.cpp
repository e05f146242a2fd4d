/*
 * Writes a one-button layout into the working directory, instantiates it and puts the button
 * through seven looks. After each switch the label must have that look's text colour, while text
 * width, rectangle and responsiveness stay as they were: a look may repaint the button but not
 * move it or take its clicks away.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "shell/widgets/ButtonSwitch.h"
#include "ui/Layout.h"
#include "ui/layout/Theme.h"

TEST_CASE("A plain button switches its look and keeps its size") {
    // The stream is a temporary, closed at the end of this statement, so the file is complete
    // before Check reads it.
    std::ofstream("Plain.xml")
        << R"(<Button class="yellow" component="ButtonSwitch" text="Go" label="playLabel" width="300" height="120"/>)";
    const std::string path = std::filesystem::absolute("Plain.xml").string();
    CHECK(Layout::Check(path).empty());
    const auto button = Layout::Instantiate(path, &Object::Root())->Find<ButtonSwitch>();
    const float width = button->Label()->TextWidth();
    const std::pair<void (ButtonSwitch::*)(), const char*> looks[]{
        {&ButtonSwitch::SwitchToGray, "#4C4C4C"},  {&ButtonSwitch::SwitchToBlue, "#D6F2FF"}, {&ButtonSwitch::SwitchToYellow, "#D44F12"},
        {&ButtonSwitch::SwitchToGreen, "#F0FFE3"}, {&ButtonSwitch::SwitchToRed, "#FFD5D5"},  {&ButtonSwitch::SwitchToOpacity, "#A7ACAF"},
        {&ButtonSwitch::SwitchtoWhite, "#3A424E"}};
    for (const auto& [look, color] : looks) {
        (button.Get()->*look)();
        CHECK(button->Label()->Color() == Theme::ReadColor(color));
        CHECK(button->Label()->TextWidth() == width);
        CHECK(button->rect().Size() == Vec2{300, 120});
        CHECK(button->GetButton()->IsResponsive());
    }
}

#include <doctest/doctest.h>

#include "shell/screens/ScreenManager.h"
#include "ui/Layout.h"
#include "ui/layout/LayoutFile.h"

static int CheckButtons(const LayoutNode& node, const std::map<std::string, std::string>& screens) {
    int buttons = 0;
    if (!node.components.empty() && node.components[0]->name == "ScreenButton")
        for (const auto& attribute : node.attributes) {
            if (attribute.field->name != std::string_view("screen")) continue;
            buttons++;
            if (!screens.contains(attribute.text)) FAIL_CHECK(node.Where() << "there is no screen " << attribute.text);
        }
    for (const auto& child : node.children) buttons += CheckButtons(*child, screens);
    return buttons;
}

TEST_CASE("Each button of a layout that opens a screen names one that there is") {
    const auto screens = ScreenManager::layouts();
    int buttons = 0;
    for (const std::string& path : Layout::All()) buttons += CheckButtons(*LayoutFile::Get(path).root, screens);
    CHECK(buttons > 30);
}

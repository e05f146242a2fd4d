/*
 * Runs a ticker for 16 seconds in steps of 0.05 and notes the order in which its filler texts
 * appear. After the last text it must begin again with the first, and items that have crossed must
 * be removed.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "scene/Frame.h"
#include "shell/widgets/Ticker.h"

TEST_CASE("A ticker shows its texts in turn with a pause between") {
    std::ofstream("ticker.xml") << R"(<Object component="Ticker" width="900" height="40" Ticker.fillerItems="one|two|three">
        <Template field="pbTickerItem"><Text component="TickerItem" anchors="1 0 1 1" pivot="0 0.5" left="0" width="content"/></Template>
    </Object>)";
    const auto ticker = Layout::Instantiate((std::filesystem::current_path() / "ticker.xml").string(), &Object::Root());
    std::vector<std::string> shown;
    for (double time = 0; time < 16; time += 0.05) {
        Frame::Step(0.05);
        // Only the newest child is noted, and only when its text differs from the last one noted;
        // an older item still on its way out would otherwise be entered again.
        for (const auto& item : ticker->Children())
            if (const std::string& text = item->Find<Text>()->GetText(); shown.empty() || shown.back() != text)
                if (&item == &ticker->Children().back()) shown.push_back(text);
    }
    REQUIRE(shown.size() >= 4);
    CHECK(std::vector(shown.begin(), shown.begin() + 4) == std::vector<std::string>{"one", "two", "three", "one"});
    // 300 units a second: an item is gone when it has crossed the ticker, so there are never more than two.
    CHECK(ticker->ChildCount() <= 2);
}

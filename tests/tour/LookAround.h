// What the topmost screen shows, to hold one visit against another.
#pragma once
#include <numeric>

#include "shell/screens/ScreenManager.h"
#include "state/preferences/RewardPreferences.h"
#include "tests/career/Hands.h"
#include "tests/fixtures/Claims.h"
#include "ui/script/Seen.h"

// A price that can't be paid is red.
inline std::string ColorOf(const Widget& widget) {
    const auto* const text = dynamic_cast<const Text*>(&widget);
    const Color color = text ? text->Color() : Color();
    return text ? " (" + std::to_string(color.r) + " " + std::to_string(color.g) + " " + std::to_string(color.b) + ")" : "";
}

// What can be seen, with its texts, at the same moment each time.
inline std::vector<std::string> LookAround(DateTime moment) {
    WakeAt(moment);
    Hands::Wait(12);  // until notices have gone
    RewardPreferences::SetTimeOnlineReward(100);
    std::vector<std::string> seen;
    Seen::EachBelow(ScreenManager::Instance->Current()->object(), [&](const Object& object) {
        if (const Widget* const widget = Seen::WidgetOf(object))
            if (Seen::IsVisible(object)) seen.push_back(object.name + ": " + widget->ShownText() + ColorOf(*widget));
    });
    std::ranges::sort(seen);
    return seen;
}

inline std::string Difference(const std::vector<std::string>& all, const std::vector<std::string>& without) {
    std::vector<std::string> rest;
    std::ranges::set_difference(all, without, std::back_inserter(rest));
    return std::accumulate(rest.begin(), rest.end(), std::string(), [](const auto& text, const auto& line) { return text + line + "; "; });
}

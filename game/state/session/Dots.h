// What waits to be fetched, told once by the feature that it belongs to, with the steps of the way that leads there from the hub:
//
//     static const bool hasPassDots = Dots::Add("StoreScreen/CampaignPass", [] { return CampaignPassLogic::HasReward(); });
//
// Whatever leads there asks for its own step: the store's button for "StoreScreen", its tab for "CampaignPass" (shell/widgets/Dot.h).
// A rule reads the saved data afresh and takes nothing; the most that it may store is what a new day allows. What isn't loaded yet waits
// for nobody.
#pragma once
#include <functional>
#include <string>

#include "base/time/DateTime.h"

namespace Dots {
using Rule = std::function<bool()>;
// What isn't fetched by its end is lost.
using End = std::function<std::optional<DateTime>()>;
bool Add(const std::string& way, Rule rule, End end = {});
bool IsLit(std::string_view step);
std::optional<DateTime> LostBefore(DateTime time, std::string_view step);  // when the first of what waits there ends, if that is soon

// Every dot that is seen asks anew. What changes the save needn't say so: only the time, which some rules go by.
void AskAgain();
int Asked();  // how often the save changed, or that was said
}  // namespace Dots

// The six quests of the winter event. The features report to their table; each is paid once.
#pragma once
#include "data/missions/MissionRows.h"
#include "state/wallet/Purchase.h"

namespace EventQuestLogic {
std::vector<DailyEventMission> Sorted();  // the furthest first, the claimed ones last
float Share(const DailyEventMission& quest);
bool CanClaim(const DailyEventMission& quest);
std::string Wording(const DailyEventMission& quest);  // in the user's language
Reward RewardOf(const DailyEventMission& quest);
Purchase Claim(int id);
}  // namespace EventQuestLogic

/*
 * Works out the order, progress, wording and payment of the quests from their rows. Claim reads
 * the row afresh by id and hands Buy the CanClaim test, so a stale copy on screen doesn't decide;
 * the dot relies on the same test.
 */
#include "events/timeline/quests/EventQuestLogic.h"

#include "data/missions/DailyEventMissionRepository.h"
#include "data/tables/InLanguage.h"
#include "services/Services.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/Dots.h"

using Quest = DailyEventMission;

std::vector<Quest> EventQuestLogic::Sorted() {
    auto quests = DailyEventMissionRepository::GetAllDailyMissions();
    // Claimed quests count as -1 and so fall behind open ones at 0; a finished one has 1, one at 3
    // of 20 has 0.15. Equal shares keep the repository's order.
    std::ranges::stable_sort(quests, std::greater(), [](const Quest& quest) { return quest.CLAIM == 1 ? -1 : Share(quest); });
    return quests;
}

float EventQuestLogic::Share(const Quest& quest) {
    // A target of 0 or less counts as full, which avoids a division by zero; the casts keep 3 / 20
    // from becoming 0.
    return quest.STATUS != 0 || quest.TARGET <= 0 ? 1 : static_cast<float>(quest.COMPLETED) / static_cast<float>(quest.TARGET);
}

bool EventQuestLogic::CanClaim(const Quest& quest) { return quest.STATUS == 1 && quest.CLAIM != 1; }

std::string EventQuestLogic::Wording(const Quest& quest) { return InLanguage(quest, ProfilePreferences::GetLanguageGame()); }

Reward EventQuestLogic::RewardOf(const Quest& quest) { return {.coins = quest.COIN, .winterPoints = quest.WINTERPOINT}; }

Purchase EventQuestLogic::Claim(int id) {
    static constexpr std::array events{
        "Claim_Login",      "Claim_Play_2_Campaign_Match", "Claim_Score_20_Goals", "Claim_Release_A_Player", "Claim_Train_a_Player_5_Times",
        "Watch_ads_1_Times"};
    const Quest quest = DailyEventMissionRepository::GetDailyMissionById(id).value_or(Quest());
    const Purchase claim = Buy({.reward = RewardOf(quest),
                                .inStock = [&] { return CanClaim(quest); },
                                .mark = [&] { DailyEventMissionRepository::UpdateDailyMission(id); }});
    // Ids count from 1 and the names from 0: id 6 sends the sixth name, while a paid id 7 would
    // send none.
    if (claim && id >= 1 && id <= std::ssize(events)) Analytics::Get().Send(events[id - 1]);
    return claim;
}

// The constant exists so that the dot is registered during static initialisation.
static const bool hasEventQuestDot =
    Dots::Add("EventNewScreen/EventQuests", [] { return std::ranges::any_of(EventQuestLogic::Sorted(), EventQuestLogic::CanClaim); });

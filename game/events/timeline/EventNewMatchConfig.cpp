/*
 * Decides whether the player's line-up meets the demand of a match node. Find turns the node's
 * phase and CONDITION number into an entry of one of two fixed lists, and GetTextCondition and
 * CheckCondition both go through it. Formations and tactics are compared with the saved deck,
 * while nations, leagues and ratings are looked for among the starters, one of whom is enough.
 */
#include "events/timeline/EventNewMatchConfig.h"

#include "data/competitions/TeamRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "events/timeline/TimelineLogic.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"

using Condition = EventNewMatchConfig::Condition;
using enum Condition::Kind;

// A node's CONDITION is the position in this list counted from 1, so 11 is the Down Middle tactic.
// Inserting or reordering entries changes what existing rows ask for; new ones belong at the end.
// The numbers are the formation or tactic indexes of the deck that will pass.
const std::vector<Condition> EventNewMatchConfig::ListConditionChrismas{
    {Formation, "Play with 2 CF Formation", {0, 3, 20}},
    {Formation, "Play with 1 SS & 2 CMF Formation", {1, 2, 5, 14, 21, 22}},
    {Formation, "Play with 1 LMF & 1 SS Formation", {1, 4, 5, 19, 21, 22, 23}},
    {Formation, "Play with 1 RMF & 1 SS Formation", {1, 4, 5, 19, 21, 22, 23}},
    {Formation, "Play with 1 DMF & 4 Defender Formation", {0, 2, 4, 6, 8, 9, 10, 12}},
    {Formation, "Play with 2 AMF & 4 Defender Formation", {6, 8, 10}},
    {Formation, "Play with 5 Midfielder Formation", {6, 7, 8, 9, 19, 20, 21, 22, 23}},
    {Formation, "Play with 2 CMF & 1 DMF Formation", {2, 8, 9, 12, 14, 21, 25}},
    {Formation, "Play with 2 DMF Formation", {7, 11, 13, 15, 19, 20}},
    {Formation, "Play with 2 AMF Formation", {6, 8, 10}},
    {Tactic, "Play with Down Middle Tactics", {0}},
    {Tactic, "Play with Possession Game Tactics", {3}},
    {Tactic, "Play with Long Ball Tactics", {2}},
    {Tactic, "Play with All-out Defense Tactics", {5}},
    {Tactic, "Play with Out Wide Tactics", {7}},
    {Tactic, "Play with Counter Attack Tactics", {8}},
};

// Counted from 1 like the Christmas list. A nation is matched by its name and a league by any of
// its ids, so 11 and 5 both pass as English. A rating holds a single number, the lowest that
// passes.
const std::vector<Condition> EventNewMatchConfig::ListConditionNewYear{
    {Nation, "Play with 1 Player From Brazil", {}, "Brazil"},
    {Nation, "Play with 1 Player From England", {}, "England"},
    {Nation, "Play with 1 Player From Spain", {}, "Spain"},
    {Nation, "Play with 1 Player From Italy", {}, "Italy"},
    {Nation, "Play with 1 Player From Turkey", {}, "Turkey"},
    {Nation, "Play with 1 Player From France", {}, "France"},
    {Condition::League, "Play with 1 Player From Brazil League", {1}},
    {Condition::League, "Play with 1 Player From English League", {11, 5}},
    {Condition::League, "Play with 1 Player From Spain League", {10, 3}},
    {Condition::League, "Play with 1 Player From France League", {9, 6}},
    {Condition::League, "Play with 1 Player From Italy League", {8}},
    {Condition::League, "Play with 1 Player From Turkish League", {7}},
    {Rating, "Play with 1 player 85+ OVR", {85}},
    {Rating, "Play with 1 player 86+ OVR", {86}},
    {Rating, "Play with 1 player 87+ OVR", {87}},
    {Rating, "Play with 1 player 88+ OVR", {88}},
};

static bool Allows(const Condition& condition, int value) { return std::ranges::count(condition.values, value) > 0; }

// Meant for nation, league and rating only: any other kind would fall through to the league test.
// A player or club without a row fails.
bool EventNewMatchConfig::IsMetBy(const Condition& condition, int playerId) {
    if (condition.kind == Nation) {
        const auto information = InformationRepository::GetInformationByID(playerId);
        return information && information->NATIONAL == condition.nation;
    }
    const auto player = PlayerRepository::GetPlayerUseWithID(playerId);
    if (!player) return false;
    // Reads the first value, so a rating entry must never have an empty list. With 86 asked, a
    // player of 88 passes and one of 85 does not.
    if (condition.kind == Rating) return player->OVR >= condition.values.front();
    // The player's row has no league of its own here; it is reached through his club.
    const auto club = TeamRepository::GetTeamInDbByIndex(player->TEAMID);
    return club && Allows(condition, club->LEAGUEID);
}

// Null means that nothing is asked. Both lists have 16 entries, so 0 and 17 give null. The pointer
// leads into a static list and must not be deleted.
const Condition* EventNewMatchConfig::Find(const EventNew& node) {
    const auto& list = node.PHASE == TimelineLogic::Christmas ? ListConditionChrismas : ListConditionNewYear;
    return node.CONDITION >= 1 && node.CONDITION <= std::ssize(list) ? &list[node.CONDITION - 1] : nullptr;
}

std::string EventNewMatchConfig::GetTextCondition(const EventNew& node) { return Find(node) ? Find(node)->text : "No condition"; }

bool EventNewMatchConfig::CheckCondition(const EventNew& node) {
    const Condition* condition = Find(node);
    if (!condition) return true;
    if (condition->kind == Formation || condition->kind == Tactic) {
        // Without a saved deck the condition counts as not met.
        const auto deck = DeckPrefers::GetDeckData(1);
        return deck && Allows(*condition, condition->kind == Formation ? deck->formationIndex : deck->tacticIndex);
    }
    // Empty places in the line-up are skipped, and with no starters at all the condition fails.
    return std::ranges::any_of(LocalCachingHome::ListMainFootballer,
                               [&](const auto& starter) { return starter && IsMetBy(*condition, starter->_id); });
}

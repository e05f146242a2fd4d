/*
 * Picks the captain and the takers of set pieces by sorting the players on up to four keys. Each
 * pick supplies only its keys; Ranked does the sorting, and RankedByAbility feeds it from the
 * ability table. The single picks take the first of the ranking and throw when the list is empty.
 */
#include "gameplan/AutoPickPlayerRoleLogic.h"

#include "data/players/AbilityRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "gameplan/TeamRoleEffect.h"

namespace {

using Keys = std::array<int, 4>;

// The players by their keys, highest first.
template <class KeysOf>
DeckPlayers Ranked(const DeckPlayers& players, const KeysOf& keysOf) {
    // The keys are worked out once per player, so the sort doesn't go back to the tables for each
    // comparison.
    std::vector<std::pair<Keys, std::shared_ptr<PlayerFormation>>> ranked;
    for (const auto& player : players) ranked.emplace_back(keysOf(player->_id), player);
    // Arrays compare from the left, so a later key counts only when the earlier ones are equal:
    // {2, 80, 30} goes before {1, 95, 35}.
    std::ranges::stable_sort(ranked, std::greater(), [](const auto& entry) { return entry.first; });
    DeckPlayers result;
    for (auto& entry : ranked) result.push_back(std::move(entry.second));
    return result;
}

DeckPlayers RankedByAbility(const DeckPlayers& players, Keys (*keysOf)(const AbilityUse&)) {
    // A player without a row in the ability table makes value() throw.
    return Ranked(players, [&](int id) { return keysOf(AbilityRepository::GetAbilityInDbByIndex(id).value()); });
}

}  // namespace

std::shared_ptr<PlayerFormation> AutoPickPlayerRoleLogic::SelectCaptainRoleInGamePlan(const DeckPlayers& players) {
    return Ranked(players,
                  [](int id) {
                      return Keys{TeamRoleLevel(id, TeamRoleEffect::TeamSpirit), PlayerRepository::GetPlayerByIdx(id).value().OVR,
                                  InformationRepository::GetInformationByID(id).value().AGE};
                  })
        .at(0);
}

std::shared_ptr<PlayerFormation> AutoPickPlayerRoleLogic::SelectPenaltyInGamePlan(const DeckPlayers& players) {
    // The fourth key is left at 0 for everybody and decides nothing.
    return RankedByAbility(players, [](const AbilityUse& a) { return Keys{a.FINISHING, a.KICKINGPOWER, a.STAMINA}; }).at(0);
}

std::shared_ptr<PlayerFormation> AutoPickPlayerRoleLogic::SelectFreeKickInGamePlan(const DeckPlayers& players) {
    return RankedByAbility(players, [](const AbilityUse& a) { return Keys{a.CREATIVITY, a.LOFTEDPASS, a.LOWPASS, a.STAMINA}; }).at(0);
}

DeckPlayers AutoPickPlayerRoleLogic::SelectCornerKickInGamePlan(const DeckPlayers& players) {
    DeckPlayers ranked = RankedByAbility(players, [](const AbilityUse& a) { return Keys{a.LOFTEDPASS, a.STAMINA, a.CREATIVITY}; });
    if (ranked.size() > 2) ranked.resize(2);
    return ranked;
}

DeckPlayers AutoPickPlayerRoleLogic::SelectRoles(const DeckPlayers& players) {
    // The picks don't exclude one another, so the same player can fill several places. The corner
    // takers come last, since a line-up of one yields only one of them.
    DeckPlayers roles{SelectCaptainRoleInGamePlan(players), SelectPenaltyInGamePlan(players), SelectFreeKickInGamePlan(players)};
    for (auto& taker : SelectCornerKickInGamePlan(players)) roles.push_back(std::move(taker));
    return roles;
}

/*
 * Sums up a line-up in averages by line, ratings by line and the best team role effects. Players
 * are sorted into attack, midfield and defence by role and gathered in one Sum for each line. The
 * templates let deck players and match players share one calculation, with MemberOf reducing
 * either to an id and a role.
 */
#include "gameplan/deck/DeckFigures.h"

#include "data/lineup/ERole.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "gameplan/TeamRoleEffect.h"
#include "state/session/DeckPrefers.h"

namespace {

enum Line : std::size_t { Attack, Midfield, Defence };
// Relies on the order of the role numbers: everything up to RB, keepers included, is defence, then
// midfield up to RMF, and the rest attack.
Line LineOf(int role) { return role <= Roles::RB ? Defence : role <= Roles::RMF ? Midfield : Attack; }

struct Sum {
    int sum = 0, count = 0;
    void Add(int value) { sum += value, count++; }
    float Mean() const { return count ? static_cast<float>(sum) / static_cast<float>(count) : 0; }
    // Drops the fraction: a sum of 200 over 3 players gives 66, where Mean gives 66.67.
    int WholeMean() const { return count ? sum / count : 0; }
};

struct Member {
    int id, role;
};
Member MemberOf(const PlayerFormation& player) { return {player._id, player._role}; }
// Counts for the line of his own role, wherever he stands.
Member MemberOf(const PlayerMatch& player) { return {player.id, RoleOf(player.position)}; }

template <class Players>
std::array<int, 4> AveragesOf(const Players& starters, const Players& bench) {
    std::array<Sum, 3> lines;
    int stamina = 0;
    for (const Players* list : {&starters, &bench})
        for (const auto& player : *list) {
            const auto [id, role] = MemberOf(*player);
            const AbilityUse ability = AbilityRepository::GetAbilityInDbByIndex(id).value_or(AbilityUse());
            const Line line = LineOf(role);
            lines[line].Add(line == Attack ? ability.ATTACKING : line == Midfield ? ability.CREATIVITY : ability.DEFENDING);
            stamina += ability.STAMINA;
        }
    // Defence comes before midfield here, unlike in the enum and in LineRatings. Stamina is
    // divided by 23 however many players there are: 22 players with 80 each give 1760 / 23 = 76.
    return {lines[Attack].WholeMean(), lines[Defence].WholeMean(), lines[Midfield].WholeMean(), stamina / 23};
}

}  // namespace

std::array<int, 4> DeckFigures::Averages(const DeckPlayers& starters, const DeckPlayers& bench) { return AveragesOf(starters, bench); }
std::array<int, 4> DeckFigures::Averages(const MatchPlayers& starters, const MatchPlayers& bench) { return AveragesOf(starters, bench); }

std::array<float, 3> DeckFigures::LineRatings(const std::vector<Rated>& starters) {
    std::array<Sum, 3> lines;
    for (const auto& [role, rating] : starters) lines[LineOf(role)].Add(rating);
    return {lines[Attack].Mean(), lines[Midfield].Mean(), lines[Defence].Mean()};
}

std::array<float, 3> DeckFigures::SavedLineRatings(bool byOwnRole) {
    // Throws if there is no deck 1.
    const DeckData deck = DeckPrefers::GetDeckData(1).value();
    std::vector<Rated> starters;
    for (const auto& player : deck.ListMain)
        if (player->roleInPitch >= 0) starters.push_back({byOwnRole ? player->_role : player->roleInPitch, player->GetCurrentAttribute()});
    return LineRatings(starters);
}

std::array<DeckFigures::Effect, 3> DeckFigures::Effects(int captainId, const std::vector<int>& lineUp) {
    // The indices follow TeamRoleEffect; the third entry belongs to the captain alone, and the
    // loop below fills just the first two.
    std::array<Effect, 3> best{{{}, {}, {TeamRoleLevel(captainId, TeamRoleEffect::TeamSpirit), captainId}}};
    std::vector<FootballerTeamRole> cards = FootballerTeamRoleRepository::GetListFootballerTeamRoles();
    // Sorts by place in the line-up. A card that is not in it gets the line-up's size as its key
    // and so comes last: with {7, 9}, card 9 has key 1 and a stranger 2.
    std::ranges::stable_sort(cards, {}, [&](const auto& card) { return std::ranges::find(lineUp, card.ID) - lineUp.begin(); });
    std::set<int> roles;
    for (const FootballerTeamRole& card : cards) {
        if (!roles.insert(card.TEAMROLEID).second) continue;  // another brings the same
        for (const TeamRoleEffect effect : {TeamRoleEffect::Cash, TeamRoleEffect::Condition}) {
            Effect& found = best[static_cast<std::size_t>(effect)];
            // Strictly greater, so that among equal levels the earlier card stays. If no level is
            // above 0, playerId remains 0.
            if (const int level = TeamRoleLevel(card.ID, effect); level > found.level) found = {level, card.ID};
        }
    }
    return best;
}

/*
 * Picks a line-up by position alone, without looking at ratings, and offers helpers that rate or
 * filter players for a role. AutoPickDeck builds the whole deck aside and hands it to the cache
 * only when each slot has a player, so a failed pick changes nothing there.
 */
#include "gameplan/older/PlainPick.h"

#include "data/lineup/ERole.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerRepository.h"
#include "gameplan/deck/IPitchFormationHandleImpl.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/screen/Pitch.h"
#include "state/session/LocalCachingHome.h"

constexpr std::array onboardingCards{FootballerRepository::FirstOpenedCard, 627};

bool PlainPick::AutoPickDeck(const Slots& listFormation, bool isDeck1) {
    DeckPlayers squad = PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(FootballerRepository::GetListFootballer());
    // In ascending order the first match is also the nearest role: for a slot of role 5 and
    // players of 3, 6 and 8, the 6 is taken. Equal roles keep the squad's order.
    std::ranges::stable_sort(squad, {}, [](const auto& player) { return player->_role; });
    // The role holders are carried over because FillDeck2To5 replaces all four lists of the cache.
    DeckData deck{{}, {}, {}, LocalCachingHome::ListRoleFootballer};
    for (const PlayerFormationParse& slot : listFormation) {
        const auto found = std::ranges::find_if(squad, [&](const auto& player) {
            return !player->IsSelected() && player->_role >= slot._role && !(isDeck1 && std::ranges::count(onboardingCards, player->_id));
        });
        if (found == squad.end()) return false;
        (*found)->SetSelected(true);
        deck.ListMain.push_back(*found);
    }
    deck.ListSub = SlotPick::Bench(squad);
    // The bench is chosen before this, and the reserves are whoever is still unselected then.
    std::ranges::copy_if(squad, std::back_inserter(deck.ListReserves), [](const auto& player) { return !player->IsSelected(); });
    IPitchFormationHandleImpl::FillDeck2To5(deck);
    return true;
}

DeckPlayers PlainPick::CalculateListOvrPosition1(DeckPlayers playerFormations, int idxRole) {
    // The list is a copy but its players are shared, so the caller's players get the new `temp`
    // too.
    for (const auto& player : playerFormations) player->temp = static_cast<float>(LineUpLogic::RatingAt(player->_id, idxRole));
    return playerFormations;
}

DeckPlayers PlainPick::CalculateListRangePosition(DeckPlayers playerFormations, int idxRole) {
    // Counts how many of the three bounds a role exceeds, from 0 to 3. Players stay if their count
    // equals that of idxRole; a role without a name empties the list.
    const auto line = [](int role) { return (role > Roles::GK) + (role > Roles::RB) + (role > Roles::RMF); };
    std::erase_if(playerFormations, [&](const auto& player) { return RoleName(idxRole).empty() || line(player->_role) != line(idxRole); });
    return CalculateListOvrPosition1(std::move(playerFormations), idxRole);
}

void PlainPick::FillDeck1Ver2DontUpdateEvent(Pitch& pitch) {
    IPitchFormationHandleImpl::ReLoadReverse();
    pitch.FillWorking();
}

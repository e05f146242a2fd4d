/*
 * Rewrites the player lists of the home cache and announces them to the team's listeners. The
 * reserves are derived: they are the squad's cards minus the starters and the bench, so those two
 * lists must be right before ReLoadReverse runs.
 */
#include "gameplan/deck/IPitchFormationHandleImpl.h"

#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerRepository.h"
#include "gameplan/AutoPickPlayerRoleLogic.h"
#include "gameplan/SquadPick.h"
#include "gameplan/deck/LineUpLogic.h"
#include "state/session/EventHubs.h"
#include "state/session/LocalCachingHome.h"

using Cache = LocalCachingHome;

bool IPitchFormationHandleImpl::AutoPickDeckRole(const Slots& listFormation) {
    const SquadPick pick = AutoPick(SlotPick::InOrder(listFormation), true);
    // A pick with fewer starters than slots is turned down before LayOut, so the former line-up
    // stays whole.
    if (pick.main.size() < listFormation.size()) return false;
    LineUpLogic::LayOut({pick.main, pick.sub, pick.reserves, AutoPickPlayerRoleLogic::SelectRoles(pick.main)});
    return true;
}

void IPitchFormationHandleImpl::FillDeck2To5(const DeckData& deckData) {
    LineUpLogic::LayOut(deckData);
    UpdateFormationEvent();
}

void IPitchFormationHandleImpl::FillDeck2To5Empty() {
    // Both lists are emptied before the reload because GetReverses leaves out whoever is in them;
    // now it returns the whole squad.
    Cache::ListMainFootballer.clear();
    Cache::ListSubFootballer.clear();
    ReLoadReverse();
}

void IPitchFormationHandleImpl::ReLoadReverse() {
    Cache::ListReverseFootballer = GetReverses();
    UpdateFormationEvent();
}

DeckPlayers IPitchFormationHandleImpl::GetReverses() {
    // Ids are compared, not pointers, because the reserves are converted afresh from the cards.
    std::set<int> taken;
    for (const DeckPlayers* list : {&Cache::ListMainFootballer, &Cache::ListSubFootballer})
        for (const auto& player : *list) taken.insert(player->_id);
    std::vector<Footballer> cards = FootballerRepository::GetListFootballer();
    std::erase_if(cards, [&](const Footballer& card) { return taken.contains(card.ID); });
    return PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(cards);
}

void IPitchFormationHandleImpl::UpdateFormationEvent() {
    const auto hub = TeamEventManager::Instance;
    // Without a hub the cache keeps its new lists and nobody is told.
    if (!hub) return;
    hub->UpdateListFootballer(Cache::ListMainFootballer);
    hub->UpdateListSubstitution(Cache::ListSubFootballer);
    hub->UpdateListReverse(Cache::ListReverseFootballer);
}

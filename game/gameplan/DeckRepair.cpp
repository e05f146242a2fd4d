// Keeps the stored deck in step with the squad.
#include "data/players/FootballerRepository.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/AutoPickPlayerRoleLogic.h"
#include "gameplan/DeckDataSaveLoad.h"
#include "gameplan/FormationLogic.h"
#include "state/session/ClubEvents.h"
#include "state/session/DeckPrefers.h"

// Takes cards that have left the squad out of a deck. The slot of a starter goes to the best of the bench, his roles to the best of the
// eleven. True if there were any.
static bool DropGone(DeckData& deck) {
    const std::vector<int> squad = FootballerRepository::GetListIDInTeam();
    const auto isGone = [&](const auto& player) { return !player || std::ranges::find(squad, player->_id) == squad.end(); };
    const std::array lists{&deck.ListMain, &deck.ListSub, &deck.ListReserves, &deck.ListRole};
    // A squad that can't be read is no reason to empty the deck.
    if (squad.empty() || std::ranges::none_of(lists, [&](const auto* list) { return std::ranges::any_of(*list, isGone); })) return false;

    std::erase_if(deck.ListSub, isGone);
    std::erase_if(deck.ListReserves, isGone);
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(deck.formationIndex));
    for (std::size_t i = 0; i < std::min(slots.size(), deck.ListMain.size()); i++) {
        if (!isGone(deck.ListMain[i])) continue;
        DeckPlayers& bench = deck.ListSub.empty() ? deck.ListReserves : deck.ListSub;
        if (bench.empty()) break;
        deck.ListMain[i] = SlotPick::Specialists({slots[i]}, bench).at(0);
        deck.ListMain[i]->roleInPitch = slots[i]._role;
        std::erase(bench, deck.ListMain[i]);
    }
    std::erase_if(deck.ListMain, isGone);

    if (!deck.ListMain.empty() && std::ranges::any_of(deck.ListRole, isGone)) {
        const DeckPlayers best = AutoPickPlayerRoleLogic::SelectRoles(deck.ListMain);
        for (std::size_t i = 0; i < std::min(best.size(), deck.ListRole.size()); i++)
            if (isGone(deck.ListRole[i])) deck.ListRole[i] = best[i];
    }
    std::erase_if(deck.ListRole, isGone);
    return true;
}

static void MendDeck() {
    std::optional<DeckData> deck = DeckPrefers::GetDeckData(1);
    const bool isUsable =
        deck && !deck->ListMain.empty() && deck->formationIndex >= 0 && deck->formationIndex < std::ssize(FormationConfig::names);
    if (!isUsable) return DeckDataSaveLoad::AutoPickFirstTime();  // lost: as for a new game
    if (DropGone(*deck)) DeckPrefers::SaveDeckData(*deck, 1);
}
static const Subscription mends = ClubEvents::OnDeckWanted.Add(MendDeck);

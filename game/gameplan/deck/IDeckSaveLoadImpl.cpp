/*
 * Writes the home cache's line-up into the deck record. The line-up paths start from
 * LineUpLogic::Working() and go through Save, which updates cache and record alike; saveStrategy
 * edits the stored record and leaves the cache alone.
 */
#include "gameplan/deck/IDeckSaveLoadImpl.h"

#include "gameplan/deck/LineUpLogic.h"
#include "state/session/DeckPrefers.h"

static void Save(DeckData deck) {
    // Seat can put other objects into this copy's role list, so it runs before the cache and the
    // record get the lists.
    LineUpLogic::Seat(deck);
    LineUpLogic::LayOut(deck);
    DeckPrefers::SaveDeckData(deck, 1);
}

void IDeckSaveLoadImpl::SaveLineUp() { Save(LineUpLogic::Working()); }

void IDeckSaveLoadImpl::saveDeckData(int /*page*/) {
    const DeckData lists = LineUpLogic::Working();
    Save({lists.ListMain, lists.ListSub, lists.ListReserves, lists.ListRole});
}

void IDeckSaveLoadImpl::saveTacticsDeckData(int /*pageIndex*/, int formationIndex, int tacticsIndex) {
    DeckData deck = LineUpLogic::Working();
    deck.formationIndex = formationIndex;
    deck.tacticIndex = tacticsIndex;
    Save(std::move(deck));
}

void IDeckSaveLoadImpl::saveStrategy(const std::vector<int>& listStrategy) {
    auto deck = DeckPrefers::GetDeckData(1);
    if (!deck) return;
    deck->listStrategy = listStrategy;
    DeckPrefers::SaveDeckData(*deck, 1);
}

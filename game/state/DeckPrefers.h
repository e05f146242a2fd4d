#pragma once
#include <optional>

#include "state/DeckRecords.h"

// The saved decks. A get gives a fresh copy, none where nothing is saved; changing it changes nothing until it is saved.
// There is one deck of the user: the index is accepted and ignored.
struct DeckPrefers {
    static std::optional<DeckData> GetDeckData(int deckIndex);
    static void SaveDeckData(const DeckData& deckData, int deckIndex);
    static std::optional<DeckDataRanking> GetDeckDataRanking(int deckIndex);  // the opponent's
    static void SaveDeckDataRanking(const DeckDataRanking& deckData);
    static std::optional<DeckDataMatch> GetDeckMatch();
    static void SaveDeckMatch(const DeckDataMatch& deck);

    // Writes a card's new overall rating into the deck, where the card first appears. Does nothing without a deck.
    static void UpdateFootballer(int id, int ovr);
};

#pragma once
#include "state/session/DeckRecords.h"
#include "storage/Preference.h"

// The saved decks. The deck's number doesn't matter: there is one of each kind. Each call gives fresh records.
struct DeckPrefers {
    static std::optional<DeckData> GetDeckData(int deckIndex = 1);
    static void SaveDeckData(const DeckData& deckData, int deckIndex = 1);
    static std::optional<DeckDataRanking> GetDeckDataRanking(int deckIndex = 1);
    static void SaveDeckDataRanking(const DeckDataRanking& deckData);
    static std::optional<DeckDataMatch> GetDeckMatch();
    static void SaveDeckMatch(const DeckDataMatch& deck);
    // The rating of a card in the user's deck, if he is in it.
    static void UpdateFootballer(int id, int ovr);
    static int GetDeckSelected() { return 1; }

private:
    PREFERENCE(Deck, std::shared_ptr<DeckData>, "Deck", nullptr)
    PREFERENCE(Ranking, std::shared_ptr<DeckDataRanking>, "DeckRanking", nullptr)
    PREFERENCE(Match, std::shared_ptr<DeckDataMatch>, "Deck-Match", nullptr)
};

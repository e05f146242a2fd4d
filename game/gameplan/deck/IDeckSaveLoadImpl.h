#pragma once
#include <vector>

// Saves the line-up of the home cache as the deck. There is one deck: the page doesn't matter.
struct IDeckSaveLoadImpl {
    static void SaveLineUp();            // with the formation, tactic and strategy that the deck has
    static void saveDeckData(int page);  // with those of a new record
    // The starters get their ratings for that formation. The strategy stays.
    static void saveFormationDeckData(int pageIndex, int formationIndex) { saveTacticsDeckData(pageIndex, formationIndex, 0); }
    static void saveTacticsDeckData(int pageIndex, int formationIndex, int tacticsIndex);
    // Changes nothing else of the saved deck.
    static void saveStrategy(const std::vector<int>& listStrategy);
};

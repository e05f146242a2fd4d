#pragma once

struct DeckDataSaveLoad {
    // Builds the user's deck from the whole squad, for the first formation: for a new game, and whenever the squad was replaced from
    // outside. Saves it and lays it out in the home cache.
    static void AutoPickFirstTime();
};

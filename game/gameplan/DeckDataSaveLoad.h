#pragma once
#include "scene/Component.h"
#include "state/session/DeckRecords.h"

// Builds the user's deck from the whole squad, for the first formation: for a new game, and whenever the squad was replaced from outside.
class DeckDataSaveLoad : public Component {
public:
    static inline Ref<DeckDataSaveLoad> Instance;

    void LoadDeckData() { AutoPickFirstTime(); }
    // Saves the deck and lays it out in the home cache.
    static void AutoPickFirstTime();

protected:
    void OnCreate() override;
    REFLECTED
};

#pragma once
#include "gameplan/SlotPick.h"

struct DeckData;

// Fills the line-up of the home cache. Nothing here saves; all but the automatic pick tell the listeners of TeamEventManager.
struct IPitchFormationHandleImpl {
    // The best 23 of the squad for these slots, and the five roles. False, and no change, if the squad can't fill the pitch.
    static bool AutoPickDeckRole(const Slots& listFormation);
    static void FillDeck2To5(const DeckData& deckData);
    static void FillDeck2To5Empty();  // everybody is a reserve; the roles stay
    static void ReLoadReverse();      // the reserves afresh
    static void UpdateFormationEvent();

    // The cards of the squad that neither start nor sit on the bench, in its order.
    static DeckPlayers GetReverses();
};

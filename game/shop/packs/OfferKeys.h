#pragma once
#include "storage/Preference.h"

// What is left of each offer of the store.
struct OfferKeys {
    // 1 while it is on offer.
    PREFERENCE_KEY(Welcome1, int, "Welcome1", 1)
    PREFERENCE_KEY(Welcome2, int, "Welcome2", 1)
    PREFERENCE_KEY(Welcome3, int, "Welcome3", 1)
    PREFERENCE_KEY(Welcome4, int, "Welcome4", 1)
    PREFERENCE_KEY(Welcome5, int, "Welcome5", 1)
    // The cards that are left.
    PREFERENCE_KEY(Bundle1, int, "Bundle1", 10)
    PREFERENCE_KEY(Bundle2, int, "Bundle2", 10)
    PREFERENCE_KEY(Bundle3, int, "Bundle3", 10)
    // A StarterPacks::State.
    PREFERENCE_KEY(QuenzelPack, int, "QuenzelPack", 0)
    PREFERENCE_KEY(DovrinPack, int, "DovrinPack", 0)
    PREFERENCE_KEY(RuvelPack, int, "RuvelPack", 0)
    PREFERENCE_KEY(StarterPack4, int, "StarterPack4", 0)
    PREFERENCE_KEY(StarterPack5, int, "StarterPack5", 0)
    // 1 once it was taken. The hub puts the elite pack back each day.
    PREFERENCE_KEY(FreePack, int, "FreePack", 0)
    PREFERENCE_KEY(ElitePack, int, "ElitePack", 0)
    // The same, but these limit nothing.
    PREFERENCE_KEY(NewPlayerPack, int, "NewPlayerPack", 0)
    PREFERENCE_KEY(NormalPack, int, "NormalPack", 0)
    PREFERENCE_KEY(PrimePack, int, "PrimePack", 0)
    PREFERENCE_KEY(EnglishPack, int, "EnglishPack", 0)
    PREFERENCE_KEY(FrancePack, int, "FrancePack", 0)
    PREFERENCE_KEY(ItalyPack, int, "ItalyPack", 0)
    PREFERENCE_KEY(WelcomPack, int, "WelcomPack", 0)
    PREFERENCE_KEY(ExtraPack, int, "ExtraPack", 0)
};

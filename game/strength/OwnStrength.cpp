/*
 * Prefers the stored figure when it is above 0, and otherwise calculates one from the saved deck.
 */
#include "strength/OwnStrength.h"

#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "state/session/PrepareDataImpl.h"
#include "strength/TeamStrengthLogic.h"

int OwnStrength() {
    if (const int stored = ProfilePreferences::GetCollectiveStrengthAutoPick(); stored > 0) return stored;
    if (!DeckPrefers::GetDeckData(1)) return 0;
    // Must come before the calculation, which would otherwise start with an empty footballer list.
    if (LocalCachingHome::ListMainFootballer.empty()) PrepareDataImpl().PrepareData();
    return TeamStrengthLogic::CalculatorCollectiveStrengthForSave();
}

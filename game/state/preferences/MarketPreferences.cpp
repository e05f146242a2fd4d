/*
 * Maps pack numbers 1 to 3 to their stored card lists.
 */
#include "state/preferences/MarketPreferences.h"

void MarketPreferences::SetPlayerPackLimit(int idx, Ints playerList) {
    // These keys treat an empty list as absent, which would bring back the seven default cards; -1
    // keeps the pack emptied.
    if (playerList.empty()) playerList = {-1};
    if (idx == 1) SetPackEnglish(playerList);
    if (idx == 2) SetPackFrance(playerList);
    if (idx == 3) SetPackItaly(playerList);
}

Ints MarketPreferences::GetPlayerPackLimit(int idx) {
    if (idx == 1) return GetPackEnglish();
    return idx == 2 ? GetPackFrance() : GetPackItaly();
}

/*
 * Gives callers one function to ask for the present time.
 */
#include "state/CustomTimeManager.h"

#include "base/Pending.h"

DateTime CustomTimeManager::GetCurrentTime() { return PENDING(DateTime::Now(), "time from the game's server"); }

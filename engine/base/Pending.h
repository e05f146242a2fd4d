// What isn't built yet. An operation that built code calls is declared at its real place, with the body
//     return PENDING(0, "price of a card");
// Whoever builds it replaces the body, and no caller changes. ./check lists what is pending.
#pragma once
#include "base/Log.h"

#define PENDING(value, what) ([] { [[maybe_unused]] static const bool said = (Log::Info("pending: " what), true); }(), value)

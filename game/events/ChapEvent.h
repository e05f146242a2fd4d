#pragma once
#include "base/Pending.h"

struct ChapEvent {
    // Every chapter of the event's popup brings its buttons up to date.
    static void UpdateAllAfterMatch() { PENDING(void(), "chapter event: its chapters after a match"); }
};

#pragma once
#include "base/Pending.h"

struct StoreScreen {
    // Turns the open shop to one of its pages: 9 rewards for advertisements, 10 monthly passes.
    static void ButtonFuntionCall(int /*page*/) { PENDING(void(), "pages of the shop"); }
};

#pragma once
#include <optional>

#include "campaign/CampaignConfig.h"
#include "data/competitions/CompetitionRows.h"

// A match of the user as the popups before it show it.
struct Pairing {
    static constexpr int grounds = 5;  // pictures of each weather

    Teams opponent;
    int myStrength = 0, opponentStrength = 0;
    int idImage = 0;
    std::optional<CampaignResult> result;  // the best win so far
    WinEstimate chances{};
    const char *cup = nullptr, *round = nullptr;  // keys; without them it is a match of his league
};

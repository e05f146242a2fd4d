#include "campaign/CampaignConfig.h"

#include "base/Random.h"

const CampaignConfig::WinRate& CampaignConfig::GetListWinRate(int CStrengthDiff) {
    static constexpr int lowestGaps[] = {300, 200, 100, 50};
    return listWinRate[static_cast<std::size_t>(std::ranges::count_if(lowestGaps, [&](int gap) { return CStrengthDiff < gap; }))];
}

WinEstimate CampaignConfig::EstimateWin(int userStrength, int opponentStrength) {
    const auto [lowestWin, aboveWin, lowestDraw] = GetListWinRate(std::abs(userStrength - opponentStrength));
    RandomStream& random = Random("win estimate");
    const int favourite = random.Between(lowestWin, aboveWin - 1), draw = random.Between(lowestDraw, 100 - favourite);
    const int underdog = 100 - favourite - draw;
    return userStrength < opponentStrength ? WinEstimate{underdog, draw, favourite} : WinEstimate{favourite, draw, underdog};
}

#pragma once
#include "campaign/kickoff/Pairing.h"
#include "leagues/fixtures/ScoreFace.h"
#include "ui/Image.h"

// Both clubs before the opponent's ground, with the league and the best win so far, or the cup and its round.
class MatchBoard : public ScoreFace {
public:
    void Show(const Pairing& pairing);
    void ShowWin(int goals, int against);                                                  // after Show, where a mode gives no ranks
    static void SetTextStatus(Text& status, const std::optional<CampaignResult>& result);  // on a dark ground

private:
    Ref<Text> txtLeagueName, txtStatus, txtMyTeamName, txtMyTeamCollectiveStrength, txtOpponentTeamName, txtOpponentCollectiveStrength;
    Ref<Image> imgMyTeam, imgOpponentTeam, imgBGWeather;
    REFLECTED
};

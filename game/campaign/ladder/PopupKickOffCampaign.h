#pragma once
#include "campaign/kickoff/KickOffPopup.h"
#include "matchday/MatchKind.h"

class ItemRank;

// Before a campaign match: a first play with its rewards, or a replay.
class PopupKickOffCampaign : public KickOffPopup {
public:
    void SetDataKickOff(Pairing pairing, bool newMatch);
    void GotoPrePare();
    void ClickOpenAnalyse();

private:
    std::vector<Ref<ItemRank>> objFirstRanked;  // see ShowFirstWin
    MatchKind kind = MatchKind::Campaign;
    REFLECTED
};

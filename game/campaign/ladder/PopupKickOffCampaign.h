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
    Ref<ItemRank> objFirstRanked, objFirstRankedBook, objFirstRankedBond;
    MatchKind kind = MatchKind::Campaign;
    REFLECTED
};

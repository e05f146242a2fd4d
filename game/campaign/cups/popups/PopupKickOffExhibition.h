/*
 * Extends the shared kick-off sheet with an exhibition's match item and the popup's own copy of
 * the event, which EventNew lends out by reference for as long as the popup lives.
 */
#pragma once
#include "campaign/kickoff/KickOffPopup.h"

class ItemMatchExhibition;
class ItemRank;

// Before the user's next tie.
class PopupKickOffExhibition : public KickOffPopup {
public:
    void SetDataKickOff(Ref<ItemMatchExhibition> item, const MatchExhibition& eventNew, const Pairing& pairing);
    const MatchExhibition& EventNew() const { return _eventNew; }
    void GotoPrePare();
    void ClickOpenAnalyse();
    void Back() override;

private:
    Ref<ItemRank> objFirstRanked;
    Ref<ItemMatchExhibition> _itemMatchExhibition;
    MatchExhibition _eventNew;
    REFLECTED
};
